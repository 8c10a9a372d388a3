import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { configureStore } from '../store';
import * as geo from './creators';

const sandbox = withSandbox();

test('provinces chosen quickly: the towns are those of the last one', async () => {
  const { dispatch, getState } = configureStore();
  const state = () => getState().shipping;
  await dispatch(geo.getStates());
  const [first, second] = state().stateStruct!;
  await sandbox.answer(`*/states/${first!.id}/regions`, { delay: 80 });
  await Promise.all([first, second].map((province) => dispatch(geo.getRegions(province!.id))));
  expect(new Set(state().regionStruct?.map((town) => town.state.id))).toEqual(new Set([second!.id]));
});

test('branches are kept for each carrier until other carriers are asked for', async () => {
  const store = configureStore();
  await signIn(store, sandbox);
  const { dispatch, getState } = store;
  const state = () => getState().shipping;
  await dispatch(geo.getStates());
  await dispatch(geo.getRegions(state().stateStruct![0]!.id));
  const town = state().regionStruct![0]!.id;
  await dispatch(geo.getCarrierOptions(town, '1000'));
  const carriers = state().carrierOptions.map(({ id }) => id);
  expect(carriers.length).toBeGreaterThan(1);
  await Promise.all(carriers.map((id) => dispatch(geo.getCarrierStores(id, town))));
  expect(Object.keys(state().carrierStores!).map(Number).sort()).toEqual([...carriers].sort());
  await dispatch(geo.getCarrierOptions(town));
  expect(state().carrierStores).toBeNull();
});
