import { OutlineButton, type OutlineButtonProps } from '~/ui/buttons/OutlineButton';
import { ThemeColors } from '~/ui/theme';

const cream = { minWidth: 0, borderWidth: 0, backgroundColor: ThemeColors.cream };

/** The button for offers and questions. It is paler than the buttons with which the user buys. */
export const TalkButton = (props: Pick<OutlineButtonProps, 'text' | 'icon' | 'disabled' | 'onPress'>) => (
  <OutlineButton
    {...props}
    iconRight
    textColor={props.disabled ? undefined : ThemeColors.warmGray}
    style={cream}
  />
);
