import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, type PrimaryButtonProps } from '~/ui/buttons/PrimaryButton';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { Loader } from '~/ui/layout/Loader';
import { sellFlowStyles } from '~/ui/theme';
import { FormPage } from './FormPage';

interface RecoveryPageProps {
  heading?: string;
  /** A request of the page runs. */
  loading: boolean;
  /** Called for a touch beside fields and buttons. It also has to hide the keyboard, as the page no longer does. */
  onTouchBeside?: () => void;
  dialogs?: ReactNode;
  children: ReactNode;
}

/**
 * A page on the way to a new password. While a request runs, the spinner hides its content, which stays mounted so
 * that the fields keep their texts.
 */
export function RecoveryPage({ heading, loading, onTouchBeside, dialogs, children }: RecoveryPageProps) {
  return (
    <>
      <View style={loading ? styles.hidden : styles.page}>
        <FormPage style={styles.bare}>
          <View
            onStartShouldSetResponder={() => onTouchBeside !== undefined}
            onResponderRelease={onTouchBeside}
            style={styles.ground}
          >
            {!!heading && <InfoHeaderBanner title={heading} height={110} titleStyle={styles.heading} />}
            <View style={styles.fields}>{children}</View>
          </View>
        </FormPage>
      </View>
      {loading && <Loader />}
      {dialogs}
    </>
  );
}

/** As wide as the fields above it. */
export const RecoveryButton = (props: Pick<PrimaryButtonProps, 'text' | 'onPress' | 'disabled'>) => (
  <PrimaryButton {...props} style={[sellFlowStyles.button, styles.button]} />
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  hidden: { display: 'none' },
  bare: { paddingHorizontal: 0, paddingVertical: 0 },
  ground: { flexGrow: 1 },
  // Small enough that the longest heading doesn't wrap.
  heading: { top: 0, fontSize: 16 },
  fields: { padding: 24 },
  button: { width: '100%', marginTop: 24 },
});
