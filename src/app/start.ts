import type { ComponentType } from 'react';
import { openHome } from '../features/home/Home/loadHome';
import store, { persistor } from './store';

/** Lets in what has arrived meanwhile. */
const turn = () => new Promise((go) => setTimeout(go, 0));

/**
 * Asks for the home page before the code of the pages is read, the larger part of the start on a slow phone. What has
 * come by then is there in the first drawing. Answers all that lies below the store.
 */
export async function start(): Promise<ComponentType> {
  await persistor.ready;
  store.dispatch(openHome());
  await turn();
  require('./navigators/RootNavigator');
  await turn();
  const { Main } = require('./Main') as typeof import('./Main');
  await turn();
  return Main;
}
