import { View } from 'react-native';
import { Picture } from '../Picture';
import { ZofMediumText, ZofText } from '../text';

/** Stands for a page that doesn't exist yet. */
export const ComingSoon = ({ title }: { title: string }) => (
  <View style={{ flex: 1, justifyContent: 'center', alignItems: 'center', padding: 24, gap: 12 }}>
    <Picture name="coming-soon" size={180} />
    <ZofMediumText accessibilityRole="header" fontSize={20} style={{ textAlign: 'center' }}>
      {title}
    </ZofMediumText>
    <ZofText fontSize={15} style={{ textAlign: 'center' }}>
      Muy pronto vas a encontrar esta página acá.
    </ZofText>
  </View>
);
