/*
 * Lays out the result of `breakdown` as a total, a table of rows and a footnote about tax. The
 * props go to `breakdown` unchanged, and each row it returns is spread into `Row`, so no amount is
 * computed here. Whether `orderDetail` is given decides the title, the heading and the box around
 * the table.
 */
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '~/base/config';
import { breakdown, type BreakdownInput, type BreakdownRow } from '~/base/orders/commission';
import { openUrl } from '~/platform/openUrl';
import { softShadow } from '~/ui/layout/shadow';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/**
 * Shows who gets which part of a sale's money. Without `orderDetail` it shows that for
 * the price of a product that isn't sold yet.
 */
export function CommissionBreakdown(props: BreakdownInput) {
  // `detail` is also the key of its row, so it has to differ from row to row. A withheld amount of
  // 0 counts as none: `Footnote` then gets no percentage.
  const { sold, withheld, rows } = breakdown(props);
  const isSale = props.orderDetail !== undefined;
  return (
    <View style={isSale ? styles.table : [styles.table, styles.box]}>
      {isSale && (
        <ZofBoldText fontSize={18} accessibilityRole="header" style={styles.title}>
          Desglose de comisión
        </ZofBoldText>
      )}
      <View style={styles.heading}>
        <ZofBoldText fontSize={14}>{isSale ? 'Total vendido' : 'Tu producto'}</ZofBoldText>
        <ZofBoldText fontSize={18}>{`$${sold}`}</ZofBoldText>
      </View>
      {rows.map((row) => (
        <Row key={row.detail} {...row} />
      ))}
      <Footnote percentage={withheld.amount ? withheld.percentage : undefined} />
    </View>
  );
}

/**
 * `accessible` groups the four texts, so a screen reader treats the row as one element. The
 * column's style comes after `look` and would win over it.
 */
function Row({ detail, percentage, amount, isHers }: BreakdownRow) {
  const Text = isHers ? ZofBoldText : ZofText;
  const look = [styles.cell, isHers && styles.hers];
  return (
    <View accessible style={styles.row}>
      <Text style={[look, styles.detail]}>{detail}</Text>
      <Text style={[look, styles.percentage]}>{percentage}</Text>
      <Text style={[look, styles.sign]}>$</Text>
      <Text style={[look, styles.amount]}>{amount}</Text>
    </View>
  );
}

/**
 * Only undefined selects the general hint. A percentage of 0 would still show the text about a
 * withholding.
 */
const Footnote = ({ percentage }: { percentage?: number }) => {
  if (percentage === undefined)
    return (
      <ZofText fontSize={12} style={styles.footnote}>
        *Según tu situación fiscal podría sumarse una retención adicional de IVA
      </ZofText>
    );
  return (
    <View>
      <ZofText fontSize={12} style={styles.footnote}>
        {`*Por tu situación fiscal corresponde una retención del ${percentage}% de IVA según la normativa RG5319.`}
      </ZofText>
      <UnderlinedLinkButton text="Saber más" onPress={() => openUrl(AppConfig.vatHelpURL)} />
    </View>
  );
};

/**
 * At their least widths the three right columns take 13% + 8% + 21% = 42% of the row, which leaves
 * 58% to `detail`.
 */
const styles = StyleSheet.create({
  table: { alignSelf: 'stretch', rowGap: 10 },
  box: { padding: 20, borderRadius: 10, backgroundColor: ThemeColors.white, boxShadow: softShadow },
  title: { color: ThemeColors.zofRed, textAlign: 'center' },
  heading: { alignItems: 'flex-end', rowGap: 2 },
  row: { flexDirection: 'row', alignItems: 'center' },
  cell: { fontSize: 13 },
  hers: { color: ThemeColors.zofRed },
  detail: { flex: 1, paddingRight: 6 },
  // Percentages and amounts with many digits get more space, and the text beside them gets less.
  percentage: { minWidth: '13%', textAlign: 'right' },
  sign: { width: '8%', textAlign: 'right' },
  amount: { minWidth: '21%', textAlign: 'right' },
  footnote: { color: '#555' },
});
