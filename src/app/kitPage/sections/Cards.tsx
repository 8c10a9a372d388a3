/*
 * Shows the product grid and the closet list with real data from the store, then the badges and
 * the skeleton with fixed props. `Products` and `Closets` work alike: each asks for page 1 when it
 * mounts, reads the result back from the store and asks for the next page when its list reaches
 * the end. What they load stays in the store, where other sections can read it.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { closetQuery, productQuery } from '~/base/filters';
import { useAppDispatch, useAppSelector, useIsLoading } from '~/state/hooks';
import { getProducts } from '~/state/product/creators';
import { getUsers } from '~/state/users/creators';
import { ClosetCard } from '~/blocks/closets/ClosetCard';
import { ClosetList } from '~/blocks/closets/ClosetList';
import { ClosetTypeBadge } from '~/blocks/closets/ClosetTypeBadge';
import { ClosetTypeGradient } from '~/blocks/closets/ClosetTypeGradient';
import { ProductCardSkeleton } from '~/blocks/products/ProductCardSkeleton';
import { ProductGrid } from '~/blocks/products/ProductGrid';
import { ZofText } from '~/ui/text';
import { Sample } from '../Sample';

/** All products on sale in the sandbox. */
function Products() {
  const dispatch = useAppDispatch();
  const { products, page } = useAppSelector(({ product }) => product);
  const loading = useIsLoading(getProducts);
  // The second argument is false for page 1 and true from page 2 on. `more` compares the number of
  // items held with the total, so it relies on later pages being added to the list, not replacing
  // it.
  const load = (next: number) =>
    dispatch(getProducts(productQuery({}, { page: next, sort: 'new' }), next > 1));
  // Dispatches directly instead of through `load`, which is a new function on each render and, as
  // a dependency, would make the effect run again each time.
  useEffect(() => {
    void dispatch(getProducts(productQuery({}, { page: 1, sort: 'new' })));
  }, [dispatch]);
  // With 20 of 45 items on page 1 this loads page 2; with 45 of 45 it stops. Before the first
  // answer a missing list and total both count as 0, and 0 < 0 loads nothing.
  const more = () => (products.items?.length ?? 0) < (products.total ?? 0) && load(page + 1);
  return (
    <>
      <ZofText fontSize={14}>{products.items?.length ?? 0} productos</ZofText>
      <View style={{ height: 640, marginHorizontal: -16 }}>
        <ProductGrid list={products.items} loading={loading} onEndReached={more} />
      </View>
    </>
  );
}

function Closets() {
  const dispatch = useAppDispatch();
  const { users, page } = useAppSelector(({ user }) => user);
  const loading = useIsLoading(getUsers);
  const load = (next: number) => dispatch(getUsers(closetQuery({}, { page: next }), next > 1));
  useEffect(() => {
    void dispatch(getUsers(closetQuery({}, { page: 1 })));
  }, [dispatch]);
  // The same rule as for products: the next page is asked for only while fewer closets are held
  // than the total.
  const more = () => (users.items?.length ?? 0) < (users.total ?? 0) && load(page + 1);
  // Undefined while the list is missing or empty, and then the narrow card below is left out.
  const [first] = users.items ?? [];
  return (
    <>
      <ZofText fontSize={14}>{users.items?.length ?? 0} vestidores</ZofText>
      <View style={{ height: 640, marginHorizontal: -16 }}>
        <ClosetList list={users.items} loading={loading} onEndReached={more} />
      </View>
      {first && <ClosetCard user={first} scrollDisabled containerStyle={{ width: '85%', marginTop: 16 }} />}
    </>
  );
}

/**
 * Each value goes to both the gradient and the badge, and is the React key, so it must appear
 * once.
 */
const kinds = [
  'ROLE_VIP',
  'ROLE_CELEBRITY',
  'ROLE_PREMIUM',
  'ROLE_SHOWROOM',
  'ROLE_SOLIDARY',
  'TODAY_PROMO',
  'ROLE_MARKETPLACE',
];

export default function Cards() {
  return (
    <>
      <Sample title="ProductGrid">
        <Products />
      </Sample>
      <Sample title="ClosetList, y una tarjeta angosta">
        <Closets />
      </Sample>
      <Sample title="ClosetTypeGradient y ClosetTypeBadge">
        {kinds.map((kind) => (
          <ClosetTypeGradient key={kind} closetType={kind} style={{ height: 32, justifyContent: 'center' }}>
            <ClosetTypeBadge closetType={kind} />
          </ClosetTypeGradient>
        ))}
      </Sample>
      <Sample title="ProductCardSkeleton">
        <ProductCardSkeleton style={{ width: '50%' }} />
      </Sample>
    </>
  );
}
