import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { emptyForms, formsOf, type PayoutForms } from './forms';
import type { PayoutKind, SavedAccounts } from './options';

/** Keeps the texts of the forms, and which form is open. */
export function usePayoutForms(saved: SavedAccounts) {
  const [forms, setForms] = useState(emptyForms);
  const [selectedMethod, select] = useState<PayoutKind>();
  const change = <Kind extends PayoutKind>(kind: Kind, fields: Partial<PayoutForms[Kind]>) =>
    setForms((before) => ({ ...before, [kind]: { ...before[kind], ...fields } }));
  const edit = (kind: PayoutKind) => {
    setForms((before) => ({ ...before, [kind]: formsOf(saved)[kind] ?? before[kind] }));
    select(kind);
  };
  const textOf = (all: Partial<PayoutForms>) =>
    selectedMethod && Object.values(all[selectedMethod] ?? {}).join();
  /** Whether the user has typed something in the open form. */
  const isChanged = ![emptyForms, formsOf(saved)].map(textOf).includes(textOf(forms));
  // When the user comes back to the page, she sees the saved accounts, or what she was typing.
  const isFocused = useIsFocused();
  if (!isFocused && selectedMethod && !isChanged) select(undefined);
  return { forms, isChanged, change, selectedMethod, select, edit };
}
