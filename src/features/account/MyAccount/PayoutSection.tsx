import { StyleSheet, View } from 'react-native';
import type { PayoutSlots } from '~/base/records/account';
import { navigate } from '~/navigation/navigation';
import { IconButton } from '~/ui/buttons/IconButton';
import { Picture } from '~/ui/Picture';
import { ButtonPress } from '~/ui/press';
import { ZofLightText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** The account that is paid, and what tells it from others. A bank account comes first where there are two. */
function describe({ payment_account_bank: bank, payment_account_mercadopago: gateway }: PayoutSlots) {
  if (bank) {
    const { name, person_id, account_number } = bank;
    return {
      kind: 'Transferencia bancaria',
      lines: [name, `CUIT: ${person_id}`, bank.bank, `CBU: ${account_number}`],
    };
  }
  if (!gateway) return undefined;
  return { kind: 'Mercado Pago', lines: [gateway.name, gateway.email, `CUIT: ${gateway.person_id}`] };
}

const edit = () => navigate('PaymentMethods');

/** Where withdrawals go. */
export function PayoutSection({ saved = {} }: { saved?: PayoutSlots }) {
  const account = describe(saved);
  return (
    <View style={styles.section}>
      <ZofMediumText fontSize={21} accessibilityRole="header">
        Tu medio de cobro:
      </ZofMediumText>
      {account ? (
        <>
          <ZofText fontSize={17} style={styles.kind}>
            {account.kind}
          </ZofText>
          <View style={styles.account}>
            <View style={styles.lines}>
              {account.lines.map((line) => (
                <ZofLightText key={line} fontSize={17} style={styles.centered}>
                  {line}
                </ZofLightText>
              ))}
            </View>
            <IconButton icon="edit" accessibilityLabel="Editar medio de cobro" onPress={edit} />
          </View>
        </>
      ) : (
        <ButtonPress onPress={edit} style={styles.add}>
          <ZofText fontSize={14} style={styles.grey}>
            Agregar
          </ZofText>
          <Picture name="edit" size={20} />
        </ButtonPress>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', rowGap: 8, padding: 24 },
  kind: { color: ThemeColors.zofRed },
  account: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  lines: { flexShrink: 1, rowGap: 4 },
  add: { height: 44, flexDirection: 'row', alignItems: 'center', columnGap: 8, paddingHorizontal: 16 },
  grey: { color: ThemeColors.fontColorGray },
  centered: { textAlign: 'center' },
});
