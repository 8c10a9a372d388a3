/*
 * Takes the picker through one session with the dialog, the photos and the documents mocked.
 * `Form` keeps the files as a real caller does, so each step starts from the result of the one
 * before, and the count in the text shows whether the list was replaced or left alone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { choose, showAlert } from '~/platform/alert';
import type { PickedFile } from '~/platform/file.types';
import { papers } from '~/platform/papers';
import { pickPhotos } from '~/platform/photos';
import { AttachmentPicker } from './AttachmentPicker';

jest.mock('~/platform/alert', () => ({ choose: jest.fn(), showAlert: jest.fn() }));
jest.mock('~/platform/papers', () => ({ papers: { pickPdf: jest.fn() } }));
jest.mock('~/platform/photos', () => ({ pickPhotos: jest.fn() }));

/**
 * Far above the limit for a PDF, yet accepted, because only `pickPdf` checks the size.
 */
const photo = { uri: 'a', name: 'a.jpg', type: 'image/jpeg', size: 9_000_000, width: 1, height: 1 };
const pdf = (size: number) => ({ uri: 'b', name: 'b.pdf', type: 'application/pdf', size });

const held: { current: PickedFile[] } = { current: [] };
function Form() {
  const [files, setFiles] = useState<PickedFile[]>([]);
  return (
    <AttachmentPicker
      linkType
      files={files}
      setFileSelected={(picked) => {
        held.current = picked;
        setFiles(picked);
      }}
    />
  );
}

test('new files replace the earlier ones; a file that is too large and a failure change nothing', async () => {
  render(<Form />);
  const pick = async (from?: string) => {
    // Without `from` the dialog resolves to undefined, as if nothing was chosen.
    jest.mocked(choose).mockResolvedValueOnce(from);
    // The async `act` lets the promises of the picker settle before the count is read.
    await act(async () => void fireEvent.press(screen.getByText(/Querés agregar un adjunto/)));
  };
  const shows = (count: string) => screen.getByText(`Querés agregar un adjunto? ${count}`);
  shows('(0)');
  jest.mocked(pickPhotos).mockResolvedValueOnce([photo, photo, photo]);
  await pick('Galería');
  shows('(3)');
  // 1,578,107 bytes are just over 1.505 MB, which rounds to 1.51 and is too large. One byte less
  // rounds to 1.5, which is still allowed.
  jest.mocked(papers.pickPdf).mockResolvedValueOnce(pdf(1_578_107));
  await pick('Documentos');
  expect(showAlert).toHaveBeenCalledWith('Ups!', expect.stringContaining('demasiado grande'));
  shows('(3)');
  jest.mocked(papers.pickPdf).mockResolvedValueOnce(pdf(1_578_106));
  await pick('Documentos');
  shows('(1)');
  jest.mocked(pickPhotos).mockRejectedValueOnce(new Error('no permission'));
  await pick('Galería');
  await pick();
  // The failure and the empty choice left the PDF in place, and `size` was dropped on the way.
  expect(held.current).toEqual([{ uri: 'b', name: 'b.pdf', type: 'application/pdf' }]);
});
