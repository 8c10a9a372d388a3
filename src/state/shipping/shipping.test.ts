/*
 * Loads the branches of several carriers at once through a real store, then asks for one of them
 * in another locality.
 */
import { bodyOf } from '~/testing/answers';
import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { configureStore } from '../store';
import { getCarrierStores } from './creators';
import { shippingGeoService } from './service';

const sandbox = withSandbox();

test('the branches of a carrier are kept until those in another locality are requested', async () => {
  const store = configureStore();
  await signIn(store, sandbox);
  // Object keys are texts, so they become numbers again to be compared with the ids.
  const held = () => Object.keys(store.getState().shipping.carrierStores).map(Number);
  const [province] = await bodyOf(shippingGeoService.getStates());
  const [town, other] = await bodyOf(shippingGeoService.getRegions(province!.id));
  const carriers = (await bodyOf(shippingGeoService.getCarrierOptions(town!.id, '1000'))).map(({ id }) => id);
  // With a single carrier, the parallel requests below couldn't show that one list leaves the
  // others in place.
  expect(carriers.length).toBeGreaterThan(1);
  await Promise.all(carriers.map((id) => store.dispatch(getCarrierStores(id, town!.id))));
  expect(held().sort()).toEqual([...carriers].sort());
  const next = store.dispatch(getCarrierStores(carriers[0]!, other!.id));
  // Runs before the response is awaited, so the request alone must have removed the old list.
  expect(held()).not.toContain(carriers[0]);
  await next;
  expect(held()).toContain(carriers[0]);
});
