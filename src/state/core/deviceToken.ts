import dayjs from '~/base/dayjs';
import { AppConfig } from '~/base/config';
import { fingerprint } from '~/platform/device';
import { retriveItem, storeItem } from '~/platform/storage';

const KEY = 'ZOF_DEVICE_TOKEN';

/** What names this installation to the server; null until it was registered. */
export async function getDeviceToken(): Promise<string | null> {
  try {
    const stored = JSON.parse((await retriveItem(KEY)) ?? 'null') as { token?: string } | null;
    return stored?.token ?? null;
  } catch {
    return null;
  }
}

export async function createDeviceToken(): Promise<void> {
  // Needed once in the app's life.
  const { v5 } = await import('uuid');
  const date = dayjs().format('YYYY-MM-DDTHH:mm:ss.SSS');
  const print = fingerprint();
  const known = print && print !== 'unknown' ? [print] : [];
  const token = v5([...known, date, Math.random()].join('-'), AppConfig.UUID_NAMESPACE);
  await storeItem(KEY, { date, token });
}
