import { useState } from 'react';
import { useIsHere } from '~/blocks/useWhileHere';
import { userInfo } from '~/state/auth/accountCreators';
import { failureText, isFailure } from '~/state/core/ask';
import { showError } from '~/state/core/failure';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { nameProblem } from './nameProblem';
import type { Notice } from './NoticeLayer';

const words = { firstName: 'nombre', lastName: 'apellido' };
export const labels = { firstName: 'Nombre', lastName: 'Apellido' };
export type NameKind = keyof typeof words;

/** The first and the last name. The user changes one at a time, but each request has to send both. */
export function useNames(show: (notice: Notice) => void) {
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  /** If the user has left the page, the app's generic error dialog tells her that the name wasn't saved. */
  const tell = (notice: Notice) => {
    if (isHere()) show(notice);
    else if (!notice.isGood) dispatch(showError({ payload: { error: notice.text } }));
  };
  const firstName = useAppSelector(({ auth }) => auth.firstname) ?? '';
  const lastName = useAppSelector(({ auth }) => auth.surname) ?? '';
  const stored = { firstName, lastName };
  /** The names that the user has typed and that aren't saved yet. */
  const [written, setWritten] = useState<Partial<typeof stored>>({});
  const write = (kind: NameKind, text?: string) => setWritten((names) => ({ ...names, [kind]: text }));

  const textOf = (kind: NameKind) => written[kind] ?? stored[kind];
  /** The saved name if the typed one is invalid, so that an invalid name isn't sent together with the other one. */
  const soundOf = (kind: NameKind) => (nameProblem(words[kind], textOf(kind)) ? stored[kind] : textOf(kind));

  /** Sends the name. Returns why it wasn't saved. */
  const send = async (kind: NameKind): Promise<string | undefined> => {
    const problem = nameProblem(words[kind], textOf(kind));
    if (problem) return problem;
    const names = { firstName: soundOf('firstName'), lastName: soundOf('lastName') };
    const last = await dispatch(userInfo(names));
    return isFailure(last) ? failureText(last) : undefined;
  };
  const save = async (kind: NameKind) => {
    if (textOf(kind) === stored[kind]) return;
    const problem = await send(kind);
    // From now on the closed field shows the stored name, whether it is the new one or still the old one.
    write(kind);
    if (problem) tell({ title: 'Uuups!', text: problem });
    else tell({ isGood: true, title: 'Woohoo!', text: `Cambiaste tu ${labels[kind]}!` });
  };
  return { textOf, write, save };
}
