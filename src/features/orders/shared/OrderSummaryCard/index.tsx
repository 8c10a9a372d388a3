/*
 * Puts the summary card together from top to bottom: paid amounts, promotions, reductions, and
 * then an ending for either the seller or the buyer. The amounts come as ready lines from the
 * summary helpers, which are told who is looking. The seller's ending adds a subtotal and the
 * returns before her earnings, while the buyer gets her total.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import {
  positiveMoney,
  paidLines,
  reductionLines,
  returnLines,
  type SummaryLine,
} from '~/base/orders/summary';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { ContentCard } from '~/ui/layout/ContentCard';
import { Divider } from '~/ui/layout/Divider';
import { ZofText } from '~/ui/text';
import { BuyerTotal } from './BuyerTotal';
import { Line } from './Line';
import { Promotions } from './Promotions';
import { SellerEarnings } from './SellerEarnings';

/**
 * A seller's card takes a single order only. A whole purchase is accepted just when isSeller is
 * false or left out.
 */
type OrderSummaryCardProps =
  { order: OrderRecord; isSeller: true } | { order: OrderRecord | OrderGroupRecord; isSeller?: false };

/**
 * The label is also the React key, so two lines in one list must not share a label.
 */
const Lines = ({ of }: { of: SummaryLine[] }) =>
  of.map((line) => (
    <Fragment key={line.label}>
      <Line {...line} />
      <Divider />
    </Fragment>
  ));

/** All amounts of an order, down to the buyer's total or the seller's earnings. */
export function OrderSummaryCard({ order, isSeller = false }: OrderSummaryCardProps) {
  // The cast rests on the props type, which pairs isSeller with a single order. From here on,
  // having a sale stands for being the seller.
  const sale = isSeller ? (order as OrderRecord) : undefined;
  return (
    <ContentCard style={styles.card}>
      <ZofText fontSize={18}>Resumen:</ZofText>
      <Lines of={paidLines(order, isSeller)} />
      <Promotions order={order} />
      <Lines of={reductionLines(order, isSeller)} />
      {sale ? (
        <>
          <Line label="Total" amount={positiveMoney(sale.selling_subtotal)} />
          <Divider />
          <Lines of={returnLines(sale)} />
          <SellerEarnings order={sale} />
        </>
      ) : (
        <BuyerTotal order={order} />
      )}
    </ContentCard>
  );
}

const styles = StyleSheet.create({ card: { rowGap: 12 } });
