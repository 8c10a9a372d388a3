import { Image } from 'expo-image';
import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import type { Cut, Size } from '~/platform/photo.types';
import { ThemeColors } from '../theme';

export interface CropperHandle {
  /** Returns the part of the photo that is in the frame, in pixels of the photo. */
  cut(): Cut;
}

interface CropperProps {
  ref: Ref<CropperHandle>;
  photo: Size & { uri: string };
  /** The size of the frame. Only its proportions matter. */
  shape: Size;
}

const MARGIN = 20;
/** The greatest height of the frame, as a share of the window's height. */
const HEIGHT = 0.6;
/** The greatest zoom. */
const MOST = 4;

const sized = ({ width, height }: Size, scale: number): Size => ({
  width: width * scale,
  height: height * scale,
});

/** A photo that the user moves and zooms behind a frame. The photo always fills the frame. */
export function Cropper({ ref, photo, shape }: CropperProps) {
  const window = useWindowDimensions();
  const room = { width: window.width - 2 * MARGIN, height: window.height * HEIGHT };
  const frame = sized(shape, Math.min(room.width / shape.width, room.height / shape.height));
  const filling = Math.max(frame.width / photo.width, frame.height / photo.height);
  const drawn = sized(photo, filling);

  const zoom = useSharedValue(1);
  /** The distance from the centre of the frame to the centre of the photo. */
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const place = (toX: number, toY: number, toZoom: number) => {
    'worklet';
    const freeX = (drawn.width * toZoom - frame.width) / 2;
    const freeY = (drawn.height * toZoom - frame.height) / 2;
    zoom.set(toZoom);
    x.set(clamp(toX, -freeX, freeX));
    y.set(clamp(toY, -freeY, freeY));
  };
  const move = Gesture.Pan()
    .averageTouches(true)
    .onChange(({ changeX, changeY }) => place(x.get() + changeX, y.get() + changeY, zoom.get()));
  // While the user zooms, the centre of the frame keeps showing the same point of the photo.
  const enlarge = Gesture.Pinch().onChange(({ scaleChange }) => {
    const to = clamp(zoom.get() * scaleChange, 1, MOST);
    const by = to / zoom.get();
    place(x.get() * by, y.get() * by, to);
  });
  const position = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: zoom.get() }],
  }));

  useImperativeHandle(ref, () => ({
    cut: () => {
      const points = filling * zoom.get();
      const width = Math.min(Math.round(frame.width / points), photo.width);
      const height = Math.min(Math.round(frame.height / points), photo.height);
      const left = Math.round(photo.width / 2 - x.get() / points - width / 2);
      const top = Math.round(photo.height / 2 - y.get() / points - height / 2);
      return {
        x: clamp(left, 0, photo.width - width),
        y: clamp(top, 0, photo.height - height),
        width,
        height,
      };
    },
  }));

  return (
    <GestureHandlerRootView style={styles.area}>
      <GestureDetector gesture={Gesture.Simultaneous(move, enlarge)}>
        <View collapsable={false} style={styles.area}>
          <Animated.View style={[drawn, position]}>
            <Image source={photo.uri} style={styles.photo} />
          </Animated.View>
          <View style={styles.shade}>
            <View style={[styles.frame, frame]} />
          </View>
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  photo: { flex: 1, pointerEvents: 'none' },
  // Darkens everything around the frame.
  shade: { position: 'absolute', borderWidth: 1000, borderColor: 'rgba(0,0,0,0.6)', pointerEvents: 'none' },
  frame: { borderWidth: 1, borderColor: ThemeColors.white },
});
