import { ErrorModal } from '~/ui/dialogs/ErrorModal';

interface RemovedNoticeProps {
  visible: boolean;
  /** How many products were removed from the cart. */
  count: number;
  onClose: () => void;
}

function message(count: number): string {
  const [s, ron] = count === 1 ? ['', ''] : ['s', 'ron'];
  return `${count} producto${s} que tenías en el carrito fue${ron} eliminado${s} porque otra usuaria lo${s} compró o reservó antes.`;
}

/** Tells the buyer that products were removed from her cart because other users have bought them. */
export const RemovedNotice = ({ count, ...rest }: RemovedNoticeProps) => (
  <ErrorModal {...rest} message={message(count)} />
);
