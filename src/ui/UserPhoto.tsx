import type { UserMedia } from '../base/records/media';
import { pictures } from './pictures';
import { RemotePicture } from './RemotePicture';
import { ThemeColors } from './theme';

interface UserPhotoProps {
  media?: UserMedia | null;
  size: number;
  /** Asks for the smaller of the server's two sizes. */
  small?: boolean;
  /** Whose it is, where no text beside it says so. */
  label?: string;
}

export const UserPhoto = ({ media, size, small, label }: UserPhotoProps) => (
  <RemotePicture
    source={
      (small ? media?.user_small || media?.default_small : media?.user_big || media?.default_big) ||
      pictures['User-gris']
    }
    accessible={label !== undefined}
    accessibilityLabel={label ?? ''}
    style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: ThemeColors.backgroundGrey }}
  />
);
