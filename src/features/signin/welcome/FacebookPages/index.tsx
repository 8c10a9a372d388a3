/*
 * Lists the Facebook pages that arrive in the route params, each with its picture, name and link.
 * A tap hands the link of that page to `SocialNetwork` and saves nothing itself. The list needs no
 * request of its own; only the pictures are loaded, by page id.
 */
import { StyleSheet, View } from 'react-native';
import { useParams } from '~/navigation/useParams';
import { useReplace } from '~/navigation/useReplace';
import { useHeader } from '~/ui/header/useHeader';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { List } from '~/ui/list/List';
import { Press } from '~/ui/press';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/**
 * The id becomes a single path segment: a character such as `/` is escaped, so `a/b` turns into
 * `a%2Fb` and can't change the path.
 */
const pictureOf = (page: string) => `https://graph.facebook.com/v5.0/${encodeURIComponent(page)}/picture`;

/** Asks which of the user's Facebook pages is the one of her brand. */
export default function FacebookPages() {
  useHeader({ title: 'Facebook' });
  const replaceWith = useReplace();
  const { fbPages } = useParams<'FacebookPages'>();
  // Only the link travels on. The id serves the picture, and the name is just shown and used as
  // the label of the row.
  const choose = (fbLink: string) => replaceWith('SocialNetwork', { fbLink });
  return (
    <ScreenSafeArea>
      <InfoHeaderBanner height={72} title="Seleccioná la página de tu marca:" />
      <List
        data={fbPages}
        renderItem={({ item: { id, name, link } }) => (
          <Press label={name} onPress={() => choose(link)} style={styles.row}>
            <RemotePicture source={pictureOf(id)} style={styles.picture} />
            <View style={styles.texts}>
              <ZofMediumText fontSize={16} numberOfLines={1}>
                {name}
              </ZofMediumText>
              <ZofText fontSize={13} numberOfLines={1} style={styles.link}>
                {link}
              </ZofText>
            </View>
          </Press>
        )}
      />
    </ScreenSafeArea>
  );
}

/**
 * A radius of 25 is half of the 50 wide picture, which makes it a circle; change them together.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 14,
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  picture: { width: 50, height: 50, borderRadius: 25, backgroundColor: ThemeColors.mediumGray },
  texts: { flex: 1, rowGap: 2 },
  link: { color: ThemeColors.warmGray },
});
