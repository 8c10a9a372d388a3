/** The picture that covers the app while it starts. */
export interface Splash {
  /** Keeps it up until `hide`. To be called before anything is drawn. */
  hold(): void;
  /** The app has something to show. */
  hide(): void;
}
