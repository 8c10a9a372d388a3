/*
 * Shows the favourites of a signed-in user and sends a guest away to sign in. The header is set in
 * both cases, then the guard picks one of two components. They are separate so that the hooks of
 * the listing run only for a signed-in user, and the redirect only for a guest.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ListingRoutes } from '~/navigation/catalogue';
import { navigate } from '~/navigation/navigation';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import { ShopButtons } from '~/blocks/header/ShopButtons';
import { useHeader } from '~/ui/header/useHeader';
import { favouritesListQuery } from '~/blocks/listing/queries';
import { ProductListing } from '../shared/listing/ProductListing';
import { useReferenceLists } from '../shared/listing/useReferenceLists';

const sorts = {
  added_favorites_desc: 'Últimos',
  relevance: 'Destacados',
  new: 'Más nuevos',
  likes: 'Más likes',
  price_asc: 'Menor precio',
  price_desc: 'Mayor precio',
};
/**
 * One shared object for a route without params. A literal in the default would be a new object at
 * each render.
 */
const none = {};

/**
 * Stands outside the component so that the header gets the same function at each render.
 */
const buttons = () => <ShopButtons atFavourites />;

function MyFavourites() {
  const { params = none } = useRoute<RouteProp<ListingRoutes, 'Favourites'>>();
  useReferenceLists();
  return (
    <ProductListing
      query={favouritesListQuery}
      params={params}
      sorts={sorts}
      filterScreen="FavoritesFilterBy"
    />
  );
}

/** A link can bring a guest to this page. She has no favourites, so she is sent to the sign-in. */
function RedirectToSignIn() {
  const navigation = useNavigation();
  useEffect(() => {
    // Leaves this page before the sign-in opens, because going back from there to this page would
    // start the redirect again.
    if (navigation.canGoBack()) navigation.goBack();
    else navigate('Home');
    navigate('Auth', { screen: 'LoginOrRegister' });
  }, [navigation]);
  return null;
}

export default function Favourites() {
  useHeader({ title: 'Mis Favoritos', right: buttons });
  return useAuthGuard().isAuthenticated() ? <MyFavourites /> : <RedirectToSignIn />;
}
