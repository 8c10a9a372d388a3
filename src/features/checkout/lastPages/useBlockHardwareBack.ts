import { useBack } from '~/platform/back';
import { useInView } from '~/platform/inView';

/** While the page is in view the back key does nothing. */
export function useBlockHardwareBack(): void {
  useBack(() => undefined, useInView());
}
