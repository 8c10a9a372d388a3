/*
 * Renders the selling step in which the user enters the original and the selling price. The
 * entries live in local state, and on each render the helpers of shared/prices derive the price,
 * the error and the earnings from them. The draft in the store gets the prices through `keep`,
 * which runs when the user continues and is also handed to useLeaving. Showroom sellers see other
 * labels and may leave the selling price out.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPrice, roundCurrency } from '~/base/money';
import { CommissionBreakdown } from '~/blocks/orders/CommissionBreakdown';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { setPrices, setStock } from '~/state/sell/creators';
import { useHasPaused } from '~/ui/inputs/useCheckedForm';
import { ReadAloud } from '~/ui/layout/ReadAloud';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { ActionPage } from '../shared/ActionPage';
import { openNextStep } from '../shared/openNextStep';
import { PageHeader } from '../shared/PageHeader';
import { Earnings, PriceField } from '../shared/PriceField';
import { checkPrices, digitsOf, earningsOf, missingPrice, typedPrices, type Prices } from '../shared/prices';
import { step, type StepProps } from '../shared/step';
import { useLeaving } from '../shared/useLeaving';
import { useSeller } from '../shared/useSeller';
import { SuggestedPriceBox } from './SuggestedPriceBox';
import { tipsFor } from './tips';
import { useSuggestion } from './useSuggestion';

function SetPrice({ draft }: StepProps) {
  const isSupplied = draft.partnerRelation !== null;
  const dispatch = useAppDispatch();
  // The stats can be absent, hence the optional chaining. The breakdown is compared with undefined
  // instead of tested for truth, so a commission of 0 still shows it.
  const stats = useAppSelector(({ auth }) => auth.statsPrivate);
  const { isShowroom } = useSeller();
  const sellingPrice = isShowroom ? 'Precio de promo' : 'Precio de venta';
  const { range, openSimilar } = useSuggestion(draft);
  // The draft is read once, on mount; later changes of the draft don't reach the fields.
  const [prices, setTyped] = useState(() => typedPrices(draft, isShowroom));

  const { price, error, isReady } = checkPrices(prices, isShowroom);
  const missing = missingPrice(prices, isShowroom);
  // Each change creates a new `prices` object, even if the digits stay the same. The JSON text
  // compares by content, so only a real change of a price counts as one.
  const isTold = useHasPaused(JSON.stringify(prices)) && !!missing;
  // An error wins over a missing price and shows at once, without waiting for the pause. If
  // neither applies, the value is falsy and the remark falls back to the text about shipping.
  const wrong = error ? `Importante: El precio de venta ${error}` : isTold && missing;

  const field = (name: keyof Prices) => ({
    value: formatPrice(prices[name]),
    onChangeText: (text: string) => setTyped({ ...prices, [name]: digitsOf(text) }),
  });
  // Stores the price that checkPrices returned, not the raw entry of the selling field.
  const keep = () => dispatch(setPrices(prices.original, price));
  useLeaving(keep);
  const goOn = () => {
    keep();
    // Outside a showroom the stock becomes 1 without a question. For a showroom the stored stock
    // stays as it is.
    if (!isShowroom) dispatch(setStock(1));
    openNextStep('SetPrice', stats);
  };

  return (
    <ActionPage disabled={!isReady} onPress={goOn}>
      <PageHeader title="Precio" tips={tipsFor(sellingPrice, stats?.zof_commission)} />
      <View style={styles.columns}>
        <PriceField label="Precio original" {...field('original')} />
        <PriceField
          label={sellingPrice}
          placeholder={isShowroom ? 'opcional' : undefined}
          {...field('selling')}
        />
      </View>
      {range && <SuggestedPriceBox suggestedPrices={range} handleShowSimilarProducts={openSimilar} />}
      <Earnings
        label={isShowroom ? 'Tus ganancias' : 'Para vos'}
        value={roundCurrency(earningsOf(price, stats?.zof_commission, isSupplied))}
      />
      {stats?.zof_commission !== undefined && (
        <CommissionBreakdown
          finalPrice={formatPrice(price)}
          zofCommissions={stats.zof_commission}
          hasResellerSku={isSupplied}
        />
      )}
      <ReadAloud says={wrong || undefined}>
        <ZofText fontSize={14} style={[styles.remark, !!wrong && styles.error]}>
          {wrong || 'El costo de envío lo va a pagar el comprador.'}
        </ZofText>
      </ReadAloud>
    </ActionPage>
  );
}

export default step(SetPrice, 'selectedSubSubCategory', 'brand');

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', columnGap: 24 },
  remark: { textAlign: 'center' },
  error: { color: ThemeColors.zofRed },
});
