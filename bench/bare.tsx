/*
 * Starts a small page that shows a cart at `/checkout/carrito` and products at other addresses.
 * The address is read once, while the module loads, so each choice holds until the page is loaded
 * anew. Products travel from `find` through the `found` action into the store, and from there into
 * the list. The cart bypasses the store: `Cart` keeps its closets in its own state, because
 * nothing else reads them. `bench/figures.mjs` searches for the same labels and texts, such as
 * "Talle " and "Comprar a ", so changing them here would leave its measurements waiting.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import axios from 'axios';
import { registerRootComponent } from 'expo';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, Image, Pressable, Text, useWindowDimensions, View } from 'react-native';
import { Provider, useDispatch, useSelector } from 'react-redux';

// The simplest home page, listing and cart with the app's libraries. What the app needs more than this is due
// to its own code.

interface Product {
  id: number;
  title: string;
  selling_price: number;
  count_favourite: number;
  main_image: { product_small: string } | null;
  size: { name: string };
}
const shop = createSlice({
  name: 'shop',
  initialState: { products: [] as Product[], page: 0 },
  reducers: {
    // Adds the products and counts the page in one action, so `page` is the last page loaded. From
    // page 0, a response of 40 products leads to page 1, and the next request asks for page 2.
    found: (state, { payload }: PayloadAction<Product[]>) => {
      state.products.push(...payload);
      state.page += 1;
    },
  },
});
const store = configureStore({
  reducer: shop.reducer,
  // In development, these two checks walk through the state at each action, which costs more the
  // longer the list grows.
  middleware: (standard) => standard({ serializableCheck: false, immutableCheck: false }),
});
const Stack = createNativeStackNavigator();

axios.defaults.xsrfCookieName = '';
const ask = async (path: string) => (await axios.get(`/api/es_ar${path}`)).data;

/** Loads a page of all products for the listing, and the products of the first section for the home page. */
const isListing = window.location.pathname === '/productos';
async function find(page: number) {
  if (isListing) return ask(`/products?pageSize=40&page=${page}`);
  // The home page needs two requests: the first names the sections, the second loads the products
  // of the first one. `ask` adds "/api/es_ar" itself, so it's cut from `source`:
  // "/api/es_ar/products" becomes "/products".
  const [{ source }] = await ask('/home');
  return ask(source.replace('/api/es_ar', ''));
}

function Card({ product, width }: { product: Product; width: number }) {
  // Kept in the card alone and not sent to the server: a count of 7 shows 8 while the heart is
  // pressed.
  const [liked, setLiked] = useState(false);
  return (
    <View style={{ width, padding: 10 }}>
      <Image source={{ uri: product.main_image?.product_small }} style={{ height: 200 }} />
      <Text>{product.title}</Text>
      <Text>${product.selling_price}</Text>
      <Text>Talle {product.size.name}</Text>
      <Pressable
        role="button"
        aria-label={liked ? 'Sacar de favoritos' : 'Agregar a favoritos'}
        onPress={() => setLiked(!liked)}
      >
        <Text>{product.count_favourite + Number(liked)}</Text>
      </Pressable>
    </View>
  );
}

function Products() {
  const { products, page } = useSelector((state: ReturnType<typeof shop.reducer>) => state);
  const dispatch = useDispatch();
  const { width } = useWindowDimensions();
  const more = async () => dispatch(shop.actions.found((await find(page + 1)).items));
  // Lets the effect call `more` without depending on it. Otherwise each new `page` would start
  // another load.
  const start = useEffectEvent(more);
  useEffect(() => void start(), []);
  // `onEndReached` stays unset until there are products. An empty list could report its end during
  // the first request, and page 1 would be loaded twice.
  return (
    <FlatList
      {...(isListing
        ? { numColumns: 2, onEndReached: products.length ? more : undefined }
        : { horizontal: true })}
      data={products}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <Card product={item} width={width / 2} />}
    />
  );
}

interface InCart extends Product {
  user: { id: number; username: string };
}
interface Closet {
  seller: InCart['user'];
  products: InCart[];
  checked: boolean;
}

/** The cart of the signed-in user, grouped by closet. */
async function findCart(): Promise<Closet[]> {
  // Needs a signed-in user: the entry holds both the token for the header and the user for the
  // path.
  const { token, user } = JSON.parse(localStorage.getItem('zof.token')!);
  const headers = { Authorization: `Bearer ${token}` };
  const { data } = await axios.get<InCart[]>(`/api/es_ar/users/${user}/shopping/cart`, { headers });
  // The map keeps one seller per id, in order of first appearance. Products of sellers 7, 9 and 7
  // give two closets, the first with two products.
  const sellers = new Map(data.map((product) => [product.user.id, product.user]));
  return [...sellers.values()].map((seller) => ({
    seller,
    products: data.filter((product) => product.user.id === seller.id),
    checked: true,
  }));
}

function Cart() {
  const [closets, setClosets] = useState<Closet[]>([]);
  useEffect(() => void findCart().then(setClosets), []);
  // Finds the closet by identity, so it has to be the object from the current state. The others
  // keep their identity.
  const toggle = (closet: Closet) =>
    setClosets((all) => all.map((one) => (one === closet ? { ...one, checked: !one.checked } : one)));
  const bought = closets.filter(({ checked }) => checked).flatMap(({ products }) => products);
  // The two texts of the total stay side by side, because `tick` in `bench/figures.mjs` looks for
  // a div that begins with "TOTAL$".
  return (
    <View style={{ flex: 1 }}>
      <FlatList
        data={closets}
        keyExtractor={({ seller }) => String(seller.id)}
        renderItem={({ item }) => <ClosetOfCart closet={item} onPress={() => toggle(item)} />}
      />
      <View style={{ height: 190 }}>
        <Text>TOTAL</Text>
        <Text>${bought.reduce((sum, product) => sum + product.selling_price, 0)}</Text>
      </View>
    </View>
  );
}

const ClosetOfCart = ({ closet, onPress }: { closet: Closet; onPress: () => void }) => (
  <View style={{ padding: 10 }}>
    <Pressable
      role="checkbox"
      aria-label={`Comprar a ${closet.seller.username}`}
      aria-checked={closet.checked}
      onPress={onPress}
    >
      <Text>{closet.seller.username}</Text>
    </Pressable>
    {closet.products.map((product) => (
      <View key={product.id} style={{ height: 60, flexDirection: 'row' }}>
        <Image source={{ uri: product.main_image?.product_small }} style={{ width: 50, height: 50 }} />
        <Text>{product.title}</Text>
        <Text>${product.selling_price}</Text>
      </View>
    ))}
  </View>
);

document.getElementById('splash')?.remove();
const isCart = window.location.pathname === '/checkout/carrito';

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Products" component={isCart ? Cart : Products} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
