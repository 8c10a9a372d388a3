/*
 * Keeps the state of the review dialog and carries out its actions. A rating or a complaint that
 * went through ends the matter for good, while closing only starts the count again. Failures leave
 * the step and the text as they are, so that the user can try again.
 */
import { useState } from 'react';
import { useSending } from '~/blocks/sending/useSending';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { appVersion, deviceFacts } from '~/platform/device';
import { askForRating } from '~/platform/storeReview';
import { openStorePage } from '~/state/app/storePage';
import { doNotRequestAppReview, resetCounter } from '~/state/auth/accountFamilies';
import { optional } from '~/state/core/body';
import { ask } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { userService } from '~/state/users/service';
import type { Motive } from './labels';

export type Step = 'question' | 'rating' | 'motives' | 'comment';

/** The steps of the dialog. A user who likes the app is asked to rate it, others can write what they don't like. */
export function useAppReview() {
  const dispatch = useAppDispatch();
  const [step, setStep] = useState<Step>('question');
  const [motive, setMotive] = useState<Motive | null>(null);
  const { typed, change, send, isSending } = useSending('app review', { comment: '' });
  const { comment } = typed;
  const error = useErrorDialog();

  /** Closes the dialog until the user has bought or published as often again. */
  const close = () => void dispatch(resetCounter());
  // Both are needed: the reset hides the dialog and starts a new count, and the second action
  // keeps that count from bringing the dialog back.
  const end = () => {
    close();
    dispatch(doNotRequestAppReview());
  };
  // The dialog reaches the comment step only through here, so a motive is set before anything is
  // sent.
  const choose = (chosen: Motive) => {
    setMotive(chosen);
    setStep('comment');
  };
  // There are three outcomes. Null stands for a failure: an error is told and the dialog stays.
  // False opens the store page instead, and then ends like true does.
  const rate = async () => {
    const asked = await askForRating().catch(() => null);
    if (asked === null) return error.tell(undefined);
    if (!asked) void openStorePage();
    end();
  };
  // The dialog ends only if the sending succeeded, that is, with one of the three listed statuses.
  // Otherwise the comment stays in the field for another press.
  const submit = async () => {
    const device = JSON.stringify(deviceFacts());
    const request = ask(
      () => userService.sendAppReview({ device, version: appVersion(), motive, comment }),
      optional,
      [200, 201, 204],
    );
    if (await send('enviar tu comentario', request)) end();
  };
  return {
    step,
    setStep,
    motive,
    choose,
    comment,
    setComment: (text: string) => change({ comment: text }),
    sending: isSending,
    close,
    rate,
    send: submit,
    errorDialog: error.dialog,
  };
}
