import { AppConfig } from '~/base/config';
import { attribution } from '~/platform/attribution';

/** Starts the attribution service. Returns the function that stops it. */
export const attributionStartup = (): (() => void) => attribution.start(AppConfig.ADJUST_TOKEN);

// The ids resolve to null if the service is off or the system has no id of that kind. They reject while the
// service doesn't know the id yet.
export const getAdjustId = (): Promise<string | null> => attribution.id();
export const getIdfa = (): Promise<string | null> => attribution.idfa();
export const getGoogleAdId = (): Promise<string | null> => attribution.googleAdId();

/** Tells the server in which installation of the app a product was put into the cart or bought. */
export interface AttributionRecord {
  id_type: 'adid';
  from: 'app';
  id: string;
}
export async function getAttribution(): Promise<AttributionRecord | undefined> {
  const id = await getAdjustId().catch(() => null);
  return id ? { id_type: 'adid', from: 'app', id } : undefined;
}
