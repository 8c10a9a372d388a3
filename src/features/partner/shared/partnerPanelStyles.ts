import { StyleSheet } from 'react-native';
import { ThemeColors } from '~/ui/theme';

const { warmGray, zofRed, zofResellers, zofResellersReceiver } = ThemeColors;

/** The look of the programme: names and links are teal, the buttons for the next step are yellow. */
export const partnerPanelStyles = StyleSheet.create({
  usernameText: { fontSize: 20, color: zofResellersReceiver },
  grayText: { fontSize: 12, color: warmGray },
  linkText: { fontSize: 14, color: zofResellersReceiver, textDecorationLine: 'underline' },
  signButton: { alignSelf: 'stretch', backgroundColor: zofResellers },
  signButtonText: { color: ThemeColors.black },
  /** Marks messages that the member hasn't seen. */
  badge: { width: 10, height: 10, borderRadius: 5, backgroundColor: zofRed },
  disableChatWarning: { padding: 12, borderRadius: 12, backgroundColor: '#FDDFE0' },
  garmentReceptionText: { fontSize: 13, lineHeight: 18, color: '#f15f67' },
  underline: { textDecorationLine: 'underline' },
  separatorPipe: { fontSize: 18, color: warmGray },
});
