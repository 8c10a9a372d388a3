import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { devToolClient } from '~/platform/devTool';
import { ask } from '~/state/core/ask';
import { record } from '~/state/core/body';
import { ticketsService } from '~/state/tickets/service';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { LiveChatModal } from './LiveChatModal';

interface CreateRequestButtonProps {
  message?: string;
  noIcon?: boolean;
  /** Opens the live chat at once, even if nobody from the help desk is there. */
  openChat?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Whether somebody from the help desk is in the live chat. False until the server has responded. */
function useChatStatus(): boolean {
  const [isStaffed, setStaffed] = useState(false);
  useEffect(() => {
    void ask(ticketsService.getChatStatus, record).then(({ body, meta }) => {
      if (meta) devToolClient.error('error fetching livechat status', meta);
      setStaffed(body?.live_chat === true);
    });
  }, []);
  return isStaffed;
}

/** Opens the live chat if somebody from the help desk is there, otherwise the form for a new ticket. */
export function CreateRequestButton({
  message = 'Generar Consulta',
  noIcon = false,
  openChat = false,
  style,
  textStyle,
}: CreateRequestButtonProps) {
  const isStaffed = useChatStatus();
  const [isOpen, setOpen] = useState(openChat);
  const [wasAsked, setAsked] = useState(openChat);
  if (openChat !== wasAsked) {
    setAsked(openChat);
    if (openChat) setOpen(true);
  }
  return (
    <View style={style}>
      <Press onPress={() => (isStaffed ? setOpen(true) : navigate('NewRequest'))} style={styles.banner}>
        {!noIcon && <Picture name="message-circle" size={25} tint={ThemeColors.white} />}
        <ZofMediumText fontSize={22} style={[styles.label, textStyle]}>
          {message}
        </ZofMediumText>
      </Press>
      <LiveChatModal visible={isOpen} onClose={() => setOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 10,
    borderRadius: 11,
    backgroundColor: ThemeColors.zofRed,
  },
  label: { color: ThemeColors.white },
});
