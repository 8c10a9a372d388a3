/*
 * Shows the review dialog when it is due and picks its buttons and content by the present step.
 * The hook holds the step, the motive and the text and does the sending, while this component only
 * connects them to the dialog.
 */
import { useAppSelector } from '~/state/hooks';
import { useModalWhile } from '~/state/modal/useModalWhile';
import { DialogModal, type DialogModalProps } from '~/ui/dialogs/DialogModal';
import { Comment } from './Comment';
import { MotiveChoice } from './MotiveChoice';
import { Praise } from './Praise';
import { useAppReview, type Step } from './useAppReview';

/** Asks the user whether she likes the app, after a few purchases and publications. */
export function AppReviewPrompt({ isFocused }: { isFocused: boolean }) {
  // Closing sets the counter to zero, which makes this false and hides the dialog. Four actions
  // are too few, the fifth makes it due. Once the request is withdrawn, the counter no longer
  // matters.
  const isDue = useAppSelector(({ auth }) => auth.requestAppReview && auth.actionsCounter >= 5);
  const visible = useModalWhile('appReview', isFocused && isDue);
  // The hook lives here and not inside the dialog, so step, motive and text are kept while the
  // dialog is hidden.
  const { step, setStep, close, ...review } = useAppReview();

  // The Record type makes the compiler demand an entry for each step. The motives need no buttons,
  // since choosing one leads on by itself.
  const buttons: Record<Step, Partial<DialogModalProps>> = {
    question: {
      primaryActionText: 'SIII!',
      onPrimaryAction: () => setStep('rating'),
      secondaryActionText: 'Muy poco',
      onSecondaryAction: () => setStep('motives'),
    },
    rating: {
      primaryActionText: 'Calificanos',
      onPrimaryAction: review.rate,
      secondaryActionText: 'Más tarde',
      onSecondaryAction: close,
    },
    motives: { hidePrimaryAction: true, hideSecondaryAction: true },
    comment: {
      primaryActionText: 'ENVIAR',
      onPrimaryAction: review.send,
      loading: review.sending,
      secondaryActionText: 'Responder más tarde',
      onSecondaryAction: close,
    },
  };
  return (
    <DialogModal visible={visible} onClose={close} {...buttons[step]}>
      {step === 'question' && <Praise text="Te gusta nuestra APP?" />}
      {step === 'rating' && <Praise text="Que lo lea todo el mundo!" />}
      {step === 'motives' && <MotiveChoice chosen={review.motive} onChoose={review.choose} />}
      {step === 'comment' && (
        <Comment
          motive={review.motive}
          onChange={() => setStep('motives')}
          text={review.comment}
          onText={review.setComment}
        />
      )}
      {review.errorDialog}
    </DialogModal>
  );
}
