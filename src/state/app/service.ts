import { create } from 'axios';
import { AppConfig } from '~/base/config';
import type { Answer } from '../core/client';
import type { AppVersionInfo } from './slice';

// Not `ApiClient`, because this request is sent without headers about the phone, and its failure opens no
// dialog.
const http = create({ timeout: 20_000, validateStatus: null });

export const heartbeatService = {
  getAppVersions: (): Promise<Answer<AppVersionInfo>> => http.get(`${AppConfig.API}/heartbeat`),
};
