/*
 * Draws a row for a kind of closet, with a title, an optional description and a picture on the
 * right, over a gradient chosen by `closetType`. It has no state and leaves what a press opens to
 * its parent.
 */
import { StyleSheet, View } from 'react-native';
import type { ClosetType } from '~/base/roles';
import { ClosetTypeBadge } from '~/blocks/closets/ClosetTypeBadge';
import { ClosetTypeGradient } from '~/blocks/closets/ClosetTypeGradient';
import type { PictureProps } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { RowPicture, rowStyles } from '../shared/CategoryRow';

export interface ClosetTypeRowProps {
  /**
   * `TODAY_PROMO` is not a `ClosetType`, but it goes to the gradient in the same way. Its row
   * passes an icon, so no badge is drawn for it.
   */
  closetType: ClosetType | 'TODAY_PROMO';
  title: string;
  description?: string;
  /** Shown instead of the badge of the closet type. */
  icon?: PictureProps['name'];
  onPress: () => unknown;
}

export const ClosetTypeRow = ({ closetType, title, description, icon, onPress }: ClosetTypeRowProps) => (
  <Press onPress={onPress}>
    <ClosetTypeGradient closetType={closetType} style={rowStyles.row}>
      <View style={styles.texts}>
        <ZofMediumText fontSize={17}>{title}</ZofMediumText>
        {description && <ZofText fontSize={15}>{description}</ZofText>}
      </View>
      {icon ? <RowPicture name={icon} /> : <ClosetTypeBadge closetType={closetType} style={styles.badge} />}
    </ClosetTypeGradient>
  </Press>
);

const styles = StyleSheet.create({
  texts: { flex: 1 },
  badge: { width: 50, height: 25 },
});
