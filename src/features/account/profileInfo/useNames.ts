import { useState } from 'react';
import { useSending } from '~/blocks/sending/useSending';
import { userInfo } from '~/state/auth/accountCreators';
import { failureText, type Asked, type Outcome } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { nameProblem } from './nameProblem';
import type { Notice } from './NoticeLayer';

const words = { firstName: 'nombre', lastName: 'apellido' };
export const labels = { firstName: 'Nombre', lastName: 'Apellido' };
export type NameKind = keyof typeof words;

/** The first and the last name. The user changes one at a time, but each request has to send both. */
export function useNames(show: (notice: Notice) => void) {
  const dispatch = useAppDispatch();
  const { send } = useSending();
  const firstName = useAppSelector(({ auth }) => auth.firstname) ?? '';
  const lastName = useAppSelector(({ auth }) => auth.surname) ?? '';
  const stored = { firstName, lastName };
  /** The names that the user has typed and that aren't saved yet. */
  const [written, setWritten] = useState<Partial<typeof stored>>({});
  const write = (kind: NameKind, text?: string) => setWritten((names) => ({ ...names, [kind]: text }));

  const textOf = (kind: NameKind) => written[kind] ?? stored[kind];
  /** The saved name if the typed one is invalid, so that an invalid name isn't sent together with the other one. */
  const soundOf = (kind: NameKind) => (nameProblem(words[kind], textOf(kind)) ? stored[kind] : textOf(kind));

  const save = async (kind: NameKind) => {
    if (textOf(kind) === stored[kind]) return;
    const problem = nameProblem(words[kind], textOf(kind));
    const names = { firstName: soundOf('firstName'), lastName: soundOf('lastName') };
    const request = async (): Promise<Outcome | Asked<unknown>> =>
      problem ? { meta: {} } : dispatch(userInfo(names));
    await send(`cambiar tu ${words[kind]}`, request(), {
      onDone: () => show({ isGood: true, title: 'Woohoo!', text: `Cambiaste tu ${labels[kind]}!` }),
      failure: (last) => ({
        message: problem ?? failureText(last),
        show: ({ message }) => show({ title: 'Uuups!', text: message! }),
      }),
    });
    // From now on the closed field shows the stored name, whether it is the new one or still the old one.
    write(kind);
  };
  return { textOf, write, save };
}
