/*
 * Answers with what `expo-network` reports, and turns its subscription into a function that ends
 * it.
 */
import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import type { Network } from './network.types';

export const network: Network = {
  ask: getNetworkStateAsync,
  onReport: (listener) => {
    const subscription = addNetworkStateListener(listener);
    return () => subscription.remove();
  },
};
