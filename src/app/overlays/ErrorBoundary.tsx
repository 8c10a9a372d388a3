import { Component, type ReactNode } from 'react';
import { splash } from '~/platform/splash';
import { track } from '~/platform/track';
import { ErrorFallbackScreen } from './ErrorFallbackScreen';

interface ErrorBoundaryProps {
  /** Called when the user presses "Tal vez luego", after the error was cleared. */
  onPress: () => void;
  children: ReactNode;
}

/** When a component throws while rendering, shows an error page instead of the app, which would otherwise crash. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasError: boolean }> {
  state = { hasError: false };

  static getDerivedStateFromError = () => ({ hasError: true });

  componentDidCatch(error: unknown) {
    track.error(error);
    // If the first screen has failed, the splash picture still covers the app.
    splash.hide();
  }

  cleanError = () => this.setState({ hasError: false });

  render() {
    if (!this.state.hasError) return this.props.children;
    return <ErrorFallbackScreen cleanError={this.cleanError} onPress={this.props.onPress} />;
  }
}
