import { useEffect, useState } from 'react';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import { allowUserTagCreation } from '~/state/users/creators';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { LabelDialog } from './LabelDialog';

const texts = {
  'allow-success': 'Ahora sí! Podés continuar con tu envío!',
  'allow-error':
    'Por esta vez, vas a poder continuar procesando tu envío, pero te vamos a consultar nuevamente cuando vuelvas a generar una etiqueta de envíó.',
};

/**
 * Shown when the seller returns from the page where she has entered her tax id. Even if the id couldn't be
 * checked, she can now create a label, but only until she leaves this page.
 */
export function TaxIdAllowance({ outcome }: { outcome: keyof typeof texts }) {
  const dispatch = useAppDispatch();
  const [visible, setVisible] = useState(true);
  useEffect(() => {
    void dispatch(callStatsPrivate());
    return () => void dispatch(allowUserTagCreation(''));
  }, [dispatch]);
  const close = () => setVisible(false);
  return (
    <LabelDialog visible={visible} onClose={close} text={texts[outcome]}>
      <PrimaryButton text="Continuar" onPress={close} />
    </LabelDialog>
  );
}
