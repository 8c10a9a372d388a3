import { useBack } from '~/platform/back';
import { useInView } from '~/platform/inView';

/** While the page is in view the back key does nothing. */
export function useBlockHardwareBack(active: boolean = true): void {
  const isInView = useInView();
  useBack(() => undefined, active && isInView);
}
