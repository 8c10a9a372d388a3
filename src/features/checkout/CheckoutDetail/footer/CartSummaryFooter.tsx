/*
 * Shows the total of the chosen closets and lets the buyer continue or empty the cart. Pressing
 * the main button reports a marketing event, and then either asks her to choose a closet or passes
 * `begin` to the auth guard. `begin` comes from `useContinue`, which checks the products again and
 * opens the shipping page. Emptying the cart is left to the parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import type { ProductRecord } from '~/base/records/product';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import { FB_EVENT_CONTINUE_CART, sendMarketingEvent } from '~/state/core/marketing';
import { useAppSelector } from '~/state/hooks';
import { IconButton } from '~/ui/buttons/IconButton';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { Divider } from '~/ui/layout/Divider';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { WelcomeNotice } from './WelcomeNotice';
import { useContinue } from './useContinue';

/**
 * `subTotal` must be what `subtotalOf` gives for `allProducts`, because `useContinue` compares the
 * two. If they differ even after the cart has been loaded again, the purchase doesn't begin.
 */
interface CartSummaryFooterProps {
  /** The price of the chosen products, with the closets' promotions. */
  subTotal: number;
  /**
   * The products of the chosen closets. It is empty if none is chosen.
   */
  allProducts: ProductRecord[];
  /** True while the cart is being loaded. */
  disabled: boolean;
  /** Called with those products that turn out to be no longer for sale. */
  onGone: (products: ProductRecord[]) => Promise<unknown>;
  onClean: () => void;
}

/** The total of the chosen closets, and the button to continue. */
export function CartSummaryFooter({ subTotal, allProducts, disabled, ...on }: CartSummaryFooterProps) {
  const { validateWithCallback } = useAuthGuard();
  const userId = useAppSelector(({ auth }) => auth.user);
  const isChanging = useAppSelector(({ user }) => user.loading);
  // `busy` stays true until the whole check has ended, including `onGone` if products are gone.
  const { busy, begin } = useContinue(allProducts, subTotal, on.onGone);
  const [isNothing, setNothing] = useState(false);
  const press = () => {
    sendMarketingEvent(FB_EVENT_CONTINUE_CART, { userId });
    // The empty case is handled before the guard, so that choosing nothing leads straight to the
    // dialog.
    if (allProducts.length) validateWithCallback(() => void begin());
    else setNothing(true);
  };
  // The main button isn't disabled while `busy`, because `begin` itself loads the carriers, which
  // sets `user.loading`. It shows its loading state instead.
  return (
    <View style={styles.bar}>
      <Divider />
      <View style={styles.content}>
        <View style={styles.total}>
          <ZofBoldText fontSize={16}>TOTAL</ZofBoldText>
          <ZofBoldText fontSize={16}>${formatCurrency(subTotal)}</ZofBoldText>
        </View>
        <PrimaryButton
          text="Continuar"
          loading={busy}
          disabled={!busy && (disabled || isChanging)}
          onPress={press}
        />
        <IconButton
          icon="trash"
          medium
          label="Vaciar carrito"
          fontSize={13}
          color={ThemeColors.darkGrey}
          disabled={isChanging}
          onPress={on.onClean}
        />
        <WelcomeNotice subTotal={subTotal} />
      </View>
      <ErrorModal
        visible={isNothing}
        onClose={() => setNothing(false)}
        title="UPS!"
        message="Seleccioná al menos un vestidor para continuar con tu compra."
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: ThemeColors.white },
  content: { paddingTop: 12, paddingHorizontal: 20, paddingBottom: 6 },
  total: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 12 },
});
