import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { AppState as Phone } from 'react-native';
import { useStore } from 'react-redux';
import { MINUTE, stillRuns } from '~/base/dates';
import { isSignedIn } from '~/state/auth/selectors';
import { EVENT_VIEW_HOME, sendMarketingEvent } from '~/state/core/marketing';
import { useAppSelector } from '~/state/hooks';
import type { AppStore } from '~/state/store';
import { LoggingInContext } from '~/blocks/guard/LoggingInContext';
import type { ListRef } from '~/ui/list/List';
import { forgetSearch, loadHome } from './loadHome';
import { useAccountCheck } from './useAccountCheck';
import { useReferenceData } from './useReferenceData';
import type { Row } from './useHomeRows';

/** Within its first ten whole minutes the page is not loaded anew. */
const FRESH = 11 * MINUTE;

/** Loads the page anew for whoever signs in or out, when it is pulled down, and when it has grown old. */
export function useHome() {
  const { dispatch, getState } = useStore() as AppStore;
  const { isLoggingIn } = use(LoggingInContext);
  const isFocused = useIsFocused();
  const list = useRef<ListRef<Row>>(null);
  useScrollToTop(list);

  const visitor = () => {
    const { auth } = getState();
    return isLoggingIn || isSignedIn({ auth }) ? auth.user : null;
  };
  /** Or somebody else's. */
  const isOld = () => {
    const { lastSync, visitor: owner } = getState().home;
    return !lastSync || owner !== visitor() || !stillRuns(lastSync, FRESH);
  };
  const reload = () => {
    list.current?.scrollToOffset({ offset: 0, animated: true });
    // Else an open listing would lose what it searched for.
    if (isFocused) dispatch(forgetSearch());
    return dispatch(loadHome(visitor()));
  };
  // At the start the page is on its way already.
  useAccountCheck(() => isOld() && void reload());

  const page = useAppSelector(({ home }) => home.page);
  useReferenceData(page);

  const look = useEffectEvent(() => {
    sendMarketingEvent(EVENT_VIEW_HOME);
    // By then it may be on its way: whoever has just signed in gets hers at once.
    return isOld() ? setTimeout(() => isOld() && void reload(), 500) : undefined;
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

  return { list, page, isFocused, reload };
}
