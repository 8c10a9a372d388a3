import { memo, type ReactNode } from 'react';

interface KeepLastProps {
  visible: boolean;
  children: ReactNode;
}

/** What fades away keeps its texts: their owner has often emptied them as it closed. */
export const KeepLast = memo(
  function KeepLast({ children }: KeepLastProps) {
    return children;
  },
  (_, next) => !next.visible,
);
