/*
 * Renders one supplier's record as a read-only card, from her photo and username down to her
 * categories. Two small row components carry the layout, one for section titles and one for
 * entries, and both take an optional value for the right-hand side. Everything comes from the
 * `supplier` prop; nothing is loaded, kept in state or sent from here.
 */
import { StyleSheet, View } from 'react-native';
import type { PartnerRecord } from '~/base/records/partner';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { UserPhoto } from '~/ui/UserPhoto';

/**
 * `end` is compared with `undefined` instead of being tested for truth, so a total of 0 is still
 * printed.
 */
const Heading = ({ text, end }: { text: string; end?: string | number }) => (
  <View style={styles.heading}>
    <ZofBoldText fontSize={16}>{text}</ZofBoldText>
    {end !== undefined && <ZofBoldText fontSize={16}>{end}</ZofBoldText>}
  </View>
);

const Line = ({ text, end }: { text: string; end?: number }) => (
  <View style={styles.line}>
    <ZofText fontSize={14} style={styles.text}>
      {text}
    </ZofText>
    {end !== undefined && <ZofBoldText fontSize={14}>{end}</ZofBoldText>}
  </View>
);

/** Shows a supplier, where she can hand over her garments, and what they are. */
export function SupplierReview({ supplier }: { supplier: PartnerRecord }) {
  // Absent lists become empty ones, so their headings still appear, with no lines beneath them.
  const { user, partner_regions: regions = [], supplier_subcategories: categories = [] } = supplier;
  const brands = supplier.supplier_brands ?? [];
  // Stocks of 3 and 5 give 8. Without brands the sum stays at its starting value 0.
  const total = brands.reduce((sum, { stock }) => sum + stock, 0);
  // The region keys join index and id, so a region that is listed twice still gets two distinct
  // keys. Brands and categories use the id alone.
  return (
    <ContentCard>
      <View style={styles.who}>
        <UserPhoto small media={user.media} size={80} />
        <ZofText fontSize={20} style={styles.text}>
          {user.username}
        </ZofText>
      </View>
      <Heading text="Puede entregar ropa en:" />
      {regions.map(({ id, name, state }, index) => (
        <Line key={`${index}-${id}`} text={`${state.name}, ${name}`} />
      ))}
      <Heading text="Marcas" end="Cantidad" />
      {brands.map(({ brand, stock }) => (
        <Line key={brand.id} text={`${brand.name}:`} end={stock} />
      ))}
      <Heading text="Total de prendas:" end={total} />
      <Heading text="Categorías:" />
      {categories.map(({ id, name, category }) => (
        <Line key={id} text={`${category.name} > ${name}`} />
      ))}
    </ContentCard>
  );
}

const styles = StyleSheet.create({
  who: { flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  heading: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 20 },
  line: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.mediumGray,
  },
  text: { flex: 1 },
});
