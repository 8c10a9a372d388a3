import { NavigationContext } from '@react-navigation/native';
import { Feather } from '@react-native-vector-icons/feather';
import { useContext } from 'react';
import { Press } from '../press';
import { ThemeColors } from '../theme';
import { headerButton } from './headerButton';

interface BackButtonProps {
  /** Goes back one screen when absent. */
  onPress?: () => unknown;
  dark?: boolean;
}

export function BackButton({ onPress, dark = false }: BackButtonProps) {
  const navigation = useContext(NavigationContext);
  return (
    <Press label="Volver" onPress={onPress ?? (() => navigation?.goBack())} style={headerButton.left}>
      <Feather name="chevron-left" size={24} color={dark ? ThemeColors.black : ThemeColors.white} />
    </Press>
  );
}
