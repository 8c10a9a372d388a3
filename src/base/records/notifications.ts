/** A notification in the user's inbox. */
export interface NotificationRecord {
  id: number;
  /** The app only shows "CONTRACT". */
  type: string;
  seen: boolean;
  date?: string | null;
  title: string;
  body: string;
  bodyColor: string;
  image?: string | null;
  /** This and the next one are links. */
  headParameter?: string | null;
  actionParameter?: string | null;
  /** "IMAGE" if there is an `actionImage`. */
  action: string;
  actionImage?: string | null;
}
