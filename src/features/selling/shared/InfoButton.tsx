import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { InfoModal } from '~/ui/dialogs/InfoModal';
import { InfoIcon } from '~/ui/layout/InfoNote';
import { Press } from '~/ui/press';

interface InfoButtonProps {
  /** The name of the field with its article, for example "el stock". */
  label: string;
  message: string;
}

/** Opens a dialog that explains a field. */
export function InfoButton({ label, message }: InfoButtonProps) {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <Press label={`Qué es ${label}`} onPress={() => setVisible(true)} style={styles.area}>
        <InfoIcon gray />
      </Press>
      <InfoModal visible={visible} onClose={() => setVisible(false)} message={message} />
    </>
  );
}

const styles = StyleSheet.create({
  area: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
