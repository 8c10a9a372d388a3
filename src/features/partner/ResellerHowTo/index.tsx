/*
 * Presents the programme with a banner, a video and two questions, each with a button that opens
 * the introduction for that way of joining. The role is read from the user's details in the store.
 * For a showroom both buttons open a dialog that explains the refusal, and the page stays where it
 * is.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '~/base/config';
import { hasRole } from '~/base/roles';
import { navigate } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofBoldText, ZofMediumText } from '~/ui/text';
import { VideoPlayer } from '~/ui/VideoPlayer';
import { ProgrammeDialog } from '../shared/ProgrammeDialog';
import { YellowButton } from '../shared/YellowButton';

/**
 * The first way is for suppliers, the second for resellers. `as const` keeps the names of the
 * pages as literals, so `navigate` receives route names and not just strings. They also serve as
 * keys, so each may occur only once.
 */
const ways = [
  {
    question: 'Querés vender sin ocuparte de nada?',
    action: 'SOLICITAR UN REVENDEDOR',
    page: 'ResellerRequestScreen',
  },
  {
    question: 'Querés potenciar tus ventas?',
    action: 'CONVERTITE EN REVENDEDOR',
    page: 'ResellerReceiverRequestScreen',
  },
] as const;

/** Explains the programme, with a button for each of the two ways to join it. Showrooms can't join. */
export default function ResellerHowTo() {
  // Selected from the store, so when the details change while the page is open, the buttons follow
  // without it being opened again.
  const isShowroom = useAppSelector(({ auth }) => hasRole(auth.userDetails, 'ROLE_SHOWROOM'));
  // Set by a showroom's press on either button and cleared when the dialog is closed, so another
  // press explains the refusal again.
  const [refused, setRefused] = useState(false);
  // The role is checked on the press and not while rendering, so a showroom sees the same page as
  // others, with both buttons, and learns the reason when she tries to join.
  return (
    <ScreenSafeArea>
      <ScrollArea contentContainerStyle={styles.page}>
        <RemotePicture source={`${AppConfig.partnerMediaURL}zaredu/banner_app.jpg`} style={styles.banner} />
        <ZofBoldText accessibilityRole="header" style={styles.title}>
          CÓMO FUNCIONA?
        </ZofBoldText>
        <VideoPlayer id={AppConfig.partnerHowToVideoId} />
        {ways.map(({ question, action, page }) => (
          <View key={page} style={styles.way}>
            <ZofMediumText style={styles.question}>{question}</ZofMediumText>
            <YellowButton text={action} onPress={() => (isShowroom ? setRefused(true) : navigate(page))} />
          </View>
        ))}
      </ScrollArea>
      <ProgrammeDialog
        visible={refused}
        title="UPS! No podés aplicar al programa"
        text="Los usuarios con rol showroom no pueden formar parte del programa ZAR EDU."
        onPress={() => setRefused(false)}
      />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { rowGap: 20, paddingBottom: 30 },
  banner: { width: '100%', height: 100 },
  title: { fontSize: 20, textAlign: 'center' },
  way: { rowGap: 12, paddingHorizontal: 30 },
  question: { fontSize: 16, textAlign: 'center' },
});
