/*
 * Tests the page for the photo and the description through the whole app, starting from the page
 * that links to it. The gallery, the cropping dialog and the work on image files are replaced, so
 * a test decides the width of the cut and the size of the resulting file. Uploads are replaced as
 * well, while the description is sent to the sandbox.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { gallery } from '~/platform/gallery';
import type { Cut } from '~/platform/photo.types';
import * as photoWork from '~/platform/photoWork';
import { authService } from '~/state/auth/service';
import { answerWith } from '~/testing/answers';
import { arrivesAt, press, pressOn, type, withScreen } from '~/testing/app';

// Cropping with the fingers is tested by the journeys. Here the dialog returns at once.
const mockCut = { current: undefined as unknown as Cut };
// Jest moves this call above the imports, so the factory loads React itself and may only refer to
// outer variables whose names start with "mock".
jest.mock('~/ui/gestures/CropDialog', () => ({
  CropDialog: ({ uri, onCut }: { uri?: string; onCut: (cut: Cut) => void }) => {
    const { useEffect } = jest.requireActual<typeof import('react')>('react');
    // Without a dependency list the effect runs after each render, so the cut is returned as soon
    // as there is a picture. The cut is read at that moment, which is why a test has to set it
    // before it opens the gallery.
    useEffect(() => {
      if (uri) onCut(mockCut.current);
    });
    return null;
  },
}));

const { sandbox, store, enter, open } = withScreen('editInfo');
afterEach(() => jest.restoreAllMocks());

const start = async (key: string) => {
  await enter(key);
  await open();
  await screen.findByText('Modo Vacaciones');
  await press('Editar descripción');
  await arrivesAt('profilePicture');
};
const picked = { uri: 'blob:a', name: 'a.jpg', type: 'image/jpeg', size: 1, width: 3000, height: 4000 };
const file = (bytes: number) =>
  ({ uri: 'blob:cut', type: 'image/jpeg', size: bytes, width: 900, height: 900 }) as const;
const MIB = 1_048_576;
const failed = 'Hubo un error actualizando tu foto de perfil. Vuelve a intentarlo.';

/**
 * `width` is that of the square cut, and `bytes` is the size of the file that the cutting yields.
 * The two are independent: the file's own dimensions stay at 900 by 900.
 */
async function changePhoto(width: number, bytes: number) {
  mockCut.current = { x: 0, y: 0, width, height: width };
  jest.spyOn(gallery, 'choose').mockResolvedValue([picked]);
  jest.spyOn(photoWork, 'cutPhoto').mockResolvedValue(file(bytes));
  await pressOn(screen.getByText(/foto$/));
  await press('Galeria');
}

// The rows lie on either side of two limits: a cut of 96 is accepted and one of 95 is not, and a
// file of 2.04 MiB is sent untouched while one of 2.06 MiB is compressed first. The narrow cut
// comes with only 1 MiB, so its size can't be the reason for the refusal.
test.each([
  ['as it is', 96, 2.04 * MIB, [{ path: 'blob:cut' }, 'normal']],
  ['made smaller first', 900, 2.06 * MIB, [file(7), 'compressed']],
  ['not at all when it is too narrow', 95, MIB, undefined],
])('a photo is sent %s', async (_, width, bytes, args) => {
  const media = { user_big: 'https://zof.test/big.jpg', default_big: '' };
  const upload = jest.spyOn(authService, 'uploadImage').mockResolvedValue(answerWith({ media } as object));
  jest.spyOn(photoWork, 'fitPhoto').mockResolvedValue(file(7));
  await start('newcomer');
  // Watched only from here on, so that the loading of the record during `start` isn't counted
  // below.
  const record = jest.spyOn(authService, 'userDetails');
  await changePhoto(width, bytes);
  if (!args) return void (await screen.findByText(/^La imagen seleccionada es muy chica/));
  await screen.findByText('Editar foto');
  expect(upload.mock.calls).toEqual([args]);
  // The pages below show the photo from the user's record, so the record has to be loaded again.
  expect(record).toHaveBeenCalledTimes(1);
  expect(store.getState().auth.thumbnailPhoto).toBe(media.user_big);
});

test('a photo that can’t be compressed or uploaded shows an error, and the old one stays', async () => {
  await start('newcomer');
  // With 3 MiB the photo has to be compressed, so the first attempt fails before any upload. The
  // same spy succeeds in the second attempt, which then gets as far as the rejected upload.
  const fit = jest.spyOn(photoWork, 'fitPhoto').mockRejectedValue(new Error('no photo'));
  await changePhoto(900, 3 * MIB);
  await screen.findByText(failed);
  await press('OK');
  fit.mockResolvedValue(file(7));
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  jest.spyOn(authService, 'uploadImage').mockRejectedValue({ status: 500 });
  await changePhoto(900, 3 * MIB);
  await screen.findByText(failed);
  await press('OK');
  // After a successful upload the label would be "Editar foto".
  screen.getByText('Cargar foto');
});

test('a refused description and a failed request have different errors; the text stays and can be saved', async () => {
  await start('newcomer');
  await type('Descripción', 'Escribime a ana@zof.test');
  await press('GUARDAR');
  await screen.findByText('No incluyas datos personales o links');
  await press('OK');
  await type('Descripción', 'Amo el lino');
  // Cuts off just one request, so the last GUARDAR can succeed with the same text, without typing
  // it again.
  await sandbox.answerOnce('*/users/*', { method: 'PATCH', status: 'cut' });
  await press('GUARDAR');
  await screen.findByText(/^Algo salió mal/);
  await press('OK');
  await press('GUARDAR');
  await arrivesAt('editInfo');
  await waitFor(() => screen.getByText('Amo el lino'));
});
