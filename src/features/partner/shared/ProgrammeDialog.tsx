import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface ProgrammeDialogProps {
  visible: boolean;
  title: string;
  /** One text, or several lines that stand at the left. */
  text: string | string[];
  action?: string;
  onPress: () => unknown;
}

/** Says why somebody can't go on, or needn't. Its button is the only way out. */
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
