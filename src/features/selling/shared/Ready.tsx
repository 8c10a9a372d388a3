import type { ReactNode } from 'react';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';

export interface ReadyProps<Answer> {
  of: { answer: Answer | undefined; failed: boolean; retry?: () => void };
  children: (answer: Answer) => ReactNode;
}

/** Draws what the server answered; before that a spinner, or a way to ask again. */
export function Ready<Answer>({ of: { answer, failed, retry }, children }: ReadyProps<Answer>) {
  if (answer !== undefined) return children(answer);
  return failed ? <RetryNotice onRetry={() => retry?.()} /> : <Loader />;
}
