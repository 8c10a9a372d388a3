import { NavigationRouteContext } from '@react-navigation/native';
import { use, useId, useRef, type ReactNode } from 'react';
import { knownError } from '~/base/errorTexts';
import { DROPPED, generalText, isFailure, isUnsure, type Asked, type Outcome } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { showNews } from '~/state/settings/slice';
import type { AppThunk } from '~/state/store';
import { useErrorDialog } from '../useErrorDialog';
import { useIsHere } from '../useWhileHere';
import { changeWork, tellLost, useUnsent, workOn } from './unsent';

type Last = Outcome | Asked<unknown>;

export interface FailureTexts {
  title?: string;
  message?: string;
  extra?: ReactNode;
  /**
   * For a refusal that stays one: nobody needs what the user has typed any more. Called when she has read it on the
   * page, to lead her on.
   */
  onRead?: () => void;
}

interface Then<Answer> {
  /** Called after a success if the user is still on the page. It usually opens the next one. */
  onDone?: (last: Answer) => void;
  /** What she reads after a success if she has left the page. For what matters to her wherever she is. */
  news?: string;
  /** The texts for a failure, if the page has better ones than the server. */
  failure?: FailureTexts | ((last: Answer) => FailureTexts | undefined);
}

/**
 * For every page that sends something. It keeps what the user has typed, chosen or photographed until that is sent, also
 * while the page is closed. If it can't be sent, it tells her wherever she is:
 *
 *     const { typed, change, send, isSending, errorDialog } = useSending(`answer ${id}`, { text: '' });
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
  const isHere = useIsHere();
  const page = use(NavigationRouteContext);
  const { typed = empty, sending } = useUnsent(({ works }) => works[id]) ?? {};
  const onRead = useRef<() => void>(undefined);
  const error = useErrorDialog(() => onRead.current?.());

  const change = (news: Partial<Typed> | ((now: Typed) => Partial<Typed>)) => {
    const now = { ...empty, ...workOn(id).typed };
    changeWork(id, { typed: { ...now, ...(typeof news === 'function' ? news(now) : news) } });
  };
  const forget = () => changeWork(id, { typed: undefined });

  const fail = (what: string, last: Last, own: FailureTexts = {}) => {
    const general = generalText(last);
    const texts = general ? { message: general } : own;
    onRead.current = texts.onRead;
    if (texts.onRead) forget();
    if (isHere()) return error.tell(last, texts);
    const { title, message = knownError(last.meta?.message), onRead: isOver } = texts;
    const waits = workOn(id).typed && 'Lo que escribiste te espera en su página.';
    tellLost({
      title: (isOver && title) || `${isUnsure(last) ? 'No sabemos si pudimos' : 'No pudimos'} ${what}`,
      message: [message, waits].filter(Boolean).join('\n\n'),
      page: isOver ? undefined : page,
    });
  };
  /** `what` is what the user wants, as in "No pudimos enviar tu consulta". Resolves to whether it was done. */
  const send = async <Answer extends Last>(
    what: string,
    request: Promise<Answer> | AppThunk<Promise<Answer>>,
    { onDone, news, failure }: Then<Answer> = {},
  ): Promise<boolean> => {
    const running = typeof request === 'function' ? dispatch(request) : request;
    const sent = workOn(id).typed;
    changeWork(id, { sending: running });
    const last = await running;
    changeWork(id, { sending: undefined });
    if (last === DROPPED) return false;
    if (isFailure(last)) {
      fail(what, last, typeof failure === 'function' ? failure(last) : failure);
      return false;
    }
    // Without it she has begun something else since.
    if (sent) forget();
    if (isHere()) onDone?.(last);
    else if (news) dispatch(showNews(news));
    return true;
  };
  return {
    typed: typed as Typed,
    change,
    forget,
    isSending: sending !== undefined,
    send,
    errorDialog: error.dialog,
  };
}
