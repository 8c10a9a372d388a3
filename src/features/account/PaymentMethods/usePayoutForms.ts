import { useEffect } from 'react';
import { useSending } from '~/blocks/sending/useSending';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { useInView } from '~/platform/inView';
import { emptyForms, formsOf, type PayoutForms } from './forms';
import type { PayoutKind, SavedAccounts } from './options';

const closed = { forms: emptyForms, open: undefined as PayoutKind | undefined };

/** Keeps the texts of the forms, and which form is open. */
export function usePayoutForms(saved: SavedAccounts) {
  const { typed, change, forget, send, isSending } = useSending('payout account', closed);
  const { forms, open } = typed;
  const type = <Kind extends PayoutKind>(kind: Kind, fields: Partial<PayoutForms[Kind]>) =>
    change((now) => ({ forms: { ...now.forms, [kind]: { ...now.forms[kind], ...fields } } }));
  const select = (kind?: PayoutKind) => change({ open: kind });
  const edit = (kind: PayoutKind) =>
    change((now) => ({
      open: kind,
      forms: { ...now.forms, [kind]: formsOf(saved)[kind] ?? now.forms[kind] },
    }));
  const textOf = (all: Partial<PayoutForms>) => open && Object.values(all[open] ?? {}).join();
  /** Whether the user has typed something in the open form. */
  const isChanged = ![emptyForms, formsOf(saved)].map(textOf).includes(textOf(forms));
  useLeavingQuestion(isChanged && !isSending, undefined, forget);
  // When the user comes back to the page, she sees the saved accounts, or what she was typing.
  const isInView = useInView();
  const isLeft = !isInView && !!open && !isChanged;
  useEffect(() => {
    if (isLeft) forget();
  });
  return { forms, type, selectedMethod: open, select, edit, send, isSending };
}
