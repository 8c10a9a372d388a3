import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PartnerRelationRecord, PartnerSide } from '~/base/records/partner';
import { ZofMediumText, ZofText } from '~/ui/text';
import { UserPhoto } from '~/ui/UserPhoto';
import { partnerPanelStyles } from '../partnerPanelStyles';
import { isChatOpen } from '../relations';
import { ChatButton } from './ChatButton';

interface CardHeadProps {
  relation: PartnerRelationRecord;
  /** The reader's side. The card shows the member on the other side. */
  side: PartnerSide;
  /** The lines below the name of that member. */
  lines: (string | false)[];
  children?: ReactNode;
}

/** Shows the member on the other side, with a button that opens the chat with her. */
export function CardHead({ relation, side, lines, children }: CardHeadProps) {
  const { user } = relation[side === 'supplier' ? 'reseller' : 'supplier'];
  const hasChat = isChatOpen(relation) || relation.status === 'STATUS_PENDING_CONTRACT';
  return (
    <View style={styles.head}>
      <UserPhoto media={user.media} size={50} small />
      <View style={styles.texts}>
        <ZofMediumText style={partnerPanelStyles.usernameText}>{user.username}</ZofMediumText>
        {lines.map(
          (line) =>
            line && (
              <ZofText key={line} style={partnerPanelStyles.grayText}>
                {line}
              </ZofText>
            ),
        )}
        {children}
      </View>
      {hasChat && <ChatButton relation={relation} side={side} />}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  texts: { flex: 1, rowGap: 2 },
});
