import { navigate } from '~/navigation/navigation';

/** Something was just bought: the counters there are loaded again. */
export const openMyPurchases = (): void => navigate('MyPurchases', { prevPage: 'purchaseConfirmation' });
