/*
 * Offers two ways out after a rendering error: report the problem or simply go on. Both render the
 * app again through `cleanError`, since the navigators aren't mounted while this page is shown.
 * Whatever needs the app has to come after that call, or wait for navigation to be ready.
 */
import { StyleSheet, View } from 'react-native';
import { navigate, navigationRef } from '~/navigation/navigation';
import { useDarkSigns } from '~/platform/darkSigns';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface ErrorFallbackScreenProps {
  /** Renders the app again. */
  cleanError: () => void;
  /**
   * Runs after `cleanError`, and only for "Tal vez luego", not for a report.
   */
  onPress: () => void;
}

export function ErrorFallbackScreen({ cleanError, onPress }: ErrorFallbackScreenProps) {
  // The listener has to be added before `cleanError`, otherwise the event could pass unheard.
  const report = () => {
    // `cleanError` mounts the navigators again. The form can open only when they are ready.
    const stop = navigationRef.addListener('ready', () => {
      // Listens once only. If it stayed, each later 'ready' would open the form again.
      stop();
      navigate('NewRequest');
    });
    // By now `stop` is assigned, so the listener can use it even if the event comes at once.
    cleanError();
  };
  // Always true, because this page exists only while the error is shown.
  useDarkSigns(true);
  const later = () => {
    // Clears the error first, so the caller's handler doesn't act on an app that still has its
    // error flag set.
    cleanError();
    onPress();
  };
  return (
    <ScreenSafeArea style={styles.screen}>
      <ZofMediumText fontSize={22} accessibilityRole="header" style={styles.title}>
        Ups!
      </ZofMediumText>
      <ZofText fontSize={14} style={styles.text}>
        Parece que hubo un error al intentar mostrar el contenido.
      </ZofText>
      <ZofText fontSize={14} style={styles.text}>
        Si es un problema reiterado ayudanos comentándonos cuál es el problema para resolverlo lo antes
        posible
      </ZofText>
      <View style={styles.buttons}>
        <PrimaryButton text="Reportar Problema" onPress={report} style={styles.button} />
        <PrimaryButton text="Tal vez luego" onPress={later} style={styles.button} />
      </View>
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    rowGap: 15,
    backgroundColor: ThemeColors.white,
  },
  title: { color: ThemeColors.zofRed },
  text: { textAlign: 'center' },
  buttons: { flexDirection: 'row', columnGap: 10 },
  button: { flexShrink: 1 },
});
