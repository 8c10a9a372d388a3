/*
 * Puts the navigator and all overlays under one error boundary and one context that tells whether
 * a sign-in is under way. The navigator reports each change of page to `routeChanged`, which
 * records it and may refresh the user's stats. While the user has to sign in again, the popups and
 * most overlays are told that they are out of view, but the version gate and the toasts are not.
 */
import type { InitialState } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { Popups } from '../features/home/popups/Popups';
import { navigate } from '../navigation/navigation';
import { OverlaysInView } from '../platform/inView';
import { track } from '../platform/track';
import { callStatsPrivate } from '../state/auth/accountCreators';
import { hasSessionEnded, isSignedIn } from '../state/auth/selectors';
import { useAppSelector } from '../state/hooks';
import { LoggingInContext } from '../blocks/guard/LoggingInContext';
import { LeavingQuestions } from '../blocks/useLeavingQuestion';
import { Container } from './navigators/Container';
import { RootNavigator } from './navigators/RootNavigator';
import { AppVersionGate } from './overlays/AppVersionGate';
import { CartOverlay } from './overlays/CartOverlay';
import { ErrorBoundary } from './overlays/ErrorBoundary';
import { GenericErrorModal } from './overlays/GenericErrorModal';
import { PaymentOverlay } from './overlays/PaymentOverlay';
import { SellingOverlay } from './overlays/SellingOverlay';
import { SendingOverlay } from './overlays/SendingOverlay';
import { ServerErrorHandler } from './overlays/ServerErrorHandler';
import { ToastOverlay } from './overlays/ToastOverlay';
import { pagesAreReady, startUp } from './startUp';
import store from './store';

/**
 * All pages, and the overlays over them. With `opened` the app starts with these pages instead of the home
 * page.
 */
export function Main({ opened }: { opened?: InitialState }) {
  // Runs once for each mount; what `startUp` returns is the effect's cleanup.
  useEffect(startUp, []);
  const [isLoggingIn, toggleIsLoggingIn] = useState(false);
  // What belongs to the pages below the sign-in waits with them.
  const signsInAgain = useAppSelector(({ auth }) => auth.signInAgain !== null);
  // Keeps the same object until the flag changes. A new one at each render would render all
  // readers of the context again.
  const loggingIn = useMemo(() => ({ isLoggingIn, toggleIsLoggingIn }), [isLoggingIn]);

  const routeChanged = (name: string) => {
    // Recorded before the checks below, so views during a sign-in and by guests count too.
    track.event('screen_view', { screen_name: name });
    // `Promotions` loads them itself, because it tells the seller if that fails.
    if (isLoggingIn || name === 'Promotions') return;
    // Read from the store at the moment of the change and not through a selector, so this
    // component doesn't render again for it. Guests and users whose session has ended cause no
    // call.
    const state = store.getState();
    if (isSignedIn(state) && !hasSessionEnded(state)) void store.dispatch(callStatsPrivate());
  };
  return (
    <ErrorBoundary onPress={() => navigate('Home')}>
      <LoggingInContext value={loggingIn}>
        <Container opened={opened} onReady={pagesAreReady} onRoute={routeChanged}>
          <LeavingQuestions>
            <RootNavigator />
          </LeavingQuestions>
          <AppVersionGate />
          <ToastOverlay />
          <OverlaysInView value={!signsInAgain}>
            <Popups />
            <CartOverlay />
          </OverlaysInView>
        </Container>
        <OverlaysInView value={!signsInAgain}>
          <ServerErrorHandler />
          <GenericErrorModal />
          <SellingOverlay />
          <PaymentOverlay />
          <SendingOverlay />
        </OverlaysInView>
      </LoggingInContext>
    </ErrorBoundary>
  );
}
