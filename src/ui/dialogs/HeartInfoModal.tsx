/*
 * Shows any content in a wide card below a heart, with a coloured bar at its end. The header is a
 * row of an empty slot, the heart and the close icon, so it stays in place while the title, the
 * children and the bar scroll. That is why `dismissIcon` isn't set on the `DialogFrame`: it would
 * add a second icon.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../Picture';
import { ThemeColors } from '../theme';
import { cardWidth, DialogFrame, WIDEST_DIALOG } from './DialogFrame';
import { DismissIcon } from './DismissIcon';
import { DialogTitle } from './texts';

export interface HeartInfoModalProps {
  visible: boolean;
  onClose?: () => void;
  title?: string;
  children?: ReactNode;
}

export const HeartInfoModal = ({ visible, onClose, title, children }: HeartInfoModalProps) => (
  <DialogFrame
    visible={visible}
    onClose={onClose}
    style={styles.card}
    header={
      <View style={styles.header}>
        <View style={styles.slot} />
        <Picture name="heart/heart-pink" size={25} />
        <DismissIcon onPress={onClose} />
      </View>
    }
  >
    {title ? (
      <View style={styles.title}>
        <DialogTitle>{title}</DialogTitle>
      </View>
    ) : null}
    {children}
    <View style={styles.bar} />
  </DialogFrame>
);

/**
 * The slot is as wide as the close icon, 44, so that `space-between` puts the heart exactly in the
 * middle. The card's width is worked out once, when the module loads: a window 390 wide gives 350.
 */
const styles = StyleSheet.create({
  card: { width: cardWidth(WIDEST_DIALOG) },
  // The negative margins put the close icon into the corner, as in the other dialogs.
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: -20,
    marginHorizontal: -20,
    marginBottom: 20,
  },
  slot: { width: 44 },
  title: { marginBottom: 20 },
  bar: {
    alignSelf: 'center',
    width: 200,
    height: 2,
    marginTop: 30,
    borderRadius: 1,
    backgroundColor: ThemeColors.zofRed,
  },
});
