/*
 * Loads the details of the sale that the previous screen passes as a param and hands them to
 * `DetailsTable` once `Ready` has them. The heading's user name and month come from the param, not
 * from the response.
 */
import { StyleSheet } from 'react-native';
import { labelOf } from '~/base/labels/labelOf';
import { MONTHS } from '~/base/labels/months';
import type { ResellerMonthSaleRecord } from '~/base/records/partner';
import { useAnswer } from '~/blocks/useAnswer';
import { useParams } from '~/navigation/useParams';
import { getPartnerResellerSalesDetails } from '~/state/partner/salesCreators';
import { useHeader } from '~/ui/header/useHeader';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { DetailsTable } from './DetailsTable';

/** The garments of one supplier that a reseller sold in one month. */
export default function ResellerSaleDetailsScreen() {
  useHeader({ title: 'Detalle de ventas' });
  // The param is a whole record, not an id: its relation, month and year select the data, and its
  // user name goes into the heading.
  const { sale } = useParams<'ResellerSaleDetailsScreen'>();
  // `sale` is handed on to the loader as its argument. Only the body of the response is kept,
  // which is what `Ready` passes on as `rows`.
  const details = useAnswer(
    sale,
    async ({ relation, month, year }: ResellerMonthSaleRecord) =>
      (await getPartnerResellerSalesDetails(relation.id, month, year)).body,
  );
  return (
    <Ready of={details}>
      {(rows) => (
        <ScreenSafeArea style={styles.page}>
          <ZofBoldText accessibilityRole="header" fontSize={20} style={styles.title}>
            {`Detalle de ventas ${sale.username} del mes ${labelOf(MONTHS, sale.month)}`}
          </ZofBoldText>
          <DetailsTable details={rows} />
        </ScreenSafeArea>
      )}
    </Ready>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.backgroundColor },
  title: { padding: 16, color: ThemeColors.zofResellersReceiver },
});
