import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSending } from '~/blocks/sending/useSending';
import { navigate } from '~/navigation/navigation';
import { disableHolidays, setHolidays } from '~/state/auth/accountCreators';
import { useAppSelector } from '~/state/hooks';
import { Switch } from '~/ui/buttons/Switch';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { Loader } from '~/ui/layout/Loader';
import { ZofMediumText } from '~/ui/text';
import { MyProductsContext } from './context';

const leave = {
  title: 'Estás pausando todos tus productos a la venta',
  message: 'Tené en cuenta que las ventas\npendientes tenés que enviarlas de\ntodos modos. Estás segura?',
  confirmText: 'Si! Me voy de vacaciones!',
};
const comeBack = {
  title: 'Estás activando nuevamente tus productos',
  message: 'Tus productos estarán nuevamente activos',
  confirmText: 'OK, ACTIVAR',
};

/** A link to the promotions, and the switch for the vacation mode, which pauses everything that is on sale. */
export function VacationModeHeader() {
  const { isOnVacation } = use(MyProductsContext);
  const total = useAppSelector(({ auth }) => auth.totals_myproducts.sellingProducts);
  const [isAsking, setAsking] = useState(false);
  const { isSending, send } = useSending();

  const change = () => {
    setAsking(false);
    void send('cambiar el modo vacaciones', isOnVacation ? disableHolidays() : setHolidays());
  };

  // The switch is hidden until the count fits it: in vacation mode nothing may be on sale any more, otherwise there
  // must be something to pause.
  const isSettled = isOnVacation ? !total : !!total;
  if (isSending) {
    return (
      <View style={styles.waiting}>
        <Loader />
      </View>
    );
  }
  // While the count is loading, an empty view keeps the space, so that the rows below don't move when the user is
  // about to press them.
  if (!isSettled) return <View style={total === undefined && styles.waiting} />;
  return (
    <View>
      <View style={styles.row}>
        <ZofMediumText fontSize={14} style={styles.text}>
          Activá una promo para vender más!
        </ZofMediumText>
        <UnderlinedLinkButton text="Mas info" onPress={() => navigate('Promotions')} style={styles.link} />
      </View>
      <View style={styles.row}>
        <ZofMediumText fontSize={13}>Modo Vacaciones</ZofMediumText>
        <Switch label="Modo Vacaciones" value={isOnVacation} onChange={() => setAsking(true)} />
      </View>
      <ConfirmModal
        visible={isAsking}
        {...(isOnVacation ? comeBack : leave)}
        onConfirm={change}
        onCancel={() => setAsking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The height of both rows.
  waiting: { height: 90 },
  row: {
    minHeight: 45,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  text: { flexShrink: 1 },
  link: { minWidth: 45, alignItems: 'flex-end' },
});
