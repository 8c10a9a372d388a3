/** Text under names, kept until the app is removed or the user signs out. Every call may fail. */
export interface Disk {
  read(key: string): Promise<string | null>;
  write(key: string, value: string): Promise<void>;
  drop(key: string): Promise<void>;
}
