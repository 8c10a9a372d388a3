import { Picture } from '../Picture';

interface ChevronProps {
  /** The rotation in degrees. At 0 the chevron points down. */
  turn?: number;
  color?: string;
}

export const Chevron = ({ turn = 0, color }: ChevronProps) => (
  <Picture
    name="chevron/chevron-downList"
    size={20}
    tint={color}
    style={{ transform: [{ rotate: `${turn}deg` }] }}
  />
);
