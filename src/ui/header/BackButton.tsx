import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { keepsFocus } from '~/platform/input';
import { Picture } from '../Picture';
import { Press } from '../press';
import { ThemeColors } from '../theme';
import { headerButton } from './headerButton';

interface BackButtonProps {
  /** Called instead of going back one page. */
  onPress?: () => unknown;
  dark?: boolean;
}

export function BackButton({ onPress, dark = false }: BackButtonProps) {
  const navigation = useContext(NavigationContext);
  return (
    <Press
      label="Volver"
      onPress={onPress ?? (() => navigation?.goBack())}
      style={headerButton.left}
      // Otherwise pressing the arrow would take the focus from a half-filled field, which would then report an error.
      {...keepsFocus}
    >
      <Picture name="chevron-left" size={24} tint={dark ? ThemeColors.black : ThemeColors.white} />
    </Press>
  );
}
