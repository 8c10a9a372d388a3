/*
 * Draws one outlined option of a group, with the same colour for its border and its text. It keeps
 * no state: the parent says whether it is selected.
 */
import { StyleSheet } from 'react-native';
import { Press } from '~/ui/press';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface ListButtonProps {
  text: string;
  /**
   * Announced as a checked radio button, so the parent should set it for one button of a group at
   * a time.
   */
  isSelected: boolean;
  onPress: () => void;
}

/** One of the buttons that choose which agreements a panel lists. */
export function ListButton({ text, isSelected, onPress }: ListButtonProps) {
  const color = isSelected ? ThemeColors.zofResellersReceiver : ThemeColors.warmGray;
  return (
    <Press
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.button, { borderColor: color }]}
    >
      <ZofMediumText fontSize={13} style={{ color }}>
        {text}
      </ZofMediumText>
    </Press>
  );
}

/**
 * `flexGrow` lets the buttons of a row share the space that their texts leave over.
 */
const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    height: 44,
    paddingHorizontal: 9,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 11,
    backgroundColor: ThemeColors.white,
  },
});
