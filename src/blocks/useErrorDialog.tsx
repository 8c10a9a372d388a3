import { useEffect, useState } from 'react';
import { knownError, unsureText } from '~/base/errorTexts';
import { useInView, useStillInView } from '~/platform/inView';
import { DROPPED, isUnsure, type Asked, type Outcome } from '~/state/core/ask';
import { beginReading } from '~/state/core/failure';
import { ErrorModal, type ErrorModalProps } from '~/ui/dialogs/ErrorModal';

type Texts = Pick<ErrorModalProps, 'title' | 'message' | 'extra'>;

/**
 * The dialog in which a page says that something went wrong. `onRead` is called when the user has closed it, for
 * example to leave a page that would be empty.
 */
export function useErrorDialog(onRead?: () => void) {
  const isStillInView = useStillInView();
  const [texts, setTexts] = useState<Texts>();
  const visible = !!texts;
  const isRead = useInView() && visible;
  useEffect(() => (isRead ? beginReading() : undefined), [isRead]);

  /** For what isn't a failure, for example that a photo is too small. */
  const show: (own: Texts) => void = setTexts;
  /**
   * For whatever has failed. `last` is the result of the request, or undefined if it wasn't sent. Does nothing after
   * `DROPPED`, or if the app itself tells the user of this failure; then `onRead` is called at once, unless she has left
   * the page. The dialog also says if the server may have done it all the same.
   */
  const tell = (last: Outcome | Asked<unknown> | undefined, own: Texts = {}) => {
    if (last === DROPPED) return;
    const { told, message } = last?.meta ?? {};
    if (told) return isStillInView() ? onRead?.() : undefined;
    const isUnclear = last && isUnsure(last);
    setTexts(isUnclear ? { message: unsureText } : { ...own, message: own.message ?? knownError(message) });
  };
  const close = () => {
    setTexts(undefined);
    onRead?.();
  };
  return {
    show,
    tell,
    visible,
    dialog: <ErrorModal {...texts} visible={visible} onClose={close} />,
  };
}
