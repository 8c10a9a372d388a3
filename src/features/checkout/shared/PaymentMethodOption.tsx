import { StyleSheet, View } from 'react-native';
import { RadioDot } from '~/ui/buttons/RadioDot';
import { softShadow } from '~/ui/layout/shadow';
import { Picture, type PictureProps } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface PaymentMethodOptionProps {
  /** The name of one of the app's pictures, or the address of a picture. */
  icon: PictureProps['name'] | { uri: string };
  title: string;
  subtitle?: string;
  onPress: () => unknown;
  /** Whether this way can't pay this purchase. */
  disabled?: boolean;
  /** Called when a disabled way is pressed, to tell the buyer why it is disabled. */
  showModal?: (visible: true) => void;
  /** Whether nothing is left to pay. */
  paidOut?: boolean;
  /** Shows a radio button. It is selected if `selectedOption` has the same name as `title`. */
  radioButton?: boolean;
  selectedOption?: { name: string };
  /** Shows an arrow, because pressing opens another page. */
  chevron?: boolean;
}

/** One option on the pages of a payment: a way to pay, a saved card or a cash network. */
export function PaymentMethodOption({
  title,
  subtitle,
  disabled,
  paidOut,
  ...props
}: PaymentMethodOptionProps) {
  const isOff = disabled && !paidOut;
  const isSelected = props.selectedOption?.name === title;
  const spoken = [title, subtitle, isOff && 'Deshabilitado'].filter(Boolean).join(' ');
  return (
    <Press
      label={spoken}
      accessibilityRole={props.radioButton ? 'radio' : 'button'}
      aria-checked={props.radioButton ? isSelected : undefined}
      disabled={paidOut}
      onPress={isOff ? () => props.showModal?.(true) : props.onPress}
      style={styles.row}
    >
      {props.radioButton && <RadioDot selected={isSelected} />}
      {typeof props.icon === 'string' ? (
        <Picture name={props.icon} size={30} />
      ) : (
        <RemotePicture source={props.icon} contentFit="contain" style={styles.picture} />
      )}
      <View style={styles.texts}>
        <ZofMediumText fontSize={16} numberOfLines={3}>
          {title}
          {!!subtitle && <ZofText fontSize={13}> {subtitle}</ZofText>}
        </ZofMediumText>
        {isOff && (
          <View style={styles.off}>
            <ZofText fontSize={13} style={styles.grey}>
              Deshabilitado
            </ZofText>
            <Picture name="info" size={14} tint={ThemeColors.warmGray} />
          </View>
        )}
      </View>
      {props.chevron && <Picture name="chevron-right" size={22} />}
      {paidOut && <View style={styles.veil} />}
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 66,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 14,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
  picture: { width: 30, height: 30 },
  texts: { flex: 1 },
  off: { flexDirection: 'row', alignItems: 'center', columnGap: 5, marginTop: 2 },
  grey: { color: ThemeColors.warmGray },
  veil: { ...StyleSheet.absoluteFill, borderRadius: 12, backgroundColor: 'rgba(255,255,255,0.5)' },
});
