/*
 * Draws the cart button of the header, with the number of entries written over the bag once there
 * are any. The number lies absolutely over the picture, so it takes no space, and from 10 on it
 * gets a smaller font because it has two digits or more.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '../Picture';
import { Press } from '../press';
import { ZofBoldText } from '../text';
import { ThemeColors } from '../theme';
import { headerButton } from './headerButton';

interface CartHeaderButtonProps {
  /** How many entries the cart has, whatever their quantities. */
  count: number;
  onPress?: () => unknown;
}

/**
 * What a screen reader says: 0 gives "Carrito", 1 gives "Carrito, 1 producto" and 3 gives
 * "Carrito, 3 productos".
 */
const spoken = (count: number) =>
  `Carrito${count > 0 ? `, ${count} ${count === 1 ? 'producto' : 'productos'}` : ''}`;

export const CartHeaderButton = ({ count, onPress }: CartHeaderButtonProps) => (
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

const styles = StyleSheet.create({
  count: { position: 'absolute', top: 6, left: 0, right: 0, textAlign: 'center', color: ThemeColors.zofRed },
});
