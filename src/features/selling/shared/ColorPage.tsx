import type { ColorRecord } from '~/base/records/catalogue';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ColorGrid } from './ColorGrid';
import { Ready, type ReadyProps } from './Ready';

interface ColorPageProps {
  title: string;
  colors: ReadyProps<ColorRecord[]>['of'];
  /** What the choice changes, and where it leads. */
  onChoose: (color: ColorRecord) => void;
}

/** A page whose answer is a colour: a touch chooses. */
export function ColorPage({ title, colors, onChoose }: ColorPageProps) {
  useHeader({ title });
  return (
    <ScreenSafeArea>
      <Ready of={colors}>
        {(all) => (
          <ScrollArea>
            <ColorGrid colors={all} onChoose={onChoose} />
          </ScrollArea>
        )}
      </Ready>
    </ScreenSafeArea>
  );
}
