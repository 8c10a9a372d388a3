import { useEffect, useEffectEvent, useState } from 'react';
import { isFailure, type Request } from '../../../state/core/request';
import { useAppDispatch } from '../../../state/hooks';

export type SectionState = 'waiting' | 'ready' | 'failed';

/** Loads what a section of the page shows, once, as soon as it is wanted. The answer lies in the store. */
export function useSection(isWanted: boolean, request: () => Request): SectionState {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<SectionState>('waiting');
  const load = useEffectEvent(() => dispatch(request()));
  useEffect(() => {
    if (isWanted) void load().then((last) => setState(isFailure(last) ? 'failed' : 'ready'));
  }, [isWanted]);
  return state;
}
