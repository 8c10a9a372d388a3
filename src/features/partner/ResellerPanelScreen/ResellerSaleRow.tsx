/*
 * Renders one line of the reseller's sales table: month and supplier, the total sold, and the
 * reseller's share with a link to the details. The link hands the whole record to the details
 * screen as a navigation parameter, so this row does no loading of its own.
 */
import { StyleSheet } from 'react-native';
import { labelOf } from '~/base/labels/labelOf';
import { MONTHS } from '~/base/labels/months';
import type { ResellerMonthSaleRecord } from '~/base/records/partner';
import { navigate } from '~/navigation/navigation';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { pesos, SaleColumn, SaleRow } from '../shared/panel/SaleTable';

/** The sales of one supplier's garments in one month. */
export function ResellerSaleRow({ sale }: { sale: ResellerMonthSaleRecord }) {
  // Used twice: as the visible heading and in the label of the link. "Ver detalle" reads the same
  // in other rows, so the label adds the month and the supplier to tell the links apart.
  const month = `${labelOf(MONTHS, sale.month)} ${sale.year}`;
  return (
    <SaleRow>
      <SaleColumn first>
        <ZofBoldText fontSize={13} numberOfLines={1}>
          {month}
        </ZofBoldText>
        <ZofText fontSize={12} style={styles.supplier}>
          {sale.username}
        </ZofText>
      </SaleColumn>
      <SaleColumn ground={ThemeColors.mediumGray}>
        <ZofText fontSize={14}>{pesos(sale.total_sales)}</ZofText>
      </SaleColumn>
      <SaleColumn>
        <ZofText fontSize={14}>{pesos(sale.revenue_reseller)}</ZofText>
        <UnderlinedLinkButton
          text="Ver detalle"
          label={`Ver detalle de ${month}, ${sale.username}`}
          onPress={() => navigate('ResellerSaleDetailsScreen', { sale })}
          textStyle={styles.link}
        />
      </SaleColumn>
    </SaleRow>
  );
}

/**
 * The upper case is a matter of display; the link's label and the record passed on keep the
 * supplier's name as it came.
 */
const styles = StyleSheet.create({
  supplier: { maxWidth: '100%', textTransform: 'uppercase' },
  link: { color: ThemeColors.zofResellersReceiver },
});
