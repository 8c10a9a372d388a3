/*
 * Lists the saved home addresses and lets the buyer choose, delete or add one. A tap on a row only
 * puts the address in `wanted`, which opens the dialog, and the confirmation sends it to the
 * shipping page as `changedShipping`. Deletion runs beside this through `useDeletion`, with its
 * own state and dialog. Nothing here writes the new choice to the store.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { destinationKinds, getName, savedOfKind } from '~/base/purchase/destinations';
import type { AddressRecord } from '~/base/records/shipping';
import { navigate, openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useBack } from '~/platform/back';
import { useAppSelector } from '~/state/hooks';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { useHeader } from '~/ui/header/useHeader';
import { ContentCard } from '~/ui/layout/ContentCard';
import { Divider } from '~/ui/layout/Divider';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { Picture } from '~/ui/Picture';
import { ZofMediumText } from '~/ui/text';
import { useChoice } from '~/features/checkout/shared/useChoice';
import { DestinationRow } from '~/features/checkout/shipping/shared/DestinationRow';
import { FormPage } from '~/features/checkout/shipping/shared/FormPage';
import { useDeletion } from '~/features/checkout/shipping/shared/useDeletion';
import { HomeChangeDialog } from './HomeChangeDialog';
import { linesOf } from './homeTexts';

/** The buyer chooses another home address just before she pays. */
export default function CartShippingMethodChange() {
  const { choiceId, isEditing = false } = useParams<'CartShippingMethodChange'>();
  const toShipping = () => navigate('ShippingSelection', { choiceId });
  // With `isEditing`, the header and `useBack` get the same target, so both ways back lead to the
  // shipping page. Otherwise the header gets no target of its own.
  useHeader({ title: 'Medio de envío', back: isEditing ? toShipping : undefined });
  useBack(toShipping, isEditing);

  // The selector returns the stored list as it is, and the homes are picked outside it. A selector
  // that built a new array at each call would make the page render after every action.
  const homes = savedOfKind(
    'address',
    useAppSelector(({ checkout }) => checkout.shippingMethods),
  );
  // Undefined when the purchase has no home address yet, and then no row is marked. The mark
  // doesn't move when a row is tapped, because it follows the purchase and not `wanted`.
  const chosenId = useChoice().shippingMethodSelected.address?.id;
  const [wanted, setWanted] = useState<AddressRecord>();
  const { askToDelete, question } = useDeletion();

  const change = () => {
    // Closes the dialog, so that it isn't open if the buyer returns to this page. `wanted` keeps
    // its value until the next render, so the line below still sends the address.
    setWanted(undefined);
    navigate('ShippingSelection', { choiceId, changedShipping: wanted });
  };
  const head = (
    <InfoHeaderBanner
      height={90}
      title="Seleccioná la dirección a la cual querés recibir tu pedido:"
      titleStyle={styles.head}
    />
  );
  return (
    <FormPage head={head}>
      <ContentCard style={styles.card}>
        <View style={styles.title}>
          <Picture name="truck" size={22} />
          <ZofMediumText fontSize={17}>{destinationKinds.address.chosen}</ZofMediumText>
        </View>
        <Divider />
        {homes.map((home) => (
          <Fragment key={home.id}>
            <DestinationRow
              name={getName(home)}
              lines={linesOf(home)}
              chosen={home.id === chosenId}
              onChoose={() => setWanted(home)}
              onDelete={() => askToDelete(home)}
            />
            <Divider />
          </Fragment>
        ))}
        <View style={styles.title}>
          <Picture name="plus-circle" size={20} tint="rgb(224,221,221)" />
          <UnderlinedLinkButton
            text="Agregar dirección"
            onPress={() => openNew('CartShippingMethodAddAddress')}
          />
        </View>
      </ContentCard>
      <HomeChangeDialog home={wanted} onConfirm={change} onCancel={() => setWanted(undefined)} />
      {question}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  head: { top: 0 },
  card: { padding: 0 },
  title: { minHeight: 50, flexDirection: 'row', alignItems: 'center', columnGap: 12, paddingHorizontal: 16 },
});
