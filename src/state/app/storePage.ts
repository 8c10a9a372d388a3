import { AppConfig } from '~/base/config';
import { onIOS } from '~/platform/device';
import { openUrl } from '~/platform/openUrl';

/** Opens the app's page in the phone's app store. */
export const openStorePage = () => openUrl(onIOS ? AppConfig.iOS : AppConfig.Android);
export const openChileanStorePage = () => openUrl(onIOS ? AppConfig.iOSChile : AppConfig.AndroidChile);
