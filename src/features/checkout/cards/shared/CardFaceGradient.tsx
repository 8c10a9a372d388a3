/*
 * Paints a box in two flat tones behind its children: both gradient stops lie at 0.5, which leaves
 * no room for a blend.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/**
 * The order matters: the gradient runs from y 0.7 up to y 0.16, so the first tone fills the lower
 * side.
 */
type Tones = readonly [below: string, above: string];
export const cardTones: Tones = ['rgba(251,244,238,1)', 'rgba(250,238,229,1)'];

interface CardFaceGradientProps {
  colors?: Tones;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A background of two colours, with a sharp diagonal line between them. */
export const CardFaceGradient = ({ colors = cardTones, style, children }: CardFaceGradientProps) => (
  <LinearGradient
    colors={colors}
    locations={[0.5, 0.5]}
    start={{ x: 0.28, y: 0.7 }}
    end={{ x: 0.44, y: 0.16 }}
    style={style}
  >
    {children}
  </LinearGradient>
);
