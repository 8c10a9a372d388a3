import { persistStore } from '../state/persistence';
import { configureStore } from '../state/store';

/** The only store of the app. It is made before the first render. */
const store = configureStore();
export default store;

export const persistor = persistStore(store);
