import { StyleSheet, View } from 'react-native';
import { counted } from '~/base/texts';
import { useAppSelector } from '~/state/hooks';
import { useAuthGuard } from '../guard/authGuard';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { headerButton } from '~/ui/header/headerButton';

interface CartButtonProps {
  /** How many entries the cart has, whatever their quantities. */
  count: number;
  onPress?: () => unknown;
}

const spoken = (count: number) => `Carrito${count > 0 ? `, ${counted(count, 'producto')}` : ''}`;

/** Only renders the button. In a header use `CartHeaderButton`, which reads the store. */
export const CartButton = ({ count, onPress }: CartButtonProps) => (
  <Press label={spoken(count)} onPress={onPress} style={headerButton.right}>
    {count > 0 ? (
      <View>
        <Picture name="shopbag-white" size={24} />
        <ZofBoldText fontSize={count > 9 ? 8 : 10} style={styles.count}>
          {count}
        </ZofBoldText>
      </View>
    ) : (
      <Picture name="shopbag" size={24} tint={ThemeColors.white} />
    )}
  </Press>
);

/** Shows how many products are in the cart, and opens the cart for members. */
export function CartHeaderButton() {
  const { navigate } = useAuthGuard();
  const count = useAppSelector(({ user }) => user.cart.length);
  return <CartButton count={count} onPress={() => navigate('CheckoutDetail')} />;
}

const styles = StyleSheet.create({
  count: { position: 'absolute', top: 6, left: 0, right: 0, textAlign: 'center', color: ThemeColors.zofRed },
});
