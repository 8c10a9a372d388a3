import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import axios from 'axios';
import { registerRootComponent } from 'expo';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { Provider, useDispatch, useSelector } from 'react-redux';

// The least that a page of the app's libraries takes: what the app takes beyond it is its own.
const server = createSlice({
  name: 'server',
  initialState: '',
  reducers: { answered: (_, { payload }: PayloadAction<string>) => payload },
});
const store = configureStore({ reducer: server.reducer });
const Stack = createNativeStackNavigator();

function Page() {
  const answer = useSelector((state: string) => state);
  const dispatch = useDispatch();
  useEffect(() => {
    void axios
      .get('/api/heartbeat')
      .then(({ data }) => dispatch(server.actions.answered(JSON.stringify(data))));
  }, [dispatch]);
  return <Text>{answer}</Text>;
}

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
