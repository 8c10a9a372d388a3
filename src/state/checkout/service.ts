import type { CampaignRecord } from '~/base/records/home';
import { ApiClient } from '../core/client';

export const checkoutService = {
  getWelcomeBuyerCampaign: () => ApiClient.get<CampaignRecord>('/campaign/welcome'),
  getWelcomeSellerCampaign: () => ApiClient.get<CampaignRecord>('/campaign/welcome/seller'),
};
