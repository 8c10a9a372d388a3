/*
 * Lists the plain facts about a seller, each with a small picture, in blocks divided by short
 * lines. The first block is always there. The second, with the town and the carriers, appears as
 * soon as one of the two is known, and brings its own closing line, so two lines never meet with
 * nothing between them.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate, lastConnection } from '~/base/dates';
import type { UserRecord } from '~/base/records/account';
import { shipsWith } from '~/base/labels/shipping';
import { Fact, KindFact, ShortLine } from '../shared/Fact';

/** The kind of seller, since when she is a member, her town and her carriers. */
export function Facts({ closet }: { closet: UserRecord }) {
  // A record without the list of carriers is treated like one with an empty list.
  const { roles, creation_date, last_activity, selling_address, shipping_carrier = [] } = closet;
  // Undefined for a seller without an address, and then the town is left out.
  const region = selling_address?.region;
  return (
    <>
      <ShortLine />
      <View style={styles.facts}>
        {/* Other users see only the first of the seller's roles. */}
        <KindFact roles={roles.slice(0, 1)} />
        <Fact picture="calendar" text={`Usuaria desde ${formatDate(creation_date)}`} />
        <Fact picture="clock" text={`Última conexión hace ${lastConnection(last_activity)}`} />
      </View>
      <ShortLine />
      {(region || shipping_carrier.length > 0) && (
        <>
          <View style={styles.facts}>
            {region && <Fact picture="pin" text={`${region.name}, ${region.state.name}`} />}
            {shipping_carrier.length > 0 && <Fact picture="truck" text={shipsWith(shipping_carrier)} />}
          </View>
          <ShortLine />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ facts: { rowGap: 12, padding: 16 } });
