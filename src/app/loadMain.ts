import type { ComponentType } from 'react';
import { openHome } from '../features/home/Home/loadHome';
import store, { persistor } from './store';

/** Lets JavaScript handle the responses that have arrived meanwhile. */
const turn = () => new Promise((go) => setTimeout(go, 0));

/**
 * Requests the data of the home page first and only then loads the code of the pages, which takes most of the start on a
 * slow phone. So the first render can already show the data that has arrived by then. Resolves to the component `Main`.
 */
export async function loadMain(): Promise<ComponentType> {
  await persistor.ready;
  store.dispatch(openHome());
  await turn();
  require('./navigators/RootNavigator');
  await turn();
  const { Main } = require('./Main') as typeof import('./Main');
  await turn();
  return Main;
}
