import { navigate } from '~/navigation/navigation';
import type { SellingRoutes } from '~/navigation/selling';
import { IconButton } from '~/ui/buttons/IconButton';

/** The routes of the pages that edit one field of a product. */
export type FieldEditor = Exclude<Extract<keyof SellingRoutes, `EditProduct${string}`>, 'EditProduct'>;

export const EditButton = ({ label, to }: { label: string; to: FieldEditor }) => (
  <IconButton small icon="edit" accessibilityLabel={`Editar ${label}`} onPress={() => navigate(to)} />
);
