/** Facts about the phone that are sent with the user's opinion about the app. The server expects these names. */
export interface DeviceFacts {
  brand: string | null;
  /** Identifies the model, not the single phone. */
  deviceId: string | null;
  systemName: string | null;
  systemVersion: string | null;
  type: string;
}
