import { StyleSheet, View } from 'react-native';
import { closetBadges } from '~/blocks/closets/ClosetTypeBadge';
import { IconButton } from '~/ui/buttons/IconButton';
import { Divider } from '~/ui/layout/Divider';
import { Picture, type PictureName } from '~/ui/Picture';
import { ZofText } from '~/ui/text';

/** The kinds of sellers that are named where a user tells about herself. */
const sellerKinds: Record<string, string | undefined> = {
  ROLE_VIP: 'Vip',
  ROLE_CELEBRITY: 'Celebrity',
  ROLE_PREMIUM: 'Premium',
  ROLE_SHOWROOM: 'Showroom',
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

/** What kind of seller somebody with these roles is; nothing for one of no special kind. */
export function KindFact({ roles = [] }: { roles?: readonly string[] }) {
  const role = roles.find((one) => sellerKinds[one]) ?? '';
  const badge = closetBadges[role];
  return badge && <Fact picture={badge} text={`Vendedora ${sellerKinds[role]}`} />;
}

/** Between two groups of them. */
export const ShortLine = () => <Divider style={styles.line} />;

const styles = StyleSheet.create({
  line: { width: 80, alignSelf: 'center' },
  fact: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  text: { flex: 1 },
});
