import { useId, useState } from 'react';
import type { CarrierBranchRecord, LocalityRecord, ProvinceRecord } from '~/base/records/shipping';
import { useAppDispatch } from '~/state/hooks';
import { getCarrierStores, getRegions, getStates } from '~/state/shipping/creators';
import { useAnswer, type Answered } from '../useAnswer';

/** Sellers deliver their parcels at some branches, buyers receive theirs at some. */
export type BranchUse = 'deliver' | 'receive';

export const branchesFor = (use: BranchUse, branches: readonly CarrierBranchRecord[]) =>
  branches.filter((branch) => branch[`can_${use}`]);

/** The provinces don't follow from a choice. */
const ALL = 0;

/** One step: what can be chosen, as far as it is known, and what is. */
export type Step<Item> = ReturnType<typeof stepOf<Item>>;
const stepOf = <Item>(
  { answer: options = [], ...asked }: Answered<Item[]>,
  chosen: Item | undefined,
  choose: (item: Item) => void,
) => ({ ...asked, options, chosen, choose });

/**
 * Province, then locality, then, with a carrier, one of its branches: each choice clears those after it. With a carrier
 * only the places that have such a branch are offered. `start` is the locality that was chosen before.
 */
export function usePlaces(carrier?: number, use: BranchUse = 'receive', start?: LocalityRecord) {
  const dispatch = useAppDispatch();
  const asker = useId();
  const [province, setProvince] = useState<ProvinceRecord | undefined>(start?.state);
  const [locality, setLocality] = useState(start);
  const [branch, setBranch] = useState<CarrierBranchRecord>();
  const of = carrier === undefined ? {} : { carrier, action: use };

  const provinces = useAnswer(ALL, async () => {
    const last = await dispatch(getStates(of, asker));
    return getStates.done.match(last) ? last.statesData : undefined;
  });
  const localities = useAnswer(province?.id, async (id) => {
    const last = await dispatch(getRegions(id, of, asker));
    return getRegions.done.match(last) ? last.regionStruct : undefined;
  });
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
