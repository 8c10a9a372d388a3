/*
 * Puts the platform's picker into a dialog. The accept button only calls `onClose`, just as
 * dismissing does, so a chosen moment reaches the parent through `onChange` and not through the
 * button.
 */
import { MomentPicker } from '~/platform/MomentPicker';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import type { Mode } from './useMoments';

interface DateTimePickerModalProps {
  visible: boolean;
  onClose: () => void;
  mode: Mode;
  datetime: Date;
  onChange: (date: Date) => void;
}

export const DateTimePickerModal = ({ datetime, ...props }: DateTimePickerModalProps) => (
  <MomentPicker
    {...props}
    value={datetime}
    frame={(picker) => (
      <ActionModal
        visible={props.visible}
        onClose={props.onClose}
        primaryActionText="ACEPTAR"
        onPrimaryAction={props.onClose}
      >
        {picker}
      </ActionModal>
    )}
  />
);
