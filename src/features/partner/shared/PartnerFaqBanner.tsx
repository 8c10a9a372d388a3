/*
 * Draws a page title over a gradient that runs from left to right, with a link beneath it that
 * calls `openQuestions`. `hitSlop` extends the touch area of the small link by 16 on each side.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { openQuestions } from './questions';

/** The title of the page, with a link to the questions about the programme. */
export const PartnerFaqBanner = ({ title }: { title: string }) => (
  <LinearGradient
    colors={['#21A7AA', '#FEF0AD', '#EEBB6A']}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={styles.banner}
  >
    <ZofBoldText accessibilityRole="header" style={styles.title}>
      {title}
    </ZofBoldText>
    <Press accessibilityRole="link" onPress={openQuestions} hitSlop={16}>
      <ZofText style={styles.link}>Preguntas frecuentes</ZofText>
    </Press>
  </LinearGradient>
);

/**
 * `flex: 1` lets the banner fill the width that the logo leaves in the row of `ProgrammeStrip`.
 */
const styles = StyleSheet.create({
  banner: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 10,
    borderRadius: 10,
  },
  title: { fontSize: 16, textAlign: 'center', color: ThemeColors.black },
  link: { fontSize: 14, color: ThemeColors.warmGray, textDecorationLine: 'underline' },
});
