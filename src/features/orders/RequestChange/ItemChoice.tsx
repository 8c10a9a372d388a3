/*
 * Lets the buyer mark the products to return and shows what she would get back. Paid products are
 * toggled through chosenIds, while free ones of a promotion are added by rule and never stored
 * there. Continuing puts the combined list into the store and opens the page for the reasons;
 * leaving empties that list.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasFreeItems } from '~/base/orders/exchange';
import { isOfficePickup } from '~/base/orders/shipments';
import type { OrderItem, OrderRecord } from '~/base/records/order';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch } from '~/state/hooks';
import { setProductsToChange } from '~/state/order/exchangeCreators';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { ExchangeItem } from '../shared/exchange/ExchangeItem';
import { ExchangePage } from '../shared/exchange/ExchangePage';
import { ExpectedRefund } from '../shared/exchange/ExpectedRefund';
import { exampleOfCost, refundTerms } from '../shared/exchange/refundTerms';
import { ReturnCostLink } from '../shared/exchange/ReturnCostLink';

/** The size of the check mark, and of the empty circle in its place. */
const MARK = 22;

export function ItemChoice({ order }: { order: OrderRecord }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const freeGoesToo = hasFreeItems(order);
  // A product that was taken out of the order was never delivered, so it can't be returned.
  const products = order.products.filter((item) => item.picking);
  // A price of 0 can't be chosen by hand. If hasFreeItems is false, such a product is neither
  // mandatory nor selectable: its row is disabled and has no circle.
  const canChoose = (item: OrderItem) => !!item.buying_price;
  // There is nothing to choose if the order has only one product.
  const [chosenIds, setChosenIds] = useState(() =>
    products.length === 1 ? products.filter(canChoose).map(({ id }) => id) : [],
  );

  // The update works on the latest ids, so two quick taps don't overwrite each other: [1, 2]
  // becomes [1] after a tap on 2, and [1, 2] again after another.
  const toggle = ({ id }: OrderItem) =>
    setChosenIds((ids) => (ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id]));
  const isMandatory = (item: OrderItem) => freeGoesToo && !canChoose(item);
  // Take a 2x1 with A for 2000 and B for 0. B is checked from the start, but chosenIds is empty,
  // so the footer offers no way on. After a tap on A, chosenIds is [A] and the chosen products are
  // A and B.
  const isChosen = (item: OrderItem) => isMandatory(item) || chosenIds.includes(item.id);

  // The list is built from products and not from chosenIds, so it keeps the order's sequence and
  // includes the mandatory ones. These get their motive here, since the buyer didn't select them
  // herself.
  const goOn = () => {
    const chosen = products
      .filter(isChosen)
      .map((item) => (isMandatory(item) ? { ...item, motive: 'BAD_DESCRIPTION' as const } : item));
    // The products travel through the store and the route carries just the order's id, so the
    // store has to be filled before the next page opens.
    dispatch(setProductsToChange(chosen));
    navigate('RequestChangeReason', { orderId: order.id });
  };
  // Emptying the list keeps an abandoned choice from being found in the store by a later step.
  const leave = () => {
    dispatch(setProductsToChange([]));
    navigation.goBack();
  };

  // The footer tests chosenIds and not isChosen: mandatory products alone neither show a refund
  // nor allow the buyer to continue. The list passed to ExpectedRefund does include them.
  return (
    <ExchangePage
      footer={
        <>
          {chosenIds.length > 0 && (
            <>
              <ExpectedRefund order={order} chosen={products.filter(isChosen)} />
              <PrimaryButton text="CONTINUAR" onPress={goOn} />
            </>
          )}
          <SecondaryButton text="Volver" onPress={leave} />
        </>
      }
    >
      <InfoHeaderBanner height={90} title={'Seleccioná los productos\nque querés cambiar'} />
      {freeGoesToo && (
        <ZofMediumText fontSize={14} style={styles.promotion}>
          IMPORTANTE: Compraste con promo de 2x1 o 3x2. Solo podrás solicitar el cambio incluyendo el o los
          productos por los que no abonaste.
        </ZofMediumText>
      )}
      <View style={styles.terms}>
        <ZofMediumText fontSize={14} style={styles.red}>
          Importante!
        </ZofMediumText>
        <ZofText fontSize={14}>
          {refundTerms(order)} {exampleOfCost(order)}
        </ZofText>
        {!isOfficePickup(order) && (
          <>
            <ZofText fontSize={14}>
              Si llegó en mal estado o no es lo que compraste, lo paga la vendedora.
            </ZofText>
            <ReturnCostLink fontSize={14} />
          </>
        )}
      </View>
      {products.map((item) => (
        <Press
          key={item.id}
          accessibilityRole="checkbox"
          aria-checked={isChosen(item)}
          disabled={!canChoose(item)}
          onPress={() => toggle(item)}
          style={[styles.row, isChosen(item) && styles.chosen]}
        >
          <ExchangeItem item={item} mandatory={isMandatory(item)} />
          {isChosen(item) ? (
            <Picture name="check-circle-red/check-circle-red" size={MARK} />
          ) : (
            <View style={[styles.mark, canChoose(item) && styles.circle]} />
          )}
        </Press>
      ))}
    </ExchangePage>
  );
}

const styles = StyleSheet.create({
  promotion: { padding: 20, paddingBottom: 0, color: ThemeColors.zofRed },
  terms: { paddingTop: 16, paddingHorizontal: 20 },
  red: { color: ThemeColors.zofRed },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.mediumGray,
  },
  chosen: { backgroundColor: ThemeColors.backgroundGrey },
  mark: { width: MARK, height: MARK },
  circle: { borderWidth: 1.5, borderRadius: MARK / 2, borderColor: ThemeColors.warmGray },
});
