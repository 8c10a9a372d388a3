/*
 * Shows a heart at the right of the header, either as a button or, with `selected`, as a plain
 * picture that ignores `onPress`. Both use the same style, so the heart's box stays the same in
 * either state.
 */
import { View } from 'react-native';
import { Picture } from '../Picture';
import { Press } from '../press';
import { ThemeColors } from '../theme';
import { headerButton } from './headerButton';

interface FavouritesHeaderButtonProps {
  /** On the list of favourites itself, where there is nothing to open. */
  selected?: boolean;
  onPress?: () => unknown;
}

export const FavouritesHeaderButton = ({ selected, onPress }: FavouritesHeaderButtonProps) =>
  selected ? (
    <View style={headerButton.right}>
      <Picture name="favourites/heart_white" size={24} />
    </View>
  ) : (
    <Press label="Mis favoritos" onPress={onPress} style={headerButton.right}>
      <Picture name="heart" size={24} tint={ThemeColors.white} />
    </Press>
  );
