import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '~/base/config';
import { useLinkRouter } from '~/links/router';
import { navigate } from '~/navigation/navigation';
import { links } from '~/platform/links';
import { Modal } from '~/platform/modal';
import { WebPage } from '~/platform/WebPage';
import { BackButton } from '~/ui/header/BackButton';
import { PageNotice } from '~/ui/layout/PageNotice';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ThemeColors } from '~/ui/theme';
import { chatPage, CLOSE } from './chatPage';

const NEW_TICKET = 'ayuda/nueva-consulta';

interface LiveChatModalProps {
  visible: boolean;
  onClose: () => void;
}

/** The help desk's messenger over the whole screen. Two of its links lead back into the app. */
export const LiveChatModal = ({ visible, onClose }: LiveChatModalProps) => (
  <Modal visible={visible} label="Chat" onRequestClose={onClose}>
    <Chat onClose={onClose} />
  </Modal>
);

function Chat({ onClose }: Pick<LiveChatModalProps, 'onClose'>) {
  const router = useLinkRouter();
  const [source] = useState(() => ({
    html: chatPage(),
    baseUrl: AppConfig.liveChatAssetsURL || AppConfig.baseURL,
  }));
  const [state, setState] = useState<'chat' | 'elsewhere' | 'failed'>('chat');

  const arrived = useEffectEvent((link: string) => {
    if (link.includes(`/${NEW_TICKET}`)) onClose();
  });
  useEffect(() => links.onLink(arrived), []);

  const mayOpen = (address: string) => {
    const isNewTicket = address.includes(AppConfig.baseURL + NEW_TICKET);
    const isTicketList = address.includes('return_to') && address.includes('Frequests');
    if (!isNewTicket && !isTicketList) return true;
    if (isNewTicket) router.navigate(address);
    else navigate('MyRequests', { shouldRefresh: true });
    setTimeout(onClose);
    return false;
  };
  return (
    <ScreenSafeArea style={styles.frame}>
      {/* A page that the chat led to can't close the window. */}
      {state === 'elsewhere' && (
        <View style={styles.bar}>
          <BackButton onPress={onClose} />
        </View>
      )}
      {state === 'failed' ? (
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
          onMove={(_, canGoBack) => setState(canGoBack ? 'elsewhere' : 'chat')}
          onMessage={(text) => text === CLOSE && onClose()}
          onFail={() => setState('failed')}
          style={styles.page}
        />
      )}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: ThemeColors.black },
  bar: { height: 44, justifyContent: 'center', paddingHorizontal: 8 },
  page: { backgroundColor: ThemeColors.white },
  failed: { flex: 1, backgroundColor: ThemeColors.white },
});
