import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from './Loader';
import { RetryNotice } from './RetryNotice';

/** The state of a request, as `useAnswer` returns it. */
export interface Expected<Answer> {
  /** Undefined until the response has arrived. */
  answer: Answer | undefined;
  failed: boolean;
  /** Sends the request again. */
  retry: () => unknown;
}

interface NotYetProps extends Pick<Expected<unknown>, 'failed' | 'retry'> {
  /** For a part of a page: has a fixed height, instead of filling its parent. */
  partOfPage?: boolean;
  /** Shown instead of the spinner, for example a skeleton. */
  waiting?: ReactNode;
}

/** A spinner, or "Reintentar" if the request has failed. Use `Ready` where there is a response to render. */
export function NotYet({ failed, retry, partOfPage, waiting = <Loader /> }: NotYetProps) {
  const content = failed ? <RetryNotice onRetry={retry} /> : waiting;
  return partOfPage ? <View style={styles.part}>{content}</View> : content;
}

interface ReadyProps<Answer> extends Omit<NotYetProps, 'failed' | 'retry'> {
  of: Expected<Answer>;
  children: (answer: Answer) => ReactNode;
}

/**
 * Renders the response to a request. Until it arrives there is a spinner, and after a failure "Reintentar".
 *
 *     const colors = useAnswer('colors', loadColors);
 *     return <Ready of={colors}>{(all) => <ColorGrid colors={all} />}</Ready>;
 *
 * If the store keeps the response, pass the stored value instead: `<Ready of={{ ...asked, answer: stored }}>`. Then the
 * stored value stays visible while it is requested again, and also if that fails.
 */
export function Ready<Answer>({ of: { answer, failed, retry }, children, ...rest }: ReadyProps<Answer>) {
  if (answer !== undefined) return children(answer);
  return <NotYet failed={failed} retry={retry} {...rest} />;
}

const styles = StyleSheet.create({ part: { height: 200, justifyContent: 'center' } });
