import { View } from 'react-native';
import { headerStyles } from '~/ui/theme';
import { CartHeaderButton } from './CartHeaderButton';
import { FavouritesHeaderButton } from './FavouritesHeaderButton';

/** At the right of a shop page's header: the ways to the favourites and to the cart. */
export const ShopButtons = ({ atFavourites }: { atFavourites?: boolean } = {}) => (
  <View style={headerStyles.headerRight}>
    <FavouritesHeaderButton selected={atFavourites} />
    <CartHeaderButton />
  </View>
);
