import { View } from 'react-native';
import { useAuthGuard } from '../guard/authGuard';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ThemeColors } from '~/ui/theme';
import { headerButton } from '~/ui/header/headerButton';

interface HeartButtonProps {
  /** On the list of favourites itself, where there is nothing to open. */
  selected?: boolean;
  onPress?: () => unknown;
}

/** As it is drawn; the header uses `FavouritesHeaderButton`. */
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

/** Leads members to their favourites; on the favourites' own page it only shows where they are. */
export function FavouritesHeaderButton({ selected }: Pick<HeartButtonProps, 'selected'>) {
  const { navigate } = useAuthGuard();
  return <HeartButton selected={selected} onPress={() => navigate('Favourites')} />;
}
