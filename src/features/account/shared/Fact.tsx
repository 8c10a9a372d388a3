import { StyleSheet, View } from 'react-native';
import { closetBadges } from '~/blocks/closets/ClosetTypeBadge';
import { IconButton } from '~/ui/buttons/IconButton';
import { Divider } from '~/ui/layout/Divider';
import { Picture, type PictureName } from '~/ui/Picture';
import { ZofText } from '~/ui/text';

/** The special kinds of sellers, which are named on their profiles. */
const sellerKinds: Record<string, string | undefined> = {
  ROLE_VIP: 'Vip',
  ROLE_CELEBRITY: 'Celebrity',
  ROLE_PREMIUM: 'Premium',
  ROLE_SHOWROOM: 'Showroom',
};

interface FactProps {
  picture: PictureName;
  text: string;
  /** Only on the user's own profile: opens the page where she can change it. */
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

/** The kind of seller that a user with these roles is. Renders nothing if it is no special kind. */
export function KindFact({ roles = [] }: { roles?: readonly string[] }) {
  const role = roles.find((one) => sellerKinds[one]) ?? '';
  const badge = closetBadges[role];
  return badge && <Fact picture={badge} text={`Vendedora ${sellerKinds[role]}`} />;
}

/** The line between two groups of facts. */
export const ShortLine = () => <Divider style={styles.line} />;

const styles = StyleSheet.create({
  line: { width: 80, alignSelf: 'center' },
  fact: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  text: { flex: 1 },
});
