/*
 * Turns the draft into the text that buyers will see: category path, title, condition, size,
 * prices, tags, color and description. Tag ids are looked up in the store, while the rest comes
 * from the draft itself. Whether the seller is a showroom decides if the stock is shown and how
 * equal prices appear.
 */
import { StyleSheet, View } from 'react-native';
import { conditionLabels, productTitle } from '~/base/labels/products';
import { formatPrice } from '~/base/money';
import { useAppSelector } from '~/state/hooks';
import { ColorSwatch } from '~/ui/pickers/ColorSwatch';
import { ZofBoldText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import type { StepProps } from '../shared/step';
import { TagChips } from '../shared/TagChips';
import { useSeller } from '../shared/useSeller';

/**
 * These six fields are the ones that the page names in its call to `step`. Keep both lists equal,
 * because the summary reads names from these fields without checking for null.
 */
export type Reviewed = StepProps<
  'selectedCategory' | 'selectedSubCategory' | 'selectedSubSubCategory' | 'brand' | 'size' | 'condition'
>['draft'];

/** Everything that the seller has entered, as buyers will read it. */
export function ReviewSummary({ draft }: { draft: Reviewed }) {
  const { selectedCategory, selectedSubCategory, selectedSubSubCategory: kind, brand, size } = draft;
  const { isShowroom } = useSeller();
  const known = useAppSelector(({ category }) => category.brandsAndSizes.tags);
  // An id without a known tag adds an empty list and so disappears: ids 3 and 8 give one chip if
  // only 3 is known.
  const tags = draft.tags.flatMap((id) => known.find((tag) => tag.id === id) ?? []);
  // A sku of spaces alone counts as none.
  const sku = draft.sku?.trim() ? `Sku: ${draft.sku}` : '';
  // A stock of 0 still shows, since the text `Stock: 0` isn't empty.
  const stock = isShowroom ? `Stock: ${draft.stock}` : '';
  return (
    <View style={styles.summary}>
      <ZofText>{[selectedCategory, selectedSubCategory, kind].map(({ name }) => name).join(' > ')}</ZofText>
      <ZofMediumText fontSize={20} accessibilityRole="header">
        {productTitle(kind.singular, brand.name)}
      </ZofMediumText>
      <ZofText>{`${conditionLabels[draft.condition]} - Talle ${size.name}`}</ZofText>
      <Prices draft={draft} isShowroom={isShowroom} />
      {(stock || sku) && <ZofText>{[stock, sku].filter(Boolean).join(' - ')}</ZofText>}
      {tags.length > 0 && (
        <View style={styles.row}>
          <TagChips tags={tags} />
        </View>
      )}
      <View style={styles.row}>
        <ColorSwatch color={draft.color} size={25} />
      </View>
      <ZofText>{draft.description}</ZofText>
    </View>
  );
}

function Prices({ draft, isShowroom }: { draft: Reviewed; isShowroom: boolean }) {
  const { originalPrice, sellingPrice } = draft;
  // The share to pay is rounded, not the discount. From 12000 to 9000 it is 75, so 25%OFF; from
  // 1000 to 125 it is 12.5, rounded to 13, so 87%OFF.
  const discount = 100 - Math.round((100 * Number(sellingPrice)) / Number(originalPrice));
  // A showroom with two equal prices shows just one. Other sellers get both prices and the
  // percentage even then.
  const isReduced = !isShowroom || originalPrice !== sellingPrice;
  return (
    <View style={styles.row}>
      {isReduced && (
        <ZofText fontSize={16} style={styles.before}>
          ${formatPrice(originalPrice)}
        </ZofText>
      )}
      <ZofBoldText fontSize={16}>${formatPrice(sellingPrice)}</ZofBoldText>
      {isReduced && (
        <ZofText fontSize={16} style={styles.off}>
          {discount}%OFF
        </ZofText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { rowGap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  before: { textDecorationLine: 'line-through' },
  off: { color: ThemeColors.zofRed },
});
