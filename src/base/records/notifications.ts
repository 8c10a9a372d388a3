/** A notification in the user's inbox. */
export interface NotificationRecord {
  id: number;
  /** Only "CONTRACT" is shown. */
  type: string;
  seen: boolean;
  date?: string | null;
  title: string;
  body: string;
  bodyColor: string;
  image?: string | null;
  /** A link, as the next one. */
  headParameter?: string | null;
  actionParameter?: string | null;
  /** "IMAGE" has a picture of its own. */
  action: string;
  actionImage?: string | null;
}
