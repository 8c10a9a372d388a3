import { useBack } from '~/platform/back';
import { useHeader } from '~/ui/header/useHeader';
import { ProgrammeNotice } from '../ProgrammeNotice';
import type { Result } from './ways';

/**
 * Tells the result. Going back does the same as the button, because the questions before it must not be answered
 * again.
 */
export function PartingResultPage({ title, text, onRead }: Result) {
  useHeader({ back: onRead });
  useBack(onRead);
  return (
    <ProgrammeNotice title={title} titleSize={23} action="Aceptar" onPress={onRead}>
      {text}
    </ProgrammeNotice>
  );
}
