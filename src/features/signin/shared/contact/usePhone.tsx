import { useState } from 'react';
import { checkPhone, NO_PHONE, phoneOf, type PhoneMarks } from '~/base/fieldRules';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';

const FORM = `Volvé a escribir tu celular con esta característica:
+549 XXX XXXXXXX
Tienen que ser 13 digitos en total para teléfonos de Argentina.`;

/** The state of the phone boxes, and the dialog that explains how to write a number. */
export function usePhone() {
  const [parts, setParts] = useState(NO_PHONE);
  const [marks, setMarks] = useState<PhoneMarks>({});
  const [isRefused, setRefused] = useState(false);
  return {
    boxes: { parts, marks, onChange: setParts },
    number: phoneOf(parts),
    /** Whether the button is enabled. `check` may still refuse the number. */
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
