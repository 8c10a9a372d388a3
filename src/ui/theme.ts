import { Dimensions, Platform, StyleSheet } from 'react-native';

export const ThemeColors = {
  tintColor: 'rgb(241,95,103)',
  white: '#FFF',
  black: '#000',
  backgroundColor: '#FDFBFC',
  fontColorGray: 'rgb(168, 166, 166)',
  darkGrey: 'rgb(65,64,66)',
  zofRed: 'rgb(241,95,103)',
  zofPearl: 'rgb(252,229,206)',
  warmGray: 'rgb(112,122,122)',
  lightGray: 'rgb(253,251,252)',
  yellow: 'rgb(246, 243, 181)',
  mediumGray: 'rgb(235,235,235)',
  backgroundGrey: 'rgb(240,240,240)',
  headerYellow: 'rgba(247,236,226,0.43)',
  darkyellow: 'rgb(255,157,0)',
  cream: 'rgb(247,236,226)',
  green: 'rgb(85,185,124)',
  liveRed: 'rgb(193,39,45)',
  zofResellers: '#EEDF6C',
  zofResellersReceiver: '#7FB2AC',
  zofResellersReceiverSecondary: '#7FB2AC',
  backgroundYellow: 'rgba(238, 223, 108, 0.4)',
  primaryLightV2: 'rgb(248, 242, 196)',
  error: 'rgb(250, 83, 96)',
  disabledGrey: 'rgba(0,0,0,0.3)',
} as const;

const { width, height } = Dimensions.get('window');

/** Measured once, at the start of the app: turning the phone or resizing the window doesn't change it. */
export const windowSize = { windowWidth: width, windowHeight: height };

export const responsiveWidth = (percent: number): number => (width * percent) / 100;
export const responsiveHeight = (percent: number): number => (height * percent) / 100;
/** A font size in proportion to the window's diagonal. */
export const dynamicFontSize = (percent: number): number => (Math.hypot(height, width) * percent) / 100 / 9;

const narrow = Math.round(width) <= 320;

/** Smaller letters couldn't be read, so texts don't shrink below this size. */
const SMALLEST = 8;

/** Texts are a fifth smaller in a narrow window. */
export const fitFontSize = <Size extends number | undefined>(size: Size): Size =>
  (narrow && size ? Math.max(Math.round(size * 0.8), Math.min(size, SMALLEST)) : size) as Size;

export const headerStyles = StyleSheet.create({
  headerRight: {
    flexDirection: 'row',
    // On a wide tablet the buttons are at the right edge too.
    justifyContent: 'flex-end',
    width: responsiveWidth(Platform.OS === 'ios' && !narrow ? 22 : 25),
    // Room for two buttons that are large enough for a finger.
    minWidth: 90,
  },
});

const panel = { height: 300, paddingVertical: 15, alignItems: 'center' } as const;
const panelText = {
  fontSize: 18,
  color: 'black',
  fontFamily: 'Montserrat-Regular',
  marginHorizontal: 10,
  maxWidth: '95%',
  textAlign: 'center',
} as const;
const action = { alignSelf: 'center', width: '90%', borderRadius: 11 } as const;

export const sellFlowStyles = StyleSheet.create({
  button: { ...action, marginBottom: 10, backgroundColor: '#f15f67' },
  secondaryButton: { ...action, marginBottom: 10, backgroundColor: 'rgba(65,64,66,1)' },
  scrollableModal: { height: 500 },
  scrollableModalContent1: { ...panel, backgroundColor: '#fdfbfc' },
  scrollableModalContent2: { ...panel, backgroundColor: '#f7e4d7' },
  scrollableModalText1: panelText,
});
