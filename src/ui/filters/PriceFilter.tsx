import { memo, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { TextField } from '../inputs/TextField';
import { filterSectionStyles as look } from './filterSectionStyles';
import { FilterSection } from './FilterSection';

const bounds = { minPrice: 'Mínimo', maxPrice: 'Máximo' } as const;
export type PriceBound = keyof typeof bounds;

interface PriceFilterProps extends Record<PriceBound, string> {
  onChange: (bound: PriceBound, text: string) => unknown;
  /** Called when the user has left one of the two fields. */
  onEndEditing: () => unknown;
  /** Called when the user has left both fields. */
  onLeave?: () => unknown;
}

/** How long the focus takes at most from one field to the other, in milliseconds. */
const STEP = 100;

export const PriceFilter = memo(function PriceFilter(props: PriceFilterProps) {
  const { onChange, onEndEditing, onLeave, ...texts } = props;
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stay = () => clearTimeout(leaving.current);
  useEffect(() => stay, []);
  const end = () => {
    onEndEditing();
    leaving.current = setTimeout(() => onLeave?.(), STEP);
  };
  return (
    <FilterSection title="Precio:">
      <View style={look.priceFilter}>
        {(Object.keys(bounds) as PriceBound[]).map((bound) => (
          <TextField
            key={bound}
            accessibilityLabel={`Precio ${bounds[bound].toLowerCase()}`}
            placeholder={bounds[bound]}
            keyboardType="numeric"
            value={texts[bound]}
            onChangeText={(text) => onChange(bound, text)}
            onFocus={stay}
            onEndEditing={end}
            style={look.textInput}
          />
        ))}
      </View>
    </FilterSection>
  );
});
