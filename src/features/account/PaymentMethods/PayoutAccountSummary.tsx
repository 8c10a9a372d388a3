/*
 * Shows a saved payout account as lines of text, with a link to edit it.
 */
import { StyleSheet, View } from 'react-native';
import type { BankPayout, GatewayPayout } from '~/base/records/account';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ZofText } from '~/ui/text';
import { hasCbu } from './forms';

interface PayoutAccountSummaryProps {
  account: BankPayout | GatewayPayout;
  onEdit: () => void;
}

/**
 * Only a gateway account has an email, so that field tells the two types apart. The lines also
 * serve as React keys, so the lines of one account have to differ.
 */
const linesOf = (account: BankPayout | GatewayPayout): string[] => {
  if ('email' in account) return [account.email, account.name, account.person_id];
  const { bank, name, person_id, account_number: number } = account;
  // Exactly 22 digits are labelled as a CBU and anything else as an alias: "otro.alias" becomes
  // "Alias: otro.alias".
  return [bank.toUpperCase(), name, person_id, `${hasCbu(number) ? 'CBU' : 'Alias'}: ${number}`];
};

export const PayoutAccountSummary = ({ account, onEdit }: PayoutAccountSummaryProps) => (
  <View>
    {linesOf(account).map((line) => (
      <ZofText key={line} fontSize={15} style={styles.line}>
        {line}
      </ZofText>
    ))}
    <UnderlinedLinkButton text="Editar datos" onPress={onEdit} style={styles.edit} textStyle={styles.link} />
  </View>
);

const styles = StyleSheet.create({
  line: { lineHeight: 22 },
  edit: { alignSelf: 'flex-start' },
  link: { fontSize: 16 },
});
