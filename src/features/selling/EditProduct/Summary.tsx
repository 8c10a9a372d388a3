/*
 * Lists the fields of a product as rows, each with its value and, where the seller may change it,
 * a button that opens the page for that field. `Summary` builds the rows from the product and
 * `Field` lays them out. A showroom gets no button for brand and condition, and sees one price
 * instead of two equal ones.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { conditionLabels, productTitle } from '~/base/labels/products';
import { formatPrice } from '~/base/money';
import type { ProductRecord } from '~/base/records/product';
import { Divider } from '~/ui/layout/Divider';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ColorSwatch } from '~/ui/pickers/ColorSwatch';
import { ZofBoldText, ZofMediumText, ZofText } from '~/ui/text';
import { TagChips } from '../shared/TagChips';
import { useSeller } from '../shared/useSeller';
import { EditButton, type FieldEditor } from './EditButton';

interface Row {
  /**
   * Also the React key of the row, so it has to be unique. It completes the button's label, as in
   * "Editar la marca", and therefore includes the article.
   */
  label: string;
  /** The page that edits this field. Undefined if the seller can't change it. */
  to?: FieldEditor;
  /**
   * A plain string is wrapped in a text component, as React Native requires. Other nodes are
   * rendered as they are.
   */
  content: ReactNode;
  /** Aligns the text to the left, because it can have several lines. */
  isLong?: boolean;
}

/**
 * The empty slot balances the button, so that the content is centred in the whole row. Without a
 * button there is nothing to balance, and long text uses the space instead.
 */
const Field = ({ label, to, content, isLong }: Row) => (
  <View style={styles.row}>
    {to && !isLong && <View style={styles.slot} />}
    <View style={[styles.content, isLong && styles.long]}>
      {typeof content === 'string' ? <ZofText style={!isLong && styles.text}>{content}</ZofText> : content}
    </View>
    {to && <EditButton label={label} to={to} />}
  </View>
);

/** All fields of the product, with buttons to edit them. */
export function Summary({ product }: { product: ProductRecord }) {
  const { isShowroom } = useSeller();
  const { sub_sub_category: kind, brand, tags } = product;
  // These rows are shown in this order, with a divider after each. Missing values get a text, such
  // as "Sin color" or "SKU: -", so that the row and its button remain. Price and description
  // follow separately, without dividers.
  const rows: Row[] = [
    {
      label: 'la marca',
      to: isShowroom ? undefined : 'EditProductBrand',
      content: (
        <ZofMediumText fontSize={18} style={styles.text}>
          {productTitle(kind.name, brand.name)}
        </ZofMediumText>
      ),
    },
    {
      label: 'el estado',
      to: isShowroom ? undefined : 'EditProductCondition',
      content: conditionLabels[product.condition],
    },
    { label: 'el talle', to: 'EditProductSize', content: `Talle ${product.size.name}` },
    {
      label: 'el color',
      to: 'EditProductColor',
      content: product.color ? <ColorSwatch size={25} color={product.color} /> : 'Sin color',
    },
    {
      label: 'los tags',
      to: 'EditProductTags',
      content: tags.length ? (
        <ScrollArea horizontal style={styles.chips} contentContainerStyle={styles.tags}>
          <TagChips tags={tags} />
        </ScrollArea>
      ) : (
        'Sin tags'
      ),
    },
    { label: 'el SKU', to: 'EditProductSku', content: `SKU: ${product.sku || '-'}` },
  ];
  return (
    <View>
      <ZofText fontSize={13} style={styles.path}>
        {[kind.sub_category.category, kind.sub_category, kind].map(({ name }) => name).join(' > ')}
      </ZofText>
      {rows.map((row) => (
        <Fragment key={row.label}>
          <Field {...row} />
          <Divider />
        </Fragment>
      ))}
      <Field
        label="el precio"
        to="EditProductPrice"
        content={<Prices product={product} isShowroom={isShowroom} />}
      />
      <Field label="la descripción" to="EditProductDescription" isLong content={product.description} />
    </View>
  );
}

/**
 * A price of 0 is left out. If both prices are 12345, a showroom sees "$12.345" once, while
 * another seller sees it struck through and again in bold.
 */
function Prices({ product, isShowroom }: { product: ProductRecord; isShowroom: boolean }) {
  const { original_price: original, selling_price: selling } = product;
  return (
    <View style={styles.prices}>
      {original > 0 && !(isShowroom && original === selling) && (
        <ZofText fontSize={16} style={styles.before}>
          ${formatPrice(original)}
        </ZofText>
      )}
      {selling > 0 && <ZofBoldText fontSize={16}>${formatPrice(selling)}</ZofBoldText>}
    </View>
  );
}

const styles = StyleSheet.create({
  path: { marginBottom: 4, textAlign: 'center' },
  row: { flexDirection: 'row', paddingVertical: 4 },
  slot: { width: 45 },
  // As high as the button, so that a single line is centred beside it.
  content: { flex: 1, minWidth: 0, minHeight: 45, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
  long: { alignItems: 'flex-start', paddingVertical: 14 },
  chips: { alignSelf: 'stretch' },
  tags: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', columnGap: 8 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 10 },
  before: { textDecorationLine: 'line-through' },
});
