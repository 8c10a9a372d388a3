import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import axios from 'axios';
import { registerRootComponent } from 'expo';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, Image, Pressable, Text, useWindowDimensions, View } from 'react-native';
import { Provider, useDispatch, useSelector } from 'react-redux';

// The least that the home page and a listing take with the app's libraries: what the app takes beyond it is its own.

interface Product {
  id: number;
  title: string;
  selling_price: number;
  count_favourite: number;
  main_image: { product_small: string };
  size: { name: string };
}
const shop = createSlice({
  name: 'shop',
  initialState: { products: [] as Product[], page: 0 },
  reducers: {
    found: (state, { payload }: PayloadAction<Product[]>) => {
      state.products.push(...payload);
      state.page += 1;
    },
  },
});
const store = configureStore({
  reducer: shop.reducer,
  middleware: (standard) => standard({ serializableCheck: false, immutableCheck: false }),
});
const Stack = createNativeStackNavigator();

axios.defaults.xsrfCookieName = '';
const ask = async (path: string) => (await axios.get(`/api/es_ar${path}`)).data;

/** The first of the rows that the server names for the home page, or page after page of all products. */
const isListing = window.location.pathname === '/productos';
async function find(page: number) {
  if (isListing) return ask(`/products?pageSize=40&page=${page}`);
  const [{ source }] = await ask('/home');
  return ask(source.replace('/api/es_ar', ''));
}

function Card({ product, width }: { product: Product; width: number }) {
  const [liked, setLiked] = useState(false);
  return (
    <View style={{ width, padding: 10 }}>
      <Image source={{ uri: product.main_image.product_small }} style={{ height: 200 }} />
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
  const start = useEffectEvent(more);
  useEffect(() => void start(), []);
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

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Products" component={Products} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
