/*
 * Edits the original and the selling price together, as texts in local state. On each render
 * `checkNewPrices` derives from them the price to sell at and a possible error, and the earnings
 * follow from that price. An error replaces the note about the commission and disables the button.
 * Otherwise the button hands both prices to `change` as numbers.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '~/base/money';
import { terms } from '~/base/terms';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { useAppSelector } from '~/state/hooks';
import { useHeader } from '~/ui/header/useHeader';
import { ReadAloud } from '~/ui/layout/ReadAloud';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { ActionPage } from '../shared/ActionPage';
import { editor, relationOf, type EditorProps } from '../shared/editor';
import { Earnings, PriceField } from '../shared/PriceField';
import { checkNewPrices, earningsOf, type Prices } from '../shared/prices';
import { unsavedQuestion } from '../shared/unsaved';
import { useSeller } from '../shared/useSeller';

/** If the product has no discount, the field for its selling price starts empty. */
const pricesOf = ({ original_price: original, selling_price: selling }: EditorProps['product']): Prices => ({
  original: String(original),
  selling: original === selling ? '' : String(selling),
});

function EditProductPrice({ product, change }: EditorProps) {
  useHeader({ title: 'Editar precio' });
  const { isShowroom } = useSeller();
  const commission = useAppSelector(({ auth }) => auth.statsPrivate?.zof_commission);
  const [prices, setPrices] = useState(() => pricesOf(product));
  // Made in the same way as the first state, so that texts are compared with texts. A product with
  // 1000 for both prices starts as "1000" and an empty text, and counts as unchanged until she
  // types.
  const before = pricesOf(product);
  useLeavingQuestion(
    prices.original !== before.original || prices.selling !== before.selling,
    unsavedQuestion,
  );
  const { price, error } = checkNewPrices(prices, isShowroom);
  const isSuppliers = !!relationOf(product);
  // Uses the checked `price`, which is also what gets saved as `selling_price`, and not the text
  // of the field, which can be empty.
  const earnings = earningsOf(price, commission, isSuppliers);

  // Makes the handler for one of the two fields. Only texts of zero to nine digits reach the
  // state: "1500" is taken, while "15.00" or a tenth digit leaves the last text in place. The
  // empty text has to pass, or she couldn't clear a field.
  const type = (name: keyof Prices) => (text: string) =>
    /^\d{0,9}$/.test(text) && setPrices({ ...prices, [name]: text });
  // The error loses its final full stop, because the sentence around it adds its own.
  const note = error
    ? `Importante: El precio de venta ${error.replace(/\.$/, '')}.`
    : `Cuando vendas, al precio de venta se le descontará la comisión de ZOF${isSuppliers ? ` y ${terms.suppliersPartInWords} que es para tu vendedor` : ''}.`;
  return (
    <ActionPage
      text="GUARDAR"
      disabled={!!error}
      onPress={() => change({ original_price: Number(prices.original), selling_price: Number(price) })}
    >
      <View style={styles.columns}>
        <PriceField label="Precio original" value={prices.original} onChangeText={type('original')} />
        <PriceField
          label="Precio de venta"
          value={prices.selling === prices.original ? '' : prices.selling}
          onChangeText={type('selling')}
        />
      </View>
      <Earnings label="Para vos" value={formatPrice(earnings) || '0'} />
      <ReadAloud says={error && note}>
        <ZofText style={error !== undefined && styles.error}>{note}</ZofText>
      </ReadAloud>
      <ZofText>
        El costo de envío corre por cuenta de la compradora. No está incluido en el precio de venta del
        producto.
      </ZofText>
    </ActionPage>
  );
}

export default editor(EditProductPrice);

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', columnGap: 24 },
  error: { color: ThemeColors.zofRed },
});
