/*
 * Builds the whole page from one entry of `howTos`, chosen by the name of the current route. The
 * title, the texts, the pictures, the label of the button and the form it opens all come from that
 * entry, so the component itself has no branch for suppliers or resellers. The way to the form
 * leads through the guard, while the link to the questions is open to guests too.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '~/base/config';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import { FooterPage } from '~/ui/layout/FooterPage';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { openQuestions } from '../shared/questions';
import { YellowButton } from '../shared/YellowButton';
import { StepCard } from './StepCard';
import { howTos } from './steps';

/**
 * Explains in four steps how the programme works, and leads to the request form. Two routes use this page: one for
 * suppliers, one for resellers.
 */
export default function RequestIntro() {
  // The cast is a promise to the compiler that isn't checked at run time. A route that uses this
  // page must have an entry under its exact name, or there is nothing to destructure.
  const { title, steps, pictures, action, form } = howTos[useRoute().name as keyof typeof howTos];
  // A guest has to sign in first, then returns to this page and presses the button again.
  const guard = useAuthGuard();
  // The pictures are numbered from 1, like the steps: the third card for suppliers loads
  // `howto_supplier_step3.jpg`. The text serves as the key, so the four texts of an entry must
  // differ.
  return (
    <FooterPage
      contentStyle={styles.steps}
      footerStyle={styles.foot}
      footer={
        <>
          <YellowButton text={action} onPress={() => guard.navigate(form)} />
          <Press accessibilityRole="link" onPress={openQuestions} hitSlop={16}>
            <ZofText style={styles.questions}>
              Querés saber más?{' '}
              <ZofBoldText fontSize={14} style={styles.link}>
                ver preguntas frecuentes
              </ZofBoldText>
            </ZofText>
          </Press>
        </>
      }
    >
      <View>
        <ZofBoldText accessibilityRole="header" style={styles.title}>
          {title}
        </ZofBoldText>
        <ZofMediumText style={styles.subtitle}>Cómo funciona?</ZofMediumText>
      </View>
      {steps.map((text, i) => (
        <StepCard
          key={text}
          step={i + 1}
          text={text}
          picture={`${AppConfig.partnerMediaURL}zaredu/${pictures}${i + 1}.jpg`}
        />
      ))}
    </FooterPage>
  );
}

/**
 * The row gap of 28 leaves room for the chips, which stick out 12 above their cards.
 */
const styles = StyleSheet.create({
  steps: { rowGap: 28, paddingVertical: 20, paddingHorizontal: 8 },
  title: { fontSize: 20, textAlign: 'center', color: ThemeColors.zofResellersReceiverSecondary },
  subtitle: { marginTop: 6, fontSize: 16, textAlign: 'center' },
  foot: { rowGap: 12, paddingHorizontal: 30 },
  questions: { fontSize: 14, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
