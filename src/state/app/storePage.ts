import { AppConfig } from '~/base/config';
import { onIOS } from '~/platform/device';
import { openUrl } from '~/platform/openUrl';

/** Opens the app's page in the store it came from. */
export const openStorePage = () => openUrl(onIOS ? AppConfig.iOS : AppConfig.Android);
export const openChileanStorePage = () => openUrl(onIOS ? AppConfig.iOSChile : AppConfig.AndroidChile);
