/*
 * Tells the user that the photos can't be reached and offers a button to the settings of the app.
 * It holds no permission state of its own: the page reads that from the store and swaps this view
 * for the buttons.
 */
import { StyleSheet, View } from 'react-native';
import { openSettings } from '~/platform/requestPermission';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { useChangedPermissions } from '../shared/photoPermissions';

/** Shown instead of the buttons while the app has no permission for the photos or the camera. */
export function PhotoPermissionDenied() {
  // Called for its effect only. It notices a permission that was changed in the settings, so the
  // user needn't reopen the page.
  useChangedPermissions();
  return (
    <View style={styles.page}>
      <ZofBoldText fontSize={20} style={[styles.text, styles.title]}>
        No podemos acceder a tus fotos!
      </ZofBoldText>
      <ZofText fontSize={16} style={styles.text}>
        Revisá los permisos de la aplicación y asegurate de permitirnos acceder a la galería, así podrás
        publicar tus productos.
      </ZofText>
      <PrimaryButton text="IR A LA CONFIGURACIÓN" onPress={openSettings} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', rowGap: 20, padding: 30 },
  text: { textAlign: 'center' },
  title: { color: ThemeColors.zofRed },
});
