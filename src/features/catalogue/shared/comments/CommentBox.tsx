import { MessageInput } from '~/ui/inputs/MessageInput';
import { fitFontSize } from '~/ui/theme';
import type { useCommentBox } from './useCommentBox';

interface CommentBoxProps {
  box: ReturnType<typeof useCommentBox>;
  height: number;
  /** The comments are still loading, so the user can't add one yet. */
  isLoading: boolean;
}

export const CommentBox = ({ box, height, isLoading }: CommentBoxProps) => (
  <MessageInput
    height={height}
    accessibilityLabel="Tu comentario"
    placeholder={
      'Escribí tu comentario sobre el producto.\n\nNo incluyas datos del contacto ni links o tu\npregunta será bloqueada'
    }
    value={box.text}
    onChangeText={box.setText}
    sendDisabled={box.isSending || isLoading}
    onSend={box.text.trim() ? box.send : undefined}
    // So small that the longest line of the placeholder fits.
    style={{ fontSize: 13, lineHeight: fitFontSize(17) }}
  />
);
