import { PageNotice } from '~/ui/layout/PageNotice';
import { openShop } from '~/ui/openPage';

/** The server knows no such product: to ask again would change nothing. */
export const ProductGone = () => (
  <PageNotice text="Este producto ya no existe." action="Ver otros productos" onPress={() => openShop({})} />
);
