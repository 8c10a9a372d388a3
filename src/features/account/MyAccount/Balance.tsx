/*
 * Lays out a balance that is already loaded: the total stays in place at the top, while the states
 * of the credit, the buttons and the payout account scroll below it. It keeps no state and gets
 * both records from its parent. The payment options in `stats` are used three times: they fill the
 * payout section, decide whether the withdraw button is enabled, and tell RetiredCheque whether a
 * cheque account is saved.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import type { PrivateStatsRecord } from '~/base/records/account';
import type { BalanceRecord } from '~/base/records/money';
import { BannerLocation, TextBanner } from '~/blocks/banners/TextBanner';
import { navigate } from '~/navigation/navigation';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { Divider } from '~/ui/layout/Divider';
import { InfoIcon } from '~/ui/layout/InfoNote';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { RetiredCheque } from '../shared/RetiredCheque';
import { CreditState } from './CreditState';
import { PayoutSection } from './PayoutSection';
import { WithdrawButton } from './WithdrawButton';

interface BalanceProps {
  /**
   * The amounts are shown as they come. Nothing here adds up the states or compares them with
   * `total`.
   */
  totals: BalanceRecord;
  /**
   * Any field can be missing. Without payment_options, PayoutSection falls back to its empty
   * default and the cheque check gives false.
   */
  stats: Partial<PrivateStatsRecord>;
  /** Opens the dialog that explains the states of the credit. */
  onExplain: () => void;
}

/**
 * RetiredCheque is outside the ScrollArea, as it isn't part of the scrolled content. It gets a
 * plain boolean, so it learns that a cheque account exists but not what is in it.
 */
export const Balance = ({ totals, stats, onExplain }: BalanceProps) => (
  <>
    <View style={styles.total}>
      <View style={styles.title}>
        <ZofText fontSize={20}>Crédito en cuenta total:</ZofText>
        <Press label="Estados del crédito" onPress={onExplain} hitSlop={12}>
          <InfoIcon gray />
        </Press>
      </View>
      <ZofBoldText fontSize={22} style={styles.red}>
        ${formatCurrency(totals.total)}
      </ZofBoldText>
    </View>
    <ScrollArea contentContainerStyle={styles.page}>
      <TextBanner location={BannerLocation.SELLER_LOCATIONS} marginHorizontal={20} />
      <View style={styles.states}>
        <CreditState
          color="rgb(0, 180, 69)"
          title="Disponible"
          amount={totals.ready}
          details={[{ text: 'para retirar' }]}
        />
        <CreditState
          color="rgb(255, 157, 0)"
          title="Sólo para comprar"
          amount={totals.cooldown}
          details={[
            { text: 'de ventas completadas', amount: totals.cooldownFromSales },
            { text: 'de cambios', amount: totals.cooldownFromChanges },
          ]}
        />
        <CreditState
          color="rgb(1, 106, 227)"
          title="A liberar"
          amount={totals.pending}
          details={[{ text: 'ventas enviadas' }]}
        />
      </View>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <PrimaryButton text="Ver movimientos" onPress={() => navigate('MyAccountRecords')} />
        </View>
        <WithdrawButton totals={totals} stats={stats} style={styles.button} />
      </View>
      <Divider />
      <PayoutSection saved={stats.payment_options} />
    </ScrollArea>
    <RetiredCheque isHeld={!!stats.payment_options?.payment_account_check} />
  </>
);

/**
 * `button` is used for the wrapper of the first button and handed to WithdrawButton as its style.
 * Both need the same flex to share the row equally.
 */
const styles = StyleSheet.create({
  total: { alignItems: 'center', rowGap: 6, padding: 20, backgroundColor: ThemeColors.cream },
  title: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  red: { color: ThemeColors.zofRed },
  page: { paddingVertical: 24 },
  states: { rowGap: 22, paddingHorizontal: 24 },
  buttons: { flexDirection: 'row', columnGap: 12, marginVertical: 28, paddingHorizontal: 20 },
  button: { flex: 1 },
});
