/*
 * Shows a filled cart as a list of closets to choose from, with the total of the chosen ones
 * below. `useClosets` turns the cart into groups and chosen products, and the rows and the
 * subtotal use the same `at`, so they agree on which promotions count. `unwanted` and `cleaned`
 * hold what the buyer is about to remove, and each opens its dialog while it is set.
 */
import { useCallback, useState, type ReactElement } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import { subtotalOf } from '~/base/purchase/promotions';
import type { ProductRecord } from '~/base/records/product';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { Loader } from '~/ui/layout/Loader';
import { List } from '~/ui/list/List';
import { CartSellerGroupCard } from './card/CartSellerGroupCard';
import { CartCheckBox } from './CartCheckBox';
import { CleanCartDialog, type Cleaned } from './CleanCartDialog';
import { CartSummaryFooter } from './footer/CartSummaryFooter';
import type { CartSellerGroup } from './groups';
import { useClosets } from './useClosets';
import type { Removal } from './useRemoval';

interface CartClosetSelectorProps {
  /** Has at least one product. */
  cart: ProductRecord[];
  /** The time for which the prices are shown. */
  at: number;
  /** False while the cart is being loaded. */
  shown: boolean;
  removal: Removal;
  /**
   * While this is true the footer is disabled too, as the products may be about to change.
   */
  refreshing: boolean;
  onRefresh: () => unknown;
  banner: ReactElement;
}

const keyOf = ({ userId }: CartSellerGroup) => String(userId);

export function CartClosetSelector({ cart, at, shown, removal, banner, ...rest }: CartClosetSelectorProps) {
  const { groups, toggle, allChecked, toggleAll, chosen } = useClosets(cart);
  const [unwanted, setUnwanted] = useState<ProductRecord>();
  const [cleaned, setCleaned] = useState<Cleaned>();
  // Stays the same function while `toggle` and `at` do, so opening a dialog doesn't give the list
  // a new `renderItem`.
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<CartSellerGroup>) => (
      <CartSellerGroupCard
        group={item}
        at={at}
        onToggle={toggle}
        onRemove={setUnwanted}
        onClean={setCleaned}
      />
    ),
    [toggle, at],
  );
  const remove = () => {
    // The setter doesn't change `unwanted` in this call, so the dialog can be closed first and the
    // product is still known below.
    setUnwanted(undefined);
    if (unwanted) void removal.remove([unwanted]);
  };
  // Empty `data` makes the list show the loader, so that takes the place of the closets while
  // `shown` is false.
  return (
    <>
      <CartCheckBox label="Seleccionar todos" checked={allChecked} onPress={toggleAll} style={styles.all} />
      <List
        {...rest}
        data={shown ? groups : []}
        keyExtractor={keyOf}
        renderItem={renderItem}
        initialNumToRender={4}
        ListHeaderComponent={banner}
        ListEmptyComponent={Loader}
        contentContainerStyle={styles.list}
      />
      <CartSummaryFooter
        subTotal={subtotalOf(chosen, at)}
        allProducts={chosen}
        disabled={!shown || rest.refreshing}
        onGone={removal.removeAndTell}
        onClean={() => setCleaned('everything')}
      />
      <ConfirmModal
        visible={unwanted !== undefined}
        title="Estas segura?"
        message={`Querés eliminar ${unwanted?.title} de tu carrito?`}
        onConfirm={remove}
        onCancel={() => setUnwanted(undefined)}
      />
      <CleanCartDialog cleaned={cleaned} onClose={() => setCleaned(undefined)} />
    </>
  );
}

const styles = StyleSheet.create({
  all: { paddingHorizontal: 28 },
  list: { paddingBottom: 10 },
});
