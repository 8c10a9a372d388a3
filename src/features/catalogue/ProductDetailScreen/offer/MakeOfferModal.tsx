/*
 * Asks for the amount of an offer and shows what became of it, all in one dialog. `state` comes
 * from the parent and decides which face is visible: the form, the form with a refusal as its
 * title, or the confirmation with the amount. The typed text and the check against the selling
 * price are kept here, so an offer that is too high is refused without being sent.
 */
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { modalErrors } from '~/base/errorTexts';
import { formatPrice } from '~/base/money';
import type { ProductRecord } from '~/base/records/product';
import { terms } from '~/base/terms';
import { cardWidth } from '~/ui/dialogs/DialogFrame';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { DialogTitle } from '~/ui/dialogs/texts';
import { TextField, type FieldRef } from '~/ui/inputs/TextField';
import { ReadAloud } from '~/ui/layout/ReadAloud';
import { ZofBoldText, ZofLightText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import type { OfferState } from './useOffer';

interface MakeOfferModalProps {
  state: OfferState;
  product: ProductRecord;
  onOffer: (amount: number) => unknown;
  onClose: () => void;
  /** Why the offer was refused. */
  errorMessage?: string;
}

const tooHigh = modalErrors('The offer has to be lower than the selling price');
/**
 * Kept as the displayed text, because `errorMessage` is compared with it below to choose the line
 * under the title.
 */
const tooLow = modalErrors('Offer is lower than a previous offer');

const PENDING = 'Oferta pendiente de\nrespuesta por la vendedora:';

const Column = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.column}>
    <ZofText fontSize={14}>{title}</ZofText>
    {children}
  </View>
);

export function MakeOfferModal({ state, product, onOffer, onClose, errorMessage }: MakeOfferModalProps) {
  // Digits only, without the dots that the field displays.
  const [amount, setAmount] = useState('');
  const [isTooHigh, setTooHigh] = useState(false);
  const field = useRef<FieldRef>(null);
  const isSent = state.value === 'offerResolve';
  // The local refusal goes first, since `state` may still hold the answer to an earlier offer.
  const refusal = isTooHigh ? tooHigh : state.value === 'offerReject' && errorMessage;

  // The field returns its formatted text, so the dots are removed before the check: "12.3456"
  // becomes "123456". Input with other characters or more than 7 digits is ignored as a whole, and
  // the old amount stays. The `maxLength` of 9 fits 7 digits and two dots.
  const type = (text: string) => {
    const digits = text.replaceAll('.', '');
    if (/^\d{0,7}$/.test(digits)) setAmount(digits);
  };
  // Every way of closing runs through here, so that the next offer starts with an empty field and
  // no refusal.
  const close = () => {
    setAmount('');
    setTooHigh(false);
    onClose();
  };
  const offer = () => {
    // Hides the keyboard, because on a small phone there is no room for the result beside it.
    field.current?.blur();
    // Can't be NaN, because the button is disabled while the amount is empty or zero.
    const value = parseInt(amount, 10);
    // Offers are whole numbers, so the decimals of the price are dropped: at 8000.5, an offer of
    // 8000 is refused and 7999 is sent.
    const isRefused = value >= Math.trunc(product.selling_price);
    // Set in both cases, so that a valid amount also clears the previous refusal.
    setTooHigh(isRefused);
    // The result isn't awaited, it arrives through `state`.
    if (!isRefused) void onOffer(value);
  };

  return (
    <DialogModal
      visible={state.value !== 'closed'}
      onClose={close}
      onShow={() => field.current?.focus()}
      loading={state.value === 'offering'}
      primaryActionText={isSent ? 'OK' : 'OFERTAR'}
      onPrimaryAction={isSent ? close : offer}
      disablePrimaryAction={!isSent && !Number(amount)}
      secondaryActionText="Cancelar"
      onSecondaryAction={close}
      hideSecondaryAction={isSent}
      style={styles.card}
    >
      <ReadAloud says={isSent ? PENDING : refusal || undefined}>
        <DialogTitle>{isSent ? PENDING : refusal || 'Estás ofertando en:'}</DialogTitle>
        <ZofText fontSize={16} style={styles.line}>
          {refusal === tooLow ? 'Mejorala!' : product.title}
        </ZofText>
      </ReadAloud>
      {isSent ? (
        <ZofBoldText fontSize={20} style={styles.line}>{`$${formatPrice(state.data)}`}</ZofBoldText>
      ) : (
        <>
          <View style={styles.prices}>
            <Column title="Precio actual">
              <ZofBoldText fontSize={20} style={styles.price}>
                {`$${formatPrice(product.selling_price)}`}
              </ZofBoldText>
            </Column>
            <Column title="Oferta">
              <TextField
                inputRef={field}
                accessibilityLabel="Oferta"
                keyboardType="numeric"
                maxLength={9}
                value={formatPrice(amount)}
                onChangeText={type}
                style={styles.field}
              />
            </Column>
          </View>
          <ZofLightText fontSize={13} style={styles.line}>
            La vendedora tiene {terms.hoursOfOffer}hs para responderte
          </ZofLightText>
        </>
      )}
    </DialogModal>
  );
}

/**
 * `price` has a line height of 40, the same as the height of `field`, so that both amounts stand
 * level.
 */
const styles = StyleSheet.create({
  // The padding leaves space for the icon that closes the dialog. With this width most messages fit into two lines.
  card: { width: cardWidth(350), paddingTop: 38 },
  line: { marginTop: 10, textAlign: 'center' },
  prices: { marginTop: 15, flexDirection: 'row', columnGap: 15 },
  column: { flexGrow: 1, flexBasis: 0, alignItems: 'center' },
  price: { lineHeight: 40 },
  field: {
    alignSelf: 'stretch',
    height: 40,
    padding: 0,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.fontColorGray,
    fontSize: 20,
    textAlign: 'center',
  },
});
