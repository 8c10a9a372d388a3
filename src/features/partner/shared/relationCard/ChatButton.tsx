import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PartnerRelationRecord, PartnerSide } from '~/base/records/partner';
import { navigate } from '~/navigation/navigation';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ThemeColors } from '~/ui/theme';
import { partnerPanelStyles } from '../partnerPanelStyles';

interface ChatButtonProps {
  relation: PartnerRelationRecord;
  side: PartnerSide;
}

/** Opens the chat. It has a red dot while there are messages that the reader hasn't seen. */
export function ChatButton({ relation, side }: ChatButtonProps) {
  // `relation` says that the messages were seen only after the panel has been loaded again.
  const [opened, setOpened] = useState<PartnerRelationRecord>();
  const isSeen = relation[`chat_seen_by_${side}`] || opened === relation;
  const open = () => {
    setOpened(relation);
    navigate('PartnerChatScreen', { type: side, relation });
  };
  return (
    <Press
      label={isSeen ? 'Chat' : 'Chat, hay mensajes nuevos'}
      hitSlop={12}
      onPress={open}
      style={styles.button}
    >
      {!isSeen && <View style={[partnerPanelStyles.badge, styles.badge]} />}
      <Picture name="message-circle" size={22} tint={ThemeColors.black} />
    </Press>
  );
}

const styles = StyleSheet.create({
  button: { padding: 4 },
  badge: { position: 'absolute', top: 0, right: 0, zIndex: 1 },
});
