/*
 * Takes the token answer from the route to a payment: `usePlans` loads the plans for the card, the
 * rows let the buyer choose one, and `useCardPayment` returns `pay` only once a plan is chosen,
 * which enables the button. Each of the two hooks brings its own dialog. Saving a new card runs
 * beside this, and the payment doesn't wait for it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useParams } from '~/navigation/useParams';
import { ask } from '~/state/core/ask';
import { financialService } from '~/state/financial/service';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { Footer } from '~/ui/layout/FooterPage';
import { Loader } from '~/ui/layout/Loader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { InstallmentRow } from './InstallmentRow';
import { PayingCard } from './PayingCard';
import type { TokenAnswer } from './token';
import { useCardPayment } from './useCardPayment';
import { usePlans } from './usePlans';

/** The buyer chooses the number of instalments, and pays with her card. */
export default function InstallmentsScreen() {
  const { groupId, data, userData } = useParams<'InstallmentsScreen'>();
  // Parsed in the initializer, so later renders keep the same object.
  const [answer] = useState(() => JSON.parse(data) as TokenAnswer);
  const { token } = answer;
  const bin = token?.first_six_digits ?? userData.card?.first_six_digits;
  // Without a token there is no `bin` to ask with, so no plans are requested. `offered` holds
  // `plans` and `methodId`, which are undefined until the answer comes.
  const { errorDialog, ...offered } = usePlans(groupId, token && bin);
  const { plans } = offered;
  const { plan, choose, pay, isPaying, dialog } = useCardPayment(groupId, answer, offered, bin);
  useSavedCard(token);

  return (
    <ScreenSafeArea>
      <View style={styles.card}>
        <PayingCard token={token} {...userData} />
      </View>
      {plans && !isPaying ? (
        <ScrollArea contentContainerStyle={styles.plans}>
          {plans.map((one, i) => (
            <InstallmentRow key={i} plan={one} selected={one === plan} onPress={() => choose(one)} />
          ))}
        </ScrollArea>
      ) : (
        <Loader />
      )}
      <Footer>
        <PrimaryButton text="Confirmar" disabled={!pay} loading={isPaying} onPress={pay} />
      </Footer>
      {errorDialog}
      {dialog}
    </ScreenSafeArea>
  );
}

/** Saves a new card for the buyer's next purchase. If that fails, she can still pay with it now. */
function useSavedCard(token: TokenAnswer['token']) {
  // The token of a saved card has a `card_id`, so that card isn't added twice.
  const isNew = token && !token.card_id ? token.id : undefined;
  useEffect(() => {
    if (isNew) void ask(() => financialService.addCard(isNew));
  }, [isNew]);
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingVertical: 20 },
  plans: { rowGap: 12, paddingHorizontal: 20, paddingVertical: 4 },
});
