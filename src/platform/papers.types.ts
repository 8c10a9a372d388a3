import type { PickedFile } from './file.types';

interface Paper extends PickedFile {
  /** In bytes; 0 where the phone doesn't tell. */
  size: number;
}

export interface Papers {
  /** Lets the user choose a PDF. Resolves to undefined when she chose none. */
  pickPdf(): Promise<Paper | undefined>;
  /**
   * Opens the system's share sheet for a PDF, given as Base64, so that the user can send, print or save it. Resolves to
   * false when she closed the sheet without doing so. Android doesn't report that, so there it is always true.
   */
  sharePdf(content: string, name: string): Promise<boolean>;
}
