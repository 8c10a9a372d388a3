import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { travelsTogether } from '~/base/purchase/sellers';
import type { SellerSummary } from '~/base/records/product';
import { elipsisString } from '~/base/texts';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { UserPhoto } from '~/ui/UserPhoto';

interface SellerHeaderProps {
  seller: Pick<SellerSummary, 'type' | 'username' | 'media'>;
  /** The number of products in the parcel. */
  products?: number;
  /** Shown between the seller's name and the number of products. */
  children?: ReactNode;
}

/** The seller who sends a parcel. VIPs and celebrities send theirs together, so they are all called "Celebrities". */
export const SellerHeader = ({ seller, products = 0, children }: SellerHeaderProps) => (
  <View style={styles.row}>
    <UserPhoto media={seller.media} size={50} small />
    <View style={styles.texts}>
      {!!seller.username && (
        <ZofMediumText fontSize={16}>
          {travelsTogether(seller) ? 'Celebrities' : elipsisString(seller.username, 25)}
        </ZofMediumText>
      )}
      {children}
      {products > 0 && (
        <ZofText fontSize={13} style={styles.count}>
          Productos: {products}
        </ZofText>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  texts: { flex: 1, rowGap: 3 },
  count: { color: ThemeColors.warmGray },
});
