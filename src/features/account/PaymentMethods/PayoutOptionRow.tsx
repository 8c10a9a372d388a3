import { StyleSheet, View } from 'react-native';
import type { BankPayout, GatewayPayout } from '~/base/records/account';
import { Switch } from '~/ui/buttons/Switch';
import { ZofBoldText, ZofLightText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import type { PayoutOption } from './options';
import { PayoutAccountSummary } from './PayoutAccountSummary';

interface PayoutOptionRowProps {
  option: PayoutOption;
  isOn: boolean;
  /** Draws the row in a lighter grey while it is off, because the user has a payout account. */
  isFaint: boolean;
  /** The saved account. Undefined if there is none, or while a form is open. */
  saved: BankPayout | GatewayPayout | null | undefined;
  onTurn: (on: boolean) => void;
  onEdit: () => void;
}

export function PayoutOptionRow({ option, isOn, isFaint, saved, onTurn, onEdit }: PayoutOptionRowProps) {
  const off = isFaint ? ThemeColors.fontColorGray : ThemeColors.darkGrey;
  const color = isOn ? ThemeColors.zofRed : off;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <ZofBoldText fontSize={20} style={{ color }}>
          {option.title}
        </ZofBoldText>
        {saved ? (
          <PayoutAccountSummary account={saved} onEdit={onEdit} />
        ) : (
          <ZofLightText fontSize={15} style={{ color }}>
            {option.subTitle}
          </ZofLightText>
        )}
      </View>
      <Switch label={option.title} value={isOn} onChange={onTurn} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 16, paddingVertical: 22, paddingHorizontal: 32 },
  texts: { flex: 1, rowGap: 6 },
});
