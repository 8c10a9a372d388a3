import { navigate } from '~/navigation/navigation';
import { getColors } from '~/state/colors/creators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { setColor } from '~/state/sell/creators';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ColorGrid } from '../shared/ColorGrid';
import { Ready } from '../shared/Ready';
import { step } from '../shared/step';

function ColorSelection() {
  useHeader({ title: 'Elegi el color principal' });
  const dispatch = useAppDispatch();
  const { colors, status } = useAppSelector((state) => state.colors);
  return (
    <ScreenSafeArea>
      <Ready
        of={{
          answer: colors.length > 0 ? colors : undefined,
          failed: status !== getColors.requested.type,
          retry: () => void dispatch(getColors()),
        }}
      >
        {(all) => (
          <ScrollArea>
            <ColorGrid
              colors={all}
              onChoose={(color) => {
                dispatch(setColor(color));
                navigate('WriteDescription');
              }}
            />
          </ScrollArea>
        )}
      </Ready>
    </ScreenSafeArea>
  );
}

export default step(ColorSelection, 'selectedSubSubCategory');
