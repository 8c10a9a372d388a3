import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTab } from '~/blocks/useTab';
import { useAppSelector } from '~/state/hooks';
import { PillButton } from '~/ui/buttons/PillButton';
import { Switch } from '~/ui/buttons/Switch';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { Followed } from './Followed';
import { Followers } from './Followers';

/** Whom the user follows, and who follows her. */
export default function Social() {
  useHeader({ title: 'Social' });
  const { following = 0, followers = 0 } = useAppSelector(({ profile }) => profile.socialTotals);
  const { tab = 'following', open } = useTab<'Social'>();
  /**
   * Undefined until the switch is pressed. Only until then the list in the store can be used as it is: afterwards
   * it may belong to the switch's other position.
   */
  const [onlyPromotions, setOnlyPromotions] = useState<boolean>();
  // The switch is hidden when the user follows nobody any more, so it must not stay on.
  if (onlyPromotions && following === 0) setOnlyPromotions(false);
  return (
    <ScreenSafeArea style={styles.page}>
      <View accessibilityRole="radiogroup" style={styles.tabs}>
        <PillButton
          text="Siguiendo"
          additionalText={following}
          active={tab === 'following'}
          onPress={() => open('following')}
        />
        <PillButton
          text="Seguidoras"
          additionalText={followers}
          active={tab === 'followers'}
          onPress={() => open('followers')}
        />
      </View>
      {tab === 'following' && following > 0 && (
        <View style={styles.promotions}>
          <ZofText fontSize={15}>Ver vestidores en promo</ZofText>
          <Switch label="Ver vestidores en promo" value={!!onlyPromotions} onChange={setOnlyPromotions} />
        </View>
      )}
      {tab === 'followers' ? (
        <Followers />
      ) : (
        <Followed key={String(onlyPromotions)} onlyPromotions={onlyPromotions} />
      )}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.backgroundColor },
  tabs: { flexDirection: 'row', columnGap: 10, padding: 10 },
  promotions: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
});
