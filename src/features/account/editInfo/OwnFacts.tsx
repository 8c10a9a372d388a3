import { StyleSheet, View } from 'react-native';
import { formatDate, lastConnection } from '~/base/dates';
import { shipsWith } from '~/base/labels/shipping';
import type { PrivateStatsRecord, UserRecord } from '~/base/records/account';
import { navigate } from '~/navigation/navigation';
import { Fact, KindFact, ShortLine } from '../shared/Fact';

interface OwnFactsProps {
  user: Partial<UserRecord>;
  stats: Partial<PrivateStatsRecord>;
}

const editShipping = () => navigate('ShippingMethods', { backButton: 'editInfo' });

/** What kind of seller the user is, since when she is a member, her town and her carriers. */
export function OwnFacts({ user, stats }: OwnFactsProps) {
  const region = user.selling_address?.region;
  const carriers = stats.shipping_options ?? [];
  return (
    <>
      <View style={styles.facts}>
        <KindFact roles={stats.roles} />
        <Fact picture="calendar" text={`Usuaria desde ${formatDate(user.creation_date)}`} />
        <Fact picture="clock" text={`Última conexión hace ${lastConnection(stats.last_activity)}`} />
      </View>
      <ShortLine />
      <View style={styles.edited}>
        <Fact
          picture="pin"
          text={region ? `${region.name}, ${region.state.name}` : 'Sin ciudad'}
          onEdit={editShipping}
        />
        <Fact
          picture="truck"
          text={carriers.length > 0 ? shipsWith(carriers) : 'Sin métodos de envío'}
          onEdit={editShipping}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  facts: { rowGap: 12, padding: 16 },
  // Less space than in `facts`, because the edit buttons make these rows higher.
  edited: { paddingHorizontal: 16, paddingVertical: 6 },
});
