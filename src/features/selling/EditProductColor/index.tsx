import { useAnswer } from '~/blocks/useAnswer';
import { catalogService } from '~/state/category/service';
import { ask } from '~/state/core/ask';
import { list } from '~/state/core/body';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ColorGrid } from '../shared/ColorGrid';
import { editor, type EditorProps } from '../shared/editor';
import { Ready } from '../shared/Ready';

function EditProductColor({ change }: EditorProps) {
  useHeader({ title: 'Editar color principal' });
  const colors = useAnswer(
    'colors',
    async () => (await ask(catalogService.getColors, (body) => list(body, 'name', 'hex'))).body,
  );
  return (
    <ScreenSafeArea>
      <Ready of={colors}>{(all) => <ColorGrid colors={all} onChoose={(color) => change({ color })} />}</Ready>
    </ScreenSafeArea>
  );
}

export default editor(EditProductColor);
