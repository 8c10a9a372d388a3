import { StyleSheet, View } from 'react-native';
import { TextLinkButton } from '../../../ui/buttons/TextLinkButton';
import { Loader } from '../../../ui/layout/Loader';

interface NotYetProps {
  loading: boolean;
  onRetry: () => unknown;
}

/** Stands where rows will be; when they couldn't be loaded it asks for them again. */
export const NotYet = ({ loading, onRetry }: NotYetProps) => (
  <View style={styles.area}>
    {loading ? <Loader /> : <TextLinkButton text="Reintentar" onPress={onRetry} />}
  </View>
);

const styles = StyleSheet.create({ area: { height: 200, justifyContent: 'center' } });
