/*
 * Shows a dialog while the store says that the user's showroom is pending. Two things decide
 * whether it is visible: the role in the store and a local flag that is set on closing. Closing
 * sets the flag and then leaves for `Home`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { hasRole } from '~/base/roles';
import { navigate } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { cardWidth, DialogFrame } from '~/ui/dialogs/DialogFrame';
import { DismissIcon } from '~/ui/dialogs/DismissIcon';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/**
 * A showroom can sell only after the staff have approved its brand. Until then this dialog covers the page, and
 * closing it opens the home page.
 */
export function ShowroomPendingModal() {
  // Returns a plain boolean, so other changes in `auth` don't render the dialog again. While
  // `registerShowroom` is set, the dialog stays hidden even with the pending role.
  const isPending = useAppSelector(
    ({ auth }) => !auth.registerShowroom && hasRole(auth.statsPrivate, 'ROLE_SHOWROOM_PENDING'),
  );
  const [isClosed, setClosed] = useState(false);
  const leave = () => {
    // The role is still pending after closing, so without this flag the dialog would stay visible
    // for as long as the page is mounted.
    setClosed(true);
    navigate('Home');
  };
  return (
    <DialogFrame
      visible={isPending && !isClosed}
      header={<DismissIcon onPress={leave} style={styles.close} />}
      style={styles.card}
      contentStyle={styles.content}
    >
      <ZofMediumText fontSize={18} style={[styles.text, styles.red]}>
        Perfil showroom en revisión:
      </ZofMediumText>
      <ZofText fontSize={18} style={styles.text}>
        {'Podrás vender una vez validada tu \n marca!'}
      </ZofText>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  card: { width: cardWidth(475), paddingTop: 0 },
  close: { alignSelf: 'flex-end', marginRight: -15 },
  content: { rowGap: 12, paddingBottom: 40 },
  text: { textAlign: 'center' },
  red: { color: ThemeColors.zofRed },
});
