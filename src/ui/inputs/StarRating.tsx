/*
 * Draws five stars, either as one picture for screen readers or, with `enabled`, as a group of
 * radio buttons. It holds no state: a press only reports the new number through `onUpdate`, and
 * the stars change when the caller passes a new `count`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Picture } from '../Picture';
import { Press } from '../press';

interface StarRatingProps {
  count?: number;
  size?: number;
  /** Red by default. */
  tint?: string;
  enabled?: boolean;
  onUpdate?: (stars: number) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Spoken for the whole rating and for each choice: "1 estrella", "4 estrellas".
 */
const name = (stars: number) => `${stars} ${stars === 1 ? 'estrella' : 'estrellas'}`;

/** Shows whole stars only. The user can change them only with `enabled`. */
export function StarRating({
  count = 0,
  size = 17,
  tint,
  enabled = false,
  onUpdate,
  style,
}: StarRatingProps) {
  // An average is rounded to the nearest star: 3.4 fills three and 3.5 fills four. The spoken
  // label and the checked choice use this number too.
  const full = Math.round(count);
  const star = (position: number) => (
    <Picture
      key={position}
      name={position <= full ? 'star/star' : 'star/star_empty'}
      size={size}
      tint={tint}
    />
  );
  const stars = [1, 2, 3, 4, 5];
  if (!enabled) {
    return (
      <View accessible accessibilityRole="image" accessibilityLabel={name(full)} style={[styles.row, style]}>
        {stars.map(star)}
      </View>
    );
  }
  // Pressing the checked star reports nothing. With a `count` of 3.6 the fourth star is the
  // checked one, so only the other four call `onUpdate`. With 0 none is checked.
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel="Calificación" style={[styles.choices, style]}>
      {stars.map((position) => (
        <Press
          key={position}
          accessibilityRole="radio"
          aria-checked={position === full}
          label={name(position)}
          onPress={() => position !== full && onUpdate?.(position)}
          style={styles.choice}
        >
          {star(position)}
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 8 },
  choices: { flexDirection: 'row' },
  // As wide as a finger needs, but narrower where five stars wouldn't fit.
  choice: { width: 44, height: 44, flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
});
