/*
 * Both calls on the splash and scrolling run before the root component is registered.
 */
import { registerRootComponent } from 'expo';
import { AppRoot } from './src/app/AppRoot';
import { drawWhileScrolling } from './src/platform/scroll';
import { splash } from './src/platform/splash';

splash.hold();
drawWhileScrolling();
registerRootComponent(AppRoot);
