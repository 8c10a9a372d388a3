/*
 * Shares the link to a closet through the platform's share function. `shareCloset` is separate
 * from the button so that the closet's header can call it from a link of its own.
 */
import { generateShareLink } from '~/base/urls';
import { share } from '~/platform/share';
import { PrimaryButton, type PrimaryButtonProps } from '~/ui/buttons/PrimaryButton';

export const shareCloset = (userId: number) =>
  share('Compartir vestidor', generateShareLink(userId, 'closet'));

interface ClosetShareButtonProps extends Pick<PrimaryButtonProps, 'textStyle' | 'buttonStyle'> {
  closet: { id: number };
}

export const ClosetShareButton = ({ closet, ...look }: ClosetShareButtonProps) => (
  <PrimaryButton text="Compartir" onPress={() => shareCloset(closet.id)} {...look} />
);
