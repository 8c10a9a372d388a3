/*
 * Lists the products for which the user has made offers, 30 to a page. `usePages` decides when to
 * load and dispatches `getMyOffers`; the products land in the profile state, and from there they
 * reach the list. Each card also gets an action that puts its product into the cart.
 */
import { useCallback } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { PagedList } from '~/blocks/pages/PagedList';
import { usePages } from '~/blocks/pages/usePages';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getMyOffers } from '~/state/profile/creators';
import { addProductCart } from '~/state/users/cartCreators';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ThemeColors } from '~/ui/theme';
import { BuyerOfferCard } from './BuyerOfferCard';

/**
 * Also the measure for a full page, by which the list knows whether more may follow.
 */
const PAGE = 30;

/** The offers that the user has made, and their state. */
export default function Offers() {
  useHeader({ title: 'Mis Ofertas' });
  const dispatch = useAppDispatch();
  const offers = useAppSelector(({ profile }) => profile.offers);
  const pages = usePages({
    ask: (page, append, rows) => dispatch(getMyOffers(page, rows, append)),
    // After 30 products another page may follow, after 2 the list ends. A failed request doesn't
    // match `done`, so it counts as no more.
    hasMore: (last, rows) => getMyOffers.done.match(last) && last.payload.offers.length === rows,
    held: offers.length,
    size: PAGE,
    reload: 'visits',
  });
  // Keeps the same function between renders, so a new render of the page doesn't by itself hand
  // the list a new `renderItem`.
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<ProductRecord>) => (
      <BuyerOfferCard
        data={item}
        handleBuyProductAction={(productId) => dispatch(addProductCart(productId))}
      />
    ),
    [dispatch],
  );
  return (
    <ScreenSafeArea style={styles.page}>
      <PagedList pages={pages} data={offers} renderItem={renderItem} contentContainerStyle={styles.list} />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.backgroundColor },
  list: { rowGap: 16, padding: 16 },
});
