/** A coordinate as the server sends it. A text may contain more than the number, for example "°". */
type Degrees = string | number | null | undefined;

export interface Pin {
  title: string;
  latitude?: Degrees;
  longitude?: Degrees;
}

interface Coordinates {
  latitude: number;
  longitude: number;
}

const numberIn = (degrees: Degrees): number => parseFloat(String(degrees ?? '').replace(/[^\d.+-]/g, ''));

/** The pins with valid coordinates, each with its place. The map fails on any others. */
export const placed = <Some extends Pin>(pins: readonly Some[]): { pin: Some; place: Coordinates }[] =>
  pins
    .map((pin) => ({
      pin,
      place: { latitude: numberIn(pin.latitude), longitude: numberIn(pin.longitude) },
    }))
    .filter(({ place }) => Math.abs(place.latitude) <= 90 && Math.abs(place.longitude) <= 180);

const mean = (numbers: number[]): number =>
  numbers.reduce((sum, each) => sum + each, 0) / (numbers.length || 1);

/** What the map shows at first, in degrees: a part of a town, about eight kilometres. */
export const SPAN = { latitudeDelta: 0.0743, longitudeDelta: 0.0734 };
export const centreOf = (places: readonly Coordinates[]): Coordinates => ({
  latitude: mean(places.map(({ latitude }) => latitude)),
  longitude: mean(places.map(({ longitude }) => longitude)),
});
