/*
 * Offers a link that opens a dialog with the ways in which a refund is paid out, one paragraph for
 * each. The texts come from the shared list about ways to pay, and the only state is whether the
 * dialog is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { aboutWaysToPay } from '~/base/waysToPay';
import { HeartInfoModal } from '~/ui/dialogs/HeartInfoModal';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** Explains how the buyer got her money back for a paid order that was cancelled. */
export function RefundInfo() {
  const [isOpen, setOpen] = useState(false);
  // The dialog stays beside the link and is switched by its visible flag. Each paragraph is its
  // own key, so the texts in the list have to differ.
  return (
    <>
      <Press onPress={() => setOpen(true)} style={styles.link}>
        <ZofText fontSize={15} style={styles.red}>
          Mirá cómo te devolvimos el dinero
        </ZofText>
        <Picture name="info_red" size={18} />
      </Press>
      <HeartInfoModal visible={isOpen} onClose={() => setOpen(false)} title="Cómo te devolvemos el dinero?">
        <View style={styles.ways}>
          {aboutWaysToPay.refunds.map((way) => (
            <ZofText key={way} fontSize={15}>
              {way}
            </ZofText>
          ))}
        </View>
      </HeartInfoModal>
    </>
  );
}

/**
 * The minimum height makes the link easier to hit than its single row of small text would be.
 */
const styles = StyleSheet.create({
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  red: { color: ThemeColors.zofRed },
  ways: { rowGap: 16 },
});
