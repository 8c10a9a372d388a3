import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { modalErrors, unsureText } from '~/base/errorTexts';
import { userInfo } from '~/state/auth/accountCreators';
import { isFailure, isUnsure } from '~/state/core/ask';
import { showError } from '~/state/core/failure';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { nameProblem } from './nameProblem';
import type { Notice } from './NoticeLayer';

const words = { firstName: 'nombre', lastName: 'apellido' };
export const labels = { firstName: 'Nombre', lastName: 'Apellido' };
export type NameKind = keyof typeof words;

/** The two names, each changed by itself. The server takes both at a time. */
export function useNames(show: (notice: Notice) => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  /** Whoever has left the page hears of it all the same if her name isn't stored. */
  const tell = (notice: Notice) => {
    if (navigation.isFocused()) show(notice);
    else if (!notice.isGood) dispatch(showError({ payload: { withError: true, error: notice.text } }));
  };
  const firstName = useAppSelector(({ auth }) => auth.firstname) ?? '';
  const lastName = useAppSelector(({ auth }) => auth.surname) ?? '';
  const stored = { firstName, lastName };
  /** What was written and isn't stored. */
  const [written, setWritten] = useState<Partial<typeof stored>>({});
  const write = (kind: NameKind, text?: string) => setWritten((names) => ({ ...names, [kind]: text }));

  const textOf = (kind: NameKind) => written[kind] ?? stored[kind];
  /** A text that was refused must not come in with the other name. */
  const soundOf = (kind: NameKind) => (nameProblem(words[kind], textOf(kind)) ? stored[kind] : textOf(kind));

  const save = async (kind: NameKind) => {
    const text = textOf(kind);
    if (text === stored[kind]) return;
    const problem = nameProblem(words[kind], text);
    if (problem) return tell({ title: 'Uuups!', text: problem });
    const names = { firstName: soundOf('firstName'), lastName: soundOf('lastName') };
    const last = await dispatch(userInfo(names));
    if (isFailure(last)) return tell({ title: 'Uuups!', text: isUnsure(last) ? unsureText : modalErrors() });
    write(kind);
    tell({ isGood: true, title: 'Woohoo!', text: `Cambiaste tu ${labels[kind]}!` });
  };
  return { textOf, write, save };
}
