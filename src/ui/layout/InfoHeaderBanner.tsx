/*
 * Draws a centred heading and, if there is one, a subtitle below it. The component is memoised and
 * compares props by identity, so a title element or style object created anew in the parent's
 * render makes it render again.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { ZofText } from '../text';
import { ThemeColors } from '../theme';

interface InfoHeaderBannerProps {
  title?: ReactNode;
  subTitle?: ReactNode;
  height?: number;
  marginTop?: number;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
}

/** The cream-coloured band at the top of a screen. It grows if the text needs more space. */
export const InfoHeaderBanner = memo((props: InfoHeaderBannerProps) => (
  <View style={[styles.band, { minHeight: props.height ?? 145 }]}>
    <ZofText
      accessibilityRole="header"
      style={[
        styles.title,
        !!props.subTitle && styles.raised,
        { marginTop: props.marginTop },
        props.titleStyle,
      ]}
    >
      {props.title}
    </ZofText>
    {!!props.subTitle && <ZofText style={[styles.subTitle, props.subTitleStyle]}>{props.subTitle}</ZofText>}
  </View>
));
// `memo` gets an arrow function without a name, so React's tools need this one.
InfoHeaderBanner.displayName = 'InfoHeaderBanner';

/**
 * `top` moves the drawn text without changing the layout. With a subtitle the title goes 8 up and
 * the subtitle 13 down, which puts 21 more between them.
 */
const styles = StyleSheet.create({
  band: {
    paddingVertical: 12,
    paddingHorizontal: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeColors.cream,
  },
  title: { fontSize: 19, lineHeight: 22, textAlign: 'center' },
  raised: { top: -8 },
  subTitle: { top: 13, fontSize: 16, lineHeight: 18, textAlign: 'center' },
});
