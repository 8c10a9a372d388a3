import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { isSellerSanctioned } from '~/base/sanctions';
import { useAppSelector } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { Divider } from '~/ui/layout/Divider';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { AddToCartButton } from './AddToCartButton';
import { BuyNowButton } from './BuyNowButton';
import { styles as buttons } from './styles';
import type { Shown } from '../useShown';
import { useBuyNow } from './useBuyNow';
import { WaitingListButton } from './WaitingListButton';

type Status = ProductRecord['status'];

/** A disabled button that says why the product can't be bought. */
const Closed = ({ text }: { text: string }) => (
  <PrimaryButton text={text} disabled style={[buttons.button, buttons.half]} />
);

type Buttons = (product: ProductRecord, buying: ReturnType<typeof useBuyNow>, isOwn: boolean) => ReactNode;

/** The buttons for each status. A product with another status is shown as paused. */
const offers: Partial<Record<Status, Buttons>> = {
  STATUS_LIVE: (product, { buy, busy }, isOwn) => (
    <>
      <AddToCartButton product={product} isOwn={isOwn} />
      {!isOwn && <BuyNowButton buy={buy} busy={busy} />}
    </>
  ),
  STATUS_RESERVED: (product) => (
    <>
      <ZofBoldText style={styles.reserved}>RESERVADO</ZofBoldText>
      <WaitingListButton product={product} />
    </>
  ),
  STATUS_FINISHED: () => <Closed text="VENDIDO" />,
  STATUS_DELETED: () => <Closed text="ELIMINADO" />,
};
const spread: Status[] = ['STATUS_LIVE', 'STATUS_RESERVED'];

/** The buttons to buy the product. They stay visible below the page while it scrolls. */
export function ProductBuyFooter({ product, at }: Shown) {
  const { status } = product;
  // Not in `BuyNowButton`: if the product turns out to be sold, that button disappears, but the dialog has to stay.
  const buying = useBuyNow(product, at);
  const isSanctioned = isSellerSanctioned(product);
  const isOwn = useAppSelector(({ auth }) => auth.user === product.user.id);
  const offer = isSanctioned && status === 'STATUS_LIVE' ? undefined : offers[status];
  const isAlone = isSanctioned || (isOwn && status === 'STATUS_LIVE');
  return (
    <View style={styles.bar}>
      <Divider />
      <View style={[styles.row, !isAlone && spread.includes(status) && styles.spread]}>
        {offer?.(product, buying, isOwn)}
        {(isSanctioned || !offer) && <Closed text="PAUSADO" />}
      </View>
      {buying.errorDialog}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: ThemeColors.white },
  row: {
    flexDirection: 'row',
    // The buttons of a reserved product need a second line if "PAUSADO" is shown too.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 12,
  },
  spread: { justifyContent: 'space-between', columnGap: 0 },
  reserved: { fontSize: 13, color: ThemeColors.zofRed },
});
