/*
 * Lets the member write a message, add a file and send both. The input, the preview and the
 * attachment picker share the text and the file that useWriting holds, while the state of the
 * agreement decides whether anything can be typed and which hint the field shows.
 */
import { StyleSheet, View } from 'react-native';
import type { PartnerRelationRecord } from '~/base/records/partner';
import { AttachmentPicker } from '~/blocks/attachments/AttachmentPicker';
import { MessageInput } from '~/ui/inputs/MessageInput';
import { ThemeColors } from '~/ui/theme';
import { isChatOpen } from '../shared/relations';
import { PickedPreview } from './PickedPreview';
import { useWriting } from './useWriting';

interface ComposerProps {
  relation: PartnerRelationRecord;
  /** Whether the earlier messages are loaded. Until then nothing can be sent. */
  isReady: boolean;
}

function hintOf(relation: PartnerRelationRecord, canWrite: boolean): string {
  // Checked before the status, because a finished agreement can still have an open chat: ended 6.9
  // days ago it gives 'Escribí acá', ended 7.1 days ago it gives an empty hint.
  if (canWrite) return 'Escribí acá';
  return relation.status === 'STATUS_FINISHED' ? '' : 'Van a poder chatear una vez firmado el acuerdo';
}

export function Composer({ relation, isReady }: ComposerProps) {
  const message = useWriting(relation.id);
  // Undefined while no file is picked, which hides the preview.
  const [file] = message.files;
  const canWrite = isChatOpen(relation);
  // Spaces alone don't count as text, but a file alone is enough to send. The trim is only for
  // this check: ' Mirá ' goes out with its spaces.
  const isEmpty = !message.text.trim() && !file;
  return (
    <View style={styles.composer}>
      {file && <PickedPreview file={file} onRemove={() => message.setFiles([])} />}
      <MessageInput
        height={110}
        accessibilityLabel="Tu mensaje"
        placeholder={hintOf(relation, canWrite)}
        disabled={!canWrite}
        value={message.text}
        onChangeText={message.setText}
        sendDisabled={!canWrite || !isReady || isEmpty}
        sending={message.isSending}
        onSend={message.submit}
        color={ThemeColors.zofResellersReceiver}
        actions={
          <AttachmentPicker
            typePartner
            files={message.files}
            setFileSelected={message.setFiles}
            disabled={!canWrite || message.isSending}
            buttonStyle={styles.button}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  composer: { rowGap: 8, paddingVertical: 10, paddingHorizontal: 16 },
  button: {
    height: 30,
    minWidth: 50,
    borderRadius: 8,
    backgroundColor: ThemeColors.zofResellersReceiver,
  },
});
