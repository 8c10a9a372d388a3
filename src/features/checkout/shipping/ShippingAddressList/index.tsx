/*
 * Shows the saved destinations of one kind and hands the chosen one back to `ShippingSelection`.
 * The destinations come from the store, so a deletion or a new address shows up without loading
 * the list again. The page itself only remembers the id of the choice. Adding leads to the editor
 * for the kind, which also opens by itself when the page is told that the list is empty.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getName, kindByName, savedOfKind } from '~/base/purchase/destinations';
import type { AddressRecord } from '~/base/records/shipping';
import { elipsisString } from '~/base/texts';
import { BannerLocation, TextBanner } from '~/blocks/banners/TextBanner';
import { backTo } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useAppSelector } from '~/state/hooks';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { List } from '~/ui/list/List';
import { ThemeColors } from '~/ui/theme';
import { DestinationRow } from '../shared/DestinationRow';
import { useDeletion } from '../shared/useDeletion';
import { linesOf } from './linesOf';
import { openEditor } from './openEditor';

/**
 * The buyer's saved destinations of one kind, such as home addresses. She can choose one, delete them and add new
 * ones.
 */
export default function ShippingAddressList() {
  const { addressType, selectedCarrier, emptyList } = useParams<'ShippingAddressList'>();
  // The parameter is either a kind, such as 'address', or the name of a carrier, such as 'Oca'.
  const kind = kindByName(addressType);
  const isHome = kind === 'address';
  useHeader({ title: isHome ? 'Mis domicilios' : 'Mis sucursales' });

  const { askToDelete, question } = useDeletion();
  const saved = useAppSelector(({ checkout }) => checkout.shippingMethods);
  const busy = useAppSelector(({ checkout }) => checkout.loading);
  // The id and not the record, so the choice can't outlive a deleted destination.
  const [chosenId, choose] = useState<number>();
  const destinations = savedOfKind(kind, saved);
  // Looked up at every render. If the chosen destination has id 5 and is deleted, nothing is found
  // and 'Continuar' is disabled, although `chosenId` is still 5.
  const chosen = destinations.find(({ id }) => id === chosenId);

  const add = () => openEditor(kind, selectedCarrier);
  // An effect event, so the effect below can use the current parameters without depending on them.
  const begin = useEffectEvent(() => {
    if (emptyList) add();
  });
  // Runs once, when the page opens. The page stays below the editor, so coming back doesn't open
  // the editor a second time.
  useEffect(() => begin(), []);

  // A new function whenever the choice or `busy` changes, which makes the list draw its rows again
  // with the right mark.
  const renderItem = useCallback(
    ({ item }: { item: AddressRecord }) => (
      <ContentCard style={styles.card}>
        <DestinationRow
          name={elipsisString(getName(item), 25)}
          lines={linesOf(item)}
          chosen={item.id === chosenId}
          busy={busy}
          onChoose={() => choose(item.id)}
          onDelete={() => askToDelete(item)}
        />
      </ContentCard>
    ),
    [chosenId, choose, busy, askToDelete],
  );
  return (
    <ScreenSafeArea>
      <List
        data={destinations}
        renderItem={renderItem}
        ListHeaderComponent={<TextBanner location={BannerLocation.BUYER_LOCATIONS} />}
        contentContainerStyle={styles.list}
      />
      <View style={styles.footer}>
        <OutlineButton text={isHome ? 'Agregar domicilio' : 'Agregar sucursal'} onPress={add} />
        <PrimaryButton
          text="Continuar"
          disabled={!chosen}
          onPress={() => backTo('ShippingSelection', { changedShipping: chosen })}
        />
      </View>
      {question}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 20 },
  card: { padding: 0 },
  footer: {
    gap: 10,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: ThemeColors.mediumGray,
  },
});
