import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import type { Channel } from './usePin';

const PAUSE = 60;

/** Counts the seconds down to 0, also those that the user spends in her mail. */
function useCountdown() {
  const [start, setStart] = useState(Date.now);
  const [left, setLeft] = useState(PAUSE);
  useEffect(() => {
    const timer = setInterval(() => {
      // The clock was set back: the pause begins anew, not an hour later.
      if (Date.now() < start) return setStart(Date.now());
      const now = Math.max(0, PAUSE - Math.round((Date.now() - start) / 1000));
      setLeft(now);
      if (now === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [start]);
  const restart = () => {
    setStart(Date.now());
    setLeft(PAUSE);
  };
  return { left, restart };
}

interface ResendProps {
  /** The PIN went to a phone: it can be read out there too. */
  toPhone: boolean;
  resend: (channel: Channel) => Promise<void>;
}

/** The ways to get the PIN once more, after a while. It draws itself each second; the page around it doesn't. */
export function Resend({ toPhone, resend }: ResendProps) {
  const { left, restart } = useCountdown();
  const again = (channel: Channel) => () => {
    restart();
    return resend(channel);
  };
  if (left > 0) {
    return (
      <View style={styles.pause}>
        <ZofText fontSize={13} style={styles.text}>{`Reintentar en ${left}s`}</ZofText>
      </View>
    );
  }
  return (
    <View style={styles.links}>
      <UnderlinedLinkButton text="Reenviar código por SMS" onPress={again('sms')} />
      {toPhone && (
        <>
          <UnderlinedLinkButton text="Reenviar código por llamada" onPress={again('call')} />
          <UnderlinedLinkButton text="Reenviar código por Whatsapp" onPress={again('whatsapp')} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pause: { height: 45, alignItems: 'center', justifyContent: 'center' },
  text: { color: ThemeColors.warmGray },
  links: { alignItems: 'center' },
});
