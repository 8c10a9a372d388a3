import type { Pin } from './pins';

export interface PinMapProps<Some extends Pin> {
  /** Those without a place are left out. */
  pins: readonly Some[];
  /** Pressing one shows its title, whatever else it does. */
  onPress?: (pin: Some) => void;
}
