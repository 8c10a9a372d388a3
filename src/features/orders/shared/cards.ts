import type { ReactNode } from 'react';

type Card<Found> = (props: { order: Found }) => ReactNode;

/** The cards that a detail page adds for the orders of one tab. */
export interface Cards<Found> {
  above?: Card<Found>;
  below?: Card<Found>[];
  /** Whether the buyer has a link to the chat. The seller always has it. */
  hasChat?: boolean;
}
