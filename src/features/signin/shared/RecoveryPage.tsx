import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '~/state/hooks';
import { PrimaryButton, type PrimaryButtonProps } from '~/ui/buttons/PrimaryButton';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { Loader } from '~/ui/layout/Loader';
import { sellFlowStyles } from '~/ui/theme';
import { FormPage } from './FormPage';

interface RecoveryPageProps {
  heading?: string;
  /** A touch beside fields and buttons. It has to hide the keyboard too. */
  onTouchBeside?: () => void;
  dialogs?: ReactNode;
  children: ReactNode;
}

/** A step on the way to a new password. It makes room for the spinner while a request runs, and keeps what was typed. */
export function RecoveryPage({ heading, onTouchBeside, dialogs, children }: RecoveryPageProps) {
  const loading = useAppSelector(({ auth }) => auth.loading);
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
  // The longest one needs no more lines than it has.
  heading: { top: 0, fontSize: 16 },
  fields: { padding: 24 },
  button: { width: '100%', marginTop: 24 },
});
