import { Image } from 'expo-image';
import type { UserMedia } from '../base/records/account';
import { pictures } from './pictures';
import { ThemeColors } from './theme';

interface UserPhotoProps {
  media?: UserMedia | null;
  size: number;
}

export const UserPhoto = ({ media, size }: UserPhotoProps) => (
  <Image
    source={media?.user_big || media?.default_big || pictures['User-gris']}
    cachePolicy="disk"
    contentFit="cover"
    accessibilityLabel=""
    style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: ThemeColors.backgroundGrey }}
  />
);
