import { useEffect, useRef, type ReactNode } from 'react';
import { View } from 'react-native';
import { scheduleOnRN } from 'react-native-worklets';
import { ResumableZoom, type ResumableZoomRefType } from 'react-native-zoom-toolkit';

interface ZoomableProps {
  isInSight: boolean;
  /** While the content is zoomed in, a finger moves the content and not the slides. */
  isZoomed: boolean;
  onZoom: (isZoomed: boolean) => void;
  /**
   * Called when the user swipes a zoomed slide beyond its edge: with 1 for the
   * next slide, with -1 for the previous one.
   */
  onLeave: (by: 1 | -1) => void;
  children: ReactNode;
}

/** Lets the user zoom in with two fingers or a double tap. The zoom is reset when the slide is no longer visible. */
export function Zoomable({ isInSight, isZoomed, onZoom, onLeave, children }: ZoomableProps) {
  const zoom = useRef<ResumableZoomRefType>(null);
  useEffect(() => {
    if (!isInSight) zoom.current?.reset(false);
  }, [isInSight]);
  return (
    <ResumableZoom
      ref={zoom}
      maxScale={3}
      extendGestures
      panEnabled={isZoomed}
      onPinchStart={() => onZoom(true)}
      onDoubleTapStart={() => onZoom(true)}
      onGestureEnd={() => onZoom((zoom.current?.getState().scale ?? 1) > 1)}
      onSwipe={(direction) => {
        // Unlike the other callbacks this one is called on the UI thread.
        'worklet';
        if (direction === 'left') scheduleOnRN(onLeave, 1);
        if (direction === 'right') scheduleOnRN(onLeave, -1);
      }}
    >
      {/* Without `pointerEvents` a mouse would start the browser's own dragging of a picture. */}
      <View style={{ pointerEvents: 'none' }}>{children}</View>
    </ResumableZoom>
  );
}
