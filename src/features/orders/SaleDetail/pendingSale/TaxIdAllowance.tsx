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

/** She comes from the page of the tax id. What that allows ends when she leaves this page. */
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
