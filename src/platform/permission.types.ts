/** What the user lets the app use. */
export type Permission = 'camera' | 'photos';

export interface Permissions {
  /** Asks nobody. */
  isAllowed(what: Permission): Promise<boolean>;
  /** Asks the user, as long as the system lets the app ask. */
  ask(what: Permission): Promise<boolean>;
  /** The app's page in the settings of the system, where she can change her mind. */
  openSettings(): Promise<void>;
}
