import { View } from 'react-native';
import { useAuthGuard } from '../guard/authGuard';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ThemeColors } from '~/ui/theme';
import { headerButton } from '~/ui/header/headerButton';

interface HeartButtonProps {
  /** For the page of the favourites itself: a filled heart that can't be pressed. */
  selected?: boolean;
  onPress?: () => unknown;
}

/** Only renders the button. In a header use `FavouritesHeaderButton`, which opens the page. */
export const HeartButton = ({ selected, onPress }: HeartButtonProps) =>
  selected ? (
    <View style={headerButton.right}>
      <Picture name="favourites/heart_white" size={24} />
    </View>
  ) : (
    <Press label="Mis favoritos" onPress={onPress} style={headerButton.right}>
      <Picture name="heart" size={24} tint={ThemeColors.white} />
    </Press>
  );

/** Opens the favourites for members. */
export function FavouritesHeaderButton({ selected }: Pick<HeartButtonProps, 'selected'>) {
  const { navigate } = useAuthGuard();
  return <HeartButton selected={selected} onPress={() => navigate('Favourites')} />;
}
