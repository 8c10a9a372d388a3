import { useCallback } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { useAppDispatch } from '~/state/hooks';
import { addProductCart } from '~/state/users/cartCreators';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { List } from '~/ui/list/List';
import { ThemeColors } from '~/ui/theme';
import { BuyerOfferCard } from './BuyerOfferCard';
import { useOffers } from './useOffers';

/** What became of the offers that the user made. */
export default function Offers() {
  useHeader({ title: 'Mis Ofertas' });
  const dispatch = useAppDispatch();
  const { offers, loading, failed, open, refresh, more } = useOffers();
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<ProductRecord>) => (
      <BuyerOfferCard
        data={item}
        handleBuyProductAction={async (productId) => dispatch(addProductCart(productId))}
      />
    ),
    [dispatch],
  );
  const content = () => {
    if (loading === 'opening' && !offers.length) return <Loader />;
    if (failed && !offers.length) return <RetryNotice onRetry={open} />;
    return (
      <List
        data={offers}
        renderItem={renderItem}
        loading={loading !== null}
        refreshing={loading === 'refreshing'}
        onRefresh={refresh}
        onEndReached={more}
        onEndReachedThreshold={0.2}
        contentContainerStyle={styles.list}
      />
    );
  };
  return <ScreenSafeArea style={styles.page}>{content()}</ScreenSafeArea>;
}

const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.backgroundColor },
  list: { rowGap: 16, padding: 16 },
});
