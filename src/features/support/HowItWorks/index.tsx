import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { GuideChooser } from '../guides/GuideChooser';

/** Lets the user choose between the guide for buyers and the one for sellers. */
export default function HowItWorks() {
  useHeader({ title: 'Ayuda' });
  return (
    <ScreenSafeArea>
      <ScrollArea contentContainerStyle={{ padding: 20 }}>
        <GuideChooser />
      </ScrollArea>
    </ScreenSafeArea>
  );
}
