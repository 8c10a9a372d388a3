import { useState } from 'react';
import { isDenied } from '~/base/purchase/payment';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import type { NewCardForm } from '~/navigation/checkout';
import { openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useAppSelector } from '~/state/hooks';
import { errorIn, LAST, stepOf } from './steps';
import { useIssuer } from './useIssuer';

const empty: NewCardForm = { number: '', name: '', exp: '', code: '', dni: '' };

/** The form for a new card, which shows one field at a time. */
export function useCardForm() {
  const { groupId } = useParams<'AddCreditCardScreen'>();
  const card = useAppSelector(({ checkout }) => checkout.purchases[groupId]?.paymentMethods?.options.Card);
  const [form, setForm] = useState(empty);
  const [index, setIndex] = useState(0);
  const [isRefused, setRefused] = useState(false);
  const [isSent, setSent] = useState(false);
  useLeavingQuestion(!isSent && Object.values(form).some(Boolean));

  const issuerOf = useIssuer(form.number, (found) => {
    if (!card || !isDenied(card, found)) return false;
    // The buyer may already be typing the next field, so this must not change the rest of the form.
    setForm((typed) => ({ ...typed, number: '' }));
    setIndex(0);
    setRefused(true);
    return true;
  });
  const issuer = issuerOf(form.number);
  const step = stepOf(index, issuer);
  const value = form[step.field];

  const change = (text: string) => {
    const typed = step.clean(text);
    // A number that is pasted over another one may be of another brand, and longer.
    const { most } = step.field === 'number' ? stepOf(index, issuerOf(typed)) : step;
    setForm({ ...form, [step.field]: typed.slice(0, most) });
    setSent(false);
  };
  const goOn = () => {
    if (index < LAST) return setIndex(index + 1);
    setSent(true);
    openNew('AddCardWebView', { groupId, data: { ...form, issuer } });
  };
  return {
    form,
    issuer,
    step,
    value,
    change,
    back: index > 0 ? () => setIndex(index - 1) : undefined,
    goOn,
    /** What is wrong with the value. The buyer can't go on until there is no error. */
    error: errorIn(step, value),
    isRefused,
    closeRefusal: () => setRefused(false),
  };
}
