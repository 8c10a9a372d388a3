/*
 * Lets the user pick a PDF, and shares one that is given as base64 text. Sharing first writes the
 * text to a file in the cache folder, because both ways to share take the address of a file.
 */
import { getDocumentAsync } from 'expo-document-picker';
import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import { inTurn } from './modalTurn';
import type { Papers } from './papers.types';
import { openShareSheet } from './shareSheet';

const PDF = 'application/pdf';

export const papers: Papers = {
  pickPdf: async () => {
    // Passes true for `covers`, because a dialog may stay open under the picker.
    const { assets } = await inTurn(() => getDocumentAsync({ type: PDF }), true);
    // When the user cancels there are no assets, and the result is undefined.
    const picked = assets?.[0];
    return (
      picked && { uri: picked.uri, name: picked.name, type: picked.mimeType ?? PDF, size: picked.size ?? 0 }
    );
  },
  sharePdf: async (content, name) => {
    // The name may contain text from a link, so it could lead to another folder.
    const file = new File(Paths.cache, name.replace(/[^\w.-]+/g, '-'));
    file.write(content, { encoding: 'base64' });
    if (Platform.OS === 'ios') return openShareSheet({ url: file.uri });
    await shareAsync(file.uri, { mimeType: PDF });
    return true;
  },
};
