import { Montserrat_300Light } from '@expo-google-fonts/montserrat/300Light';
import { Montserrat_300Light_Italic } from '@expo-google-fonts/montserrat/300Light_Italic';
import { Montserrat_400Regular } from '@expo-google-fonts/montserrat/400Regular';
import { Montserrat_500Medium } from '@expo-google-fonts/montserrat/500Medium';
import { Montserrat_700Bold } from '@expo-google-fonts/montserrat/700Bold';
import { Montserrat_900Black } from '@expo-google-fonts/montserrat/900Black';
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

/** In a browser the import of a font is its address. */
const load = (faces: Record<string, unknown>) =>
  Promise.all(
    Object.entries(faces).map(async ([name, address]) => {
      if (!globalThis.FontFace) return;
      const face = new FontFace(name, `url(${String(address)})`);
      document.fonts.add(face);
      // A face that doesn't come is no reason to show nothing.
      await face.load().catch(() => undefined);
    }),
  );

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
