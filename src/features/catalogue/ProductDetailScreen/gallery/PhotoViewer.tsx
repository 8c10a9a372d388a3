import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Modal } from '../../../../platform/modal';
import { SlideArrows } from '../../../../ui/carousels/SlideArrows';
import { useGestures } from '../../../../ui/gestures/useGestures';
import { Loader } from '../../../../ui/layout/Loader';
import { ScreenSafeArea } from '../../../../ui/layout/ScreenSafeArea';
import { Picture } from '../../../../ui/Picture';
import { Press } from '../../../../ui/press';
import { ProductImage } from '../../../../ui/products/ProductImage';
import { ZofText } from '../../../../ui/text';
import { ThemeColors } from '../../../../ui/theme';

type Source = string | undefined;

/** As large as the window allows, without a margin: an enlarged photo can be moved as far as its edges. */
function Photo({ source }: { source: Source }) {
  const window = useWindowDimensions();
  const [isLoading, setIsLoading] = useState(true);
  const [ratio, setRatio] = useState(0.8);
  const width = Math.min(window.width, ratio * (window.height - TOP));
  return (
    <View style={{ width, height: width / ratio }}>
      <ProductImage
        source={source}
        contentFit="contain"
        style={styles.photo}
        onLoad={({ source: { width, height } }) => {
          if (width && height) setRatio(width / height);
          setIsLoading(false);
        }}
        onError={() => setIsLoading(false)}
      />
      {isLoading && (
        <View style={StyleSheet.absoluteFill}>
          <Loader color={ThemeColors.white} />
        </View>
      )}
    </View>
  );
}
const drawPhoto = (source: Source) => <Photo source={source} />;

interface PhotosProps {
  photos: Source[];
  start: number;
  onClose: () => void;
}

function Photos({ photos, start, onClose }: PhotosProps) {
  const [place, setPlace] = useState(start);
  const ZoomSlides = useGestures()?.ZoomSlides;
  return (
    <ScreenSafeArea style={styles.ground}>
      <View style={styles.top}>
        <ZofText fontSize={18} style={styles.place}>{`${place + 1}/${photos.length}`}</ZofText>
        <Press label="Cerrar" onPress={onClose} style={styles.close}>
          <Picture name="x-circle" size={24} tint={ThemeColors.white} />
        </Press>
      </View>
      {ZoomSlides ? (
        <ZoomSlides items={photos} place={place} onMove={setPlace} renderItem={drawPhoto} />
      ) : (
        <View style={styles.plain}>
          <Photo key={place} source={photos[place]} />
          <SlideArrows place={place} count={photos.length} onMove={setPlace} />
        </View>
      )}
    </ScreenSafeArea>
  );
}

interface PhotoViewerProps {
  photos: Source[];
  /** The photo that was touched; nothing while the viewer is closed. */
  opened?: number;
  onClose: () => void;
}

/** The photos on the whole screen, to be looked at closely. */
export const PhotoViewer = ({ photos, opened, onClose }: PhotoViewerProps) => (
  <Modal visible={opened !== undefined} onRequestClose={onClose}>
    <Photos photos={photos} start={opened ?? 0} onClose={onClose} />
  </Modal>
);

const TOP = 50;

const styles = StyleSheet.create({
  ground: { backgroundColor: ThemeColors.black },
  top: { height: TOP, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  place: { marginLeft: 20, color: ThemeColors.white },
  close: { width: 64, height: TOP, alignItems: 'center', justifyContent: 'center' },
  plain: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  photo: { width: '100%', height: '100%', backgroundColor: 'transparent' },
});
