import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import type { Channel } from './usePin';

const PAUSE = 60;

/**
 * Counts the seconds down to 0. It reads the clock, because the phone stops the app's timers while the user looks for
 * the PIN in her e-mail.
 */
function useCountdown() {
  const [start, setStart] = useState(Date.now);
  const [left, setLeft] = useState(PAUSE);
  useEffect(() => {
    const timer = setInterval(() => {
      // The phone's clock was set back: start again, otherwise the pause could last for hours.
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
  /** The PIN was sent to a phone, so a call or Whatsapp is possible too. */
  toPhone: boolean;
  resend: (channel: Channel) => Promise<void>;
}

/** Links to have the PIN sent again, after a pause. Only this component re-renders every second, not the page. */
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
