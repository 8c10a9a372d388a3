import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Picture } from '~/ui/Picture';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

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
  useFocusEffect(
    useCallback(() => {
      const rotation = setInterval(() => setPlace((now) => (now + 1) % texts.length), 2000);
      return () => {
        clearInterval(rotation);
        setPlace(0);
      };
    }, []),
  );
  return (
    <View style={styles.page}>
      <Picture name="publishing" cover style={styles.ground} />
      <ActivityIndicator accessibilityLabel="Cargando" size="large" color={ThemeColors.zofRed} />
      <ZofMediumText fontSize={18} style={styles.text}>
        {texts[place]}
      </ZofMediumText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: 24 },
  ground: { ...StyleSheet.absoluteFill },
  // Room for two lines, so that nothing moves when a shorter text follows.
  text: { minHeight: 50, maxWidth: 300, textAlign: 'center' },
});
