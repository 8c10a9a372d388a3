/*
 * Holds the buttons that can stand below a product and renders those that a tab names, in the
 * tab's order. For each name it looks up the entry, leaves the button out if the entry hides it,
 * and otherwise connects its press. Both decisions get the product and the value of the context,
 * whose `show` receives the name of the dialog for presses that don't navigate.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasLiveOffer, hasPendingOffer } from '~/base/offers';
import type { ProductRecord } from '~/base/records/product';
import { navigate, openNew } from '~/navigation/navigation';
import { IconButton } from '~/ui/buttons/IconButton';
import type { PictureName } from '~/ui/Picture';
import { MyProductsContext, type MyProducts } from '../context';

interface Action {
  icon: PictureName;
  /** The accessible name of the button. */
  label: string;
  /**
   * Without it, the button is there whenever the tab names it.
   */
  isHidden?: (product: ProductRecord, seller: MyProducts) => boolean;
  press: (product: ProductRecord, seller: MyProducts) => unknown;
}

const isPaused = ({ status }: ProductRecord) => status === 'STATUS_PAUSED' || status === 'STATUS_VACATION';

/**
 * `satisfies` checks the entries but keeps their keys. With a type annotation instead,
 * `ActionName` would be any string, and a misspelt name in a tab would compile.
 */
const actions = {
  offer: {
    icon: 'martillo/Martillo-02',
    label: 'Ver oferta',
    isHidden: (product) => !hasPendingOffer(product),
    press: (product) => navigate('Offer', { data: product }),
  },
  price: {
    icon: 'dollar-sign',
    label: 'Cambiar precio',
    press: (product, { show }) => show('price', product),
  },
  stock: {
    icon: 'package/package-2',
    label: 'Modificar stock',
    isHidden: (_, { isShowroom }) => !isShowroom,
    press: (product, { show }) => show('stock', product),
  },
  pause: {
    icon: 'pause/pause-circle',
    label: 'Pausar',
    press: (product, { show }) => show('pause', product),
  },
  resume: {
    icon: 'pause/pause-circle',
    label: 'Activar',
    // During a vacation no product can be resumed by itself.
    isHidden: (_, { isOnVacation }) => isOnVacation,
    press: (product, { show }) => show('resume', product),
  },
  edit: {
    icon: 'edit/edit-2',
    label: 'Editar',
    // A live offer hides it in any case, a pause just during a vacation. So a paused product can
    // be edited while the seller isn't on vacation.
    isHidden: (product, { isOnVacation }) => hasLiveOffer(product) || (isOnVacation && isPaused(product)),
    press: (product) => openNew('EditProduct', { productId: product.id }),
  },
  delete: {
    icon: 'trash/trash-2',
    label: 'Eliminar',
    isHidden: hasLiveOffer,
    press: (product, { show }) => show('delete', product),
  },
} satisfies Record<string, Action>;

export type ActionName = keyof typeof actions;

interface ProductActionsProps {
  item: ProductRecord;
  names: readonly ActionName[];
}

/** The buttons below a product. */
export function ProductActions({ item, names }: ProductActionsProps) {
  // Reading the context here renders the buttons again when its value changes, even if `memo`
  // skips the card around them.
  const seller = use(MyProductsContext);
  return (
    <View style={styles.row}>
      {names.map((name) => {
        // The annotation is needed because entries such as "price" have no `isHidden`, which
        // couldn't be destructured from their own narrower type.
        const { icon, label, isHidden, press }: Action = actions[name];
        if (isHidden?.(item, seller)) return null;
        return (
          <IconButton key={name} icon={icon} accessibilityLabel={label} onPress={() => press(item, seller)} />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
