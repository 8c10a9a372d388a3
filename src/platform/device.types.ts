/** What a report of the user tells of her phone; the server knows these names. */
export interface DeviceFacts {
  brand: string | null;
  /** The model, not the single phone. */
  deviceId: string | null;
  systemName: string | null;
  systemVersion: string | null;
  type: string;
}
