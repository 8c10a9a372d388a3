import type { UserMedia } from '../base/records/media';
import { pictures } from './pictures';
import { RemotePicture } from './RemotePicture';
import { ThemeColors } from './theme';

interface UserPhotoProps {
  media?: UserMedia | null;
  size: number;
  /** Asks for the smaller of the server's two sizes. */
  small?: boolean;
}

export const UserPhoto = ({ media, size, small }: UserPhotoProps) => (
  <RemotePicture
    source={
      (small ? media?.user_small || media?.default_small : media?.user_big || media?.default_big) ||
      pictures['User-gris']
    }
    style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: ThemeColors.backgroundGrey }}
  />
);
