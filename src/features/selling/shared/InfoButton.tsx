import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { InfoModal } from '~/ui/dialogs/InfoModal';
import { InfoIcon } from '~/ui/layout/InfoNote';
import { Press } from '~/ui/press';

interface InfoButtonProps {
  /** The field that it explains. */
  label: string;
  message: string;
}

/** What a field is for, in a dialog. */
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
