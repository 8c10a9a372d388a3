/*
 * Lets a brand choose one network, type its address there and send it with the request for a
 * showroom. The texts live in `useSending`, while the chosen network and the mark are local state.
 * Changing the network resets the texts, so one address is filled in at a time. A successful
 * request leads to the rewards and then marks the registration as successful.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSending } from '~/blocks/sending/useSending';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { CancelRegistrationIcon } from '~/features/signin/shared/CancelRegistrationButton';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useInView } from '~/platform/inView';
import { userInfo } from '~/state/auth/accountCreators';
import { setRegistrationSuccess } from '~/state/auth/signInFamilies';
import { useAppDispatch } from '~/state/hooks';
import { useHeader } from '~/ui/header/useHeader';
import { FormField } from '~/ui/inputs/FormField';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { OnwardButton } from '../shared/Onward';
import { NetworkRow } from './NetworkRow';
import { bare, canAsk, isWhole, networks, type Network } from './networks';

/** Asks a brand for its pages in social networks or its web site, and then requests its showroom. */
export default function SocialNetwork() {
  useHeader({ title: 'Tus redes sociales', right: CancelRegistrationIcon });
  const dispatch = useAppDispatch();
  const { fbLink } = useParams<'SocialNetwork'>();
  // A link that came with the route replaces the bare Facebook prefix; the other fields start as
  // in `bare`.
  const prefilled = { ...bare, ...(fbLink && { facebook: fbLink }) };
  const { typed: addresses, change, forget, send, isSending } = useSending('addresses of a brand', prefilled);
  // Index 1 is Facebook in `networks`, so its field is open at once when there is a link.
  // Reordering that list would open the wrong one.
  const [network, setNetwork] = useState<Network | undefined>(fbLink ? networks[1] : undefined);
  // Updated when editing ends, so the mark can lag behind the text. The button relies on `canAsk`
  // instead.
  const [isChecked, setChecked] = useState(false);
  // Compares with `bare`, not with `prefilled`, so a link from the route counts as typed too.
  const isTyped = Object.values(addresses).join() !== Object.values(bare).join();
  const isInView = useInView();
  // Asks only while this screen is in view and nothing is being sent, so the move to the rewards
  // is not held up.
  useLeavingQuestion(isTyped && !isSending && isInView, undefined, forget);

  const choose = (chosen: Network) => {
    // Pressing the chosen network again must not wipe its address.
    if (chosen === network) return;
    setNetwork(chosen);
    change(bare);
    setChecked(false);
  };
  const submit = async () => {
    // Sends all three fields under their server names. Untouched ones go out as their starting
    // text, for example `facebook.com/`.
    const fields = Object.fromEntries(networks.map(({ key, field }) => [field, addresses[key]]));
    const isDone = await send('pedir tu showroom', userInfo(fields), { onDone: () => navigate('Rewards') });
    // After a failure the flag stays unset and the user can press again.
    if (isDone) dispatch(setRegistrationSuccess());
  };
  return (
    <ScreenSafeArea>
      <ScrollArea>
        <InfoHeaderBanner
          height={90}
          title={'Asociá al menos una de las siguientes\ncuentas:'}
          titleStyle={styles.band}
        />
        <View style={styles.content}>
          {networks.map((one) => (
            <NetworkRow
              key={one.key}
              network={one}
              isChosen={one === network}
              isChecked={one === network && isChecked}
              onPress={() => choose(one)}
            />
          ))}
          {network && (
            <FormField
              accessibilityLabel={`Dirección de ${network.label}`}
              placeholder={network.prefix || 'www.tumarca.com.ar'}
              value={addresses[network.key]}
              onChangeText={(text) => change({ [network.key]: text })}
              onEndEditing={() => setChecked(isWhole(network, addresses[network.key]))}
              autoCapitalize="none"
              autoCorrect={false}
              keyboardType="url"
              style={styles.address}
            />
          )}
        </View>
      </ScrollArea>
      <OnwardButton
        text="SOLICITAR MI SHOWROOM"
        disabled={!canAsk(addresses)}
        loading={isSending}
        onPress={submit}
      />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  band: { fontSize: 17 },
  content: { rowGap: 20, padding: 24 },
  address: { textAlign: 'center' },
});
