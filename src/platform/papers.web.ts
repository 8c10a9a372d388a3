/*
 * Lets the user pick a PDF with the browser's file chooser, and downloads one in place of a share
 * sheet.
 */
import { chooseFiles } from './chooseFiles.web';
import type { Papers } from './papers.types';

export const papers: Papers = {
  pickPdf: async () => {
    const [file] = await chooseFiles({ accept: 'application/pdf' });
    // When nothing was chosen, `file` is undefined and becomes the result.
    return file && { uri: URL.createObjectURL(file), name: file.name, type: file.type, size: file.size };
  },
  /** Downloads the file. */
  sharePdf: async (content, name) => {
    const link = document.createElement('a');
    link.href = `data:application/pdf;base64,${content}`;
    link.download = name;
    link.click();
    return true;
  },
};
