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
import { step } from '../shared/step';
import { useSeller } from '../shared/useSeller';

function SetStock() {
  useHeader({ title: 'Especificaciones' });
  const dispatch = useAppDispatch();
  const stats = useAppSelector(({ auth }) => auth.statsPrivate);
  const { isReseller } = useSeller();
  const [stock, typeStock] = useState('');
  const [sku, typeSku] = useState('');

  const goOn = () => {
    // Of a reseller the draft holds the SKU of her supplier, unless she types another one.
    if (sku || !isReseller) dispatch(setSku(sku));
    dispatch(setStock(Number(stock)));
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
          <SkuField value={sku} onChangeText={(text) => /^[a-z\d]{0,10}$/i.test(text) && typeSku(text)} />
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
