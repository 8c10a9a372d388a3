import type { Pin } from './pins';

export interface PinMapProps<Some extends Pin> {
  /** Pins without valid coordinates are left out. */
  pins: readonly Some[];
  /** Pressing a pin also shows its title. */
  onPress?: (pin: Some) => void;
}
