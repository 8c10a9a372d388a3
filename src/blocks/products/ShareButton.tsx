/*
 * Draws a share icon without a count; the title serves both as the accessible label and as the
 * title passed to `share`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { share } from '~/platform/share';
import { CountButton } from './CountButton';

interface ShareButtonProps {
  link: string;
  title: string;
  style?: StyleProp<ViewStyle>;
}

export const ShareButton = ({ link, title, style }: ShareButtonProps) => (
  <CountButton label={title} icon="share-gray" size={18} onPress={() => share(title, link)} style={style} />
);
