import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { PickedFile } from '~/platform/file.types';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { Picture } from '~/ui/Picture';
import { ButtonPress } from '~/ui/press';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { pickFiles } from './pickFiles';

interface AttachmentPickerProps {
  /** What the caller holds. */
  files: readonly PickedFile[];
  /** What was chosen takes the place of what was there. */
  setFileSelected: (files: PickedFile[]) => void;
  /** Before the count, on the button. */
  mainText?: string;
  /** Under it. */
  infoText?: string;
  /** One file at most, and no count. */
  typePartner?: boolean;
  /** A question in place of the button. */
  linkType?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
}

/** Photos, videos or a PDF that go with a message. The caller keeps them, and empties its list when they are sent. */
export function AttachmentPicker({ files, typePartner = false, ...props }: AttachmentPickerProps) {
  const { setFileSelected, mainText, infoText, linkType, disabled, style, buttonStyle } = props;
  const count = typePartner ? '' : `(${files.length})`;
  const pick = async () => {
    const picked = await pickFiles(typePartner ? 1 : 0);
    if (picked.length > 0) setFileSelected(picked);
  };
  return (
    <View style={style}>
      {linkType ? (
        <ButtonPress disabled={disabled} onPress={pick} style={[styles.link, buttonStyle]}>
          <ZofText fontSize={14}>Querés agregar un adjunto? {count}</ZofText>
          <Picture name="paperclip" size={20} tint={ThemeColors.fontColorGray} />
        </ButtonPress>
      ) : (
        <PrimaryButton
          icon="paperclip"
          text={[mainText, count].filter(Boolean).join(' ')}
          label={mainText ? undefined : ['Agregar adjuntos', count].filter(Boolean).join(' ')}
          disabled={disabled}
          onPress={pick}
          buttonStyle={buttonStyle}
        />
      )}
      {!!infoText && (
        <ZofText fontSize={12} style={styles.info}>
          {infoText}
        </ZofText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  info: { marginTop: 6, textAlign: 'center' },
});
