/** What the user lets the app use. */
export type Permission = 'camera' | 'photos';

export interface Permissions {
  /** Only checks the permission, without asking the user. */
  isAllowed(what: Permission): Promise<boolean>;
  /** Asks the user, as long as the system lets the app ask. */
  ask(what: Permission): Promise<boolean>;
  /** Opens the app's page in the system's settings, where the user can change her permissions. */
  openSettings(): Promise<void>;
}
