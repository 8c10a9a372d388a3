import { PrimaryButton, type PrimaryButtonProps } from '~/ui/buttons/PrimaryButton';
import { ThemeColors } from '~/ui/theme';
import { partnerPanelStyles } from './partnerPanelStyles';

/** The button for the next step on the programme's pages. */
export const YellowButton = ({ style, textStyle, ...props }: PrimaryButtonProps) => (
  <PrimaryButton
    loaderColor={ThemeColors.black}
    {...props}
    style={[partnerPanelStyles.signButton, style]}
    textStyle={[partnerPanelStyles.signButtonText, textStyle]}
  />
);
