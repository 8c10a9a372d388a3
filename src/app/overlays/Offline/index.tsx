/*
 * Shows the offline page and lets the user test the connection from it. A press asks for a network
 * report, which lands in one state value. An effect then waits two seconds and either goes back or
 * leaves the page open. The same value keeps the button loading from the press until that
 * decision.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDarkSigns } from '~/platform/darkSigns';
import { useInView } from '~/platform/inView';
import { network } from '~/platform/network';
import type { NetworkReport } from '~/platform/network.types';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { Picture } from '~/ui/Picture';
import { TextLinkButton } from '~/ui/buttons/TextLinkButton';
import { ZofBoldText, ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** Opens over the page that the user goes to while there is no network. */
export default function Offline() {
  const { loading, retry } = useRetry();
  useDarkSigns(true);
  return (
    <ScreenSafeArea style={styles.screen}>
      <Picture name="big-broke-heart" tint={ThemeColors.warmGray} style={styles.picture} />
      <ZofBoldText fontSize={20} accessibilityRole="header" style={styles.text}>
        UPS! Parece que no hay internet
      </ZofBoldText>
      <ZofMediumText fontSize={16} style={styles.text}>
        Revisá tu conexión para seguir navegando
      </ZofMediumText>
      <TextLinkButton text="Reintentar" loading={loading} onPress={retry} />
    </ScreenSafeArea>
  );
}

/** Checks the network once. If it is back, returns to the page under this one. */
function useRetry() {
  const navigation = useNavigation();
  const isInView = useInView();
  const [answer, setAnswer] = useState<'awaited' | NetworkReport>();

  const retry = async () => {
    setAnswer('awaited');
    // A failed check counts as an empty report: both flags are undefined, so the page stays open.
    setAnswer(await network.ask().catch(() => ({})));
  };
  // Reads `isInView` when the timer fires, not when the report came, so a page that is out of view
  // by then doesn't go back.
  const decide = useEffectEvent(({ isConnected, isInternetReachable }: NetworkReport) => {
    setAnswer(undefined);
    if (isConnected && isInternetReachable && isInView) navigation.goBack();
  });
  useEffect(() => {
    // Only a report is an object; undefined and 'awaited' start no timer. A new press sets
    // 'awaited', which also cancels a wait that is still running.
    if (typeof answer !== 'object') return;
    const end = setTimeout(() => decide(answer), 2000);
    return () => clearTimeout(end);
  }, [answer]);
  return { loading: answer !== undefined, retry };
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', padding: 20, rowGap: 15 },
  picture: { width: 143, height: 120 },
  text: { textAlign: 'center' },
});
