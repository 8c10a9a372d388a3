import dayjs from '~/base/dayjs';
import { AppConfig } from '~/base/config';
import { fingerprint } from '~/platform/device';
import { retriveItem, storeItem } from '~/platform/storage';

const KEY = 'ZOF_DEVICE_TOKEN';

/** The id by which the server knows this installation. Null until `createDeviceToken` has made one. */
export async function getDeviceToken(): Promise<string | null> {
  try {
    const stored = JSON.parse((await retriveItem(KEY)) ?? 'null') as { token?: string } | null;
    return stored?.token ?? null;
  } catch {
    return null;
  }
}

export async function createDeviceToken(): Promise<void> {
  // Loaded only here, because the app hardly ever needs it.
  const { v5 } = await import('uuid');
  const date = dayjs().format('YYYY-MM-DDTHH:mm:ss.SSS');
  const print = fingerprint();
  const known = print && print !== 'unknown' ? [print] : [];
  const token = v5([...known, date, Math.random()].join('-'), AppConfig.UUID_NAMESPACE);
  await storeItem(KEY, { date, token });
}
