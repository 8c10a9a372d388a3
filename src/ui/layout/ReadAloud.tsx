import { useEffect, type ReactNode } from 'react';
import { AccessibilityInfo, View, type StyleProp, type ViewStyle } from 'react-native';
import { onIOS } from '~/platform/device';

interface ReadAloudProps {
  /** The text that appears in this area, for example an error. Undefined while there is none. */
  says: string | undefined;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * An area whose text a screen reader reads when it appears or changes. Render it also while it is empty, because Android
 * and browsers read only what changes in an area that they know.
 */
export function ReadAloud({ says, style, children }: ReadAloudProps) {
  useEffect(() => {
    // iPhones have no such areas. `queue`: after the letter that was just typed, instead of never.
    if (onIOS && says) AccessibilityInfo.announceForAccessibilityWithOptions(says, { queue: true });
  }, [says]);
  return (
    // Without `collapsable`, Android would leave out a view that draws nothing itself.
    <View collapsable={false} accessibilityLiveRegion="polite" style={style}>
      {children}
    </View>
  );
}
