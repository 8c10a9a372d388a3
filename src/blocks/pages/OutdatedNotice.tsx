import { StyleSheet, View } from 'react-native';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ZofText } from '~/ui/text';
import { useNetworkBack } from '~/ui/useNetworkBack';

/**
 * Shown above rows that couldn't be refreshed, because they may be wrong: a purchase that the user
 * has just paid may still be shown as unpaid.
 */
export function OutdatedNotice({ onRetry }: { onRetry: () => unknown }) {
  useNetworkBack(onRetry);
  return (
    <View style={styles.outdated}>
      <ZofText fontSize={14} style={styles.text}>
        No pudimos actualizar esta lista: puede que algo haya cambiado.
      </ZofText>
      <UnderlinedLinkButton text="Reintentar" onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  outdated: { alignItems: 'center', paddingTop: 10, paddingHorizontal: 20 },
  text: { textAlign: 'center' },
});
