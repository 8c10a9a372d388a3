import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { fontFamily } from './fonts.web';
import type { PinMapProps } from './PinMap.types';
import { centreOf, placed, SPAN, type Pin } from './pins';

/**
 * How many degrees the map shows: at least `least`, and enough for all pins, because the user can't move the map.
 * `distances` are the distances of the pins from the centre.
 */
const extent = (distances: number[], least: number): number =>
  Math.max(least, ...distances.map((distance) => 2.5 * Math.abs(distance)));

/** A drawing with the pins in their places, because in a browser a real map would need an external service. */
export function PinMap<Some extends Pin>({ pins, onPress }: PinMapProps<Some>) {
  const [pressed, setPressed] = useState<Some>();
  const shown = placed(pins);
  const centre = centreOf(shown.map(({ place }) => place));
  const north = shown.map(({ place }) => place.latitude - centre.latitude);
  const east = shown.map(({ place }) => place.longitude - centre.longitude);
  const height = extent(north, SPAN.latitudeDelta);
  const width = extent(east, SPAN.longitudeDelta);

  const press = (pin: Some) => {
    setPressed(pin);
    onPress?.(pin);
  };
  return (
    <View style={styles.field}>
      {shown.map(({ pin }, i) => (
        <Pressable
          key={i}
          accessibilityRole="button"
          accessibilityLabel={pin.title}
          onPress={() => press(pin)}
          style={[
            styles.pin,
            { top: `${50 - (north[i]! / height) * 100}%`, left: `${50 + (east[i]! / width) * 100}%` },
          ]}
        >
          <Image source={require('../assets/app/map-pin.png')} style={styles.picture} />
        </Pressable>
      ))}
      {pressed && <Text style={styles.title}>{pressed.title}</Text>}
    </View>
  );
}

const street = 'rgba(255,255,255,0.9) 0 6px, transparent 6px 90px';
const styles = StyleSheet.create({
  field: {
    flex: 1,
    overflow: 'hidden',
    backgroundColor: 'rgb(226,232,220)',
    backgroundImage: `repeating-linear-gradient(20deg, ${street}), repeating-linear-gradient(110deg, ${street})`,
  } as ViewStyle,
  // The tip of the pin, at its lower edge, points to the place.
  pin: {
    position: 'absolute',
    width: 44,
    height: 44,
    marginTop: -44,
    marginLeft: -22,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  picture: { width: 32, height: 40 },
  title: {
    position: 'absolute',
    bottom: 12,
    alignSelf: 'center',
    maxWidth: '90%',
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: 'white',
    fontFamily: fontFamily('Montserrat-Regular'),
    fontSize: 14,
  },
});
