import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ComingSoon } from '~/ui/layout/ComingSoon';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { roads } from './roads';

export default function Placeholder() {
  const dispatch = useAppDispatch();
  const { name } = useRoute();
  return (
    <ScreenSafeArea>
      <ComingSoon title={name} />
      <View style={styles.roads}>
        {Object.entries(roads[name] ?? {}).map(([text, go]) => (
          <PrimaryButton key={text} text={text} onPress={() => dispatch(go())} />
        ))}
      </View>
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({ roads: { padding: 24, rowGap: 10 } });
