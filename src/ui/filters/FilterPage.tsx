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
  /** The list below is being searched again. */
  loading: boolean;
  onClear: () => unknown;
  onApply: () => unknown;
  children: ReactNode;
}

/** A filter screen: its sections scroll under the two buttons, which stay in sight. */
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
        {/* Sections grow and shrink with each answer: what is in sight stays where it is. */}
        <ScrollArea maintainVisibleContentPosition={{ minIndexForVisible: 0 }}>{children}</ScrollArea>
        {loading && <SlowAnswer />}
      </View>
    </ScreenSafeArea>
  );
}

/** A quick answer comes before it could be seen: at each touch it would flash. */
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
