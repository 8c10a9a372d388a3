/*
 * Draws a coloured strip with the badge and the name of a closet's type, followed by a mark for
 * each of two sub-types. The type alone picks the gradient, the first badge and the label, and the
 * sub-types only add to the end of the row.
 */
import { StyleSheet, View } from 'react-native';
import { closetTypeLabels } from '~/base/labels/closets';
import { labelOf } from '~/base/labels/labelOf';
import type { UserRecord } from '~/base/records/account';
import { ClosetTypeBadge } from '~/blocks/closets/ClosetTypeBadge';
import { ClosetTypeGradient } from '~/blocks/closets/ClosetTypeGradient';
import { Picture } from '~/ui/Picture';
import { ZofMediumText } from '~/ui/text';

/** Names the type of a closet, on a strip in the colours of that type. */
export function ClosetKindStrip({ type, sub_types }: Pick<UserRecord, 'type' | 'sub_types'>) {
  // This type gets no name on the strip, and so no dashes either, since there would be nothing
  // before the first one to separate.
  const isPlain = type === 'ROLE_MARKETPLACE';
  const label = isPlain ? '' : labelOf(closetTypeLabels, type);
  // Goes before each sub-type, so a closet with both reads as label, dash, logo, dash, badge and
  // "SOLIDARIO". For the plain type it is `false`, which React renders as nothing.
  const dash = !isPlain && <ZofMediumText fontSize={15}>-</ZofMediumText>;
  return (
    <ClosetTypeGradient closetType={type} style={styles.strip}>
      <ClosetTypeBadge closetType={type} />
      {!!label && (
        <ZofMediumText fontSize={15} style={styles.label}>
          {label}
        </ZofMediumText>
      )}
      {sub_types?.includes('ROLE_RESELLER') && (
        <View style={styles.kind}>
          {dash}
          <Picture name="zaredu/logo" label="ZAR EDU" style={styles.programme} />
        </View>
      )}
      {sub_types?.includes('ROLE_SOLIDARY') && (
        <View style={styles.kind}>
          {dash}
          <ClosetTypeBadge closetType="ROLE_SOLIDARY" style={styles.solidary} />
          <ZofMediumText fontSize={15}>SOLIDARIO</ZofMediumText>
        </View>
      )}
    </ClosetTypeGradient>
  );
}

/**
 * Shared by the strip and the groups inside it, so that their gaps are equal. Without `as const`,
 * 'row' would widen to string, which the style types don't accept.
 */
const kind = { flexDirection: 'row', alignItems: 'center', columnGap: 6 } as const;

const styles = StyleSheet.create({
  strip: { ...kind, minHeight: 12, paddingVertical: 6, paddingHorizontal: 16, justifyContent: 'center' },
  kind,
  label: { textTransform: 'uppercase' },
  solidary: { width: 24, height: 24 },
  programme: { width: 60, height: 24 },
});
