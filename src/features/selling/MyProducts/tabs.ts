import type { ComponentType } from 'react';
import type { ProductStatus } from '~/base/labels/products';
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
  /** Under title and price. */
  lines: readonly ComponentType<LineProps>[];
  /** Under the product. */
  actions?: readonly ActionName[];
  /** A tap leads to the page that buyers see. */
  opensProduct?: boolean;
}

export interface TabRow extends TabLook {
  name: MyProductsTab;
  label: string;
  /** Which products it holds; none for those with an offer, which the server lists apart. */
  statuses?: readonly ProductStatus[];
  /** Where there is nothing, the seller is asked to publish. */
  invites?: boolean;
}

export const tabs: readonly TabRow[] = [
  {
    name: 'sellingProducts',
    label: 'A la venta',
    statuses: ['STATUS_LIVE'],
    lines: [FavouritesCount, SkuAndStock, ProductStatusLabel, OfferTimeLabel],
    actions: ['offer', 'price', 'stock', 'pause', 'edit', 'delete'],
    opensProduct: true,
    invites: true,
  },
  {
    name: 'reservedProducts',
    label: 'Reservados',
    statuses: ['STATUS_RESERVED'],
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
    statuses: [
      'STATUS_PENDING_APPROVAL',
      'STATUS_PENDING_APPROVAL_EDITED',
      'STATUS_PENDING_APPROVAL_CORRECTED',
    ],
    lines: [SkuAndStock, AwaitsApproval],
    actions: ['delete'],
  },
  {
    name: 'rejectedProducts',
    label: 'Rechazados',
    statuses: ['STATUS_REJECTED'],
    lines: [SkuAndStock, Gap, ProductStatusLabel, RejectionReason],
    actions: ['edit', 'delete'],
  },
  {
    name: 'pausedProducts',
    label: 'Pausados',
    statuses: ['STATUS_PAUSED', 'STATUS_VACATION'],
    lines: [FavouritesCount, SkuAndStock, ProductStatusLabel],
    actions: ['resume', 'edit', 'delete'],
  },
  {
    name: 'soldProducts',
    label: 'Vendidos',
    statuses: ['STATUS_FINISHED'],
    lines: [ProductStatusLabel, RepublishButton],
    invites: true,
  },
];
