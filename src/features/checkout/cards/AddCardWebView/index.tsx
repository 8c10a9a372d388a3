import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '~/base/config';
import { useParams } from '~/navigation/useParams';
import { useReplace } from '~/navigation/useReplace';
import { useInView } from '~/platform/inView';
import { isSamePage } from '~/platform/samePage';
import { WebPage } from '~/platform/WebPage';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { ThemeColors } from '~/ui/theme';
import { readAnswer } from './tokenAnswer';
import { tokenFields, tokenScript, withoutSecrets } from './tokenRequest';

/** If the gateway hasn't answered after this time, the user sees an error. */
const PATIENCE = 30_000;

/**
 * Gives the data of the card to the gateway, and to nobody else. The gateway returns a token that can be used for
 * one payment.
 */
export default function AddCardWebView() {
  useHeader({ title: '' });
  const navigation = useNavigation();
  const replaceWith = useReplace();
  const isInView = useInView();
  const { groupId, data } = useParams<'AddCardWebView'>();
  const [isLoaded, setLoaded] = useState(false);
  const [refusal, setRefusal] = useState<{ reason?: string }>();
  const uri = `${AppConfig.baseURL}mobilev2.html`;
  const fields = tokenFields(data);

  const isAsking = isInView && !refusal;
  useEffect(() => {
    if (!isAsking) return;
    const tooLong = setTimeout(() => setRefusal({}), PATIENCE);
    return () => clearTimeout(tooLong);
  }, [isAsking]);

  /**
   * The card is only given to the page at `uri`. If that page navigates to another one, the other one isn't
   * opened, and the user sees an error.
   */
  const refuse = (address: string) => {
    if (address.startsWith('http') && !isSamePage(address, uri)) setRefusal({});
    return false;
  };

  const heard = (text: string) => {
    const answer = readAnswer(text);
    if (!answer) return;
    if (!answer.isToken) return setRefusal(answer);
    // This page is replaced, because its params have the number and the code of the card.
    replaceWith('InstallmentsScreen', { groupId, data: text, userData: withoutSecrets(data) });
  };
  return (
    <View style={styles.page}>
      {isAsking && (
        <WebPage
          source={{ uri }}
          script={tokenScript(fields, uri)}
          insteadOfScript={JSON.stringify(fields)}
          onLoad={() => setLoaded(true)}
          onFail={() => setRefusal({})}
          onMessage={heard}
          mayOpen={refuse}
          onMove={refuse}
        />
      )}
      {isAsking && !isLoaded && (
        <View style={styles.cover}>
          <Loader color={ThemeColors.black} />
        </View>
      )}
      <ErrorModal
        visible={!!refusal}
        title="Error"
        message={refusal?.reason ?? 'Hubo un error validando los datos de tu tarjeta'}
        onClose={() => navigation.goBack()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: ThemeColors.backgroundColor },
});
