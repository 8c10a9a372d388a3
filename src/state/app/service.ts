import { create } from 'axios';
import { AppConfig } from '~/base/config';
import type { Answer } from '../core/client';
import type { AppVersionInfo } from './slice';

// A client of its own: the server's pulse is asked for without a word about who asks, and nobody hears of a failure.
const http = create({ timeout: 20_000, validateStatus: null });

export const heartbeatService = {
  getAppVersions: (): Promise<Answer<AppVersionInfo>> => http.get(`${AppConfig.API}/heartbeat`),
};
