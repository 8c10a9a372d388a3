import { AppConfig } from '~/base/config';
import { attribution } from '~/platform/attribution';

/** Runs while the app does; answers how to stop. */
export const attributionStartup = (): (() => void) => attribution.start(AppConfig.ADJUST_TOKEN);

// Each is null where there is none of its kind, and fails while the service doesn't know it.
export const getAdjustId = (): Promise<string | null> => attribution.id();
export const getIdfa = (): Promise<string | null> => attribution.idfa();
export const getGoogleAdId = (): Promise<string | null> => attribution.googleAdId();

/** Through which installation a product was found, for the server. */
export interface AttributionRecord {
  id_type: 'adid';
  from: 'app';
  id: string;
}
export async function getAttribution(): Promise<AttributionRecord | undefined> {
  const id = await getAdjustId().catch(() => null);
  return id ? { id_type: 'adid', from: 'app', id } : undefined;
}
