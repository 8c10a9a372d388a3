import { useScrollToTop } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { AppState as Phone } from 'react-native';
import { useStore } from 'react-redux';
import { MINUTE, stillRuns } from '~/base/dates';
import { useInView } from '~/platform/inView';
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

/** From this age on the page is loaded again. */
const FRESH = 11 * MINUTE;

/** Loads the page again when the user signs in or out, pulls it down, or comes back to it after some time. */
export function useHome() {
  const { dispatch, getState } = useStore() as AppStore;
  const { isLoggingIn } = use(LoggingInContext);
  const isInView = useInView();
  const list = useRef<ListRef<Row>>(null);
  useScrollToTop(list);

  const visitor = () => {
    const { auth } = getState();
    return isLoggingIn || isSignedIn({ auth }) ? auth.user : null;
  };
  /** Whether the page has to be loaded again, because of its age or because it is another user's. */
  const needsReload = () => {
    const { lastSync, visitor: owner } = getState().home;
    return !lastSync || owner !== visitor() || !stillRuns(lastSync, FRESH);
  };
  const reload = () => {
    list.current?.scrollToOffset({ offset: 0, animated: true });
    // Not while a listing is open over the home page: it still needs the text of its search.
    if (isInView) dispatch(forgetSearch());
    return dispatch(loadHome(visitor()));
  };
  // When the app starts, the page is already being loaded by `openHome`.
  useAccountCheck(() => needsReload() && void reload());

  const page = useAppSelector(({ home }) => home.page);
  useReferenceData(page);

  const look = useEffectEvent(() => {
    sendMarketingEvent(EVENT_VIEW_HOME);
    // Checks again after a moment: if the user has just signed in, `useAccountCheck` has loaded her page meanwhile.
    return needsReload() ? setTimeout(() => needsReload() && void reload(), 500) : undefined;
  });
  const wasInView = useRef(true);
  useEffect(() => {
    const returns = isInView && !wasInView.current;
    wasInView.current = isInView;
    const later = returns ? look() : undefined;
    return () => clearTimeout(later);
  }, [isInView]);
  useEffect(() => {
    const phone = Phone.addEventListener('change', (now) => now === 'active' && look());
    return () => phone.remove();
  }, []);

  return { list, page, isInView, reload };
}
