import { persistStore } from '../state/persistence';
import { configureStore } from '../state/store';

/** The one store of the app. It exists before anything is drawn. */
const store = configureStore();
export default store;

export const persistor = persistStore(store);
