/*
 * Tells the seller how publishing ended, and where she can go from there. Her roles select one
 * entry of `results`, which fills a layout that is the same for all kinds: colours, picture, texts
 * and the tab to open later. The share button also depends on the id that publishing has left in
 * the store.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { hasRole } from '~/base/roles';
import { generateShareLink } from '~/base/urls';
import { navigate } from '~/navigation/navigation';
import { useDarkSigns } from '~/platform/darkSigns';
import { share } from '~/platform/share';
import { EVENT_PRODUCT_ADDED, sendMarketingEvent } from '~/state/core/marketing';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { FooterPage } from '~/ui/layout/FooterPage';
import { Picture } from '~/ui/Picture';
import { ButtonPress } from '~/ui/press';
import { ZofBoldText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { openPublishing } from '../shared/openPublishing';
import { results } from './results';

/** The page after publishing a product. Its content depends on the seller's roles. */
export default function Finalize() {
  const dispatch = useAppDispatch();
  const stats = useAppSelector(({ auth }) => auth.statsPrivate);
  // While this is null there is no share button, even for a kind with `isPublished`, because the
  // link is made from the id.
  const publishedId = useAppSelector(({ sell }) => sell.publishedId);
  // The order decides for a seller with both roles: premium is tested first and wins. One with
  // neither role gets the plain content, which says that the product is still to be approved.
  const kind = hasRole(stats, 'ROLE_PREMIUM')
    ? 'premium'
    : hasRole(stats, 'ROLE_SHOWROOM')
      ? 'showroom'
      : 'plain';
  const { colours, picture, heading, text, more, tab, isPublished } = results[kind];
  // The empty list sends the event once for each time the page is mounted. Without it, every
  // render would count as another product, for example when the roles change.
  useEffect(() => sendMarketingEvent(EVENT_PRODUCT_ADDED), []);
  useDarkSigns(true);

  // `MyProducts` has to come second, because it is the page where she should end. The tab comes
  // from the same entry as the texts, so a premium seller sees her products on sale and the others
  // see the pending ones.
  const toMyProducts = () => {
    navigate('Root');
    navigate('MyProducts', { tab });
  };
  return (
    <LinearGradient colors={colours} style={styles.page}>
      <FooterPage
        contentStyle={styles.content}
        footerStyle={styles.buttons}
        footer={
          <>
            <PrimaryButton text="SEGUIR PUBLICANDO" onPress={() => dispatch(openPublishing())} />
            <SecondaryButton text="Ir a mis productos" onPress={toMyProducts} />
          </>
        }
      >
        <Picture name={picture} size={100} />
        <ZofBoldText fontSize={20} style={styles.text}>
          {heading}
        </ZofBoldText>
        <ZofMediumText fontSize={28} accessibilityRole="header" style={styles.text}>
          {text}
        </ZofMediumText>
        <ZofText fontSize={18} style={styles.text}>
          {more}
        </ZofText>
        {isPublished && publishedId !== null && (
          <ButtonPress
            label="Compartir producto"
            onPress={() => share('Compartir producto', generateShareLink(publishedId))}
            style={styles.share}
          >
            <Picture name="share" size={24} />
          </ButtonPress>
        )}
      </FooterPage>
    </LinearGradient>
  );
}

/**
 * The share button is round because its radius of 30 is half of its width and height of 60, so
 * these three values must change together.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', rowGap: 24, padding: 30 },
  text: { textAlign: 'center' },
  share: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: ThemeColors.white,
  },
  buttons: { rowGap: 12, paddingVertical: 20 },
});
