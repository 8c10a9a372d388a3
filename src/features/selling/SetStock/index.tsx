/*
 * Renders the selling step for the stock and the SKU. Both are held as text while the user types,
 * and each change is tested before it is accepted. `keep` converts and stores them when the user
 * continues and is also handed to useLeaving.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { setSku, setStock } from '~/state/sell/creators';
import { useHeader } from '~/ui/header/useHeader';
import { FormField } from '~/ui/inputs/FormField';
import { ActionPage } from '../shared/ActionPage';
import { InfoButton } from '../shared/InfoButton';
import { openNextStep } from '../shared/openNextStep';
import { SkuField } from '../shared/SkuField';
import { step, type StepProps } from '../shared/step';
import { useLeaving } from '../shared/useLeaving';

/**
 * The empty text passes too, so that the field can be cleared. "AB12" passes, "AB-12" doesn't.
 */
const isSku = (text: string) => /^[a-z\d]{0,10}$/i.test(text);

function SetStock({ draft }: StepProps) {
  useHeader({ title: 'Especificaciones' });
  const dispatch = useAppDispatch();
  const stats = useAppSelector(({ auth }) => auth.statsPrivate);
  // The field accepts up to three digits, so the number stays within 0 to 999. Leading zeros are
  // allowed while typing: "007" is stored as 7.
  const [stock, typeStock] = useState(String(draft.stock ?? ''));
  // A stored SKU may not fit `isSku`. The field therefore also accepts any shorter text, so that
  // such a SKU can be deleted character by character: from "AB-123" to "AB-12", for example.
  const [sku, typeSku] = useState(draft.sku ?? '');

  const keep = () => {
    dispatch(setSku(sku));
    // Number('') is 0, so an empty field has to be turned into null here to remain "not entered".
    dispatch(setStock(stock ? Number(stock) : null));
  };
  useLeaving(keep);
  const goOn = () => {
    keep();
    openNextStep('SetStock', stats);
  };

  return (
    <ActionPage disabled={!stock} onPress={goOn}>
      <View style={styles.columns}>
        <FormField
          label="Stock"
          placeholder="Cantidad"
          keyboardType="number-pad"
          value={stock}
          onChangeText={(text) => /^\d{0,3}$/.test(text) && typeStock(text)}
          control={
            <InfoButton label="el stock" message="El stock debe ser del mismo modelo, talle y color." />
          }
          containerStyle={styles.column}
        />
        <View style={styles.column}>
          <SkuField
            // The SKU of a supplier's garment comes from their agreement, so it can't be changed.
            disabled={draft.partnerRelation !== null}
            value={sku}
            onChangeText={(text) => (isSku(text) || text.length < sku.length) && typeSku(text)}
          />
        </View>
      </View>
    </ActionPage>
  );
}

export default step(SetStock, 'selectedSubSubCategory');

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', columnGap: 24 },
  column: { flex: 1, minWidth: 0 },
});
