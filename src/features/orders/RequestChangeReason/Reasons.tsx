/*
 * Asks for the reason of each returned product and then sends the buyer on by one of three ways.
 * useReturnRows holds the rows and the request, and useTakenPhotos feeds resized photos into them
 * through addPhotos. The form check runs over the same rows and hides the main button until they
 * are complete. The chosen reasons and the kind of shipment decide whether the request is sent
 * from here, or whether the print page or the choice of a branch comes next.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { blamesSeller, hasFreeItems } from '~/base/orders/exchange';
import { isOfficePickup } from '~/base/orders/shipments';
import type { OrderRecord } from '~/base/records/order';
import { navigate, openNew } from '~/navigation/navigation';
import { useAppDispatch } from '~/state/hooks';
import { setProductsToChange } from '~/state/order/exchangeCreators';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { useCheckedForm } from '~/ui/inputs/useCheckedForm';
import { ZofMediumText } from '~/ui/text';
import { ExchangePage } from '../shared/exchange/ExchangePage';
import { ExpectedRefund } from '../shared/exchange/ExpectedRefund';
import { openBranchChoice } from '../shared/exchange/openBranchChoice';
import { asSent } from '../shared/exchange/rows';
import { openExchangedOrder } from '../shared/exchange/useExchangeRequest';
import { ReasonRow } from './ReasonRow';
import { ReceivedDialog } from './ReceivedDialog';
import { useReturnRows, type Row } from './useReturnRows';
import { useTakenPhotos } from './useTakenPhotos';

export function Reasons({ order }: { order: OrderRecord }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { rows, change, addPhotos, request, isSending } = useReturnRows(order);
  // addPhotos appends to the photos that the row already has and cuts the list at
  // MOST_EXCHANGE_PHOTOS, so a second visit to the photo page doesn't replace the first pictures.
  const { resizing, isBroken, forgive } = useTakenPhotos(addPhotos);
  // Holds the result of the request and opens the dialog. If the request doesn't resolve to true,
  // the dialog stays closed and the buyer remains on the page with her rows.
  const [received, setReceived] = useState(false);

  const toOffice = isOfficePickup(order);
  // Photos are asked for only if the reason blames the seller and the order isn't picked up at an
  // office. For an office pickup the answer is no, whatever the reason.
  const needsPhotos = (motive: string | undefined) => !toOffice && blamesSeller(motive);
  // Builds an object with one value per row, keyed by row id. Rows with the ids 7 and 9 give { 7:
  // …, 9: … }, the same keys under which errors is read below.
  const byRow = <Value,>(valueOf: (row: Row) => Value): Record<string, Value> =>
    Object.fromEntries(rows.map((row) => [row.id, valueOf(row)]));
  // The three objects hold the values, the message for a missing reason, and an extra check. For a
  // reason that needs photos, the extra check gives the message with 0 images and false with 1;
  // for other reasons it is false.
  const { isWhole, errors } = useCheckedForm(
    byRow(({ motive }) => motive),
    byRow(() => 'Elegí la razón del cambio'),
    byRow(({ motive, images }) => needsPhotos(motive) && !images.length && 'Agregá al menos una foto'),
  );
  // One such product is enough to send the whole request to the staff, together with the products
  // that have other reasons.
  const goesToStaff = rows.some(({ motive }) => needsPhotos(motive));

  // The products are put into the store before the ways part, so each of them starts with the
  // store up to date. The first two branches can't both apply, because goesToStaff is false for
  // every office pickup.
  const goOn = async () => {
    const products = asSent(rows, toOffice);
    dispatch(setProductsToChange(products));
    if (goesToStaff) return setReceived(await request(products));
    if (toOffice) return openNew('RequestChangePrint', { orderId: order.id });
    openBranchChoice(order);
  };

  // The row's index travels to the photo page, and useTakenPhotos later reads an index from this
  // page's params to find the row. The order of the rows must therefore stay the same in between.
  return (
    <ExchangePage
      footer={
        <>
          <ExpectedRefund order={order} chosen={rows} />
          {isWhole && (
            <PrimaryButton
              text={toOffice || goesToStaff ? 'Continuar' : 'Seleccionar Medio de Envío'}
              loading={isSending || resizing}
              onPress={goOn}
            />
          )}
          <SecondaryButton text="Volver" disabled={isSending} onPress={navigation.goBack} />
        </>
      }
    >
      <ZofMediumText fontSize={18} accessibilityRole="header" style={styles.title}>
        Decinos las razones del cambio:
      </ZofMediumText>
      <View style={styles.rows}>
        {rows.map((row, index) => (
          <ReasonRow
            key={row.id}
            row={row}
            error={errors[row.id]}
            mandatory={hasFreeItems(order) && !row.buying_price}
            needsPhotos={needsPhotos(row.motive)}
            resizing={resizing}
            onChange={(news) => change(index, () => news)}
            onAddPhotos={() => navigate('ImageSelection', { index, countImages: row.images.length })}
          />
        ))}
      </View>
      <ErrorModal
        visible={isBroken}
        onClose={forgive}
        title="Error!"
        message="No pudimos usar una de las fotos. Probá con otra."
      />
      <ReceivedDialog visible={received} onClose={() => openExchangedOrder(order.id)} />
    </ExchangePage>
  );
}

const styles = StyleSheet.create({
  title: { padding: 20, paddingBottom: 12 },
  rows: { rowGap: 16, paddingHorizontal: 20 },
});
