/*
 * Draws labelled spinners, one that fills the space of its parent and one for the end of a list.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ThemeColors } from '../theme';

interface LoaderProps {
  color?: string;
  size?: 'small' | 'large';
}

/** Fills its parent, with the spinner in the middle. */
export const Loader = ({ color = 'grey', size = 'large' }: LoaderProps) => (
  <View style={styles.area}>
    <ActivityIndicator accessibilityLabel="Cargando" color={color} size={size} />
  </View>
);

interface ListFooterLoaderProps {
  loading?: boolean;
  size?: 'small' | 'large';
}

/**
 * It stays mounted when nothing loads: `animating` stops the spinner, and `aria-hidden` keeps
 * screen readers from finding "Cargando más" there.
 */
export const ListFooterLoader = ({ loading = false, size = 'large' }: ListFooterLoaderProps) => (
  <ActivityIndicator
    accessibilityLabel="Cargando más"
    aria-hidden={!loading}
    animating={loading}
    color={ThemeColors.darkGrey}
    size={size}
  />
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
