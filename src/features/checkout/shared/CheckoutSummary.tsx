/*
 * Draws the bar with the sums of a purchase, which come either from the buyer's current choice or
 * from a purchase kept in the store. The source is picked anew at each render, and the markup
 * below it is the same for both. The bar's own state is only whether the details are open and
 * whether the warning about the shipping is showing. Paying is left to the page, through
 * `handleContinue`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { accountMoney, orderAmounts, summaryAmounts } from '~/base/purchase/totals';
import { productsInPurchase } from '~/base/purchase/unanswered';
import { openNew } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { softShadow } from '~/ui/layout/shadow';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { onOffer } from './onOffer';
import { SummaryLine } from './SummaryLine';
import { useChoice } from './useChoice';

interface CheckoutSummaryProps {
  /**
   * Besides marking the main button as loading, this disables the discount link.
   */
  loading?: boolean;
  handleContinue?: () => unknown;

  // Only pages in `unused` pass the props below.

  /** False hides the link that opens the discounts. */
  editable?: boolean;
  totalText?: string;
  /** Shown instead of the sum. */
  totalAmount?: string;
  /** Shows the sums of the purchase `groupId`, which the server has created. */
  getDataFromOrder?: boolean;
  /**
   * If the store holds no purchase with this id, the bar falls back to the sums of the choice.
   */
  groupId?: number;
  /** Disables the button while `processing`. */
  confirmation?: boolean;
  /**
   * Has no effect without `confirmation`.
   */
  processing?: boolean;
}

/** The amount for the shipping is negative if a promotion pays for it and the buyer hasn't chosen a shipping yet. */
const priced = (amount: number) => (amount >= 0 ? `$${formatCurrency(amount)}` : 'a calcular');

/** The amounts of a purchase and the button to pay, at the bottom of a page. */
export function CheckoutSummary({ editable = true, totalText = 'TOTAL', ...props }: CheckoutSummaryProps) {
  const [isOpen, setOpen] = useState(false);
  const [isTooEarly, setTooEarly] = useState(false);
  // Read even when a purchase is shown, because hooks must run in the same order at each render.
  // The offers and the discount link also depend on it.
  const choice = useChoice();
  const purchases = useAppSelector(({ checkout }) => checkout.purchases);
  const purchase = props.getDataFromOrder ? purchases[props.groupId ?? 0] : undefined;
  // Both functions give the same five sums: products, shipping, subtotal, discount and total.
  const amounts = purchase
    ? orderAmounts(purchase.group, purchase.paymentMethodAmount)
    : summaryAmounts(choice);
  const products = purchase ? productsInPurchase(purchase.group) : choice.completeProducts;
  const parcels = purchase?.group.purchase_orders ?? choice.shippingList;
  const { discount } = amounts;
  // The 0 matters when there are no offers: `Math.max()` of nothing is -Infinity, which is truthy
  // and would be advertised as a discount. Offers of 300 and 500 give 500, which the line mentions
  // only while no discount is applied.
  const best = Math.max(0, ...onOffer(choice).map(({ value }) => value));
  // Without a discount this would read "-$0", so the places that show it check `discount` first.
  const taken = `-$${formatCurrency(discount)}`;
  // Account money is taken from a stored purchase only. For a choice the 0 hides the credit line.
  const credit = purchase ? accountMoney(purchase.paymentMethodAmount) : 0;
  // An empty `shippingList` has length 0, so the press shows the warning instead of opening the
  // discounts.
  const openDiscounts = () =>
    choice.shippingList.length ? openNew('Discount', { choiceId: choice.id }) : setTooEarly(true);

  // The conditions on `discount` and `credit` compare with 0 on purpose: `0 && …` yields 0, and
  // React Native doesn't accept a bare number outside a text component.
  return (
    <View style={styles.bar}>
      <Press
        label={isOpen ? 'Ver menos' : 'Ver el detalle'}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        hitSlop={7}
        style={styles.handle}
      >
        <Picture name="chevron/chevron-down" size={22} style={!isOpen && styles.turned} />
      </Press>
      {isOpen ? (
        <>
          <SummaryLine name={`Productos (${products.length})`} amount={priced(amounts.products)} />
          <SummaryLine
            name={parcels.length ? `Envíos (${parcels.length})` : 'Envíos'}
            amount={priced(amounts.shipping)}
          />
        </>
      ) : (
        <SummaryLine name="Subtotal" amount={priced(amounts.subtotal)} />
      )}
      {editable ? (
        <SummaryLine
          name={best && !discount ? `Descuento: tenés uno de $${formatCurrency(best)}` : 'Descuento'}
          action={discount ? taken : 'Aplicar'}
          label={discount ? `Cambiar el descuento: ${taken}` : undefined}
          disabled={props.loading}
          onPress={openDiscounts}
        />
      ) : (
        discount > 0 && <SummaryLine name="Descuento" amount={taken} />
      )}
      {isOpen && credit > 0 && (
        <SummaryLine name="Crédito en cuenta" amount={`-$${formatCurrency(credit)}`} />
      )}
      <View style={styles.total}>
        <ZofBoldText fontSize={16}>{totalText}</ZofBoldText>
        <ZofBoldText fontSize={16}>{props.totalAmount ?? `$${formatCurrency(amounts.total)}`}</ZofBoldText>
      </View>
      <PrimaryButton
        text="Ir a pagar"
        loading={props.loading}
        disabled={props.confirmation && props.processing}
        onPress={props.handleContinue}
      />
      <ErrorModal
        visible={isTooEarly}
        onClose={() => setTooEarly(false)}
        message="Seleccioná primero todos los medios de envío pendientes!"
      />
    </View>
  );
}

/**
 * `turned` applies while the bar is closed, so the down arrow then points up, the way the details
 * will unfold.
 */
const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: 20,
    paddingBottom: 12,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
  handle: { alignItems: 'center', paddingTop: 6, paddingBottom: 2 },
  turned: { transform: [{ rotate: '180deg' }] },
  total: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 6, marginBottom: 12 },
});
