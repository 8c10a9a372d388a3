import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { AppConfig } from '~/base/config';
import { useParams } from '~/navigation/useParams';
import { openUrl } from '~/platform/openUrl';
import { useAppSelector } from '~/state/hooks';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { useHeader } from '~/ui/header/useHeader';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofMediumText, ZofText } from '~/ui/text';

/**
 * Tells the buyer how to pay an earlier purchase in cash. Only used if the gateway has no web page for that
 * payment.
 */
export default function PaymentDataRapipago() {
  useHeader({ title: 'Rapipago' });
  const { orderId, amount } = useParams<'PaymentDataRapipago'>();
  const user = useAppSelector(({ auth }) => auth.user);
  const data = {
    ...(amount !== undefined && { 'Monto:': `$${formatCurrency(amount)}` }),
    'Empresa:': AppConfig.cashCompany,
    'Nro de referencia de pago:': user,
    'Nro de Orden:': orderId,
  };
  return (
    <ScreenSafeArea>
      <ScrollArea>
        <InfoHeaderBanner
          title="Estos son los datos para realizar tu pago con Rapipago:"
          titleStyle={styles.title}
        />
        <View style={styles.content}>
          {Object.entries(data).map(([label, value]) => (
            <View key={label} style={styles.pair}>
              <ZofText fontSize={18}>{label}</ZofText>
              <ZofMediumText selectable fontSize={18}>
                {value}
              </ZofMediumText>
            </View>
          ))}
          <UnderlinedLinkButton text="Ver sucursales" onPress={() => openUrl(AppConfig.cashBranchesURL)} />
        </View>
      </ScrollArea>
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 20, lineHeight: 26 },
  content: { alignItems: 'center', rowGap: 20, padding: 20 },
  pair: { alignItems: 'center', rowGap: 4 },
});
