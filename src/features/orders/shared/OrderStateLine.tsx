import { StyleSheet, View } from 'react-native';
import { statusText } from '~/base/orders/statusText';
import type { OrderRecord } from '~/base/records/order';
import { unbroken } from '~/base/texts';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface OrderStateLineProps {
  text: string;
  /** The date that belongs to the status. */
  date?: string;
  color?: string;
}

export const OrderStateLine = ({ text, date, color }: OrderStateLineProps) => (
  <View style={styles.state}>
    <ZofText fontSize={18}>Estado:</ZofText>
    <ZofMediumText fontSize={16} style={!!color && { color }}>
      {[text, date && unbroken(date)].filter(Boolean).join('\u00a0· ')}
    </ZofMediumText>
  </View>
);

/** For an order that belongs to no tab, such as a sale that the buyer has cancelled. */
export const StateCard = ({ order }: { order: OrderRecord }) => (
  <ContentCard>
    <OrderStateLine text={statusText(order)} color={ThemeColors.error} />
  </ContentCard>
);

const styles = StyleSheet.create({ state: { rowGap: 6 } });
