/*
 * Chooses what stands in for the products: a picture for a closet on holiday, a notice for one
 * without products.
 */
import { StyleSheet } from 'react-native';
import { ComingSoonNotice } from '~/blocks/closets/ComingSoonNotice';
import { Picture } from '~/ui/Picture';

interface ClosetProductsNoticeProps {
  onHoliday: boolean;
  totalProducts: number;
}

/** Shown instead of the products while the closet sells nothing. */
export function ClosetProductsNotice({ onHoliday, totalProducts }: ClosetProductsNoticeProps) {
  // The holiday goes first, so a closet on holiday with 0 products shows the picture.
  if (onHoliday)
    return <Picture name="notices/activate-closet" label="Vestidor de vacaciones" style={styles.picture} />;
  return totalProducts === 0 && <ComingSoonNotice />;
}

const styles = StyleSheet.create({ picture: { width: '100%', height: 230, marginVertical: 20 } });
