import { Component, type ReactNode } from 'react';
import { splash } from '~/platform/splash';
import { track } from '~/platform/track';
import { ErrorFallbackScreen } from './ErrorFallbackScreen';

interface ErrorBoundaryProps {
  /** What "Tal vez luego" does once the app is drawn again. */
  onPress: () => void;
  children: ReactNode;
}

/** A screen that can't be drawn takes the place of the app, never the app down. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasError: boolean }> {
  state = { hasError: false };

  static getDerivedStateFromError = () => ({ hasError: true });

  componentDidCatch(error: unknown) {
    track.error(error);
    // The failure may have come before the first screen.
    splash.hide();
  }

  cleanError = () => this.setState({ hasError: false });

  render() {
    if (!this.state.hasError) return this.props.children;
    return <ErrorFallbackScreen cleanError={this.cleanError} onPress={this.props.onPress} />;
  }
}
