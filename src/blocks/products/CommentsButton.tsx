/*
 * Shows how many questions a product has, and on a press hands the opening of its comments to the
 * auth guard as a callback.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useAuthGuard } from '../guard/authGuard';
import { openComments } from '~/navigation/openPage';
import { CountButton } from './CountButton';

interface CommentsButtonProps {
  product: { id: number };
  count: number;
  style?: StyleProp<ViewStyle>;
}

export function CommentsButton({ product, count, style }: CommentsButtonProps) {
  const { validateWithCallback } = useAuthGuard();
  const open = () => validateWithCallback(() => openComments(product.id));
  return <CountButton label="Preguntas" icon="message-circle" count={count} onPress={open} style={style} />;
}
