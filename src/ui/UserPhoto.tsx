import type { UserMedia } from '../base/records/media';
import { pictures } from './pictures';
import { RemotePicture } from './RemotePicture';
import { ThemeColors } from './theme';

interface UserPhotoProps {
  media?: UserMedia | null;
  size: number;
  /** Loads the smaller of the two sizes that the server has. */
  small?: boolean;
  /** The accessible name. Needed where no text beside the photo says whose it is. */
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
