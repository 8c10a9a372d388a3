import { StyleSheet, View } from 'react-native';
import { navigate } from '~/navigation/navigation';
import type { PinValidationRequest } from '~/navigation/pinValidation';
import { FieldLabel } from '~/ui/inputs/FormField';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface ContactProps {
  request: PinValidationRequest;
  /** The user can still correct the e-mail or phone. */
  isNew: boolean;
  onCorrect: () => void;
}

/** Shows where the PIN was sent. */
export function Contact({ request, isNew, onCorrect }: ContactProps) {
  const { email, phone, userName, validatingMail, edit, config, isLoggedIn } = request;
  const opener = { userName, validatingMail, edit, config, isLoggedIn };
  const change = () => {
    onCorrect();
    if (phone) navigate('ValidatePhone', { phone, ...opener });
    else navigate('ValidateEmail', { email, ...opener });
  };
  return (
    <View style={styles.contact}>
      <FieldLabel text={phone ? 'Celular' : 'Email'} />
      <View style={styles.row}>
        <ZofText fontSize={16} style={styles.text}>
          {phone || email}
        </ZofText>
        {isNew && (
          <Press label={phone ? 'Cambiar celular' : 'Cambiar mail'} onPress={change} style={styles.pencil}>
            <Picture name="edit" size={16} />
          </Press>
        )}
      </View>
      <View style={styles.line}>
        <View style={styles.dots} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  contact: { marginBottom: 24 },
  row: { minHeight: 45, flexDirection: 'row', alignItems: 'center' },
  // Without `minWidth` a long e-mail address doesn't wrap, and pushes the pencil out of the row.
  text: { flex: 1, minWidth: 0, paddingVertical: 8 },
  pencil: { width: 45, height: 45, alignItems: 'flex-end', justifyContent: 'center' },
  // iOS draws dots only if all four sides have a border, so this shows one side and cuts off the others.
  line: { height: 1, overflow: 'hidden' },
  dots: { height: 3, borderWidth: 1, borderStyle: 'dotted', borderColor: ThemeColors.darkGrey },
});
