import { bodyOf } from '~/testing/answers';
import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { configureStore } from '../store';
import { getCarrierStores, getRegions } from './creators';
import { shippingGeoService } from './service';

const sandbox = withSandbox();

test('if the user quickly chooses several provinces, only the localities of the last one count', async () => {
  const { dispatch } = configureStore();
  const [first, second] = (await bodyOf(shippingGeoService.getStates())).map(({ id }) => id);
  await sandbox.answer(`*/states/${first!}/regions`, { delay: 80 });
  const [late, last] = await Promise.all([first, second].map((id) => dispatch(getRegions(id!))));
  expect(getRegions.done.match(late!)).toBe(false);
  const towns = getRegions.done.match(last!) ? last.regionStruct : [];
  expect(new Set(towns.map(({ state }) => state.id))).toEqual(new Set([second]));
});

test('the branches of a carrier are kept until those in another locality are requested', async () => {
  const store = configureStore();
  await signIn(store, sandbox);
  const held = () => Object.keys(store.getState().shipping.carrierStores).map(Number);
  const [province] = await bodyOf(shippingGeoService.getStates());
  const [town, other] = await bodyOf(shippingGeoService.getRegions(province!.id));
  const carriers = (await bodyOf(shippingGeoService.getCarrierOptions(town!.id, '1000'))).map(({ id }) => id);
  expect(carriers.length).toBeGreaterThan(1);
  await Promise.all(carriers.map((id) => store.dispatch(getCarrierStores(id, town!.id))));
  expect(held().sort()).toEqual([...carriers].sort());
  const next = store.dispatch(getCarrierStores(carriers[0]!, other!.id));
  expect(held()).not.toContain(carriers[0]);
  await next;
  expect(held()).toContain(carriers[0]);
});
