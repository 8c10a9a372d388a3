/*
 * Draws a row with an icon and up to three lines of text, which can be pressed only if it is given
 * a handler. The handler decides both the wrapper and the chevron at the right, so a row never
 * looks pressable without being so.
 */
import { StyleSheet, View } from 'react-native';
import { Picture, type PictureName } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/**
 * The two optional texts are independent of each other, and an empty string counts as absent.
 * `invites` changes only the look of `secondary`: the press itself depends on `onPress` alone.
 */
interface ProductInfoRowProps {
  icon: PictureName;
  primary: string;
  secondary?: string;
  /** An underlined text that says what happens when the row is pressed. */
  tertiary?: string;
  /** Underlines `secondary`, because it says what happens when the row is pressed. */
  invites?: boolean;
  /** Without it the row can't be pressed. */
  onPress?: () => unknown;
}

export function ProductInfoRow(props: ProductInfoRowProps) {
  // Built once for both wrappers below. The `!!` turns an empty text into false, which renders
  // nothing, while a bare string must not stand directly in a `View`.
  const content = (
    <>
      <Picture name={props.icon} size={22} />
      <View style={styles.texts}>
        <ZofMediumText fontSize={18}>{props.primary}</ZofMediumText>
        {!!props.secondary && (
          <ZofText fontSize={14} style={[styles.secondary, props.invites && styles.link]}>
            {props.secondary}
          </ZofText>
        )}
        {!!props.tertiary && (
          <ZofText fontSize={14} style={[styles.secondary, styles.link]}>
            {props.tertiary}
          </ZofText>
        )}
      </View>
      {props.onPress && <Picture name="chevron-right" size={18} tint={ThemeColors.warmGray} />}
    </>
  );
  // Without a handler a plain `View` takes the place of `Press`, with the same style, so both
  // kinds of row line up in a list.
  return props.onPress ? (
    <Press onPress={props.onPress} style={styles.row}>
      {content}
    </Press>
  ) : (
    <View style={styles.row}>{content}</View>
  );
}

/**
 * `flex: 1` lets the texts take the space that is left, which wraps long lines and keeps the
 * chevron at the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    paddingVertical: 14,
    paddingHorizontal: 24,
  },
  texts: { flex: 1, rowGap: 3 },
  secondary: { color: ThemeColors.warmGray },
  link: { textDecorationLine: 'underline' },
});
