import { StyleSheet, View } from 'react-native';
import { Loader } from './Loader';
import { RetryNotice } from './RetryNotice';

interface NotYetProps {
  loading: boolean;
  onRetry: () => unknown;
}

/** Stands where rows will be; when they couldn't be loaded it asks for them again. */
export const NotYet = ({ loading, onRetry }: NotYetProps) => (
  <View style={styles.area}>{loading ? <Loader /> : <RetryNotice onRetry={onRetry} />}</View>
);

const styles = StyleSheet.create({ area: { height: 200, justifyContent: 'center' } });
