import { View } from 'react-native';
import { CartHeaderButton } from '../../../ui/header/CartHeaderButton';
import { FavouritesHeaderButton } from '../../../ui/header/FavouritesHeaderButton';
import { headerStyles } from '../../../ui/theme';

/** At the right of the header. */
export const ShopButtons = () => (
  <View style={headerStyles.headerRight}>
    <FavouritesHeaderButton />
    <CartHeaderButton />
  </View>
);
