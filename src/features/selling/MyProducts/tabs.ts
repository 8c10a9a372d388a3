import type { ComponentType } from 'react';
import type { ProductStatus } from '~/base/labels/products';
import { tabStatuses } from '~/state/auth/productTotals';
import type { MyProductsTab } from '~/state/profile/tabs';
import type { ActionName } from './row/actions';
import {
  AwaitsApproval,
  FavouritesCount,
  Gap,
  OfferTimeLabel,
  ProductStatusLabel,
  RejectionReason,
  RepublishButton,
  SkuAndStock,
  type LineProps,
} from './row/lines';

/** How the rows of a tab look. */
export interface TabLook {
  /** The lines below the title and the price. */
  lines: readonly ComponentType<LineProps>[];
  /** The buttons below the product. */
  actions?: readonly ActionName[];
  /** Pressing the product opens the offer that waits for an answer, or else its page, as buyers see it. */
  opensProduct?: boolean;
}

export interface TabRow extends TabLook {
  name: MyProductsTab;
  label: string;
  /**
   * The status of the products in this tab. Undefined for products with an offer, for which the server has another
   * request.
   */
  statuses?: readonly ProductStatus[];
  /** An empty tab has a button to publish a product. */
  invites?: boolean;
}

export const tabs: readonly TabRow[] = [
  {
    name: 'sellingProducts',
    label: 'A la venta',
    statuses: tabStatuses.sellingProducts,
    lines: [FavouritesCount, SkuAndStock, ProductStatusLabel, OfferTimeLabel],
    actions: ['offer', 'price', 'stock', 'pause', 'edit', 'delete'],
    opensProduct: true,
    invites: true,
  },
  {
    name: 'reservedProducts',
    label: 'Reservados',
    statuses: tabStatuses.reservedProducts,
    lines: [ProductStatusLabel, SkuAndStock],
    opensProduct: true,
  },
  {
    name: 'saleProducts',
    label: 'Con Oferta',
    lines: [FavouritesCount, ProductStatusLabel, SkuAndStock, OfferTimeLabel],
    actions: ['offer', 'pause', 'edit', 'delete'],
    opensProduct: true,
  },
  {
    name: 'pendingProducts',
    label: 'Pendientes',
    statuses: tabStatuses.pendingProducts,
    lines: [SkuAndStock, AwaitsApproval],
    actions: ['delete'],
  },
  {
    name: 'rejectedProducts',
    label: 'Rechazados',
    statuses: tabStatuses.rejectedProducts,
    lines: [SkuAndStock, Gap, ProductStatusLabel, RejectionReason],
    actions: ['edit', 'delete'],
  },
  {
    name: 'pausedProducts',
    label: 'Pausados',
    statuses: tabStatuses.pausedProducts,
    lines: [FavouritesCount, SkuAndStock, ProductStatusLabel],
    actions: ['resume', 'edit', 'delete'],
  },
  {
    name: 'soldProducts',
    label: 'Vendidos',
    statuses: tabStatuses.soldProducts,
    lines: [ProductStatusLabel, RepublishButton],
    invites: true,
  },
];
