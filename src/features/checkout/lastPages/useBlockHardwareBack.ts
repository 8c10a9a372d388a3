import { useBack } from '~/platform/back';
import { useInView } from '~/platform/inView';

/** Disables the back key while the page is visible. */
export function useBlockHardwareBack(): void {
  useBack(() => undefined, useInView());
}
