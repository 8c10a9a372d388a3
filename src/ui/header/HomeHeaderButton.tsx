import { navigate } from '~/navigation/navigation';
import { Picture } from '../Picture';
import { Press } from '../press';
import { ThemeColors } from '../theme';
import { headerButton } from './headerButton';

/** For pages that have no back button. */
export const HomeHeaderButton = () => (
  <Press label="Inicio" onPress={() => navigate('Home')} style={headerButton.left}>
    <Picture name="home" size={24} tint={ThemeColors.white} />
  </Press>
);
