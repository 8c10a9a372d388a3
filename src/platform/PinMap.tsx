import { Platform } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import type { PinMapProps } from './PinMap.types';
import { centreOf, placed, SPAN, type Pin } from './pins';

/** A map that fills its parent, centred on its pins. */
export function PinMap<Some extends Pin>({ pins, onPress }: PinMapProps<Some>) {
  const shown = placed(pins);
  const centre = centreOf(shown.map(({ place }) => place));
  return (
    <MapView
      // `initialRegion` is read only once, so other pins need a new map. With the same pins the map stays where the
      // user has moved it.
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
          // Apple's map puts the middle of the picture on the place, Google's map its lower edge.
          centerOffset={{ x: 0, y: -20 }}
          onPress={() => onPress?.(pin)}
        />
      ))}
    </MapView>
  );
}
