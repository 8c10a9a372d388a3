import { memo } from 'react';
import { View } from 'react-native';
import { TextField } from '../inputs/TextField';
import { filterSectionStyles as look } from './filterSectionStyles';
import { Section } from './Section';

const bounds = { minPrice: 'Mínimo', maxPrice: 'Máximo' } as const;
export type PriceBound = keyof typeof bounds;

interface PriceFilterProps extends Record<PriceBound, string> {
  onChange: (bound: PriceBound, text: string) => unknown;
  onEndEditing: () => unknown;
}

export const PriceFilter = memo(function PriceFilter({ onChange, onEndEditing, ...texts }: PriceFilterProps) {
  return (
    <Section title="Precio:">
      <View style={look.priceFilter}>
        {(Object.keys(bounds) as PriceBound[]).map((bound) => (
          <TextField
            key={bound}
            accessibilityLabel={`Precio ${bounds[bound].toLowerCase()}`}
            placeholder={bounds[bound]}
            keyboardType="numeric"
            value={texts[bound]}
            onChangeText={(text) => onChange(bound, text)}
            onEndEditing={() => void onEndEditing()}
            style={look.textInput}
          />
        ))}
      </View>
    </Section>
  );
});
