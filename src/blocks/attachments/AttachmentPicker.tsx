import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { PickedFile } from '~/platform/file.types';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { Picture } from '~/ui/Picture';
import { ButtonPress } from '~/ui/press';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { pickFiles } from './pickFiles';

interface AttachmentPickerProps {
  /** The chosen files, which the caller keeps. */
  files: readonly PickedFile[];
  /** Gets the newly chosen files, which replace the earlier ones. */
  setFileSelected: (files: PickedFile[]) => void;
  /** The text of the button, before the count. */
  mainText?: string;
  /** Shown below the button. */
  infoText?: string;
  /** Allows only one file, and shows no count. */
  typePartner?: boolean;
  /** Shows a question to press instead of the button. */
  linkType?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
}

/** Lets the user attach photos, videos or a PDF to a message. The caller has to empty `files` when they are sent. */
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
