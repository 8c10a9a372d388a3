/*
 * Lets the user pick a part of a photo in a modal that is open as long as the parent passes a
 * `uri`. `Cropping` waits for two things, the `Cropper` component and the size of the photo, and
 * shows a spinner until both are there. The accept button then asks the cropper for the visible
 * part through its ref and hands that to `onCut`.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Modal } from '~/platform/modal';
import type { Cut, Size } from '~/platform/photo.types';
import { photoSize } from '~/platform/photoWork';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { SecondaryButton } from '../buttons/SecondaryButton';
import { Loader } from '../layout/Loader';
import { ScreenSafeArea } from '../layout/ScreenSafeArea';
import { ZofText } from '../text';
import { ThemeColors } from '../theme';
import type { CropperHandle } from './Cropper';
import { useGestures } from './useGestures';

interface CroppingProps {
  uri: string;
  /** The size of the crop frame. Only its proportions matter. */
  shape: Size;
  /**
   * Runs for the cancel button and also when the modal itself asks to be closed.
   */
  onClose: () => void;
  /** Gets the chosen part, in pixels of the photo. The dialog stays open until the caller removes `uri`. */
  onCut: (cut: Cut) => Promise<unknown>;
}

function Cropping({ uri, shape, onClose, onCut }: CroppingProps) {
  const Cropper = useGestures()?.Cropper;
  const cropper = useRef<CropperHandle>(null);
  // Undefined while the photo is being measured. It then becomes its size, or 'unreadable' if
  // measuring failed, which replaces the hint with an error and removes the spinner.
  const [size, setSize] = useState<Size | 'unreadable'>();
  const [cutting, setCutting] = useState(false);
  useEffect(() => {
    // The `key` on `Cropping` remounts it for another `uri`, so the size of an earlier photo is
    // not applied to the next one.
    photoSize(uri).then(setSize, () => setSize('unreadable'));
  }, [uri]);

  const cut = async () => {
    setCutting(true);
    // The ref is set here because the button is disabled until `ready`, the same condition that
    // renders the cropper. `finally` ends the busy state after a failure too, so that the user can
    // try again or cancel.
    await onCut(cropper.current!.cut()).finally(() => setCutting(false));
  };
  // The `typeof` test excludes both undefined and 'unreadable', so `size` can be spread into
  // `photo` below.
  const ready = Cropper !== undefined && typeof size === 'object';
  return (
    <ScreenSafeArea style={styles.ground}>
      <ZofText fontSize={16} style={styles.text}>
        {size === 'unreadable' ? 'No pudimos abrir la foto. Probá con otra.' : 'Mové y ampliá la foto'}
      </ZofText>
      {ready ? (
        <Cropper ref={cropper} photo={{ uri, ...size }} shape={shape} />
      ) : (
        <View style={styles.empty}>{size !== 'unreadable' && <Loader color={ThemeColors.white} />}</View>
      )}
      <View style={styles.buttons}>
        <SecondaryButton text="Cancelar" onPress={onClose} disabled={cutting} style={styles.button} />
        <PrimaryButton text="Listo" onPress={cut} disabled={!ready} loading={cutting} style={styles.button} />
      </View>
    </ScreenSafeArea>
  );
}

/** Lets the user crop a photo. The dialog is open while there is a `uri`. */
export const CropDialog = ({ uri, ...rest }: Omit<CroppingProps, 'uri'> & { uri?: string }) => (
  <Modal visible={uri !== undefined} onRequestClose={rest.onClose}>
    {uri !== undefined && <Cropping key={uri} uri={uri} {...rest} />}
  </Modal>
);

const styles = StyleSheet.create({
  ground: { backgroundColor: ThemeColors.black },
  text: { padding: 20, textAlign: 'center', color: ThemeColors.white },
  empty: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 12, padding: 20 },
  button: { flex: 1 },
});
