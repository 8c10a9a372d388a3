import { StyleSheet } from 'react-native';
import { useAppSelector } from '~/state/hooks';
import { IconButton } from '~/ui/buttons/IconButton';
import { ThemeColors } from '~/ui/theme';

interface CartTrashButtonProps {
  label: string;
  onPress: () => void;
  small?: boolean;
}

/**
 * Removes products from the cart. It is disabled while the cart is being changed, and during the other requests that
 * set `user.loading`, such as the one for the carriers.
 */
export function CartTrashButton({ label, onPress, small }: CartTrashButtonProps) {
  const busy = useAppSelector(({ user }) => user.loading);
  return (
    <IconButton
      icon="trash"
      accessibilityLabel={label}
      color={ThemeColors.darkGrey}
      small={small}
      medium={!small}
      disabled={busy}
      onPress={onPress}
      style={busy && styles.faded}
    />
  );
}

const styles = StyleSheet.create({ faded: { opacity: 0.3 } });
