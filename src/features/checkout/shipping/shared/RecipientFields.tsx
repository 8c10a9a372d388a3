import { useState } from 'react';
import { DigitsField } from '~/ui/inputs/DigitsField';
import { NameField } from '~/ui/inputs/NameField';
import { ThemeColors } from '~/ui/theme';

/** The form for the person who collects the parcels. */
export function useRecipient() {
  const [recipient, setRecipient] = useState({ firstName: '', lastName: '', personId: '' });
  return {
    recipient,
    isWhole: !Object.values(recipient).includes(''),
    field: (name: keyof typeof recipient) => ({
      value: recipient[name],
      onChangeText: (text: string) => setRecipient((before) => ({ ...before, [name]: text })),
    }),
  };
}

interface RecipientFieldsProps {
  field: ReturnType<typeof useRecipient>['field'];
  /** Asks for the names as they are in the identity document, because the carrier compares them. */
  asInDocument?: boolean;
}

export function RecipientFields({ field, asInDocument }: RecipientFieldsProps) {
  const hint = asInDocument ? ' - Como figura en el DNI' : '';
  const styleLabel = asInDocument && { color: ThemeColors.black };
  return (
    <>
      <NameField label={`Nombre${hint}`} styleLabel={styleLabel} {...field('firstName')} />
      <NameField label={`Apellido${hint}`} styleLabel={styleLabel} {...field('lastName')} />
      <DigitsField label="DNI" styleLabel={styleLabel} {...field('personId')} />
    </>
  );
}
