import { resetTo } from '~/navigation/navigation';
import type { PartnerRoutes } from '~/navigation/partner';

const params: PartnerRoutes['ResellerPanelScreen'] = {
  initActive: true,
  initPending: false,
  initFinished: false,
};

/** She is a reseller now: nothing of her training lies under her panel. */
export const openOwnPanel = () => resetTo({ name: 'Root' }, { name: 'ResellerPanelScreen', params });
