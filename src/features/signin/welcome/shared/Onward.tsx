import { StyleSheet } from 'react-native';
import { PrimaryButton, type PrimaryButtonProps } from '~/ui/buttons/PrimaryButton';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { sellFlowStyles } from '~/ui/theme';

/** Skips the present step. */
export const SkipLink = ({ onPress }: { onPress: () => unknown }) => (
  <UnderlinedLinkButton text="Continuar sin completar" onPress={onPress} style={styles.link} />
);

interface OnwardButtonProps extends Pick<PrimaryButtonProps, 'disabled' | 'loading' | 'onPress'> {
  text?: string;
}

export const OnwardButton = ({ text = 'CONTINUAR', ...props }: OnwardButtonProps) => (
  <PrimaryButton text={text} {...props} style={[sellFlowStyles.button, styles.button]} />
);

interface OnwardProps {
  /** The user has chosen something in this step. */
  isFilled: boolean;
  loading?: boolean;
  onContinue: () => unknown;
  onSkip: () => unknown;
}

/** The foot of a step: a button to continue, or a link to skip the step while nothing is chosen. */
export const Onward = ({ isFilled, loading, onContinue, onSkip }: OnwardProps) =>
  isFilled ? <OnwardButton loading={loading} onPress={onContinue} /> : <SkipLink onPress={onSkip} />;

const styles = StyleSheet.create({
  link: { alignSelf: 'center', marginVertical: 9 },
  button: { marginTop: 10 },
});
