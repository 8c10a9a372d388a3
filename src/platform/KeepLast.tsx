import { memo, type ReactNode } from 'react';

interface KeepLastProps {
  visible: boolean;
  children: ReactNode;
}

/**
 * Doesn't re-render its children while `visible` is false. So a dialog that fades out keeps its texts, although
 * the page has often cleared them on closing it.
 */
export const KeepLast = memo(
  function KeepLast({ children }: KeepLastProps) {
    return children;
  },
  (_, next) => !next.visible,
);
