import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPrice, roundCurrency } from '~/base/money';
import { CommissionBreakdown } from '~/blocks/orders/CommissionBreakdown';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { setPrices, setStock } from '~/state/sell/creators';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { ActionPage } from '../shared/ActionPage';
import { openNextStep } from '../shared/openNextStep';
import { PageHeader } from '../shared/PageHeader';
import { Earnings, PriceField } from '../shared/PriceField';
import { checkPrices, digitsOf, earningsOf, ownPart, typedPrices, type Prices } from '../shared/prices';
import { step, type StepProps } from '../shared/step';
import { useLeaving } from '../shared/useLeaving';
import { useSeller } from '../shared/useSeller';
import { SuggestedPriceBox } from './SuggestedPriceBox';
import { showroomTips, tips } from './tips';
import { useSuggestion } from './useSuggestion';

function SetPrice({ draft }: StepProps) {
  const isSupplied = draft.partnerRelation !== null;
  const dispatch = useAppDispatch();
  const stats = useAppSelector(({ auth }) => auth.statsPrivate);
  const { isShowroom } = useSeller();
  const { range, openSimilar } = useSuggestion(draft);
  const [prices, setTyped] = useState(() => typedPrices(draft, isShowroom));

  const checked = checkPrices(prices, isShowroom);
  const { price, error } = checked;
  const earnings = earningsOf(checked, stats?.zof_commission);

  const field = (name: keyof Prices) => ({
    value: formatPrice(prices[name]),
    onChangeText: (text: string) => setTyped({ ...prices, [name]: digitsOf(text) }),
  });
  const keep = () => dispatch(setPrices(prices.original, price));
  useLeaving(keep);
  const goOn = () => {
    keep();
    if (!isShowroom) dispatch(setStock(1));
    openNextStep('SetPrice', stats);
  };

  return (
    <ActionPage disabled={!checked.isReady} onPress={goOn}>
      <PageHeader title="Precio" tips={isShowroom ? showroomTips : tips} />
      <View style={styles.columns}>
        <PriceField label="Precio original" {...field('original')} />
        <PriceField
          label={isShowroom ? 'Precio de promo' : 'Precio de venta'}
          placeholder={isShowroom ? 'opcional' : undefined}
          {...field('selling')}
        />
      </View>
      {range && <SuggestedPriceBox suggestedPrices={range} handleShowSimilarProducts={openSimilar} />}
      <Earnings
        label={isShowroom ? 'Tus ganancias' : 'Para vos'}
        value={roundCurrency(ownPart(earnings, price, isSupplied))}
      />
      {stats?.zof_commission !== undefined && (
        <CommissionBreakdown
          finalPrice={formatPrice(price)}
          zofCommissions={stats.zof_commission}
          hasResellerSku={isSupplied}
        />
      )}
      <ZofText
        fontSize={14}
        accessibilityLiveRegion="polite"
        style={[styles.remark, error !== undefined && styles.error]}
      >
        {error ? `Importante: El precio de venta ${error}` : 'El costo de envío lo va a pagar el comprador.'}
      </ZofText>
    </ActionPage>
  );
}

export default step(SetPrice, 'selectedSubSubCategory', 'brand');

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', columnGap: 24 },
  remark: { textAlign: 'center' },
  error: { color: ThemeColors.zofRed },
});
