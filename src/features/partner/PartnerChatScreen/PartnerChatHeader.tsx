/*
 * Draws the top of the chat: the photo, the name and the last connection of the member passed in
 * as `user`, followed by a fixed warning. A date that getOffsetDate can't give is shown as a dash.
 * The brackets in the format keep 'hs.' as plain text, since its letters would otherwise be read
 * as hours and seconds.
 */
import { StyleSheet, View } from 'react-native';
import { getOffsetDate } from '~/base/dates';
import type { PartnerRecord } from '~/base/records/partner';
import { unbroken } from '~/base/texts';
import { ZofMediumText, ZofText } from '~/ui/text';
import { UserPhoto } from '~/ui/UserPhoto';
import { partnerPanelStyles } from '../shared/partnerPanelStyles';

/** Shows the other member, and warns both to use only this chat. */
export const PartnerChatHeader = ({ user }: { user: PartnerRecord['user'] }) => (
  <View style={styles.head}>
    <View style={styles.row}>
      <UserPhoto small media={user.media} size={50} />
      <View style={styles.texts}>
        <ZofMediumText fontSize={16}>Chat - {user.username}</ZofMediumText>
        <ZofText style={partnerPanelStyles.grayText}>
          Última conexión:{' '}
          {unbroken(getOffsetDate(user.last_activity)?.format('D MMM YYYY HH:mm [hs.]') ?? '-')}
        </ZofText>
      </View>
    </View>
    <View style={partnerPanelStyles.disableChatWarning}>
      <ZofText style={partnerPanelStyles.garmentReceptionText}>
        MOLBRANI no podrá cubrir a ninguna de las partes por comunicaciones realizadas por fuera de este medio
      </ZofText>
    </View>
  </View>
);

/**
 * `texts` takes the width left beside the photo, so a long name wraps inside the row.
 */
const styles = StyleSheet.create({
  head: { rowGap: 12, paddingVertical: 12, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  texts: { flex: 1, rowGap: 3 },
});
