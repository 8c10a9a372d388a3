import { Platform } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import type { PinMapProps } from './PinMap.types';
import { centreOf, placed, SPAN, type Pin } from './pins';

/** A map that fills its parent, with the middle of its pins in the centre. */
export function PinMap<Some extends Pin>({ pins, onPress }: PinMapProps<Some>) {
  const shown = placed(pins);
  const centre = centreOf(shown.map(({ place }) => place));
  return (
    <MapView
      // Other pins, another place to look at; the same ones leave it where the user has moved it.
      key={`${centre.latitude} ${centre.longitude}`}
      // On iPhones Google's map would need a key and a library of its own.
      provider={Platform.OS === 'android' ? PROVIDER_GOOGLE : undefined}
      initialRegion={{ ...centre, ...SPAN }}
      loadingEnabled
      style={{ flex: 1 }}
    >
      {shown.map(({ pin, place }, i) => (
        <Marker
          key={i}
          coordinate={place}
          title={pin.title}
          image={require('../assets/app/map-pin.png')}
          // Apple's map puts the middle of the picture there, Google's its lower edge.
          centerOffset={{ x: 0, y: -20 }}
          onPress={() => onPress?.(pin)}
        />
      ))}
    </MapView>
  );
}
