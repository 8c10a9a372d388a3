/*
 * Lays out the full-size pages of a guide. The exported components pass their content to `Page`,
 * which stacks a picture, an optional dark veil and the children, in this order, so that each
 * layer lies over the one before. Content that may grow sits in a scroll area that ends above the
 * dots, while a cover divides the height between two blocks. The page of questions makes its links
 * from a record and opens the answers on the `Help` page.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '~/base/config';
import { openNew } from '~/navigation/navigation';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Picture, type PictureName } from '~/ui/Picture';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { GuideFaqLink } from './parts';

interface PageProps {
  picture: PictureName;
  children: ReactNode;
}

/** The height of the dots over the lower edge of a page. Content that scrolls ends above them. */
const DOTS = 36;

/**
 * The picture and the veil are positioned absolutely and take up no room, so the children are laid
 * out as if they were alone on the page.
 */
const Page = ({ picture, veil, children }: PageProps & { veil?: boolean }) => (
  <View style={styles.page}>
    <Picture name={picture} cover style={StyleSheet.absoluteFill} />
    {veil && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
    {children}
  </View>
);

interface CoverPageProps {
  picture: PictureName;
  upper: ReactNode;
  lower: ReactNode;
}

/** A page with a few large words above and below the middle of its picture. */
export const CoverPage = ({ picture, upper, lower }: CoverPageProps) => (
  <Page picture={picture} veil>
    <View style={styles.upper}>{upper}</View>
    <View style={styles.lower}>{lower}</View>
  </Page>
);

/**
 * The rows lie directly on the darkened picture, so their text has to be light, as it is in
 * `GuideIconItem`.
 */
export const IconListPage = ({ picture, children }: PageProps) => (
  <Page picture={picture} veil>
    <ScrollArea style={styles.aboveDots} contentContainerStyle={styles.icons}>
      {children}
    </ScrollArea>
  </Page>
);

/**
 * The panel is the only child of the scroll area, so the steps are spaced by its `rowGap` of 18
 * and not by the 12 of `middle`.
 */
export const StepsPage = ({ picture, children }: PageProps) => (
  <Page picture={picture} veil>
    <ScrollArea style={styles.aboveDots} contentContainerStyle={styles.middle}>
      <View style={styles.panel}>{children}</View>
    </ScrollArea>
  </Page>
);

/**
 * There is no veil here, so the content has to bring its own background, as `GuideTipCard` does.
 */
export const TipsPage = ({ picture, children }: PageProps) => (
  <Page picture={picture}>
    <ScrollArea style={styles.aboveDots} contentContainerStyle={styles.middle}>
      {children}
    </ScrollArea>
  </Page>
);

interface QuestionsPageProps {
  /** The questions, each with the path of its answer in the help centre. */
  questions: Record<string, string>;
  /** The path of the page with all questions. */
  all: string;
}

/**
 * The path is appended to the base address as it stands, without a slash in between.
 */
const openHelp = (path: string) => openNew('Help', { uri: AppConfig.zenDeskURL + path });

/**
 * Each path is also the React key of its link, so two questions on a page must not share one.
 */
export const QuestionsPage = ({ questions, all }: QuestionsPageProps) => (
  <Page picture="how-to-buy/slide6/slide6">
    <ScrollArea style={styles.aboveDots} contentContainerStyle={styles.middle}>
      <ZofBoldText fontSize={28} accessibilityRole="header" style={styles.heading}>
        Preguntas Frecuentes
      </ZofBoldText>
      {Object.entries(questions).map(([label, path]) => (
        <GuideFaqLink key={path} label={label} onPress={() => openHelp(path)} />
      ))}
      <UnderlinedLinkButton text="Ver todas" onPress={() => openHelp(all)} textStyle={styles.all} />
    </ScrollArea>
  </Page>
);

/**
 * `flexGrow: 1` makes the content at least as high as its scroll area: a short list stands in the
 * middle, and a longer one scrolls. `upper` and `lower` grow in the ratio 6 to 4.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  veil: { backgroundColor: 'rgba(0,0,0,0.3)' },
  upper: { flex: 6, justifyContent: 'flex-end', paddingHorizontal: 24 },
  lower: { flex: 4, paddingTop: 36, paddingHorizontal: 24, paddingBottom: DOTS },
  aboveDots: { marginBottom: DOTS },
  icons: { flexGrow: 1, justifyContent: 'center', rowGap: 28, padding: 24, paddingBottom: 4 },
  middle: { flexGrow: 1, justifyContent: 'center', rowGap: 12, padding: 20, paddingBottom: 4 },
  panel: { rowGap: 18, padding: 18, borderRadius: 12, backgroundColor: 'rgba(255,255,255,0.9)' },
  heading: {
    marginBottom: 8,
    color: ThemeColors.white,
    textAlign: 'center',
    textShadowColor: ThemeColors.black,
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
  all: { fontSize: 18, color: ThemeColors.white, textAlign: 'center' },
});
