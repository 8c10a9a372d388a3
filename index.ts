import { registerRootComponent } from 'expo';
import { AppRoot } from './src/app/AppRoot';
import { splash } from './src/platform/splash';

splash.hold();
registerRootComponent(AppRoot);
