/*
 * Sets the header, leaves waiting and failure to Ready, and draws the loaded colours as a
 * scrollable grid.
 */
import type { ColorRecord } from '~/base/records/catalogue';
import { useHeader } from '~/ui/header/useHeader';
import { Ready, type Expected } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ColorGrid, type ColorGridProps } from './ColorGrid';

/**
 * The picked props reach the grid through the rest spread. Another grid option has to be added to
 * the Pick before callers can pass it.
 */
interface ColorPageProps extends Pick<ColorGridProps, 'beside' | 'chosen' | 'onChoose'> {
  title: string;
  colors: Expected<ColorRecord[]>;
}

/** A page where the user chooses a colour by pressing it. */
export function ColorPage({ title, colors, ...grid }: ColorPageProps) {
  useHeader({ title });
  return (
    <ScreenSafeArea>
      <Ready of={colors}>
        {(all) => (
          <ScrollArea>
            <ColorGrid {...grid} colors={all} />
          </ScrollArea>
        )}
      </Ready>
    </ScreenSafeArea>
  );
}
