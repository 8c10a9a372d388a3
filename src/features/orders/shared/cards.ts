import type { ReactNode } from 'react';

type Card<Found> = (props: { order: Found }) => ReactNode;

/** What a page shows around an order while it stands on one tab. */
export interface Cards<Found> {
  above?: Card<Found>;
  below?: Card<Found>[];
  /** A seller always has it. */
  hasChat?: boolean;
}
