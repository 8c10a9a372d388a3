/*
 * Paints a horizontal gradient behind its children, with the colours looked up by the closet's
 * type.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/**
 * The gradient runs from x 0 to x 1 at the same height, so the first colour is at the left edge
 * and the second at the right.
 */
type Colours = readonly [left: string, right: string];

const bands: Record<string, Colours | undefined> = {
  ROLE_VIP: ['rgb(176,200,255)', 'rgb(249,188,183)'],
  ROLE_CELEBRITY: ['rgb(253,101,133)', 'rgb(251,201,154)'],
  ROLE_PREMIUM: ['rgb(190,109,247)', 'rgb(250,172,168)'],
  ROLE_SHOWROOM: ['rgb(175,226,188)', 'rgb(176,200,255)'],
  ROLE_SOLIDARY: ['rgb(121, 217, 163)', 'rgb(153, 200, 209)'],
  TODAY_PROMO: ['rgb(193, 144, 250)', 'rgb(246, 174, 82)'],
};
/**
 * The fallback for a missing type and for one without an entry above, so a new kind of closet
 * still gets a background.
 */
const plain: Colours = ['rgb(250,172,168)', 'rgb(255,245,176)'];

interface ClosetTypeGradientProps {
  /** A closet's kind, or "TODAY_PROMO". */
  closetType?: string | null;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A background whose two colours show the kind of closet. */
export const ClosetTypeGradient = ({ closetType, style, children }: ClosetTypeGradientProps) => (
  <LinearGradient
    colors={bands[closetType ?? ''] ?? plain}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={style}
  >
    {children}
  </LinearGradient>
);
