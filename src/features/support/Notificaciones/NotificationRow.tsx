/*
 * Draws one notification as a row with a photo, its texts and a picture or arrow at the end. Links
 * go through the app's link router. The photo is created once and placed according to
 * `headParameter`: in a pressable of its own if there is such a link, otherwise inside the main
 * one, so that pressing it does the same as pressing the text.
 */
import { StyleSheet, View } from 'react-native';
import type { NotificationRecord } from '~/base/records/notifications';
import { useLinkRouter } from '~/links/router';
import { Picture } from '~/ui/Picture';
import { pictures } from '~/ui/pictures';
import { Press } from '~/ui/press';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofLightText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { ageOf } from './age';

/** A notification. Pressing it opens what it is about. Its photo can have a link of its own, to the person it shows. */
export function NotificationRow({ notification }: { notification: NotificationRecord }) {
  const { title, body, bodyColor, date, image, headParameter, actionParameter, action, actionImage } =
    notification;
  const router = useLinkRouter();
  // Without a link there is no handler at all, rather than one that navigates to nothing.
  const to = (link?: string | null) => (link ? () => router.navigate(link) : undefined);
  // Empty if the notification has no date; the line for the age is then left out.
  const age = ageOf(date);
  // `||` makes an empty string fall back to the grey placeholder too, which `??` would not.
  const who = <RemotePicture source={image || pictures['User-gris']} style={styles.who} />;
  // A notification without `actionParameter` is still shown, but its main part is disabled. The
  // picture at the end needs both the action "IMAGE" and an `actionImage`; if either is lacking,
  // the arrow takes its place.
  return (
    <View style={styles.row}>
      {!!headParameter && (
        <Press label={`De quién: ${title}`} onPress={to(headParameter)} style={styles.head}>
          {who}
        </Press>
      )}
      <Press onPress={to(actionParameter)} disabled={!actionParameter} style={styles.news}>
        {!headParameter && who}
        <View style={styles.words}>
          <ZofMediumText fontSize={16}>{title}</ZofMediumText>
          <ZofText fontSize={14} style={!!bodyColor && { color: bodyColor }}>
            {body}
          </ZofText>
          {!!age && (
            <ZofLightText fontSize={10} style={styles.age}>
              {age}
            </ZofLightText>
          )}
        </View>
        {action === 'IMAGE' && actionImage ? (
          <RemotePicture source={actionImage} contentFit="contain" style={styles.what} />
        ) : (
          <Picture name="chevron-right" size={15} tint={ThemeColors.warmGray} />
        )}
      </Press>
    </View>
  );
}

/**
 * The row's padding of 6 and the photo's margin of 14 put the photo 20 from the left edge, equal
 * to the padding on the right.
 */
const styles = StyleSheet.create({
  // The photo and the rest of the row can be pressed separately, with no gap between them.
  row: { flexDirection: 'row', paddingLeft: 6 },
  head: { justifyContent: 'center' },
  news: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: 14, paddingRight: 20 },
  who: {
    width: 40,
    height: 40,
    marginHorizontal: 14,
    borderRadius: 20,
    backgroundColor: ThemeColors.backgroundGrey,
  },
  words: { flex: 1, rowGap: 3, marginRight: 14 },
  age: { color: ThemeColors.warmGray },
  what: { width: 50, height: 62.5 },
});
