import { getProductsPromotions } from '~/base/purchase/promotions';
import { discountRequest } from '~/base/purchase/requests';
import { ask, isFailure, isRefused } from '../core/ask';
import { record } from '../core/body';
import type { AppThunk } from '../store';
import { findPromotions, getCampaigns } from './discountCreators';
import { setCampaignValues } from './discountFamilies';
import { selectChoice } from './selectors';
import { checkoutService } from './service';

/** These promotions give products for free. A purchase can have only one of them. */
const gifts = ['TWO_FOR_ONE', 'THREE_FOR_TWO'];

/**
 * Loads the campaigns for a choice, and asks the server what each of them takes off. Resolves to false if that fails. Pass
 * `quiet` as true if the buyer doesn't wait for it: then she isn't told, and the total that she reads doesn't change.
 */
export const findCampaigns =
  (choiceId: number, quiet = false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    // The server calculates a discount from the price after promotions.
    if (!quiet && !(await dispatch(findPromotions(choiceId)))) return false;
    const asked = selectChoice(getState(), choiceId);
    const last = await dispatch(getCampaigns(choiceId, quiet));
    if (!getCampaigns.done.match(last)) return !isFailure(last);

    const hasGift = getProductsPromotions(asked.completeProducts).some(({ type }) => gifts.includes(type));
    const possible = last.payload.filter(({ type }) => !hasGift || !gifts.includes(type));
    const answers = await Promise.all(
      possible.map(({ id }) => {
        const request = discountRequest({ discount: id }, asked);
        return ask(() => checkoutService.getDiscount(request, { quiet: true }), record);
      }),
    );
    if (answers.some((one) => !one.body && !isRefused(one))) return false;
    const values = possible.map(({ id }, i) => [id, answers[i]?.body?.discount ?? 0]);

    const now = selectChoice(getState(), choiceId);
    const isOld = (['completeProducts', 'shippingList', 'promotionEstimate'] as const).some(
      (field) => now[field] !== asked[field],
    );
    if (!isOld) dispatch(setCampaignValues({ choiceId, payload: Object.fromEntries(values) }));
    return true;
  };
