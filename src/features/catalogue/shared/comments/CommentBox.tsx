import { MessageInput } from '~/ui/inputs/MessageInput';
import { fitFontSize } from '~/ui/theme';
import type { useCommentBox } from './useCommentBox';

interface CommentBoxProps {
  box: ReturnType<typeof useCommentBox>;
  height: number;
  /** The comments are on their way: nothing can be added to them yet. */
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
    // The hint's longest line has to fit.
    style={{ fontSize: 13, lineHeight: fitFontSize(17) }}
  />
);
