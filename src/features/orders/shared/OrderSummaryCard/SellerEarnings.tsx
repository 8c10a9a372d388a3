/*
 * Closes the seller's summary with her earnings and what belongs to them. Pressing the amount
 * opens a dialog with the breakdown of the commission, whose visibility is the only state kept
 * here. Below it come the campaign, if the order has one, a link to the help page and the state of
 * the credit, which hides itself when it has nothing to tell.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppConfig } from '~/base/config';
import { labelOf } from '~/base/labels/labelOf';
import { sellerEarnings, money } from '~/base/orders/summary';
import type { OrderRecord, SellerDiscountType } from '~/base/records/order';
import { CommissionBreakdown } from '~/blocks/orders/CommissionBreakdown';
import { navigate } from '~/navigation/navigation';
import { InfoModal } from '~/ui/dialogs/InfoModal';
import { Divider } from '~/ui/layout/Divider';
import { InfoIcon } from '~/ui/layout/InfoNote';
import { Press } from '~/ui/press';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { SaleCreditState } from './SaleCreditState';
import { Line } from './Line';

/**
 * Typed as a full Record, so a new discount type doesn't compile until it has a label here.
 */
const campaigns: Record<SellerDiscountType, string> = {
  COMMISSION_DISCOUNT: 'Descuento en la comisión',
  FIX_COMMISSION: 'Comisión fija',
};
const HELP = '/hc/es/articles/360056339272--Cuándo-me-liberan-el-crédito-de-una-venta-';

/** What the seller earns, how it was calculated, and when she can use the money. */
export function SellerEarnings({ order }: { order: OrderRecord }) {
  // Has to stay above the early return below, because React needs the same hooks in the same order
  // on each render.
  const [isOpen, setOpen] = useState(false);
  const total = money(sellerEarnings(order));
  const campaign = order.seller_discount;
  // Only a parameter above 0 is shown: 15 gives " - 15%", while 0 leaves just the name of the
  // campaign.
  const percentage = campaign && campaign.type_parameter > 0 ? ` - ${campaign.type_parameter}%` : '';
  // With earnings of 0, as after a cancellation by the buyer, only the amount is left: there is no
  // commission to explain and no credit to wait for.
  if (!sellerEarnings(order)) return <Line strong label="PARA VOS" amount={total} />;
  return (
    <>
      <Press onPress={() => setOpen(true)} hitSlop={20} activeOpacity={0.5}>
        <Line strong label="PARA VOS" amount={total} icon={<InfoIcon />} />
      </Press>
      <InfoModal
        visible={isOpen}
        onClose={() => setOpen(false)}
        message={
          <CommissionBreakdown zofCommissions={order.sellers[0]?.zof_comission ?? 0} orderDetail={order} />
        }
      />
      {campaign && (
        <>
          <Divider />
          <ZofMediumText fontSize={16} style={styles.campaign}>
            {`Campaña: ${labelOf(campaigns, campaign.type)}${percentage}`}
          </ZofMediumText>
        </>
      )}
      <Press
        onPress={() => navigate('Help', { uri: AppConfig.zenDeskURL + HELP })}
        hitSlop={16}
        style={styles.link}
      >
        <ZofMediumText fontSize={14} style={styles.underlined}>
          ¿Cuándo y cómo cobro mi venta?
        </ZofMediumText>
      </Press>
      <SaleCreditState order={order} />
    </>
  );
}

const styles = StyleSheet.create({
  campaign: { color: ThemeColors.zofRed },
  link: { alignSelf: 'flex-start' },
  underlined: { textDecorationLine: 'underline' },
});
