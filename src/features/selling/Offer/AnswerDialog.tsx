/*
 * Shows the dialog that belongs to the seller's answer to an offer: a question for rejecting or
 * accepting, an input for a counteroffer. In each case the amount goes to `onConfirm`, and the
 * caller decides what happens with it.
 */
import { formatCurrency } from '~/base/money';
import type { OfferRecord, ProductRecord } from '~/base/records/product';
import { terms } from '~/base/terms';
import { ConfirmProductActionModal } from '~/ui/dialogs/ConfirmProductActionModal';
import { ValueChangeModal } from '../shared/ValueChangeModal';

export type OfferAnswer = 'reject' | 'counter' | 'accept';

interface AnswerDialogProps {
  answer: OfferAnswer;
  product: ProductRecord;
  offer: OfferRecord;
  /** Gets the amount of the seller's counteroffer, or else of the buyer's offer. */
  onConfirm: (value: number) => unknown;
  onClose: () => void;
}

/**
 * Shown for accepting and for a counteroffer, but not for rejecting, which doesn't bind the price.
 */
const HOLDS = `El precio va a bajar automáticamente y no lo vas a poder editar por ${terms.hoursOfOffer}hrs.`;
/**
 * Each entry is spread into the dialog as props. There is none for "counter", which has its own
 * dialog.
 */
const questions = {
  reject: { action: 'rechazando oferta en', primaryActionText: 'OK, RECHAZAR' },
  accept: { action: 'aceptando oferta en', primaryActionText: 'ACEPTAR', subtext: HOLDS },
};

/** Asks the seller to confirm her answer, or to enter her counteroffer. */
export function AnswerDialog({ answer, product, offer, onConfirm, onClose }: AnswerDialogProps) {
  // Has to come first: the return narrows `answer` to the two keys that `questions` has.
  if (answer === 'counter') {
    return (
      <ValueChangeModal
        title="Cuánto querés contraofertar?"
        productName={product.title}
        confirmText="CONFIRMAR"
        label="Contraoferta"
        note={HOLDS}
        onConfirm={(value) => void onConfirm(value)}
        onClose={onClose}
      />
    );
  }
  // The dialog shows the formatted price, while `onConfirm` gets the plain number of the buyer's
  // offer.
  return (
    <ConfirmProductActionModal
      data={{ show: true, productName: product.title, price: formatCurrency(offer.value) }}
      {...questions[answer]}
      onPrimaryAction={() => onConfirm(offer.value)}
      onSecundaryAction={onClose}
      onClose={onClose}
    />
  );
}
