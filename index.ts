import { registerRootComponent } from 'expo';
import { App } from './src/app/App';
import { splash } from './src/platform/splash';

splash.hold();
registerRootComponent(App);
