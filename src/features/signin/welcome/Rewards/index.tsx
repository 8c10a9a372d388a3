/*
 * Ends the registration with a greeting and buttons that lead into the app. A brand reads that its
 * showroom was requested and can look at other showrooms; other users see their gifts and choose
 * between buying and selling. The buttons for buying and for showrooms go through `openBuyTab`,
 * which resets the navigation first, while `Sell` and `HowItWorks` are opened directly.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BUY_CLOSETS_PARAMS } from '~/base/listings';
import { navigate, resetTo } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofBoldText, ZofText } from '~/ui/text';
import { responsiveWidth, sellFlowStyles, ThemeColors } from '~/ui/theme';
import { Confetti } from './Confetti';
import { Gifts } from './Gifts';

/** Closes the welcome pages first, so that the user can't go back to them. */
function openBuyTab(...to: Parameters<typeof navigate<'Comprar'>>) {
  // The reset has to come first: after `navigate` it would discard the screen that was just
  // opened.
  resetTo({ name: 'Root' });
  navigate(...to);
}
/**
 * Starts from the usual closet parameters and sets only the role, which must come after the spread
 * to win over a role in them.
 */
const openShowrooms = () =>
  openBuyTab('Comprar', {
    screen: 'BuyClosets',
    params: { ...BUY_CLOSETS_PARAMS, role: 'ROLE_SHOWROOM' },
  });

/** As large as possible without wrapping the longer line. */
const LARGE = Math.min(50, responsiveWidth(12.5));

/**
 * Takes the place of `Gifts` for a brand. `Gifts` isn't mounted then, so its campaign requests
 * aren't made either.
 */
const Requested = () => (
  <>
    <ZofBoldText fontSize={LARGE} style={styles.requested}>
      {'Solicitaste\ntu showroom'}
    </ZofBoldText>
    <ZofText fontSize={17} style={styles.text}>
      {'Vamos a confirmar tu cuenta dentro\nde las 48hs hábiles!'}
    </ZofText>
    <ZofText fontSize={17} style={styles.text}>
      Mientras esperás..
    </ZofText>
  </>
);

/** The last of the welcome pages. */
export default function Rewards() {
  const registerShowroom = useAppSelector(({ auth }) => auth.registerShowroom);
  // Keeps the value from the first render. If the flag in the store changes while the page is
  // open, title, text and buttons stay those of the same kind of user.
  const [isBrand] = useState(registerShowroom);
  useHeader({ title: isBrand ? 'FELICITACIONES!' : 'BIENVENIDA!', back: null });
  // The buttons stand outside the scroll area, so they stay in place while the text scrolls, and
  // they are there even when `Gifts` draws nothing.
  return (
    <ScreenSafeArea>
      <InfoHeaderBanner height={72} title="Ya sos parte de la comunidad de moda más grande" />
      <Confetti />
      <ScrollArea contentContainerStyle={styles.content}>{isBrand ? <Requested /> : <Gifts />}</ScrollArea>
      <View style={styles.buttons}>
        {isBrand ? (
          <PrimaryButton
            text="MIRÁ LOS SHOWROOMS"
            icon="hanger"
            onPress={openShowrooms}
            style={sellFlowStyles.button}
          />
        ) : (
          <>
            <PrimaryButton
              text="QUIERO COMPRAR"
              onPress={() => openBuyTab('Comprar', { screen: 'BuyScreen' })}
              style={sellFlowStyles.button}
            />
            <PrimaryButton
              text="QUIERO VENDER"
              onPress={() => navigate('Sell')}
              style={sellFlowStyles.button}
            />
          </>
        )}
        <PrimaryButton
          text="Cómo funciona?"
          onPress={() => navigate('HowItWorks')}
          style={sellFlowStyles.secondaryButton}
        />
      </View>
    </ScreenSafeArea>
  );
}

/**
 * `flexGrow` lets short content fill the scroll area, so that it can be centred vertically; longer
 * content still grows beyond it and scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', rowGap: 20, padding: 8 },
  requested: { textAlign: 'center', color: ThemeColors.zofRed },
  text: { textAlign: 'center' },
  buttons: { paddingTop: 10 },
});
