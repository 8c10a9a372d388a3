/*
 * Fills the page while an upload has no result yet, with one frame for two cases. During the
 * upload a timer changes the text every two seconds, as long as the page has the focus. If the
 * result is unknown, the text stays and a button lets the seller start another product.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { Picture } from '~/ui/Picture';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/**
 * The picture comes first and fills the page, so the spinner and the children are drawn over it.
 */
const Waiting = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>
    <Picture name="publishing" cover style={styles.ground} />
    <ActivityIndicator accessibilityLabel="Cargando" size="large" color={ThemeColors.zofRed} />
    {children}
  </View>
);

/**
 * Shown in this order, and the timer uses the length, so texts can be added or removed here alone.
 * The last one appears after 10 seconds.
 */
const texts = [
  'Estamos subiendo tu producto!',
  'Sabías que vendiendo tu ropa ... cuidás el medio ambiente? ♻',
  'Sabías que vendiendo tu ropa ... democratizás la moda? 😍',
  'Y también ganás $! 🤑',
  'Amamos la moda circular! <3',
  'Falta poco! Estamos terminando de cargar las fotos.',
];

/** Shows changing texts while the product is uploaded. */
export function WaitingView() {
  const [place, setPlace] = useState(0);
  // A page below another one stays mounted, so the timer depends on focus. Without `useCallback`
  // each new text would restart the effect, and its cleanup would bring back the first text.
  useFocusEffect(
    useCallback(() => {
      // The callback is created once, so it takes the current place from the updater. After place
      // 5 comes (5 + 1) % 6 = 0.
      const rotation = setInterval(() => setPlace((now) => (now + 1) % texts.length), 2000);
      return () => {
        clearInterval(rotation);
        setPlace(0);
      };
    }, []),
  );
  return (
    <Waiting>
      <ZofMediumText fontSize={18} style={styles.text}>
        {texts[place]}
      </ZofMediumText>
    </Waiting>
  );
}

/** Says that nobody knows whether the product was published, and that the app finds out by itself. */
export const UnknownView = () => (
  <Waiting>
    <ZofMediumText fontSize={18} accessibilityRole="header" style={styles.text}>
      Todavía no sabemos si tu producto llegó
    </ZofMediumText>
    <ZofText style={styles.text}>
      Se cortó la conexión antes de que nos confirmaran. No hace falta que esperes acá: nos fijamos de nuevo y
      te avisamos.
    </ZofText>
    <PrimaryButton
      text="PUBLICAR OTRO PRODUCTO"
      onPress={() => navigate('ImageSelection')}
      style={styles.button}
    />
  </Waiting>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: 24, padding: 20 },
  ground: { ...StyleSheet.absoluteFill },
  // Room for two lines, so that nothing moves when a shorter text follows.
  text: { minHeight: 50, maxWidth: 300, textAlign: 'center' },
  button: { width: 300 },
});
