/*
 * Shows the current step of the form that `useCardForm` holds: a title, a drawing and one input.
 * Typed text goes to `change` and comes back as the cleaned `value`, together with the `error` for
 * it. The dialog for a refused card is outside the steps, because the answer about the brand may
 * arrive during a later one.
 */
import { Keyboard } from 'react-native';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { useHeader } from '~/ui/header/useHeader';
import { CardBack } from '../shared/CardBack';
import { CardFront } from '../shared/CardFront';
import { CardPage } from '../shared/CardPage';
import { CardStepInput } from '../shared/CardStepInput';
import { CardId } from './CardId';
import { useCardForm } from './useCardForm';

/** The buyer types the data of a new card, one field at a time. */
export default function AddCreditCardScreen() {
  const { form, issuer, step, value, error, change, back, goOn, isRefused, closeRefusal } = useCardForm();
  useHeader({ title: step.face === 'dni' ? 'Ingresá DNI' : 'Agregar tarjeta' });
  // Wraps a step change so that the keyboard is closed first. `back` is undefined on the first
  // step, and then closing the keyboard is all that happens.
  const move = (to?: () => void) => () => {
    Keyboard.dismiss();
    to?.();
  };
  return (
    <CardPage>
      {step.face === 'front' && (
        <CardFront
          thumbnail={issuer?.secure_thumbnail}
          number={form.number.padEnd(16, '•')}
          name={form.name.toUpperCase() || 'NOMBRE APELLIDO'}
          exp={form.exp || 'MM/AA'}
        />
      )}
      {step.face === 'back' && <CardBack code={form.code} />}
      {step.face === 'dni' && <CardId />}
      <CardStepInput
        label={step.label}
        keyboard={step.keyboard}
        autoComplete={step.autoComplete}
        value={value}
        handleTextChange={change}
        onBack={move(back)}
        enableBack={!!back}
        onNext={move(goOn)}
        error={error}
      />
      <ErrorModal
        visible={isRefused}
        onClose={closeRefusal}
        message="La tarjeta ingresada no puede ser utilizada para esta compra"
      />
    </CardPage>
  );
}
