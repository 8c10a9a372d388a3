import { useState } from 'react';
import { checkPhone, NO_PHONE, phoneOf, type PhoneMarks } from '~/base/fieldRules';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';

const FORM = `Volvé a escribir tu celular con esta característica:
+549 XXX XXXXXXX
Tienen que ser 13 digitos en total para teléfonos de Argentina.`;

/** What stands in the phone boxes, and the dialog that says how a number has to look. */
export function usePhone() {
  const [parts, setParts] = useState(NO_PHONE);
  const [marks, setMarks] = useState<PhoneMarks>({});
  const [isRefused, setRefused] = useState(false);
  return {
    boxes: { parts, marks, onChange: setParts },
    number: phoneOf(parts),
    /** Enough to try it: the rule may still refuse what was typed. */
    isFilled: parts.areaCode !== '' && parts.number !== '',
    check: () => checkPhone(parts),
    mark: setMarks,
    refuse(wrong: PhoneMarks) {
      setMarks(wrong);
      setRefused(true);
    },
    dialog: <ErrorModal visible={isRefused} message={FORM} onClose={() => setRefused(false)} />,
  };
}
