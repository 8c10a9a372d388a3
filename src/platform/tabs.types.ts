/** The tabs of a browser share what is kept on the device. A phone has one window. */
export interface Tabs {
  areShared: boolean;
  /** Another tab may have changed what is kept. Answers how to stop listening. */
  onChange(listener: () => void): () => void;
}
