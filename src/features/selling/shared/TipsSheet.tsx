import { StyleSheet, View } from 'react-native';
import { DismissIcon } from '~/ui/dialogs/DismissIcon';
import { Sheet } from '~/ui/dialogs/Sheet';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Picture, type PictureName } from '~/ui/Picture';
import { ZofLightText, ZofMediumText, ZofText } from '~/ui/text';
import { sellFlowStyles } from '~/ui/theme';

/** One block of the sheet. Its parts are rendered in this order. */
export interface Tip {
  icon?: PictureName;
  title?: string;
  text?: string;
  /** Lines with a check mark. */
  checks?: string[];
  /** A text below these lines. */
  more?: string;
  /** A text in smaller letters. */
  note?: string;
  /** For the heading of the sheet: adds an arrow that points to the tips below. */
  isHeading?: boolean;
  picture?: PictureName;
}

interface TipsSheetProps {
  visible: boolean;
  onClose: () => void;
  tips: Tip[];
}

/** The sheet that opens when the user presses the light bulb in the header. */
export const TipsSheet = ({ visible, onClose, tips }: TipsSheetProps) => (
  <Sheet
    visible={visible}
    onClose={onClose}
    header={<DismissIcon onPress={onClose} style={styles.close} />}
    style={[sellFlowStyles.scrollableModal, styles.sheet]}
  >
    <ScrollArea style={styles.blocks}>
      {tips.map((tip, i) => (
        <TipBlock key={i} tip={tip} isOdd={i % 2 === 0} />
      ))}
    </ScrollArea>
  </Sheet>
);

function TipBlock({ tip, isOdd }: { tip: Tip; isOdd: boolean }) {
  const { icon, title, text, checks = [], more, note, isHeading, picture } = tip;
  const { scrollableModalContent1: light, scrollableModalContent2: dark } = sellFlowStyles;
  const look = sellFlowStyles.scrollableModalText1;
  return (
    <View style={[isOdd ? light : dark, styles.block]}>
      {icon && <Picture name={icon} size={30} />}
      {title && <ZofMediumText style={[look, styles.title]}>{title}</ZofMediumText>}
      {text && <ZofText style={look}>{text}</ZofText>}
      {checks.map((line) => (
        <View key={line} style={styles.check}>
          <Picture name="check" size={20} />
          <ZofText style={[look, styles.line]}>{line}</ZofText>
        </View>
      ))}
      {more && <ZofText style={look}>{more}</ZofText>}
      {note && <ZofLightText style={[look, styles.note]}>{note}</ZofLightText>}
      {isHeading && <Picture name="arrow-down" size={25} />}
      {picture && <Picture name={picture} style={styles.picture} />}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingBottom: 0 },
  close: { position: 'absolute', top: 0, right: 4 },
  // The blocks reach from edge to edge, in spite of the sheet's padding.
  blocks: { marginHorizontal: -20 },
  // The shared style has a fixed height, which is too low for long texts.
  block: { height: 'auto', minHeight: 180, justifyContent: 'center', rowGap: 12, padding: 25 },
  title: { fontFamily: 'Montserrat-Medium' },
  check: { flexDirection: 'row', alignItems: 'center', maxWidth: '95%' },
  line: { flexShrink: 1, textAlign: 'left' },
  note: { fontSize: 14 },
  picture: { width: '95%', height: 180 },
});
