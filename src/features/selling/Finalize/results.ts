import { terms } from '~/base/terms';
import type { MyProductsTab } from '~/state/profile/tabs';
import type { PictureName } from '~/ui/Picture';

interface Result {
  /** The gradient in the background, from top to bottom. */
  colours: [string, string, ...string[]];
  picture: PictureName;
  heading: string;
  text: string;
  more: string;
  /** The tab of "Mis Productos" that has the new product. */
  tab: MyProductsTab;
  /** Shows a button to share the link of the product. */
  isPublished: boolean;
}

const published = {
  text: 'Tu producto\nya está publicado!',
  more: 'Vendé más rápido!\nCompartí tus productos:',
  isPublished: true,
};

/** The content of the page for each kind of seller. */
export const results = {
  premium: {
    ...published,
    colours: ['rgb(250,172,168)', 'rgb(190,109,247)'],
    picture: 'Premium',
    tab: 'sellingProducts',
    heading: 'BENEFICIO PREMIUM:',
  },
  showroom: {
    ...published,
    colours: ['rgb(176,202,251)', 'rgb(175,226,188)'],
    picture: 'Showroom',
    tab: 'pendingProducts',
    heading: 'BENEFICIO SHOWROOM:',
  },
  plain: {
    colours: ['rgb(247,167,101)', 'rgb(242,164,168)', 'rgb(235,212,143)'],
    picture: 'smile',
    tab: 'pendingProducts',
    heading: 'FELICITACIONES',
    text: 'Recibimos\ntu producto!',
    more: `En revisión:\nEn las siguientes ${terms.hoursToApprove} hrs hábiles lo vamos a aprobar y publicar en tu vestidor.`,
    isPublished: false,
  },
} satisfies Record<string, Result>;
