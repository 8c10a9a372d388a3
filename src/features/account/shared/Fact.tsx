import { StyleSheet, View } from 'react-native';
import { IconButton } from '~/ui/buttons/IconButton';
import { Divider } from '~/ui/layout/Divider';
import { Picture, type PictureName } from '~/ui/Picture';
import { ZofText } from '~/ui/text';

/** The kinds of sellers that are named where a user tells about herself. */
export const sellerKinds: Record<string, [name: string, badge: PictureName] | undefined> = {
  ROLE_VIP: ['Vip', 'Vip'],
  ROLE_CELEBRITY: ['Celebrity', 'Celebrities'],
  ROLE_PREMIUM: ['Premium', 'Premium'],
  ROLE_SHOWROOM: ['Showroom', 'Showroom'],
};

interface FactProps {
  picture: PictureName;
  text: string;
  /** On the own page: leads to where it is changed. */
  onEdit?: () => unknown;
}

export const Fact = ({ picture, text, onEdit }: FactProps) => (
  <View style={styles.fact}>
    <Picture name={picture} size={20} />
    <ZofText fontSize={14} style={styles.text}>
      {text}
    </ZofText>
    {onEdit && <IconButton small icon="edit" accessibilityLabel={`Editar: ${text}`} onPress={onEdit} />}
  </View>
);

/** Between two groups of them. */
export const ShortLine = () => <Divider style={styles.line} />;

const styles = StyleSheet.create({
  line: { width: 80, alignSelf: 'center' },
  fact: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  text: { flex: 1 },
});
