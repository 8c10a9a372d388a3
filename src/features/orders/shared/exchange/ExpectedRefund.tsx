import { StyleSheet } from 'react-native';
import type { OrderRecord } from '~/base/records/order';
import type { ProductBeingChanged } from '~/state/order/state';
import { ZofMediumText } from '~/ui/text';
import { expectedRefund } from './refundTerms';

interface ExpectedRefundProps {
  order: OrderRecord;
  /** The products that the buyer has chosen, with their reasons if she has given them. */
  chosen: ProductBeingChanged[];
}

/** Says what the buyer would get back, above the button with which she goes on. */
export const ExpectedRefund = ({ order, chosen }: ExpectedRefundProps) => (
  <ZofMediumText fontSize={15} accessibilityLiveRegion="polite" style={styles.text}>
    {expectedRefund(order, chosen)}
  </ZofMediumText>
);

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
