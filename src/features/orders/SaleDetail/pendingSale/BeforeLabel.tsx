import { StyleSheet, View } from 'react-native';
import { AppConfig } from '~/base/config';
import type { UserRecord } from '~/base/records/account';
import { navigate } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { TextLinkButton } from '~/ui/buttons/TextLinkButton';
import { DialogText, LabelDialog } from './LabelDialog';

/** Parcels that can't be delivered return to this address, so it has to be complete. Older addresses may not be. */
const isWhole = (address: UserRecord['selling_address']) =>
  !!address?.street?.trim() && !!address.number?.trim();

const openTaxId = () => navigate('Auth', { screen: 'PersonIdRegister', params: { edit: false } });
const openWhy = () => navigate('Help', { uri: `${AppConfig.zenDeskURL}/hc/es/articles/17548553718797` });
const openAddress = () => navigate('ShippingMethods');

interface BeforeLabelProps {
  visible: boolean;
  onClose: () => void;
  /** Called when the seller has confirmed her name and address. */
  onConfirm: () => void;
}

/**
 * Before a label is created, the seller has to confirm her name and address. If her address or her tax id is
 * missing, the dialog leads to the page where she can enter it.
 */
export function BeforeLabel({ visible, onClose, onConfirm }: BeforeLabelProps) {
  const address = useAppSelector(({ auth }) => auth.userDetails.selling_address);
  const person = useAppSelector(({ auth }) => auth.statsPrivate);
  const allowance = useAppSelector(({ user }) => user.allowTagCreation);
  const hasTaxId = !!person?.person_id || !!allowance;
  const dialog = { visible, onClose };
  const closeAnd = (next: () => void) => () => {
    onClose();
    next();
  };

  if (!isWhole(address)) {
    return (
      <LabelDialog
        {...dialog}
        title="Cambio en los envíos"
        text={`Para poder generar un nuevo envío necesitamos que cargues tu dirección completa${hasTaxId ? '' : ' y tu CUIT / CUIL'}`}
      >
        <PrimaryButton text="Ir a configuración" onPress={closeAnd(openAddress)} />
      </LabelDialog>
    );
  }
  if (!hasTaxId) {
    return (
      <LabelDialog
        {...dialog}
        title="Ingresá tu CUIT / CUIL"
        text="Para poder continuar con la generación de la etiqueta de envío y seguir vendiendo en ZOF, necesitamos que ingreses tu CUIT o CUIL"
      >
        <PrimaryButton text="Ir a configuración" onPress={closeAnd(openTaxId)} />
        <TextLinkButton text="¿Por qué me lo piden? Informate acá" onPress={closeAnd(openWhy)} />
      </LabelDialog>
    );
  }
  return (
    <LabelDialog
      {...dialog}
      title="Confirmá tu nombre y dirección a dónde se devolverá el paquete en caso que no se pueda entregar a tu compradora o ella solicite un cambio:"
    >
      <DialogText>{`${person?.name} ${person?.last_name}`}</DialogText>
      <DialogText>
        {[`${address?.street} ${address?.number}`, address?.additional].filter(Boolean).join(', ')}
      </DialogText>
      <View style={styles.buttons}>
        <PrimaryButton text="Confirmar" onPress={closeAnd(onConfirm)} />
        <SecondaryButton text="Cambiar" onPress={closeAnd(openAddress)} />
      </View>
    </LabelDialog>
  );
}

const styles = StyleSheet.create({ buttons: { rowGap: 10 } });
