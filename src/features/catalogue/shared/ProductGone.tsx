import { PageNotice } from '~/ui/layout/PageNotice';
import { openProductsInBuyTab } from '~/navigation/openPage';

/** The server knows no such product: to ask again would change nothing. */
export const ProductGone = () => (
  <PageNotice
    text="Este producto ya no existe."
    action="Ver otros productos"
    onPress={() => openProductsInBuyTab({})}
  />
);
