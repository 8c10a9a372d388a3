/*
 * Shows favourite brands as chips, taking them from the first source that has some. Brands in the
 * record already have names and are shown as they are. Stored interests are only ids, so the brand
 * options are loaded to find their names.
 */
import { storedIds } from '~/base/profileChoices';
import type { UserRecord } from '~/base/records/account';
import { profileOptions } from '~/blocks/closets/profileOptions';
import { useAnswer } from '~/blocks/useAnswer';
import { Names, AboutPanel } from './AboutPanel';

interface FavouriteBrandsPanelProps {
  /** The brands in the user's record. If it has none, the brands among her stored interests are shown. */
  brands?: UserRecord['brands'] | null;
  closet: UserRecord;
  onEdit?: () => unknown;
}

export function FavouriteBrandsPanel({ brands, closet, onEdit }: FavouriteBrandsPanelProps) {
  // Stays empty when the record has brands, which also keeps the key below undefined, so that the
  // options aren't loaded without need.
  const chosen = brands?.length ? [] : storedIds(closet.user_profiles ?? [], 'Brand');
  const { answer: all = [], loading } = useAnswer(chosen.length > 0 || undefined, profileOptions.brands);
  // Ids are compared as text, because the stored ones are strings. The chips keep the order of the
  // stored ids, and an id without a matching option is left out.
  const found = brands?.length
    ? brands
    : chosen.flatMap((id) => all.find((one) => String(one.id) === id) ?? []);
  return (
    <AboutPanel title="Mis marcas favoritas:" onEdit={onEdit}>
      <Names names={found.map(({ name }) => name)} none={loading ? '' : 'Sin marcas seleccionadas'} />
    </AboutPanel>
  );
}
