import { PrimaryButton, type PrimaryButtonProps } from '~/ui/buttons/PrimaryButton';
import { ThemeColors } from '~/ui/theme';
import { partnerPanelStyles } from './partnerPanelStyles';

/** The way on in the programme. */
export const YellowButton = ({ style, textStyle, ...props }: PrimaryButtonProps) => (
  <PrimaryButton
    loaderColor={ThemeColors.black}
    {...props}
    style={[partnerPanelStyles.signButton, style]}
    textStyle={[partnerPanelStyles.signButtonText, textStyle]}
  />
);
