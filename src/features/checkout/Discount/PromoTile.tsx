import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture, type PictureName } from '~/ui/Picture';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface PromoTileProps {
  picture: PictureName;
  title: string;
  children?: ReactNode;
}

/** A picture as wide as the page, with texts over it. */
export const PromoTile = ({ picture, title, children }: PromoTileProps) => (
  <View style={styles.tile}>
    <Picture name={picture} style={styles.picture} />
    <ZofBoldText fontSize={15} style={styles.text}>
      {title}
    </ZofBoldText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  tile: {
    minHeight: 85,
    // Keeps the texts clear of the drawings at both ends of the picture.
    paddingLeft: 30,
    paddingRight: 76,
    paddingVertical: 6,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 2,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: ThemeColors.zofPearl,
  },
  // Aligned to the right. A narrower tile cuts off the left end of the picture, a wider one has its colour there.
  picture: { position: 'absolute', right: 0, bottom: 0, width: 350, height: 85 },
  text: { textAlign: 'center', textTransform: 'uppercase' },
});
