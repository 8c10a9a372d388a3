/*
 * Shows one size question at a time as a grid of circles. `useSizeSteps` holds the position and
 * the choices; this page takes its present step, picks the matching sizes out of the loaded answer
 * and hands each tap back by id. The header arrow and the system back action share `previous`, so
 * both move one step back.
 */
import { StyleSheet, View } from 'react-native';
import { sizesFor } from '~/base/profileChoices';
import { profileOptions } from '~/blocks/closets/profileOptions';
import { SizeCircle } from '~/blocks/ownProfile/SizeCircle';
import { useAnswer } from '~/blocks/useAnswer';
import { useBack } from '~/platform/back';
import { useHeader } from '~/ui/header/useHeader';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { NotYet } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofBoldText } from '~/ui/text';
import { responsiveWidth, ThemeColors, windowSize } from '~/ui/theme';
import { SkipLink } from '../shared/Onward';
import { useSizeSteps } from './useSizeSteps';

const CIRCLE = responsiveWidth(22);
const isWide = Math.round(windowSize.windowWidth) > 320;
/** With more sizes than this there are four columns. */
const MANY = 9;

/** Asks for the user's sizes, one after the other. */
export default function SelectSize() {
  const { step, pick, skip, finish, previous } = useSizeSteps();
  useHeader({ title: 'Qué talle sos?', back: previous });
  useBack(previous);
  const { answer: sizes, ...asked } = useAnswer('sizes', profileOptions.sizes);
  // There is no step when none of the liked categories has sizes; the hook then replaces this
  // page. The return has to stay below the hooks, which must run on each render.
  if (!step) return null;

  const sizesHere = sizes && sizesFor(step, sizes);
  // Nine sizes still give three columns, ten give four on a wide screen. In units of
  // `responsiveWidth` the grid is 3 * 22 + 2 * 4 = 74 or 4 * 22 + 3 * 2 = 94 wide.
  const columns = isWide && sizesHere && sizesHere.length > MANY ? 4 : 3;
  const gap = columns === 4 ? responsiveWidth(2) : responsiveWidth(4);
  // The key on the scroll area makes each step start at the top. Without sizes the link leaves all
  // the steps at once, and its arrow function keeps press arguments out of `finish`.
  return (
    <ScreenSafeArea>
      <InfoHeaderBanner
        height={90}
        title={'Seleccioná tu talle así personalizamos\ntu perfil:'}
        titleStyle={styles.band}
      />
      <ZofBoldText fontSize={18} accessibilityRole="header" style={styles.title}>
        {step.title}
      </ZofBoldText>
      {sizesHere ? (
        <ScrollArea key={step.key} contentContainerStyle={styles.area}>
          <View style={[styles.grid, { gap, width: columns * CIRCLE + (columns - 1) * gap }]}>
            {sizesHere.map(({ id, name }) => (
              <SizeCircle key={id} name={name} width={CIRCLE} onPress={() => pick(id)} />
            ))}
          </View>
        </ScrollArea>
      ) : (
        <View style={styles.waiting}>
          <NotYet {...asked} partOfPage />
        </View>
      )}
      <SkipLink onPress={sizesHere ? skip : () => finish()} />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  band: { fontSize: 17 },
  title: { marginVertical: 20, textAlign: 'center', color: ThemeColors.zofRed },
  area: { alignItems: 'center', paddingBottom: 20 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  waiting: { flex: 1 },
});
