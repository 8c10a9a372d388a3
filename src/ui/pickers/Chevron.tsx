import { Picture } from '../Picture';

interface ChevronProps {
  /** In degrees; it points down without a turn. */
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
