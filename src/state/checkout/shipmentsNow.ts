import type { AppThunk } from '../store';
import { ask } from '../core/ask';
import { list } from '../core/body';
import { readNow } from '../core/now';
import { checkoutService } from './service';
import { getShippingMethods, setShipmentPrices } from './shippingFamilies';

/** Loads the buyer's saved destinations. */
export const destinationsNow = () =>
  readNow(checkoutService.getShippingMethods, list, (payload) => getShippingMethods.done({ payload }));

/**
 * Loads the buyer's destinations and the prices of the confirmed shipments again, because she may have deleted one on
 * another phone, and a carrier may have changed its prices. What can't be loaded stays as it is.
 */
export const shipmentsNow = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  await dispatch(destinationsNow()).catch(() => undefined);
  const { shippingList: before } = getState().checkout;
  const addressed = before.map(({ estimateInfo: { addressId, products } }) => ({
    shippingAddress: addressId,
    products: products.map(({ id }) => id),
  }));
  const prices = await ask(() => checkoutService.getMultiEstimates(addressed), list);
  const isStillWanted = getState().checkout.shippingList === before;
  if (prices.body && isStillWanted) dispatch(setShipmentPrices({ payload: prices.body }));
};
