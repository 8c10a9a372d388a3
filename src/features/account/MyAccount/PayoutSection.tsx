/*
 * Shows where withdrawals are paid to. `describe` reduces the saved slots to one account with a
 * kind and its lines, and the section draws either these with a pencil or, without an account, a
 * button to add one. Both lead to the same page. A saved cheque isn't described, so a user who has
 * nothing else sees the button.
 */
import { StyleSheet, View } from 'react-native';
import type { PayoutSlots } from '~/base/records/account';
import { navigate } from '~/navigation/navigation';
import { IconButton } from '~/ui/buttons/IconButton';
import { Picture } from '~/ui/Picture';
import { ButtonPress } from '~/ui/press';
import { ZofLightText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** The texts for the saved payout account. If there are two, the bank account is shown. */
function describe({ payment_account_bank: bank, payment_account_mercadopago: gateway }: PayoutSlots) {
  // Checked before the gateway, which gives the bank account precedence if both are saved.
  if (bank) {
    const { name, person_id, account_number } = bank;
    return {
      kind: 'Transferencia bancaria',
      lines: [name, `CUIT: ${person_id}`, bank.bank, `CBU: ${account_number}`],
    };
  }
  // An empty slot may be missing or null, and both end here. The undefined result hides the pencil
  // and brings up "Agregar".
  if (!gateway) return undefined;
  return { kind: 'Mercado Pago', lines: [gateway.name, gateway.email, `CUIT: ${gateway.person_id}`] };
}

const edit = () => navigate('PaymentMethods');

/** The account that receives the user's withdrawals. */
export function PayoutSection({ saved = {} }: { saved?: PayoutSlots }) {
  // The default for `saved` covers only undefined, so callers must not pass null: the
  // destructuring in `describe` would throw.
  const account = describe(saved);
  return (
    <View style={styles.section}>
      <View>
        <ZofMediumText fontSize={21} accessibilityRole="header">
          Tu medio de cobro:
        </ZofMediumText>
        {account && (
          <IconButton
            icon="edit"
            accessibilityLabel="Editar medio de cobro"
            onPress={edit}
            style={styles.pencil}
          />
        )}
      </View>
      {account ? (
        <>
          <ZofText fontSize={17} style={styles.kind}>
            {account.kind}
          </ZofText>
          {account.lines.map((line) => (
            <ZofLightText key={line} fontSize={17} style={styles.line}>
              {line}
            </ZofLightText>
          ))}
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

/**
 * The pencil's `left: '100%'` refers to the View around the title. That View is only as wide as
 * the title because the section centres its children. If it were stretched, the pencil would land
 * at the right edge of the section or beyond.
 */
const styles = StyleSheet.create({
  section: { alignItems: 'center', rowGap: 8, padding: 24 },
  kind: { color: ThemeColors.zofRed },
  // To the right of the title. Positioned absolutely, so that the title stays centred.
  pencil: { position: 'absolute', left: '100%', top: -10 },
  line: { maxWidth: '100%', textAlign: 'center' },
  add: { height: 44, flexDirection: 'row', alignItems: 'center', columnGap: 8, paddingHorizontal: 16 },
  grey: { color: ThemeColors.fontColorGray },
});
