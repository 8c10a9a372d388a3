/*
 * Shows the help desk's chat in a web view inside a modal. The page comes from `chatPage`, and its
 * script posts `CLOSE` when the user closes the messenger. Addresses that the page wants to open
 * go to `mayOpen`, which refuses each one and opens it elsewhere. If the page fails to load, a
 * notice with a way back takes its place.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '~/base/config';
import { useLinkRouter } from '~/links/router';
import { navigate } from '~/navigation/navigation';
import { links } from '~/platform/links';
import { Modal } from '~/platform/modal';
import { openUrl } from '~/platform/openUrl';
import { WebPage } from '~/platform/WebPage';
import { PageNotice } from '~/ui/layout/PageNotice';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ThemeColors } from '~/ui/theme';
import { chatPage, CLOSE } from './chatPage';

const NEW_TICKET = 'ayuda/nueva-consulta';

interface LiveChatModalProps {
  visible: boolean;
  onClose: () => void;
}

/**
 * The help desk's messenger, over the whole screen. Links to a new ticket and to the list of tickets open pages of the
 * app, all others open outside the app.
 */
export const LiveChatModal = ({ visible, onClose }: LiveChatModalProps) => (
  <Modal visible={visible} label="Chat" onRequestClose={onClose}>
    <Chat onClose={onClose} />
  </Modal>
);

function Chat({ onClose }: Pick<LiveChatModalProps, 'onClose'>) {
  const router = useLinkRouter();
  // Built once per mount. A new object on a later render could make the web view load again, which
  // would end the conversation.
  const [source] = useState(() => ({
    html: chatPage(),
    baseUrl: AppConfig.liveChatAssetsURL || AppConfig.baseURL,
  }));
  const [hasFailed, setFailed] = useState(false);

  // The listener is registered only once, and `useEffectEvent` lets it still call the latest
  // `onClose`. The chat covers the whole screen, so it has to close when a link opens the form for
  // a new ticket.
  const arrived = useEffectEvent((link: string) => {
    if (link.includes(`/${NEW_TICKET}`)) onClose();
  });
  useEffect(() => links.onLink(arrived), []);

  const mayOpen = (address: string) => {
    const isNewTicket = address.includes(AppConfig.baseURL + NEW_TICKET);
    // The address to return to is itself URL-encoded, so its slashes are written as %2F:
    // "return_to=%2Fhc%2Frequests" contains "Frequests".
    const isTicketList = address.includes('return_to') && address.includes('Frequests');
    if (isNewTicket) router.navigate(address);
    else if (isTicketList) navigate('MyRequests', { shouldRefresh: true });
    // Outside the app, because in this view the page would replace the conversation.
    else void openUrl(address);
    // The timeout lets this function return its answer to the web view before the chat is closed.
    if (isNewTicket || isTicketList) setTimeout(onClose);
    return false;
  };
  return (
    <ScreenSafeArea style={styles.frame}>
      {hasFailed ? (
        <View style={styles.failed}>
          <PageNotice
            text="Algo salió mal, por favor intenta nuevamente."
            action="Volver a la app"
            onPress={onClose}
          />
        </View>
      ) : (
        <WebPage
          source={source}
          agent="Molbrani"
          plain
          mayOpen={mayOpen}
          onMessage={(text) => text === CLOSE && onClose()}
          onFail={() => setFailed(true)}
          style={styles.page}
        />
      )}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: ThemeColors.black },
  page: { backgroundColor: ThemeColors.white },
  failed: { flex: 1, backgroundColor: ThemeColors.white },
});
