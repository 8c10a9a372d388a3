/*
 * Renders what a seller needs to ship a sale, derived on each render from the order's own
 * shipment. Without a label the main button starts a chain: `findSeller` loads her data if needed,
 * the `data` dialog opens, and confirming that dialog runs `create`. With a label the same place
 * holds a button that opens the label page, and an Oca shipment can also be moved to another
 * branch after a warning. The hook does the requests, while this card shows its busy state and its
 * error dialog.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { inOneLine } from '~/base/labels/shipping';
import { formatDateInWords } from '~/base/dates';
import { ownShipment } from '~/base/orders/shipments';
import type { OrderRecord } from '~/base/records/order';
import { ShipByDeadlineText, ShippingCarrierLine } from '~/features/orders/shared/ShippingLines';
import { openNew } from '~/navigation/navigation';
import { useInView } from '~/platform/inView';
import { useAppSelector } from '~/state/hooks';
import { IconButton } from '~/ui/buttons/IconButton';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ZofLightText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { BeforeLabel } from './BeforeLabel';
import { TaxIdAllowance } from './TaxIdAllowance';
import { useShipment } from './useShipment';

interface BranchProps {
  name: string;
  /** Undefined if the seller can't change the branch. */
  onChange?: () => void;
}

/**
 * Without `onChange` there is no pencil, so the name is plain text.
 */
const Branch = ({ name, onChange }: BranchProps) => (
  <View style={styles.branch}>
    <ZofLightText fontSize={14} style={styles.centred}>
      {`Sucursal:\n${inOneLine(name)}`}
    </ZofLightText>
    {onChange && (
      <IconButton
        icon="edit"
        small
        accessibilityLabel="Cambiar sucursal"
        onPress={onChange}
        style={styles.pencil}
      />
    )}
  </View>
);

/** A sale that the seller has to ship: its label, and the branch where she hands in the parcel. */
export function SalePendingShippingCard({ order }: { order: OrderRecord }) {
  const { id: orderId, checkpoint } = order;
  // `isBusy` covers both the loading in `findSeller` and the creation in `create`, so one spinner
  // serves the whole chain. `errorDialog` has to stay in the JSX below, or failures in the hook
  // would go unseen.
  const { findSeller, create, isBusy, errorDialog } = useShipment(order);
  // One value for both dialogs, so they can't be open together; undefined means that neither is.
  const [dialog, setDialog] = useState<'data' | 'branch'>();
  // The outcome stays in the store until `TaxIdAllowance` unmounts and resets it. As that
  // component is rendered only while the page is in view, leaving the page is enough to trigger
  // the reset.
  const allowance = useAppSelector(({ user }) => user.allowTagCreation);
  const isInView = useInView();
  const close = () => setDialog(undefined);

  const shipment = ownShipment(order);
  // The 0 never reaches another page: the buttons that pass `carrierId` on are rendered only with
  // a label, and a label implies a shipment.
  const carrierId = shipment?.carrier.id ?? 0;
  const CA = shipment?.carrier.name === 'Correo Argentino';
  // Left out for Correo Argentino, which takes the parcel at any branch. The label page then gets
  // no `carrierName` either.
  const branch = CA ? undefined : shipment?.origin_shipping_address?.store?.display_name;
  const hasLabel = !!shipment?.ref_id;
  // `hasLabel` can be true only if there is a shipment, which is why `carrier` is read without
  // `?.` here.
  const mayChange = hasLabel && shipment.carrier.name === 'Oca';
  const handedIn = formatDateInWords(shipment?.delivered_date);
  const begin = async () => {
    // After a failure the hook has already told the seller, so the dialog simply stays closed and
    // she can press the button again.
    if (await findSeller()) setDialog('data');
  };
  // Closes the warning first, because `dialog` would otherwise still be 'branch' if the seller
  // came back to this card. `changeShop` asks the next page to move the existing parcel instead of
  // creating a first label.
  const changeBranch = () => {
    close();
    openNew('SalesCarriers', { orderId, carrierId, changeShop: true });
  };
  // For example, an Oca shipment with a `ref_id` shows its branch with a pencil and "Abrir
  // etiqueta". One of Correo Argentino with a `ref_id` shows no branch, but adds the link "Ver
  // sucursales".
  return (
    <ContentCard style={styles.card}>
      {!!handedIn && (
        <ZofLightText fontSize={13} style={styles.centred}>
          {handedIn}
        </ZofLightText>
      )}
      {shipment && <ShippingCarrierLine shippingMethod={shipment} />}
      <ShipByDeadlineText date={checkpoint} style={styles.deadline} />
      {!!branch && <Branch name={branch} onChange={mayChange ? () => setDialog('branch') : undefined} />}
      {hasLabel ? (
        <PrimaryButton
          text="Abrir etiqueta"
          onPress={() => openNew('SaleDownloadLabel', { orderId, carrierId, CA, carrierName: branch })}
        />
      ) : (
        <PrimaryButton text="Generar envío" loading={isBusy} onPress={begin} />
      )}
      <View style={styles.links}>
        {CA && hasLabel && (
          <UnderlinedLinkButton
            text="Ver sucursales"
            onPress={() => openNew('SalesCarriers', { CA, orderId, carrierId })}
          />
        )}
        <UnderlinedLinkButton
          text="No voy a poder enviar mi pedido"
          onPress={() => openNew('SalesCancelOrder', { orderId })}
        />
      </View>

      <BeforeLabel visible={dialog === 'data'} onClose={close} onConfirm={create} />
      <ConfirmModal
        visible={dialog === 'branch'}
        title="IMPORTANTE!"
        message="Estas generando una nueva etiqueta de envío. Ahora, ésta pasará a ser la única etiqueta válida para enviar este pedido. En caso que lo envíes con otra, tu pedido podrá tener inconvenientes en el seguimiento y en el cobro."
        confirmText="Ok, entendido"
        onConfirm={changeBranch}
        onCancel={close}
      />
      {isInView && allowance && <TaxIdAllowance outcome={allowance} />}
      {errorDialog}
    </ContentCard>
  );
}

/**
 * The side padding and the minimum height of `branch` reserve room for `pencil`, which is
 * positioned absolutely and would otherwise lie over a long name.
 */
const styles = StyleSheet.create({
  card: { rowGap: 12 },
  centred: { textAlign: 'center' },
  deadline: { color: ThemeColors.zofRed, textAlign: 'center' },
  branch: { justifyContent: 'center', minHeight: 45, paddingHorizontal: 45 },
  pencil: { position: 'absolute', right: 0 },
  // Negative, because the touch areas of the links are higher than their texts.
  links: { alignItems: 'center', marginTop: -8, marginBottom: -12 },
});
