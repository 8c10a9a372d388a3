import { StyleSheet } from 'react-native';
import { PrimaryButton, type PrimaryButtonProps } from '~/ui/buttons/PrimaryButton';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { sellFlowStyles } from '~/ui/theme';

/** Nobody has to answer. */
export const SkipLink = ({ onPress }: { onPress: () => unknown }) => (
  <UnderlinedLinkButton text="Continuar sin completar" onPress={onPress} style={styles.link} />
);

interface OnwardButtonProps extends Pick<PrimaryButtonProps, 'disabled' | 'loading' | 'onPress'> {
  text?: string;
}

/** Stands below what a step asks. */
export const OnwardButton = ({ text = 'CONTINUAR', ...props }: OnwardButtonProps) => (
  <PrimaryButton text={text} {...props} style={[sellFlowStyles.button, styles.button]} />
);

interface OnwardProps {
  /** There is something to go on with. */
  isFilled: boolean;
  loading?: boolean;
  onContinue: () => unknown;
  onSkip: () => unknown;
}

/** The foot of a step: it can be left with an answer, or without one. */
export const Onward = ({ isFilled, loading, onContinue, onSkip }: OnwardProps) =>
  isFilled ? <OnwardButton loading={loading} onPress={onContinue} /> : <SkipLink onPress={onSkip} />;

const styles = StyleSheet.create({
  link: { alignSelf: 'center', marginVertical: 9 },
  button: { marginTop: 10 },
});
