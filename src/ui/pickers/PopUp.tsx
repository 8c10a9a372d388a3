import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Modal } from '~/platform/modal';
import { Press } from '../press';
import { ThemeColors } from '../theme';
import { Chevron } from './Chevron';
import { FieldText, fieldStyles } from './field';
import type { PopUpState } from './usePopUp';

interface PopUpProps {
  state: PopUpState;
  title?: string;
  chevronColor?: string;
  /** Used instead of the measured top. */
  top?: number;
  /** For a list that grows while it is open: it starts to scroll instead of moving up over the content above it. */
  stays?: boolean;
  onShow?: () => void;
  style?: StyleProp<ViewStyle>;
  search?: ReactNode;
  children: ReactNode;
}

/** The open list of a picker. It closes when the user presses anything but an option or the search field. */
export const PopUp = ({ state, title = '', top = state.place.top, ...props }: PopUpProps) => (
  <Modal visible={state.visible} onRequestClose={state.close} onShow={props.onShow}>
    <View onStartShouldSetResponder={() => true} onResponderRelease={state.close} style={styles.window}>
      <View style={[!props.stays && styles.above, { height: top }]} />
      <View
        style={[
          fieldStyles.round,
          fieldStyles.shadow,
          styles.box,
          { marginLeft: state.place.left, width: state.place.width },
          props.style,
        ]}
      >
        <Press label={`Cerrar ${title}`.trim()} onPress={state.close} style={fieldStyles.row}>
          <FieldText title={title} />
          <Chevron turn={180} color={props.chevronColor} />
        </Press>
        {props.search && <View onStartShouldSetResponder={() => true}>{props.search}</View>}
        {props.children}
      </View>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  window: { flex: 1, paddingBottom: 10 },
  // Shrinks if the list would reach beyond the window, so that the list moves up.
  above: { flexShrink: 1000 },
  box: { flexShrink: 1, maxHeight: 300, overflow: 'hidden', backgroundColor: ThemeColors.white },
});
