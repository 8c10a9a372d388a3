import { StyleSheet, View } from 'react-native';
import type { LocalityRecord, ProvinceRecord } from '~/base/records/shipping';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { PlacePicker } from './PlacePicker';
import type { Step } from './usePlaces';

interface PlaceFieldsProps {
  province: Step<ProvinceRecord>;
  locality: Step<LocalityRecord>;
}

/**
 * Province and locality side by side. If their options can't be loaded, the button to retry is below both fields,
 * because a single field is too narrow for it.
 */
export function PlaceFields({ province, locality }: PlaceFieldsProps) {
  const missing = [province, locality].filter(({ failed }) => failed);
  return (
    <View>
      <View style={styles.fields}>
        <View style={styles.field}>
          <PlacePicker title="Provincias" step={{ ...province, failed: false }} />
        </View>
        <View style={styles.field}>
          <PlacePicker title="Localidades" step={{ ...locality, failed: false }} searchInit={3} />
        </View>
      </View>
      {missing.length > 0 && <RetryNotice onRetry={() => missing.forEach(({ retry }) => retry())} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', columnGap: 12 },
  field: { flex: 1 },
});
