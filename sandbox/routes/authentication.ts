import { open } from '../core/call';
import { filled, text } from '../core/fields';
import { refuse } from '../core/refuse';
import { findUser, signIn } from '../data/users';

export const authentication = [
  open('POST /authentication/login', { body: { username: filled, password: text } }, ({ market, body }) => {
    const user = findUser(market, body.username);
    if (!user || user.password !== body.password) throw refuse(401, 'Wrong user or password');
    return signIn(market, user);
  }),
];
