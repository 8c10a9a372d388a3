/*
 * Draws one movement as three cells: what it was, its amount and the balance after it. The words
 * and the colour come from the label helpers, the widths from the shared columns. The cells are
 * built first and then put into a plain or a pressable row, depending on whether the movement has
 * an order to open.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateInWords } from '~/base/dates';
import { formatCurrency } from '~/base/money';
import { openNew } from '~/navigation/navigation';
import type { AccountMovement } from '~/state/myAccount/movements';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofLightText, ZofMediumText, ZofText } from '~/ui/text';
import { dynamicFontSize, responsiveWidth, ThemeColors } from '~/ui/theme';
import { columns } from './columns';
import { conceptOf, detailOf, stateOf } from './labels';
import { useRefundReason } from './useRefundReason';

interface AccountRecordRowProps {
  item: AccountMovement;
  /** Suppliers of the programme ZAR EDU can't open its orders yet. */
  isSupplier: boolean;
  onComingSoon: () => void;
}

/** A movement of the account. Pressing it opens its order, if it has one. */
export const AccountRecordRow = ({ item, isSupplier, onComingSoon }: AccountRecordRowProps) => {
  const { type, value, balance, zof_pro } = item;
  const orderId = item.purchase_order?.id;
  const state = stateOf(item);
  // The hook runs for every movement, and detailOf is only the fallback. With `||`, an empty
  // reason also falls back.
  const detail = useRefundReason(item) || detailOf(item);
  // Shared by both kinds of row. The balance is rounded to two decimals before it is formatted, so
  // a sum such as 0.30000000000000004 goes in as 0.30. Exactly 0 skips this and is shown as $0.
  const cells = (
    <>
      <View style={[columns.concept, styles.concept]}>
        <ZofMediumText fontSize={17}>{conceptOf(item)}</ZofMediumText>
        {!!detail && (
          <ZofText fontSize={13} style={styles.grey}>
            {detail}
          </ZofText>
        )}
        {!!orderId && (
          <ZofText fontSize={15} style={styles.grey}>
            Pedido {orderId}
          </ZofText>
        )}
        <ZofLightText fontSize={12} style={styles.grey}>
          {formatDateInWords(item.datetime)}
        </ZofLightText>
      </View>
      <View style={[columns.amount, styles.amount, styles.greyGround]}>
        <Amount text={`$${formatCurrency(value)}`} color={state?.color} />
        {!!state?.label && (
          <ZofText fontSize={12} style={[styles.state, { color: state.color }]}>
            {state.label}
          </ZofText>
        )}
      </View>
      <View style={[columns.amount, styles.amount, styles.creamGround]}>
        <Amount text={`$${balance === 0 ? 0 : formatCurrency(balance.toFixed(2))}`} />
      </View>
    </>
  );
  // A withdrawal stays a plain row even if it carries an order id.
  if (!orderId || type === 'Withdrawal') return <View style={styles.row}>{cells}</View>;
  const open = () => {
    // Both conditions are needed: a supplier can open her other orders, and other users can open
    // orders of the programme. Of the rest, a sale opens as a sale and every other type as a
    // purchase.
    if (zof_pro && isSupplier) onComingSoon();
    else openNew(type === 'Sale' ? 'SaleDetail' : 'PurchaseDetail', { orderId });
  };
  return (
    <Press onPress={open} style={styles.row}>
      {cells}
    </Press>
  );
};

/** Makes the font of a long amount smaller, so that it fits into its column. */
const sizeOf = (text: string) => Math.min(dynamicFontSize(15), responsiveWidth(22) / (0.64 * text.length));

/**
 * The text must stay on one line, so its font shrinks with its length. If responsiveWidth(22)
 * gives 80, the ten characters of $1.234.567 get at most 80 / (0.64 * 10) = 12.5.
 */
const Amount = ({ text, color }: { text: string; color?: string }) => (
  <ZofBoldText numberOfLines={1} fontSize={sizeOf(text)} style={color !== undefined && { color }}>
    {text}
  </ZofBoldText>
);

/**
 * The row sets no alignItems, so its cells stretch to the same height and the two tinted columns
 * run on without gaps from row to row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  concept: { paddingVertical: 14, rowGap: 3 },
  grey: { color: ThemeColors.warmGray },
  amount: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4, rowGap: 3 },
  greyGround: { backgroundColor: 'rgba(224,221,221,.2)' },
  creamGround: { backgroundColor: 'rgba(247,236,226,.25)' },
  state: { textAlign: 'center' },
});
