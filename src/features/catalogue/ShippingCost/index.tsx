/*
 * Draws the form for a postal code and leaves the work to `useEstimate`, which holds the code,
 * sends the request and closes the page on success. The typed text goes through the hook and comes
 * back as `code`, so the field shows just what the hook has accepted. A failure comes back as
 * `errorDialog`, drawn beside the scrolling area, and the form stays open for another try.
 */
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '~/base/config';
import { useParams } from '~/navigation/useParams';
import { openUrl } from '~/platform/openUrl';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ShopButtons } from '~/blocks/header/ShopButtons';
import { useHeader } from '~/ui/header/useHeader';
import { FormField } from '~/ui/inputs/FormField';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { Loader } from '~/ui/layout/Loader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ThemeColors } from '~/ui/theme';
import { useEstimate } from './useEstimate';

/** Asks for the buyer's postal code, to calculate what it costs to send her the product. */
export default function ShippingCost() {
  useHeader({ right: ShopButtons });
  const { productId } = useParams<'ShippingCost'>();
  // `submit` is shared by the button and the keyboard's go key. It returns at once unless the code
  // has four digits and no request is running, so pressing both sends one request. `type` ignores
  // a text with anything but digits: after `142`, entering `142a` leaves `142`.
  const { code, type, isWhole, loading, submit, errorDialog } = useEstimate(productId);
  return (
    <ScreenSafeArea>
      <ScrollArea>
        <InfoHeaderBanner
          height={90}
          title={'Ingresá tu código postal para\ncalcular los costos aproximados'}
          titleStyle={styles.title}
        />
        <View style={styles.form}>
          <FormField
            accessibilityLabel="Código postal"
            placeholder="Ingresa tu código postal"
            placeholderTextColor={ThemeColors.fontColorGray}
            value={code}
            onChangeText={type}
            maxLength={4}
            keyboardType="number-pad"
            returnKeyType="go"
            onSubmitEditing={submit}
            containerStyle={styles.field}
            style={styles.code}
          />
          <PrimaryButton
            text="CALCULAR COSTO"
            active={!isWhole && !loading}
            onPress={submit}
            style={styles.button}
          />
          <UnderlinedLinkButton
            text="No sé mi código postal"
            onPress={() => openUrl(AppConfig.postalCodeHelpURL)}
          />
          {loading && <Loader color={ThemeColors.black} />}
        </View>
      </ScrollArea>
      {errorDialog}
    </ScreenSafeArea>
  );
}

/**
 * The field and the button have the same width of 70%, so their edges line up in the centred form.
 */
const styles = StyleSheet.create({
  title: { top: 0, fontSize: 20, lineHeight: 25 },
  form: { alignItems: 'center', paddingVertical: 32, rowGap: 24 },
  field: { width: '70%' },
  code: { fontSize: 18, textAlign: 'center' },
  button: { width: '70%' },
});
