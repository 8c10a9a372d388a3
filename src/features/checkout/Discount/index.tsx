/*
 * Offers three routes to a discount, which all end in the same apply function: a campaign sends
 * its id, while a coupon and the typed text send a code. The lists come from the store, and
 * useDiscounts loads what is missing and carries out the request. During a request the content is
 * taken away and the footer button shows the progress. A success leads back to the page before,
 * and a failure brings the content back with a dialog over it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { useAppSelector } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { TextField } from '~/ui/inputs/TextField';
import { FooterPage } from '~/ui/layout/FooterPage';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { onOffer } from '../shared/onOffer';
import { useChoice } from '../shared/useChoice';
import { Coupons } from './Coupons';
import { PromoTile } from './PromoTile';
import { useDiscounts } from './useDiscounts';

/** The buyer applies a discount: a campaign, a coupon, or a code that she types. */
export default function Discount() {
  useHeader({ title: 'Descuentos' });
  // Taken from the purchase itself and not from the result of the loading, so campaigns that are
  // already known show at once. The loader appears only while this list is empty.
  const campaigns = onOffer(useChoice());
  const coupons = useAppSelector(({ checkout }) => checkout.coupons);
  // The value offers only reports the state of the loading, which covers campaigns and coupons
  // together. One retry therefore serves both.
  const { offers, apply, isApplying, dialog } = useDiscounts();
  // Kept here and not beside the field, because the field is unmounted while a discount is
  // applied. After a refusal the typed text is still there.
  const [code, setCode] = useState('');

  return (
    <>
      <FooterPage
        style={styles.page}
        footer={
          <PrimaryButton
            text="Aplicar"
            disabled={!code && !isApplying}
            loading={isApplying}
            onPress={() => apply({ code })}
          />
        }
      >
        <View style={styles.band}>
          <ZofMediumText fontSize={16} style={styles.centered}>
            Elegí el código de descuento que querés aplicar:
          </ZofMediumText>
        </View>
        {!isApplying && (
          <View style={styles.content}>
            {offers.loading && !campaigns.length && (
              <View style={styles.loading}>
                <Loader />
              </View>
            )}
            {offers.failed && <RetryNotice onRetry={offers.retry} />}
            {campaigns.map(({ id, name, description, value }) => (
              <Press key={id} onPress={() => apply({ discount: id })}>
                <PromoTile picture="promo01" title={name}>
                  <ZofText fontSize={13} style={styles.centered}>
                    {description}
                  </ZofText>
                  <ZofBoldText fontSize={13}>Ahorrás ${formatCurrency(value)}</ZofBoldText>
                </PromoTile>
              </Press>
            ))}
            {coupons.length > 0 && <Coupons coupons={coupons} onChoose={(own) => apply({ code: own })} />}
            <PromoTile picture="giftcard" title="INGRESÁ TU CÓDIGO DE PROMO:">
              <TextField
                accessibilityLabel="Código de promo"
                autoCapitalize="none"
                autoCorrect={false}
                value={code}
                onChangeText={setCode}
                style={styles.code}
              />
            </PromoTile>
          </View>
        )}
      </FooterPage>
      {dialog}
    </>
  );
}

/**
 * The loader's height of 85 equals the minimum height of a PromoTile, so it takes the room of one
 * campaign.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.backgroundColor },
  band: { padding: 20, backgroundColor: ThemeColors.headerYellow },
  centered: { textAlign: 'center' },
  content: { padding: 20, rowGap: 16 },
  loading: { height: 85 },
  code: {
    // Otherwise a browser draws the picture over the field, because the picture has an absolute position.
    position: 'relative',
    alignSelf: 'stretch',
    paddingVertical: 4,
    fontSize: 16,
    textAlign: 'center',
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.darkGrey,
  },
});
