import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface ProgrammeDialogProps {
  visible: boolean;
  title: string;
  /** A centred text, or several lines that are aligned to the left. */
  text: string | string[];
  action?: string;
  onPress: () => unknown;
}

/** A dialog that tells the user why she can't continue here. Only its button closes it. */
export const ProgrammeDialog = ({ text, title, action = 'OK', ...props }: ProgrammeDialogProps) => (
  <ActionModal
    partner
    noClose
    visible={props.visible}
    primaryActionText={action}
    onPrimaryAction={props.onPress}
  >
    <View style={styles.texts}>
      <ZofBoldText accessibilityRole="header" style={styles.title}>
        {title}
      </ZofBoldText>
      {typeof text === 'string' ? (
        <ZofText style={[styles.text, styles.centred]}>{text}</ZofText>
      ) : (
        text.map(line)
      )}
    </View>
  </ActionModal>
);

const line = (text: string): ReactNode => (
  <ZofText key={text} style={styles.text}>
    {text}
  </ZofText>
);

const styles = StyleSheet.create({
  texts: { rowGap: 12 },
  title: { fontSize: 20, textAlign: 'center', color: ThemeColors.zofResellersReceiver },
  text: { fontSize: 18, lineHeight: 24 },
  centred: { textAlign: 'center' },
});
