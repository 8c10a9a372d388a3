/*
 * Lists the kinds of help and leads to each of them: guides, common questions, legal texts, the
 * user's requests and a new request. It holds no state of its own. On opening it loads the ticket
 * fields into the store, and it passes the chat setting from its route on to the request button.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { AppConfig } from '~/base/config';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { openUrl } from '~/platform/openUrl';
import { useAppDispatch } from '~/state/hooks';
import { getTicketFields } from '~/state/tickets/creators';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Press } from '~/ui/press';
import { ZofLightText } from '~/ui/text';
import { GuideChooser } from '../guides/GuideChooser';
import { CreateRequestButton } from '../shared/liveChat/CreateRequestButton';

/**
 * Has the role of a link because it opens another page; the large buttons are `PrimaryButton`s.
 */
const Entry = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Press onPress={onPress} accessibilityRole="link" style={styles.entry}>
    <ZofLightText fontSize={20} style={styles.entryText}>
      {text}
    </ZofLightText>
  </Press>
);

/**
 * Does nothing when no address for the help centre is configured, so the `Help` screen is not
 * opened without a page.
 */
const openQuestions = () => {
  if (AppConfig.zenDeskURL) navigate('Help', { uri: AppConfig.zenDeskURL });
};

/** The menu with every kind of help. */
export default function HelpMainMenu() {
  useHeader({ title: 'Ayuda' });
  // The effect that uses this discards the result with `void`, because React would take a returned
  // value for a cleanup function.
  const dispatch = useAppDispatch();
  // The inner `params` can be absent, hence the `?.` where `openChat` is read.
  const { params } = useParams<'HelpMainMenu'>();
  // Loads the reasons for a ticket in advance, because the form for a new ticket begins with them.
  useEffect(() => void dispatch(getTicketFields()), [dispatch]);
  // "Ver mis consultas" asks the list to refresh. The last button goes through `openUrl` instead
  // of the `Help` screen.
  return (
    <ScreenSafeArea>
      <ScrollArea contentContainerStyle={styles.menu}>
        <GuideChooser />
        <PrimaryButton text="Preguntas frecuentes" onPress={openQuestions} textStyle={styles.large} />
        <Entry text="Términos y condiciones" onPress={() => navigate('TermsAndConditions')} />
        <Entry text="Políticas de privacidad" onPress={() => navigate('Politics')} />
        <Entry text="Defensa al consumidor" onPress={() => navigate('ConsumerDefense')} />
        <CreateRequestButton openChat={params?.openChat} />
        <Entry text="Ver mis consultas" onPress={() => navigate('MyRequests', { shouldRefresh: true })} />
        <PrimaryButton
          text="Botón de arrepentimiento"
          onPress={() => openUrl(AppConfig.regretArticleURL)}
          textStyle={styles.large}
          style={styles.apart}
        />
      </ScrollArea>
    </ScreenSafeArea>
  );
}

/**
 * The minimum height keeps an entry easy to press even though its text is a single line.
 */
const styles = StyleSheet.create({
  menu: { rowGap: 12, padding: 20 },
  large: { fontSize: 22 },
  entry: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  entryText: { textAlign: 'center', textDecorationLine: 'underline' },
  apart: { marginTop: 24 },
});
