import { FormField } from '~/ui/inputs/FormField';
import { InfoButton } from './InfoButton';

interface SkuFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  disabled?: boolean;
}

export const SKU_NOTE =
  'El SKU es un código de referencia del producto. Incluí solo caracteres alfanuméricos o guiones.';

export const SkuField = (props: SkuFieldProps) => (
  <FormField
    {...props}
    label="Sku"
    placeholder="Opcional"
    autoCorrect={false}
    control={<InfoButton label="el SKU" message={SKU_NOTE} />}
  />
);
