import { useSyncExternalStore } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { isLoading, type ListKey } from './core/request';
import type { AppState, AppStore } from './store';

export const useAppSelector = useSelector.withTypes<AppState>();
export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();

/**
 * Whether a page of a list is being loaded. The fields `loading` of the slices don't tell that, because other requests
 * change them too.
 */
export function useIsLoading(list: ListKey): boolean {
  // A request dispatches an action when it begins and when it ends. If its response is dropped, there is none, but then
  // a newer request runs or the session has ended.
  return useSyncExternalStore(useStore().subscribe, () => isLoading(list));
}
