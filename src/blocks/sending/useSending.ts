import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useId, useRef, type ReactNode } from 'react';
import { knownError, modalErrors, unsureText } from '~/base/errorTexts';
import type { PageRoute } from '~/navigation/openPages';
import { useStillInView } from '~/platform/inView';
import { DROPPED, isFailure, isUnsure, type Asked, type Outcome } from '~/state/core/ask';
import { getUser } from '~/state/core/session';
import { useAppDispatch } from '~/state/hooks';
import { showNews } from '~/state/settings/slice';
import type { AppThunk } from '~/state/store';
import { announce, changeWork, useUnsent, workOn, type Notice } from './unsent';

type Last = Outcome | Asked<unknown>;

export interface FailureTexts {
  title?: string;
  message?: string;
  extra?: ReactNode;
  /** Shows the failure in another way than a dialog, if the user is still there. */
  show?: (texts: FailureTexts) => void;
  /** The refusal stays one, so nobody needs what the user has typed any more. */
  isFinal?: boolean;
  /** Called when she has read it on the page, to lead her on. */
  onRead?: () => void;
}

interface Then<Answer> {
  /** Called after a success if the user is still on the page. It usually opens the next one. */
  onDone?: (last: Answer) => void;
  /**
   * What she reads after a success if she has left the page. For what matters to her wherever she is: a short text, or
   * a notice if there is more to do.
   */
  news?: string | Notice;
  /** Where she finds her work again after a failure, if not on this page. Null if nothing can lead her there. */
  page?: PageRoute | null;
  /** The texts for a failure, if the page has better ones than the server. */
  failure?: FailureTexts | ((last: Answer) => FailureTexts | undefined);
}

/** The texts of a failure that has no others: the server's message, as far as it is meant for the user. */
export const generalFailure = ({ meta }: Last): FailureTexts => ({
  title: 'Error!',
  message: modalErrors(meta?.message),
});

export type Send = <Answer extends Last>(
  /** What the user wants, as in "No pudimos enviar tu consulta". */
  what: string,
  request: Promise<Answer> | AppThunk<Promise<Answer>>,
  then?: Then<Answer>,
) => Promise<boolean>;

/**
 * For every page that sends something. It keeps what the user has typed, chosen or photographed until that is sent, also
 * while the page is closed. If it can't be sent, it tells her wherever she is:
 *
 *     const { typed, change, send, isSending } = useSending(`answer ${id}`, { text: '' });
 *     const submit = () =>
 *       send('enviar tu respuesta', sendAnswer(id, typed.text), { onDone: () => navigation.goBack() });
 *
 * `about` names what she is working on: parts of the app that use the same name share it. If nothing is typed, leave out
 * both arguments.
 */
export function useSending<Typed extends object>(about?: string, empty = {} as Typed) {
  const own = useId();
  const id = about ?? own;
  const dispatch = useAppDispatch();
  const isStillInView = useStillInView();
  const page = use(NavigationRouteContext);
  const { typed, sending } = useUnsent(({ works }) => works[id]) ?? {};
  // The part of the page that would tell her of a failure may have closed.
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const change = (news: Partial<Typed> | ((now: Typed) => Partial<Typed>)) => {
    const now = { ...empty, ...workOn(id).typed };
    const next = { ...now, ...(typeof news === 'function' ? news(now) : news) };
    changeWork(id, { typed: JSON.stringify(next) === JSON.stringify(empty) ? undefined : next });
  };
  const forget = () => changeWork(id, { typed: undefined });
  /** What she has changed since then stays: she may have begun the next ticket while the last one was on its way. */
  const forgetSent = (sent: Partial<Typed>) => {
    const now = Object.entries(workOn(id).typed ?? {}) as [keyof Typed, unknown][];
    const since = now.filter(([name, value]) => value !== sent[name]);
    changeWork(id, { typed: since.length ? Object.fromEntries(since) : undefined });
  };

  const fail = (what: string, last: Last, own: FailureTexts = {}, way: PageRoute | null = page ?? null) => {
    const { title, isFinal, onRead, show, ...texts } = isUnsure(last)
      ? { message: unsureText, show: own.show }
      : own;
    const message = texts.message ?? knownError(last.meta?.message);
    if (isStillInView() && !(show && isOpen.current)) {
      // Once she has read it, because the page is in sight behind the dialog.
      const read = () => {
        if (isFinal) forget();
        onRead?.();
      };
      return last.meta?.told ? read() : announce({ ...texts, title, message, onRead: read });
    }
    if (isFinal) forget();
    if (isStillInView()) return show?.({ title, message });
    const waits = workOn(id).typed && 'Lo que cargaste te espera en su página.';
    announce({
      title: (isFinal && title) || `${isUnsure(last) ? 'No sabemos si pudimos' : 'No pudimos'} ${what}`,
      message: [message, waits].filter(Boolean).join('\n\n'),
      page: isFinal ? null : way,
    });
  };
  /** Resolves to whether the request has succeeded. */
  const send: Send = async (what, request, { onDone, news, page: way, failure } = {}) => {
    const running = typeof request === 'function' ? dispatch(request) : request;
    const sent = workOn(id).typed;
    const user = getUser();
    changeWork(id, { sending: running });
    const last = await running;
    if (workOn(id).sending === running) changeWork(id, { sending: undefined });
    const isHers = user === null || user === getUser();
    if (last === DROPPED || !isHers) return false;
    if (isFailure(last)) {
      fail(what, last, typeof failure === 'function' ? failure(last) : failure, way);
      return false;
    }
    if (sent) forgetSent(sent);
    if (isStillInView()) onDone?.(last);
    else if (typeof news === 'object') announce(news);
    else if (news) dispatch(showNews(news));
    return true;
  };
  return {
    typed: { ...empty, ...typed } as Typed,
    change,
    forget,
    isSending: sending !== undefined,
    send,
  };
}
