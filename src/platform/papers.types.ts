import type { PickedFile } from './file.types';

export interface Paper extends PickedFile {
  /** In bytes; 0 where the phone doesn't tell. */
  size: number;
}

export interface Papers {
  /** Lets the user choose a PDF. Nothing when she closed the window without one. */
  pickPdf(): Promise<Paper | undefined>;
  /**
   * Hands a PDF, given as Base64, to the system, where the user sends, prints or keeps it. False when she closed the
   * sheet without doing so; Android doesn't tell, there it counts as done.
   */
  sharePdf(content: string, name: string): Promise<boolean>;
}
