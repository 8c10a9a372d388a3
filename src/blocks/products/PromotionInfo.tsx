import { useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { IconButton } from '~/ui/buttons/IconButton';
import { InfoModal } from '~/ui/dialogs/InfoModal';

interface PromotionInfoProps {
  message: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A button beside a promotion. It opens a dialog that explains how the promotion is applied. */
export function PromotionInfo({ message, style }: PromotionInfoProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <IconButton
        small
        icon="info_red"
        accessibilityLabel="Sobre esta promoción"
        onPress={() => setOpen(true)}
        style={style}
      />
      <InfoModal visible={isOpen} onClose={() => setOpen(false)} title="Importante!" message={message} />
    </>
  );
}
