/** The picture that covers the app while it starts. */
export interface Splash {
  /** Keeps the picture until `hide` is called. To be called before the first render. */
  hold(): void;
  /** To be called when the first screen has rendered. */
  hide(): void;
}
