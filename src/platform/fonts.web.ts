import { Montserrat_300Light } from '@expo-google-fonts/montserrat/300Light';
import { Montserrat_300Light_Italic } from '@expo-google-fonts/montserrat/300Light_Italic';
import { Montserrat_400Regular } from '@expo-google-fonts/montserrat/400Regular';
import { Montserrat_500Medium } from '@expo-google-fonts/montserrat/500Medium';
import { Montserrat_700Bold } from '@expo-google-fonts/montserrat/700Bold';
import { Montserrat_900Black } from '@expo-google-fonts/montserrat/900Black';
import { useInsertionEffect } from 'react';
import type { FontFamily, UseFonts } from './fonts.types';

const faces = {
  'Montserrat-Regular': Montserrat_400Regular,
  'Montserrat-Medium': Montserrat_500Medium,
  'Montserrat-Bold': Montserrat_700Bold,
  'Montserrat-Light': Montserrat_300Light,
  'Montserrat-LightItalic': Montserrat_300Light_Italic,
  'Montserrat-Black': Montserrat_900Black,
  'DancingScript-Regular': require('../assets/fonts/DancingScript-Regular.ttf'),
  Feather: require('@react-native-vector-icons/feather/fonts/Feather.ttf'),
};

/**
 * The page renders without waiting for the fonts. While a font loads, its texts take their space but are
 * invisible.
 */
export const useFonts: UseFonts = () => {
  useInsertionEffect(() => {
    if (!globalThis.FontFace) return;
    for (const [name, address] of Object.entries(faces)) {
      // In a browser the import of a font is its address.
      document.fonts.add(new FontFace(name, `url(${String(address)})`, { display: 'block' }));
    }
  }, []);
};

/** Montserrat Medium is the fallback for fonts that aren't loaded. */
export const fontFamily: FontFamily = (face) => `${face}, Montserrat-Medium, sans-serif`;
