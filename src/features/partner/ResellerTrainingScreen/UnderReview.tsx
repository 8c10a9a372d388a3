/*
 * Tells the user that the request was sent and is being checked, with a link to the home page as
 * the only action. It loads nothing and needs no props, so it can be shown before the videos
 * arrive.
 */
import { StyleSheet } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofText } from '~/ui/text';
import { Stage } from '../shared/training/Stage';

/** Shown while the staff check the user's request to be a reseller. */
export const UnderReview = () => (
  <ScrollArea contentContainerStyle={styles.page}>
    <Stage number={1} title="Solicitud enviada" />
    <ZofText style={styles.text}>
      Tu solicitud para ser revendedor se encuentra en proceso de revisión. Te notificaremos cuando cambie de
      estado.
    </ZofText>
    <UnderlinedLinkButton text="Ir al inicio" onPress={() => navigate('Home')} textStyle={styles.link} />
  </ScrollArea>
);

/**
 * `alignItems` centres the stage and the link, while the text also needs `textAlign` for its own
 * lines.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', rowGap: 20, padding: 30 },
  text: { fontSize: 18, lineHeight: 26, textAlign: 'center' },
  link: { fontSize: 18 },
});
