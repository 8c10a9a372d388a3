/*
 * Lets the user pick a day or a time with one picker and prints the resulting moment. The two
 * buttons differ only in the mode they set, and both edit the same value. The dialog around the
 * picker comes from the frame prop and shares its visibility.
 */
import { useState } from 'react';
import { MomentPicker } from '~/platform/MomentPicker';
import { formatFullDatetime } from '~/base/dates';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { Spacer } from '~/ui/layout/Spacer';
import { ZofText } from '~/ui/text';

export function Moment() {
  // Passed as a function, so the date is created at the first render only.
  const [value, setValue] = useState(() => new Date());
  const [mode, setMode] = useState<'date' | 'time'>('date');
  const [visible, setVisible] = useState(false);
  // React applies both changes in one render, so the picker does not open in the previous mode.
  const open = (what: typeof mode) => {
    setMode(what);
    setVisible(true);
  };
  // Leaves the value alone: onChange has already stored it, so the accept button has nothing to
  // save.
  const close = () => setVisible(false);
  return (
    <>
      <OutlineButton text="Elegir día" onPress={() => open('date')} />
      <Spacer />
      <OutlineButton text="Elegir hora" onPress={() => open('time')} />
      <ZofText>{formatFullDatetime(value)}</ZofText>
      <MomentPicker
        visible={visible}
        mode={mode}
        value={value}
        onChange={setValue}
        onClose={close}
        frame={(picker) => (
          <ActionModal visible={visible} onClose={close} primaryActionText="ACEPTAR" onPrimaryAction={close}>
            {picker}
          </ActionModal>
        )}
      />
    </>
  );
}
