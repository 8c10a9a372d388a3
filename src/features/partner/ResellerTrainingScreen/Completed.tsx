/*
 * Congratulates the user and offers two ways on: to the home page, or to the questions of the
 * evaluation. It takes no props and records nothing, so choosing to answer later only navigates
 * away. The line breaks in the texts are fixed by `\n` and sit inside braces, because JSX text
 * would not turn `\n` into a break.
 */
import { StyleSheet, View } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofBoldText, ZofLightText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** Shown when the user has watched all videos. The questions come next. */
export const Completed = () => (
  <ScrollArea contentContainerStyle={styles.page}>
    <ZofBoldText accessibilityRole="header" style={styles.title}>
      {'Felicitaciones, terminaste la\ncapacitación de ZAR EDU!'}
    </ZofBoldText>
    <ZofLightText style={styles.text}>
      {'Solo queda responder un par de preguntas\npara que te confirmemos dentro del\nprograma'}
    </ZofLightText>
    <View style={styles.buttons}>
      <OutlineButton
        text="Más tarde"
        color={ThemeColors.zofResellersReceiverSecondary}
        onPress={() => navigate('Home')}
        styleText={styles.buttonText}
        style={styles.button}
      />
      <PrimaryButton
        text="Responder preguntas"
        onPress={() => navigate('ResellerEvaluationScreen')}
        style={[styles.button, styles.filled]}
      />
    </View>
  </ScrollArea>
);

/**
 * `flexGrow` on the page makes the content at least as high as the scroll area, which lets
 * `justifyContent` centre it; taller content still scrolls. On the buttons, `flexGrow` lets both
 * widen to fill the row.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', rowGap: 30, padding: 20 },
  title: { fontSize: 20, textAlign: 'center', color: ThemeColors.zofResellersReceiverSecondary },
  text: { fontSize: 16, lineHeight: 25, textAlign: 'center' },
  buttons: { flexDirection: 'row', columnGap: 12 },
  button: { flexGrow: 1, minWidth: 0, borderRadius: 11 },
  buttonText: { fontSize: 14 },
  filled: { backgroundColor: ThemeColors.zofResellersReceiverSecondary },
});
