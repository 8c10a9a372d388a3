import { useBack } from '~/platform/back';
import { useInView } from '~/platform/inView';
import { useHeader } from '~/ui/header/useHeader';
import { ProgrammeNotice } from '../ProgrammeNotice';
import type { Result } from './ways';

/** What has come of it. There is no way back to what was asked before. */
export function PartingResultPage({ title, text, onRead }: Result) {
  useHeader({ back: onRead });
  useBack(onRead, useInView());
  return (
    <ProgrammeNotice title={title} titleSize={23} action="Aceptar" onPress={onRead}>
      {text}
    </ProgrammeNotice>
  );
}
