/*
 * Lets the seller edit the address her parcels leave from and switch the carriers for it on or
 * off. The form state sits in useSellingAddress and includes the carrier choice. useCarriersAt
 * reads the locality and postal code from it, loads what is offered there and writes a pressed
 * switch back through change. The button passes the complete address and the selected ids to the
 * function from useSaveShipping, which sends them through the send of that same form. The hooks
 * therefore have to run in this order.
 */
import { StyleSheet, View } from 'react-native';
import { PlaceFields } from '~/blocks/branches/PlaceFields';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { CheckedField } from '~/ui/inputs/CheckedField';
import { DigitsField } from '~/ui/inputs/DigitsField';
import { HouseNumberField } from '~/ui/inputs/HouseNumberField';
import { LabeledTextInput } from '~/ui/inputs/LabeledTextInput';
import { Footer } from '~/ui/layout/FooterPage';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { CarrierList } from './CarrierList';
import { useCarriersAt } from './useCarriersAt';
import { useSaveShipping } from './useSaveShipping';
import { useSellingAddress, type SavedAddress } from './useSellingAddress';

interface ShippingFormProps {
  /**
   * May be undefined for a seller without an address; the form then starts with empty fields.
   */
  saved: SavedAddress;
  /**
   * Decides the label of the button, whether it scrolls with the page or stays in the footer, and
   * which page follows after saving.
   */
  firstTimeSelling: boolean;
}

export function ShippingForm({ saved, firstTimeSelling }: ShippingFormProps) {
  // sellingAddress is undefined until the required fields pass their checks, so it doubles as the
  // sign that the address can be sent.
  const { form, errors, change, province, locality, sellingAddress, send, isSending } =
    useSellingAddress(saved);
  // The choice is kept in the form, not in this hook, so pressing a switch counts as an unsaved
  // change. Typing a postal code sets the choice to 'all': at 440 there is no complete place and
  // nothing is offered, at 4400 the carriers are loaded and each one is on.
  const carriers = useCarriersAt(locality.chosen, form.postalCode, form.carriers, (chosen) =>
    change({ carriers: chosen }),
  );
  const save = useSaveShipping(firstTimeSelling, send);
  // Built once because it is shown in one of two places below. The selection is also empty while
  // the carriers are loading or have failed to load, so the button stays disabled then. The check
  // in onPress narrows the type, as save doesn't accept an undefined address.
  const button = (
    <PrimaryButton
      text={firstTimeSelling ? 'CONTINUAR' : 'GUARDAR'}
      disabled={!sellingAddress || carriers.selection.length === 0}
      loading={isSending}
      onPress={() => sellingAddress && save(sellingAddress, carriers.selection)}
    />
  );
  return (
    <>
      <ScrollArea>
        <InfoHeaderBanner
          title="Desde dónde envías?"
          subTitle="Elegí los medios a través de los cuales querés enviar tus ventas."
          height={130}
        />
        <View style={styles.page}>
          <CheckedField error={errors.region}>
            <PlaceFields province={province} locality={locality} />
          </CheckedField>
          <View>
            <DigitsField
              placeholder="Código postal*"
              accessibilityLabel="Código postal"
              textContentType="postalCode"
              autoComplete="postal-code"
              maxLength={4}
              value={form.postalCode}
              error={errors.postalCode}
              onChangeText={(postalCode) => change({ postalCode, carriers: 'all' })}
              style={styles.field}
            />
            <LabeledTextInput
              placeholder="Calle*"
              accessibilityLabel="Calle"
              maxLength={50}
              value={form.street}
              error={errors.street}
              onChangeText={(street) => change({ street })}
              style={styles.field}
            />
            <HouseNumberField
              placeholder="Altura*"
              accessibilityLabel="Altura"
              value={form.streetNumber}
              error={errors.streetNumber}
              onChangeText={(streetNumber) => change({ streetNumber })}
              style={styles.field}
            />
            <LabeledTextInput
              placeholder="Adicional"
              accessibilityLabel="Adicional"
              maxLength={15}
              value={form.additional}
              onChangeText={(additional) => change({ additional })}
              style={styles.field}
            />
          </View>
          <View style={styles.returns}>
            <ZofBoldText fontSize={14} style={styles.red}>
              IMPORTANTE - Devoluciones de tus compradoras
            </ZofBoldText>
            <ZofText fontSize={14}>
              Tené en cuenta que en esta dirección vas a recibir las devoluciones por cambio o por entregas
              fallidas a tus compradoras (en caso de que existan)
            </ZofText>
          </View>
          <CarrierList carriers={carriers} province={province.chosen} locality={locality.chosen} />
          {firstTimeSelling && button}
        </View>
      </ScrollArea>
      {!firstTimeSelling && <Footer>{button}</Footer>}
    </>
  );
}

/**
 * The four text inputs share the field style; the height and the bottom border make them look like
 * lines of one form.
 */
const styles = StyleSheet.create({
  page: { rowGap: 20, padding: 20 },
  field: {
    height: 44,
    fontSize: 16,
    textAlign: 'center',
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.fontColorGray,
  },
  returns: { rowGap: 8, padding: 16, borderRadius: 8, backgroundColor: ThemeColors.backgroundGrey },
  red: { color: ThemeColors.zofRed },
});
