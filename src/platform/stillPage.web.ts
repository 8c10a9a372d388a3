import { useEffect, useEffectEvent } from 'react';
import type { UseStillPage } from './stillPage.types';

export const useStillPage: UseStillPage = (isStill) => {
  const moved = useEffectEvent((event: TouchEvent) => {
    if (isStill()) event.preventDefault();
  });
  useEffect(() => {
    if (!globalThis.document) return;
    // A browser looks for it when the finger comes down: later would be too late.
    document.addEventListener('touchmove', moved, { passive: false });
    return () => document.removeEventListener('touchmove', moved);
  }, []);
};
