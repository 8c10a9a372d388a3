import { Montserrat_300Light } from '@expo-google-fonts/montserrat/300Light';
import { Montserrat_300Light_Italic } from '@expo-google-fonts/montserrat/300Light_Italic';
import { Montserrat_400Regular } from '@expo-google-fonts/montserrat/400Regular';
import { Montserrat_500Medium } from '@expo-google-fonts/montserrat/500Medium';
import { Montserrat_700Bold } from '@expo-google-fonts/montserrat/700Bold';
import { Montserrat_900Black } from '@expo-google-fonts/montserrat/900Black';
import { loadAsync, type FontSource } from 'expo-font';
import { useEffect, useState } from 'react';
import type { FontFamily, UseFonts } from './fonts.types';

const first = {
  'Montserrat-Regular': Montserrat_400Regular,
  'Montserrat-Medium': Montserrat_500Medium,
};
const later = {
  'Montserrat-Bold': Montserrat_700Bold,
  'Montserrat-Light': Montserrat_300Light,
  'Montserrat-LightItalic': Montserrat_300Light_Italic,
  'Montserrat-Black': Montserrat_900Black,
};

/** A face that doesn't come is no reason to show nothing. */
const load = (faces: Record<string, FontSource>) => loadAsync(faces).catch(() => undefined);

export const useFonts: UseFonts = () => {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    void load(first).then(() => {
      setReady(true);
      void load(later);
    });
  }, []);
  return ready;
};

/** Medium stands in until the face has come. */
export const fontFamily: FontFamily = (face) => `${face}, Montserrat-Medium, sans-serif`;
