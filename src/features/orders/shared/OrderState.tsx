/*
 * Shows an order's status as a labelled line, with an optional date and colour. StateCard wraps it
 * in a card, takes the text from statusText and uses the error colour without a date.
 */
import { StyleSheet, View } from 'react-native';
import { statusText } from '~/base/orders/statusText';
import type { OrderRecord } from '~/base/records/order';
import { unbroken } from '~/base/texts';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface OrderStateProps {
  text: string;
  /** Since when. */
  date?: string;
  color?: string;
}

/**
 * A missing date drops out together with its dot. The non-breaking space keeps the dot from
 * starting a new line.
 */
export const OrderState = ({ text, date, color }: OrderStateProps) => (
  <View style={styles.state}>
    <ZofText fontSize={18}>Estado:</ZofText>
    <ZofMediumText fontSize={16} style={!!color && { color }}>
      {[text, date && unbroken(date)].filter(Boolean).join('\u00a0· ')}
    </ZofMediumText>
  </View>
);

/** An order in no list: its buyer gave it up, for one. */
export const StateCard = ({ order }: { order: OrderRecord }) => (
  <ContentCard>
    <OrderState text={statusText(order)} color={ThemeColors.error} />
  </ContentCard>
);

const styles = StyleSheet.create({ state: { rowGap: 6 } });
