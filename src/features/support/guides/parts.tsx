/*
 * Draws the small pieces that fill the pages of a guide. They keep no state of their own and turn
 * their props into styled words and pictures, so a page can combine them freely. Their colours
 * suit a certain ground: white words need a dark picture behind them, red ones a light panel or
 * card. A step that leads to a page wraps the ordinary step in a pressable area, so both kinds
 * look alike in a list.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import { softShadow } from '~/ui/layout/shadow';
import { Picture, type PictureName } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofMediumText, ZofScriptText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface WordsProps {
  children: ReactNode;
}

/** A line of text on a `CoverPage`. */
export const CoverText = ({ children }: WordsProps) => (
  <ZofText fontSize={23} style={styles.cover}>
    {children}
  </ZofText>
);
export const CoverBoldText = ({ children }: WordsProps) => (
  <ZofBoldText fontSize={23} style={styles.cover}>
    {children}
  </ZofBoldText>
);
export const CoverScriptText = ({ children }: WordsProps) => (
  <ZofScriptText fontSize={33} style={styles.cover}>
    {children}
  </ZofScriptText>
);

interface GuideIconItemProps {
  image: PictureName;
  /** The first words, in bold. */
  lead: string;
  content: string;
}

/**
 * The lead is nested in the text of the content, so both flow and wrap as one paragraph. The
 * explicit space is needed because JSX drops the line break between them: "Elegí" and "tu talle"
 * become "Elegí tu talle".
 */
export const GuideIconItem = ({ image, lead, content }: GuideIconItemProps) => (
  <View style={styles.icon}>
    <Picture name={image} size={26} tint={ThemeColors.white} />
    <ZofMediumText fontSize={19} style={[styles.rest, styles.white]}>
      <ZofBoldText fontSize={19} style={styles.white}>
        {lead}
      </ZofBoldText>{' '}
      {content}
    </ZofMediumText>
  </View>
);

interface GuideStepItemProps {
  step: number;
  /**
   * A node and not a string, so that a sentence can contain `LinkWords`.
   */
  content: ReactNode;
}

/**
 * The circle keeps its width, and the text takes the rest of the row, so long sentences wrap
 * beside the number and not below it.
 */
export const GuideStepItem = ({ step, content }: GuideStepItemProps) => (
  <View style={styles.step}>
    <View style={styles.circle}>
      <ZofBoldText fontSize={18} style={styles.red}>
        {step}
      </ZofBoldText>
    </View>
    <ZofText fontSize={16} style={styles.rest}>
      {content}
    </ZofText>
  </View>
);

interface GuideStepLinkProps extends GuideStepItemProps {
  /** The page that the step mentions. */
  route: 'MyPurchases' | 'Sales';
}

/** A step that opens a page. The whole step can be pressed, because a finger needs more room than its `LinkWords`. */
export function GuideStepLink({ route, ...step }: GuideStepLinkProps) {
  // The page is opened through the guard and not by a plain `navigate`, because purchases and
  // sales are pages for members.
  const guard = useAuthGuard();
  return (
    <Press accessibilityRole="link" onPress={() => guard.navigate(route)} style={styles.link}>
      <GuideStepItem {...step} />
    </Press>
  );
}
/**
 * Only underlines its words and doesn't react to a press itself. The surrounding `GuideStepLink`
 * does that. The size is the same as that of the step's other text.
 */
export const LinkWords = ({ children }: { children: string }) => (
  <ZofText fontSize={16} style={styles.underlined}>
    {children}
  </ZofText>
);

interface GuideTipCardProps {
  image?: PictureName;
  title?: string;
  content: ReactNode;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * `!!title` matters for an empty title: `'' && …` would leave the empty string itself as a child
 * of the `View`, where React Native expects no bare text. `textStyle` comes last in its list, so
 * it can override the centred alignment.
 */
export const GuideTipCard = ({ image, title, content, textStyle }: GuideTipCardProps) => (
  <View style={styles.tip}>
    {image && <Picture name={image} size={30} />}
    {!!title && (
      <ZofBoldText fontSize={18} style={styles.title}>
        {title}
      </ZofBoldText>
    )}
    <ZofText fontSize={19} style={[styles.centered, textStyle]}>
      {content}
    </ZofText>
  </View>
);

interface GuideFaqLinkProps {
  label: string;
  onPress: () => void;
}

/**
 * The label takes all the width that the chevron leaves, which keeps the chevron at the right edge
 * even if the question is short.
 */
export const GuideFaqLink = ({ label, onPress }: GuideFaqLinkProps) => (
  <Press onPress={onPress} style={styles.question}>
    <ZofText fontSize={16} style={styles.rest}>
      {label}
    </ZofText>
    <Picture name="chevron/chevron-down" size={20} />
  </Press>
);

/**
 * `circle` is 35 wide, so its radius of 18, just over half, makes it fully round. `link` and
 * `question` have a minimum height and no fixed one, so they grow when their text needs several
 * lines.
 */
const styles = StyleSheet.create({
  white: { color: ThemeColors.white },
  red: { color: ThemeColors.zofRed },
  rest: { flex: 1 },
  centered: { textAlign: 'center' },
  underlined: { textDecorationLine: 'underline' },
  cover: { color: ThemeColors.white, textAlign: 'center' },
  icon: { flexDirection: 'row', columnGap: 16 },
  step: { flexDirection: 'row', alignItems: 'center', columnGap: 14 },
  link: { minHeight: 44, justifyContent: 'center' },
  circle: {
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 18,
    borderColor: ThemeColors.zofRed,
  },
  tip: {
    alignItems: 'center',
    rowGap: 8,
    padding: 18,
    borderRadius: 12,
    backgroundColor: ThemeColors.backgroundColor,
    boxShadow: softShadow,
  },
  title: { maxWidth: 250, color: ThemeColors.zofRed, textAlign: 'center' },
  question: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
});
