import type { AppThunk } from '../store';
import { ask } from '../core/ask';
import { list } from '../core/body';
import { readNow } from '../core/now';
import { selectChoice } from './selectors';
import { checkoutService } from './service';
import { getShippingMethods, setShipmentPrices } from './shippingFamilies';

/** Loads the buyer's saved destinations. */
export const destinationsNow = () =>
  readNow(checkoutService.getShippingMethods, list, (payload) => getShippingMethods.done({ payload }));

/**
 * Loads the buyer's destinations and the prices of a choice's confirmed shipments again, because she may have deleted one on
 * another phone, and a carrier may have changed its prices. What can't be loaded stays as it is.
 */
export const shipmentsNow =
  (choiceId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const confirmed = () => selectChoice(getState(), choiceId).shippingList;
    await dispatch(destinationsNow()).catch(() => undefined);
    const before = confirmed();
    const addressed = before.map(({ estimateInfo: { addressId, products } }) => ({
      shippingAddress: addressId,
      products: products.map(({ id }) => id),
    }));
    const prices = await ask(() => checkoutService.getMultiEstimates(addressed), list);
    if (prices.body && confirmed() === before)
      dispatch(setShipmentPrices({ choiceId, payload: prices.body }));
  };
