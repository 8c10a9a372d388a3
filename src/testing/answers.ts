import type { Raw } from '../state/core/body';
import type { Answer } from '../state/core/client';

/** What the server answers, for a test that asks it directly: `const { items } = await bodyOf(service.find(''))`. */
export const bodyOf = async <Body>(call: Promise<Answer<Body>>): Promise<Body> =>
  (await call).data as unknown as Body;

/** An answer for a mocked call. */
export const answerWith = <Body>(body: Body, status = 200): Answer<Body> => ({
  status,
  data: body as unknown as Raw<Body>,
});
