/*
 * Offers two sources and a way out as rows of a sheet. It holds no state, so the sheet stays open
 * after a choice until the caller changes `visible`.
 */
import { StyleSheet } from 'react-native';
import type { Permission } from '~/platform/permission.types';
import { Sheet } from '~/ui/dialogs/Sheet';
import { Divider } from '~/ui/layout/Divider';
import { ButtonPress } from '~/ui/press';
import { ZofMediumText } from '~/ui/text';

interface PhotoSourceSheetProps {
  visible: boolean;
  /** The text of the row for the gallery. */
  gallery: string;
  /**
   * The promise isn't awaited here, so the caller has to handle its failures.
   */
  onChoose: (from: Permission) => Promise<void>;
  /**
   * Called by the sheet itself and by the "Cancelar" row.
   */
  onClose: () => void;
}

/**
 * `unknown` lets a row take both `onChoose`, which returns a promise, and `onClose`, which returns
 * nothing.
 */
const Row = ({ text, onPress }: { text: string; onPress: () => unknown }) => (
  <ButtonPress onPress={onPress} style={styles.row}>
    <ZofMediumText fontSize={16}>{text}</ZofMediumText>
  </ButtonPress>
);

/** Asks whether to take a photo or to choose one from the gallery. */
export const PhotoSourceSheet = ({ visible, gallery, onChoose, onClose }: PhotoSourceSheetProps) => (
  <Sheet visible={visible} onClose={onClose}>
    <Row text="Cámara" onPress={() => onChoose('camera')} />
    <Divider />
    <Row text={gallery} onPress={() => onChoose('photos')} />
    <Divider />
    <Row text="Cancelar" onPress={onClose} />
  </Sheet>
);

const styles = StyleSheet.create({ row: { height: 52, alignItems: 'center', justifyContent: 'center' } });
