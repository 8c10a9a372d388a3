import { View } from 'react-native';
import { headerStyles } from '~/ui/theme';
import { CartHeaderButton } from './CartHeaderButton';
import { FavouritesHeaderButton } from './FavouritesHeaderButton';

/** The buttons at the right end of a shop page's header: favourites and cart. */
export const ShopButtons = ({ atFavourites }: { atFavourites?: boolean } = {}) => (
  <View style={headerStyles.headerRight}>
    <FavouritesHeaderButton selected={atFavourites} />
    <CartHeaderButton />
  </View>
);
