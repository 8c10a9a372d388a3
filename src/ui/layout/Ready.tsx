import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from './Loader';
import { RetryNotice } from './RetryNotice';

/** Something that a page has asked for. `useAnswer` gives it like this. */
export interface Expected<Answer> {
  /** Nothing until it is there. */
  answer: Answer | undefined;
  failed: boolean;
  /** Asks once more. */
  retry: () => unknown;
}

interface NotYetProps extends Pick<Expected<unknown>, 'failed' | 'retry'> {
  /** The page shows other things too: it takes some room among them, where it would else fill its parent. */
  partOfPage?: boolean;
  /** Stands there instead of the spinner, as a skeleton does. */
  waiting?: ReactNode;
}

/** A spinner, or a way to ask again. For places that have no answer to draw, as the one of an empty list. */
export function NotYet({ failed, retry, partOfPage, waiting = <Loader /> }: NotYetProps) {
  const content = failed ? <RetryNotice onRetry={retry} /> : waiting;
  return partOfPage ? <View style={styles.part}>{content}</View> : content;
}

interface ReadyProps<Answer> extends Omit<NotYetProps, 'failed' | 'retry'> {
  of: Expected<Answer>;
  children: (answer: Answer) => ReactNode;
}

/**
 * Draws what the server answered. Before that there is a spinner, or "Reintentar" when nothing came.
 *
 *     const colors = useAnswer('colors', loadColors);
 *     return <Ready of={colors}>{(all) => <ColorGrid colors={all} />}</Ready>;
 *
 * Where the store keeps the answer, that takes its place: `<Ready of={{ ...asked, answer: kept }}>`. Then what is kept
 * stays in view while it is asked for anew, and also when that fails.
 */
export function Ready<Answer>({ of: { answer, failed, retry }, children, ...rest }: ReadyProps<Answer>) {
  if (answer !== undefined) return children(answer);
  return <NotYet failed={failed} retry={retry} {...rest} />;
}

const styles = StyleSheet.create({ part: { height: 200, justifyContent: 'center' } });
