/*
 * Draws the inputs for the first name, last name and DNI of the person who collects the parcels.
 * It holds no state: the values and change handlers come from the `field` function of
 * `useNewStore`, and the messages come from the caller's `errors`.
 */
import { DigitsField } from '~/ui/inputs/DigitsField';
import { NameField } from '~/ui/inputs/NameField';
import type { FieldErrors } from '~/ui/inputs/useCheckedForm';
import { ThemeColors } from '~/ui/theme';
import type { useNewStore } from './useNewStore';

/** The texts for `useCheckedForm`. */
export const missingInRecipient = {
  firstName: 'Falta el nombre',
  lastName: 'Falta el apellido',
  personId: 'Falta el DNI',
};

interface RecipientFieldsProps {
  field: ReturnType<typeof useNewStore>['field'];
  errors: FieldErrors<keyof typeof missingInRecipient>;
  /** Asks for the names as they are in the identity document, because the carrier compares them. */
  asInDocument?: boolean;
}

export function RecipientFields({ field, errors, asInDocument }: RecipientFieldsProps) {
  const hint = asInDocument ? ' - Como figura en el DNI' : '';
  // One name picks both the error and the value, so a message can't end up at another input.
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
