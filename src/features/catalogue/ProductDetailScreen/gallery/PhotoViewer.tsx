import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Modal } from '~/platform/modal';
import { SlideArrows } from '~/ui/carousels/SlideArrows';
import { useGestures } from '~/ui/gestures/useGestures';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { Photo, TOP } from './Photo';

interface PhotosProps {
  photos: (string | undefined)[];
  start: number;
  onClose: () => void;
}

function Photos({ photos, start, onClose }: PhotosProps) {
  const [place, setPlace] = useState(start);
  const ZoomSlides = useGestures()?.ZoomSlides;
  const [canZoom, setCanZoom] = useState(ZoomSlides !== undefined);
  return (
    <ScreenSafeArea style={styles.ground}>
      <View style={styles.top}>
        <ZofText fontSize={18} style={styles.place}>{`${place + 1}/${photos.length}`}</ZofText>
        <Press label="Cerrar" onPress={onClose} style={styles.close}>
          <Picture name="x-circle" size={24} tint={ThemeColors.white} />
        </Press>
      </View>
      <View style={styles.photos}>
        {ZoomSlides && (
          <ZoomSlides
            items={photos}
            place={place}
            onMove={setPlace}
            renderItem={(source) => <Photo source={source} onReady={() => setCanZoom(true)} />}
          />
        )}
        {/* Covers the photos with zoom until they are loaded. If they can't be loaded, this plain photo stays. */}
        {!canZoom && (
          <View style={styles.plain}>
            <Photo key={place} source={photos[place]} />
          </View>
        )}
        {/* Outside of both, so that the arrows aren't unmounted during a touch when one replaces the other. */}
        <SlideArrows place={place} count={photos.length} onMove={setPlace} />
      </View>
    </ScreenSafeArea>
  );
}

interface PhotoViewerProps {
  photos: (string | undefined)[];
  /** The index of the photo that was pressed, or undefined while the viewer is closed. */
  opened?: number;
  onClose: () => void;
}

/** Shows the photos on the whole screen, where the user can enlarge them. */
export const PhotoViewer = ({ photos, opened, onClose }: PhotoViewerProps) => (
  <Modal visible={opened !== undefined} onRequestClose={onClose}>
    <Photos photos={photos} start={opened ?? 0} onClose={onClose} />
  </Modal>
);

const styles = StyleSheet.create({
  ground: { backgroundColor: ThemeColors.black },
  top: { height: TOP, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  place: { marginLeft: 20, color: ThemeColors.white },
  close: { width: 64, height: TOP, alignItems: 'center', justifyContent: 'center' },
  photos: { flex: 1 },
  plain: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
