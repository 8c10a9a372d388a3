import { StyleSheet, View } from 'react-native';
import { formatDate, lastConnection } from '~/base/dates';
import type { UserRecord } from '~/base/records/account';
import { shipsWith } from '~/base/labels/shipping';
import { Divider } from '~/ui/layout/Divider';
import { Picture, type PictureName } from '~/ui/Picture';
import { ZofText } from '~/ui/text';

/** The kinds of sellers that are named here. */
const kinds: Record<string, [name: string, badge: PictureName] | undefined> = {
  ROLE_VIP: ['Vip', 'Vip'],
  ROLE_CELEBRITY: ['Celebrity', 'Celebrities'],
  ROLE_PREMIUM: ['Premium', 'Premium'],
  ROLE_SHOWROOM: ['Showroom', 'Showroom'],
};

const Fact = ({ picture, text }: { picture: PictureName; text: string }) => (
  <View style={styles.fact}>
    <Picture name={picture} size={20} />
    <ZofText fontSize={14} style={styles.text}>
      {text}
    </ZofText>
  </View>
);

const Line = () => <Divider style={styles.line} />;

/** Since when, from where and with whom a seller sells. */
export function Facts({ closet }: { closet: UserRecord }) {
  const { roles, creation_date, last_activity, selling_address, shipping_carrier = [] } = closet;
  const [kind, badge] = kinds[roles[0] ?? ''] ?? [];
  const region = selling_address?.region;
  return (
    <>
      <Line />
      <View style={styles.facts}>
        {kind && badge && <Fact picture={badge} text={`Vendedora ${kind}`} />}
        <Fact picture="calendar" text={`Usuaria desde ${formatDate(creation_date)}`} />
        <Fact picture="clock" text={`Última conexión hace ${lastConnection(last_activity)}`} />
      </View>
      <Line />
      {(region || shipping_carrier.length > 0) && (
        <>
          <View style={styles.facts}>
            {region && <Fact picture="pin" text={`${region.name}, ${region.state.name}`} />}
            {shipping_carrier.length > 0 && <Fact picture="truck" text={shipsWith(shipping_carrier)} />}
          </View>
          <Line />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  line: { width: 80, alignSelf: 'center' },
  facts: { rowGap: 12, padding: 16 },
  fact: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  text: { flex: 1 },
});
