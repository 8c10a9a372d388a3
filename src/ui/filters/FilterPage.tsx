import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { useHeader } from '../header/useHeader';
import { Loader } from '../layout/Loader';
import { ScreenSafeArea } from '../layout/ScreenSafeArea';
import { ScrollArea } from '../list/ScrollArea';
import { FilterButton } from '../pickers/FilterButton';
import { ThemeColors } from '../theme';

interface FilterPageProps {
  /** The products or closets are being searched again with the changed filter. */
  loading: boolean;
  onClear: () => unknown;
  onApply: () => unknown;
  children: ReactNode;
}

/** The frame of a filter screen: the sections scroll, the two buttons above them stay visible. */
export function FilterPage({ loading, onClear, onApply, children }: FilterPageProps) {
  useHeader({ title: 'Filtrar por:' });
  return (
    <ScreenSafeArea style={styles.page}>
      <View style={styles.top}>
        <View style={styles.half}>
          <FilterButton title="Limpiar filtros" icon="trash" onPress={onClear} />
        </View>
        <View style={styles.half}>
          <PrimaryButton
            text="Aplicar filtros"
            onPress={onApply}
            style={styles.apply}
            textStyle={styles.text}
          />
        </View>
      </View>
      <View style={styles.sections}>
        {/* Each response can change the height of the sections. This keeps the visible ones in their place. */}
        <ScrollArea maintainVisibleContentPosition={{ minIndexForVisible: 0 }}>{children}</ScrollArea>
        {loading && <SlowAnswer />}
      </View>
    </ScreenSafeArea>
  );
}

/** Shows the spinner only after half a second, because it would flash at each press if the response is quick. */
function SlowAnswer() {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), 500);
    return () => clearTimeout(timer);
  }, []);
  return (
    isSlow && (
      <View style={styles.layer}>
        <Loader />
      </View>
    )
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.backgroundColor },
  top: { flexDirection: 'row', columnGap: 10, padding: 10 },
  half: { flex: 1 },
  apply: { height: 45, borderRadius: 20 },
  text: { fontSize: 15 },
  sections: { flex: 1 },
  layer: { position: 'absolute', inset: 0, backgroundColor: 'rgba(255,255,255,0.8)' },
});
