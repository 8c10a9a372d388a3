import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';

interface LoadedFieldProps {
  loading: boolean;
  failed: boolean;
  retry: () => void;
  /** The field. */
  children: ReactNode;
}

/**
 * A picker whose options come from the server: shows a spinner in the field while they load, and
 * a button to retry below it if that fails.
 */
export const LoadedField = ({ loading, failed, retry, children }: LoadedFieldProps) => (
  <View>
    {children}
    {loading && (
      <View style={styles.spinner}>
        <Loader size="small" />
      </View>
    )}
    {failed && <RetryNotice onRetry={retry} />}
  </View>
);

const styles = StyleSheet.create({
  // In the field, before its arrow.
  spinner: { position: 'absolute', top: 0, right: 44, height: 45, pointerEvents: 'none' },
});
