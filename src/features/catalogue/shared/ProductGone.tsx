import { PageNotice } from '~/ui/layout/PageNotice';
import { openProductsInBuyTab } from '~/navigation/openPage';

/** For a product that doesn't exist on the server. There is no button to retry, because that wouldn't help. */
export const ProductGone = () => (
  <PageNotice
    text="Este producto ya no existe."
    action="Ver otros productos"
    onPress={() => openProductsInBuyTab({})}
  />
);
