/*
 * Maps a closet's type to the name of its badge picture and draws it.
 */
import { Picture, type PictureProps } from '~/ui/Picture';
import { closetCardStyles } from './styles';

export const closetBadges: Record<string, PictureProps['name'] | undefined> = {
  ROLE_VIP: 'Vip',
  ROLE_CELEBRITY: 'Celebrities',
  ROLE_PREMIUM: 'Premium',
  ROLE_SHOWROOM: 'Showroom',
  ROLE_SOLIDARY: 'Solidarity',
};

interface ClosetTypeBadgeProps {
  closetType?: string | null;
  style?: PictureProps['style'];
}

/** Renders nothing for a closet of no special kind. */
export function ClosetTypeBadge({ closetType, style }: ClosetTypeBadgeProps) {
  // A type without an entry gives undefined, which React renders as nothing. A given `style`
  // replaces the default size and alignment; it isn't merged with them.
  const name = closetBadges[closetType ?? ''];
  return name && <Picture name={name} style={style ?? closetCardStyles.closetImage} />;
}
