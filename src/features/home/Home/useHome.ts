import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState as Phone } from 'react-native';
import { useStore } from 'react-redux';
import dayjs from '../../../base/dayjs';
import { isSignedIn } from '../../../state/auth/selectors';
import { EVENT_VIEW_HOME, sendMarketingEvent } from '../../../state/core/marketing';
import { DROPPED, isFailure } from '../../../state/core/request';
import {
  cleanHomeProducts,
  getBanners,
  getHomeStructure,
  getMarquees,
  getWater,
  setLastSync,
} from '../../../state/home/creators';
import type { HomeSection } from '../../../state/home/slice';
import { saveSearchText, saveTab } from '../../../state/searches/creators';
import type { AppStore } from '../../../state/store';
import { LoggingInContext } from '../../../ui/guard/contexts';
import type { ListRef } from '../../../ui/list/List';
import { loadReferenceData } from './referenceData';
import { useAccountCheck } from './useAccountCheck';

/** After how many whole minutes the page is old. */
const FRESH = 10;

/** Loads the page at the start, for whoever signs in or out, when it is pulled down, and when it has grown old. */
export function useHome() {
  const store = useStore() as AppStore;
  const { isLoggingIn } = use(LoggingInContext);
  const isFocused = useIsFocused();
  const list = useRef<ListRef<HomeSection>>(null);
  useScrollToTop(list);
  const [state, setState] = useState<'loading' | 'there' | 'failed'>('loading');
  /** Whose page it is; null for that of guests. */
  const owner = useRef<number>(null);

  const visitor = () => {
    const { auth } = store.getState();
    return isLoggingIn || isSignedIn({ auth }) ? auth.user : null;
  };
  const reload = async () => {
    const { dispatch } = store;
    setState('loading');
    owner.current = visitor();
    dispatch(cleanHomeProducts());
    list.current?.scrollToOffset({ offset: 0, animated: true });
    dispatch(setLastSync(dayjs().format()));
    if (isFocused) {
      dispatch(saveSearchText(null));
      dispatch(saveTab('products'));
    }
    for (const load of [getBanners, getMarquees, getWater]) void dispatch(load());
    const last = await dispatch(getHomeStructure(owner.current));
    if (last === DROPPED) return;
    setState(isFailure(last) ? 'failed' : 'there');
    dispatch(loadReferenceData());
  };
  useAccountCheck(() => void reload());

  const look = useEffectEvent(() => {
    sendMarketingEvent(EVENT_VIEW_HOME);
    const { lastSync } = store.getState().home;
    const isOld = !lastSync || dayjs().diff(lastSync, 'minute') > FRESH || owner.current !== visitor();
    return isOld ? setTimeout(() => void reload(), 500) : undefined;
  });
  const wasFocused = useRef(true);
  useEffect(() => {
    const returns = isFocused && !wasFocused.current;
    wasFocused.current = isFocused;
    const later = returns ? look() : undefined;
    return () => clearTimeout(later);
  }, [isFocused]);
  useEffect(() => {
    const phone = Phone.addEventListener('change', (now) => now === 'active' && look());
    return () => phone.remove();
  }, []);

  return { list, state, isFocused, reload };
}
