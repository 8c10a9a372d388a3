import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { emptyForms, formsOf, type PayoutForms } from './forms';
import type { PayoutKind, SavedAccounts } from './options';

/** Which way to be paid is being filled in, and what stands in the forms. What was typed stays for this visit. */
export function usePayoutForms(saved: SavedAccounts) {
  const [forms, setForms] = useState(emptyForms);
  const [selectedMethod, select] = useState<PayoutKind>();
  // Whoever comes back sees what is saved.
  useFocusEffect(useCallback(() => () => select(undefined), []));

  const change = <Kind extends PayoutKind>(kind: Kind, fields: Partial<PayoutForms[Kind]>) =>
    setForms((before) => ({ ...before, [kind]: { ...before[kind], ...fields } }));
  const edit = (kind: PayoutKind) => {
    setForms((before) => ({ ...before, [kind]: formsOf(saved)[kind] ?? before[kind] }));
    select(kind);
  };
  return { forms, change, selectedMethod, select, edit };
}
