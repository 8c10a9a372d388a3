import { useState } from 'react';
import { DigitsField } from '~/ui/inputs/DigitsField';
import { NameField } from '~/ui/inputs/NameField';
import type { FieldErrors } from '~/ui/inputs/useCheckedForm';
import { ThemeColors } from '~/ui/theme';

/** The texts for `useCheckedForm`. */
export const missingInRecipient = {
  firstName: 'Falta el nombre',
  lastName: 'Falta el apellido',
  personId: 'Falta el DNI',
};

/** The form for the person who collects the parcels. */
export function useRecipient() {
  const [recipient, setRecipient] = useState({ firstName: '', lastName: '', personId: '' });
  return {
    recipient,
    field: (name: keyof typeof recipient) => ({
      value: recipient[name],
      onChangeText: (text: string) => setRecipient((before) => ({ ...before, [name]: text })),
    }),
  };
}

interface RecipientFieldsProps {
  field: ReturnType<typeof useRecipient>['field'];
  errors: FieldErrors<keyof typeof missingInRecipient>;
  /** Asks for the names as they are in the identity document, because the carrier compares them. */
  asInDocument?: boolean;
}

export function RecipientFields({ field, errors, asInDocument }: RecipientFieldsProps) {
  const hint = asInDocument ? ' - Como figura en el DNI' : '';
  const of = (name: keyof typeof missingInRecipient) => ({
    styleLabel: asInDocument && { color: ThemeColors.black },
    error: errors[name],
    ...field(name),
  });
  return (
    <>
      <NameField label={`Nombre${hint}`} {...of('firstName')} />
      <NameField label={`Apellido${hint}`} {...of('lastName')} />
      <DigitsField label="DNI" {...of('personId')} />
    </>
  );
}
