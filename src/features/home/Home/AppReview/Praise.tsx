/*
 * Shows a picture of stars and a fixed title above the given text, for the two steps of the review
 * dialog that have no input.
 */
import { StyleSheet, View } from 'react-native';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';
import { Picture } from '~/ui/Picture';

export const Praise = ({ text }: { text: string }) => (
  <View>
    <Picture name="review-stars" style={styles.stars} />
    <DialogTitle>{'Nos encanta saber\ntu opinión!'}</DialogTitle>
    <DialogMessage>{text}</DialogMessage>
  </View>
);

const styles = StyleSheet.create({
  stars: { alignSelf: 'center', width: 160, height: 80, marginBottom: 15 },
});
