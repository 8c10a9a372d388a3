/*
 * Shows up to two gifts in one dialog, one for buyers and one for sellers, and leaves out the one
 * whose campaign isn't given. Visibility belongs to the owner, and each gift's button both closes
 * the dialog and navigates.
 */
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '~/base/money';
import type { CampaignRecord } from '~/base/records/home';
import { giftTerms } from '~/base/terms';
import { navigate } from '~/navigation/navigation';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { ZofBoldText, ZofText } from '~/ui/text';
import { Gift } from './Gift';

interface WelcomeCampaignModalProps {
  open: boolean;
  onClose: () => void;
  /** At least one of the two campaigns is given. */
  welcomeBuyerCampaign?: CampaignRecord;
  /**
   * The same field means different things in the two records: a buyer's `type_parameter` of 1500
   * is money, "$1.500", while a seller's 10 is a percentage, "10%".
   */
  welcomeSellerCampaign?: CampaignRecord;
}

/** The gifts for a first purchase and a first sale, each with a button that leads there. */
export function WelcomeCampaignModal({ open, onClose, ...campaigns }: WelcomeCampaignModalProps) {
  const { welcomeBuyerCampaign: buyer, welcomeSellerCampaign: seller } = campaigns;
  // Returns a press handler. `onClose` is needed besides the navigation: leaving the home page
  // only hides the dialog, and it would be back on return.
  const leave = (go: () => void) => () => {
    onClose();
    go();
  };
  return (
    <ActionModal visible={open} onClose={onClose}>
      <View accessibilityRole="header">
        <ZofText fontSize={16} style={styles.title}>
          Primera vez por acá?
        </ZofText>
        <ZofBoldText fontSize={20} style={styles.title}>
          GRANDES BENEFICIOS
        </ZofBoldText>
      </View>
      <View style={styles.gifts}>
        {buyer && (
          <Gift
            amount={`$${formatPrice(buyer.type_parameter)}`}
            label="de regalo"
            terms={giftTerms(buyer)}
            action="IR A COMPRAR"
            onPress={leave(() => navigate('Comprar'))}
          />
        )}
        {seller && (
          <Gift
            amount={`${seller.type_parameter}%`}
            label="de comisión"
            terms="en tu primera venta"
            action="PUBLICAR AHORA"
            onPress={leave(() => navigate('Auth', { screen: 'LoginOrRegister' }))}
          />
        )}
      </View>
    </ActionModal>
  );
}

const styles = StyleSheet.create({
  title: { color: '#1a1a1a', textAlign: 'center' },
  gifts: { rowGap: 28, paddingVertical: 20 },
});
