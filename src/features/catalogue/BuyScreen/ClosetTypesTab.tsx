/*
 * Offers closets by kind, by promotion or by a search, each of which leads to the closet listing.
 * The rows come from a table that pairs what a row shows with the params it opens, so a new kind
 * needs just a new entry.
 */
import type { ClosetListingParams } from '~/base/listings';
import { useAppDispatch } from '~/state/hooks';
import { SearchBar } from '~/ui/inputs/SearchBar';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { openClosets } from '~/navigation/openPage';
import { everyPromotion, searchClosets } from './search';
import { CategoryRow } from '../shared/CategoryRow';
import { useSearchField } from '../shared/useSearchField';
import { ClosetTypeRow, type ClosetTypeRowProps } from './ClosetTypeRow';

/**
 * `opens` replaces the row's own `onPress`, which is built from it when the row is drawn.
 */
type Kind = Omit<ClosetTypeRowProps, 'onPress'> & { opens: ClosetListingParams };

/**
 * `closetType` is also the React key, so it must differ between entries. Solidary closets are
 * found through `subTypes`, the other types through `role`.
 */
const kinds: Kind[] = [
  {
    closetType: 'ROLE_PREMIUM',
    title: 'PREMIUM',
    description: 'Las mejores vendedoras!',
    opens: { role: 'ROLE_PREMIUM' },
  },
  {
    closetType: 'ROLE_CELEBRITY',
    title: 'CELEBRITIES',
    description: 'Famosas e influencers!',
    opens: { role: 'ROLE_CELEBRITY' },
  },
  {
    closetType: 'ROLE_SHOWROOM',
    title: 'SHOWROOMS',
    description: 'Diseñadoras y emprendedoras!',
    opens: { role: 'ROLE_SHOWROOM' },
  },
  {
    closetType: 'ROLE_SOLIDARY',
    title: 'SOLIDARIOS',
    description: "ONG's y vendedores solidarios",
    opens: { subTypes: 'ROLE_SOLIDARY' },
  },
  {
    closetType: 'TODAY_PROMO',
    title: 'EN PROMO HOY',
    icon: 'categories/promotions',
    opens: { promo: everyPromotion },
  },
];

export function ClosetTypesTab() {
  const dispatch = useAppDispatch();
  // The search covers all closets, whatever their kind. An empty text opens the full list.
  const field = useSearchField((text) => dispatch(searchClosets(text)));
  return (
    <>
      <SearchBar {...field} placeholder="Buscar en vestidores" />
      <ScrollArea>
        {kinds.map(({ opens, ...kind }) => (
          <ClosetTypeRow key={kind.closetType} {...kind} onPress={() => openClosets(opens)} />
        ))}
        <CategoryRow name="VER TODO" icon="chevron-right" onPress={() => openClosets()} last />
      </ScrollArea>
    </>
  );
}
