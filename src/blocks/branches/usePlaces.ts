import { useState } from 'react';
import type { CarrierBranchRecord, LocalityRecord, ProvinceRecord } from '~/base/records/shipping';
import { useAppDispatch } from '~/state/hooks';
import { getCarrierStores, getRegions, getStates } from '~/state/shipping/creators';
import { useAnswer, type Answered } from '../useAnswer';

/**
 * What a branch is needed for: at some of them sellers can deliver parcels, at
 * some of them buyers can receive parcels.
 */
export type BranchUse = 'deliver' | 'receive';

export const branchesFor = (use: BranchUse, branches: readonly CarrierBranchRecord[]) =>
  branches.filter((branch) => branch[`can_${use}`]);

/** The question for `useAnswer`. It never changes, because the provinces depend on no choice. */
const ALL = 0;

/** One of the three choices: its options, as far as they are loaded, and the chosen one. */
export type Step<Item> = ReturnType<typeof stepOf<Item>>;
const stepOf = <Item>(
  { answer: options = [], ...asked }: Answered<Item[]>,
  chosen: Item | undefined,
  choose: (item: Item) => void,
) => ({ ...asked, options, chosen, choose });

/**
 * The choice of a province, then of a locality, then, with a `carrier`, of one of its branches. Each
 * choice clears those after it. With a carrier only places with such a branch are offered. `start`
 * is the locality that was chosen earlier.
 */
export function usePlaces(carrier?: number, use: BranchUse = 'receive', start?: LocalityRecord) {
  const dispatch = useAppDispatch();
  const [province, setProvince] = useState<ProvinceRecord | undefined>(start?.state);
  const [locality, setLocality] = useState(start);
  const [branch, setBranch] = useState<CarrierBranchRecord>();
  const of = carrier === undefined ? {} : { carrier, action: use };

  const provinces = useAnswer(ALL, async () => (await dispatch(getStates(of))).body);
  const localities = useAnswer(province?.id, async (id) => (await dispatch(getRegions(id, of))).body);
  const branches = useAnswer(carrier && locality?.id, async (id) => {
    const last = await dispatch(getCarrierStores(carrier!, id));
    return getCarrierStores.done.match(last) ? branchesFor(use, last.payload.carrierStores) : undefined;
  });

  const chooseLocality = (item?: LocalityRecord) => {
    setLocality(item);
    setBranch(undefined);
  };
  const chooseProvince = (item: ProvinceRecord) => {
    setProvince(item);
    chooseLocality(undefined);
  };
  return {
    province: stepOf(provinces, province, chooseProvince),
    locality: stepOf(localities, locality, chooseLocality),
    branch: stepOf(branches, branch, setBranch),
  };
}
