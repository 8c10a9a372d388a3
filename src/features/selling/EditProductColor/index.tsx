import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ColorGrid } from '../shared/ColorGrid';
import { editor, type EditorProps } from '../shared/editor';
import { Ready } from '../shared/Ready';
import { useColors } from '../shared/useColors';

function EditProductColor({ change }: EditorProps) {
  useHeader({ title: 'Editar color principal' });
  return (
    <ScreenSafeArea>
      <Ready of={useColors()}>
        {(colors) => (
          <ScrollArea>
            <ColorGrid colors={colors} onChoose={(color) => change({ color })} />
          </ScrollArea>
        )}
      </Ready>
    </ScreenSafeArea>
  );
}

export default editor(EditProductColor);
