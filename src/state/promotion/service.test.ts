/*
 * Sends both requests of `promotionService` to the sandbox without going through the creators. The
 * removal needs the id from the first response, so the order is fixed.
 */
import { bodyOf } from '~/testing/answers';
import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { configureStore } from '../store';
import { promotionService } from './service';

const sandbox = withSandbox();

test('a closet gets a promotion and loses it', async () => {
  const store = configureStore();
  await signIn(store, sandbox, 'buyer');
  // Now and 24 hours later, as 86,400,000 ms are one day.
  const [dateStart, dateEnd] = [0, 1].map((days) => new Date(Date.now() + days * 86_400_000).toISOString());
  const form = { dateStart: dateStart!, dateEnd: dateEnd!, user: store.getState().auth.user! };
  const promotion = await bodyOf(promotionService.setPromotion({ ...form, type: 'THIRTY_PERCENT' }));
  expect(promotion).toMatchObject({ type: 'THIRTY_PERCENT' });
  expect(await promotionService.removePromotion(promotion.id)).toMatchObject({ status: 204 });
});
