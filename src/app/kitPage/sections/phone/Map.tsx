/*
 * Shows a map with pins and tells below it which one was pressed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PinMap } from '~/platform/PinMap';
import { ZofText } from '~/ui/text';

/**
 * Coordinates come in mixed forms on purpose of the sample: clean strings, a string with spaces
 * and a degree sign, numbers, and one branch with no place.
 */
const branches = [
  { id: 1, title: 'Sucursal Palermo', latitude: '-34.5889', longitude: '-58.4306' },
  {
    id: 2,
    title: 'Sucursal Villa Crespo, a la vuelta de la estación',
    latitude: ' -34.5991° ',
    longitude: -58.4386,
  },
  { id: 3, title: 'Sucursal Recoleta', latitude: -34.5875, longitude: -58.3974 },
  { id: 4, title: 'Sucursal sin lugar', latitude: '', longitude: null },
];

/**
 * Within this module the name hides JavaScript's built-in Map.
 */
export function Map() {
  const [pressed, setPressed] = useState<number>();
  return (
    <>
      <View style={{ height: 300 }}>
        <PinMap pins={branches} onPress={({ id }) => setPressed(id)} />
      </View>
      <ZofText>{pressed === undefined ? 'Tocá una sucursal' : `Tocaste la ${pressed}`}</ZofText>
    </>
  );
}
