import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useWhileHere } from '~/blocks/useWhileHere';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { CancelRegistrationIcon } from '~/features/signin/shared/CancelRegistrationButton';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { userInfo } from '~/state/auth/accountCreators';
import { setRegistrationSuccess } from '~/state/auth/signInFamilies';
import { isFailure } from '~/state/core/ask';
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
  const whileHere = useWhileHere();
  const { fbLink } = useParams<'SocialNetwork'>();
  const [addresses, setAddresses] = useState({ ...bare, ...(fbLink && { facebook: fbLink }) });
  const [network, setNetwork] = useState<Network | undefined>(fbLink ? networks[1] : undefined);
  const [isChecked, setChecked] = useState(false);
  const [sending, setSending] = useState(false);
  const isTyped = Object.values(addresses).join() !== Object.values(bare).join();
  const isOpen = useIsFocused();
  useLeavingQuestion(isTyped && !sending && isOpen);
  const error = useErrorDialog();

  const choose = (chosen: Network) => {
    if (chosen === network) return;
    setNetwork(chosen);
    setAddresses(bare);
    setChecked(false);
  };
  const send = async () => {
    setSending(true);
    const fields = Object.fromEntries(networks.map(({ key, field }) => [field, addresses[key]]));
    const last = await whileHere(dispatch(userInfo(fields)));
    setSending(false);
    if (isFailure(last)) return error.tell(last);
    dispatch(setRegistrationSuccess());
    if (userInfo.done.match(last)) navigate('Rewards');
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
              onChangeText={(text) => setAddresses({ ...addresses, [network.key]: text })}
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
        loading={sending}
        onPress={send}
      />
      {error.dialog}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  band: { fontSize: 17 },
  content: { rowGap: 20, padding: 24 },
  address: { textAlign: 'center' },
});
