/** Stores texts by key until the user signs out or removes the app. Every call may reject. */
export interface Disk {
  read(key: string): Promise<string | null>;
  write(key: string, value: string): Promise<void>;
  drop(key: string): Promise<void>;
}
