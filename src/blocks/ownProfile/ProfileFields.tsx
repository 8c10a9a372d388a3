/*
 * Puts the user's photo above a text field for her description. Both are controlled by the caller,
 * and brands get another prompt than persons.
 */
import { StyleSheet, View } from 'react-native';
import { MessageInput } from '~/ui/inputs/MessageInput';
import { OwnPhoto, type OwnPhotoProps } from './OwnPhoto';

/**
 * The shared end of both prompts.
 */
const seen =
  'Esta descripción es pública y se va a ver en tu vestidor.\n\n*No incluyas datos personales o links.\n';
const prompts = {
  brand: `Contanos algo sobre tu marca.${seen}`,
  person: `Contanos algo sobre vos: Tu vestidor y tu relación con la moda!${seen}`,
};

/**
 * Extends the props of `OwnPhoto` because whatever isn't named in the component's parameters is
 * passed on to it.
 */
interface ProfileFieldsProps extends OwnPhotoProps {
  isBrand: boolean;
  description: string;
  /**
   * Gets the whole text at each change. The caller has to pass it back as `description`.
   */
  onDescribe: (description: string) => void;
}

/** The photo and the description that everybody sees in the user's closet. */
export const ProfileFields = ({ isBrand, description, onDescribe, ...photo }: ProfileFieldsProps) => (
  <View style={styles.fields}>
    <OwnPhoto {...photo} />
    <MessageInput
      height={190}
      value={description}
      onChangeText={onDescribe}
      accessibilityLabel="Descripción"
      placeholder={prompts[isBrand ? 'brand' : 'person']}
      placeholderTextColor="rgb(112,112,112)"
      contextMenuHidden
    />
  </View>
);

const styles = StyleSheet.create({
  fields: { rowGap: 28, paddingVertical: 28, paddingHorizontal: '5%' },
});
