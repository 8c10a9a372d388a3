/*
 * Fills the screen until the app can be used, with a greeting by name if the store holds a
 * username, and the slogan otherwise.
 */
import { View } from 'react-native';
import { useAppSelector } from '../state/hooks';
import { ZofMediumText, ZofText } from '../ui/text';

/** Stands where the tab bar will be. */
export function Start() {
  const username = useAppSelector(({ auth }) => auth.username);
  return (
    <View style={{ flex: 1, justifyContent: 'center', alignItems: 'center', gap: 8 }}>
      <ZofMediumText fontSize={22}>zof</ZofMediumText>
      <ZofText fontSize={15}>{username ? `Hola, ${username}` : 'Ropa con historia'}</ZofText>
    </View>
  );
}
