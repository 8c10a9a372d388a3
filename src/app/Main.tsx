import type { InitialState } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { Popups } from '../features/home/popups/Popups';
import { navigate } from '../navigation/navigation';
import { track } from '../platform/track';
import { callStatsPrivate } from '../state/auth/accountCreators';
import { isSignedIn } from '../state/auth/selectors';
import { LoggingInContext } from '../blocks/guard/contexts';
import { Container } from './navigators/Container';
import { RootNavigator } from './navigators/RootNavigator';
import { AppVersionGate } from './overlays/AppVersionGate';
import { CartOverlay } from './overlays/CartOverlay';
import { ErrorBoundary } from './overlays/ErrorBoundary';
import { GenericErrorModal } from './overlays/GenericErrorModal';
import { PublishingFailure } from './overlays/PublishingFailure';
import { ServerErrorHandler } from './overlays/ServerErrorHandler';
import { ToastOverlay } from './overlays/ToastOverlay';
import { UnfinishedEntry } from './overlays/UnfinishedEntry';
import { UnpublishedProduct } from './overlays/UnpublishedProduct';
import { pagesAreReady, startUp } from './startUp';
import store from './store';

/** The pages and what lies over them. `opened` tells which ones there are, in place of the first one. */
export function Main({ opened }: { opened?: InitialState }) {
  useEffect(startUp, []);
  const [isLoggingIn, toggleIsLoggingIn] = useState(false);
  const loggingIn = useMemo(() => ({ isLoggingIn, toggleIsLoggingIn }), [isLoggingIn]);

  const routeChanged = (name: string, before: string) => {
    track.event('screen_view', { screen_name: name });
    // While a promotion is being set, an answer from before would undo it on screen.
    const busy = isLoggingIn || [name, before].includes('SchedulePromotion');
    if (!busy && isSignedIn(store.getState())) void store.dispatch(callStatsPrivate());
  };
  return (
    <ErrorBoundary onPress={() => navigate('Home')}>
      <LoggingInContext value={loggingIn}>
        <Container opened={opened} onReady={pagesAreReady} onRoute={routeChanged}>
          <RootNavigator />
          <AppVersionGate />
          <ToastOverlay />
          <Popups />
          <CartOverlay />
          <UnfinishedEntry />
          <UnpublishedProduct />
        </Container>
        <ServerErrorHandler />
        <GenericErrorModal />
        <PublishingFailure />
      </LoggingInContext>
    </ErrorBoundary>
  );
}
