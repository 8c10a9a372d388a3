import { useEffect, useRef, type ReactNode } from 'react';
import { View } from 'react-native';
import { scheduleOnRN } from 'react-native-worklets';
import { ResumableZoom, type ResumableZoomRefType } from 'react-native-zoom-toolkit';

interface ZoomableProps {
  isInSight: boolean;
  /** Then a finger moves the enlarged content, and no longer the slides. */
  isZoomed: boolean;
  onZoom: (isZoomed: boolean) => void;
  /** An enlarged slide was swept away over its edge: 1 for the next, -1 for the one before. */
  onLeave: (by: 1 | -1) => void;
  children: ReactNode;
}

/** Two fingers or a double tap enlarge what is inside. Out of sight it returns to its size. */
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
        // Unlike the others it is called where gestures are followed.
        'worklet';
        if (direction === 'left') scheduleOnRN(onLeave, 1);
        if (direction === 'right') scheduleOnRN(onLeave, -1);
      }}
    >
      {/* A mouse would take hold of a picture and carry it away. */}
      <View style={{ pointerEvents: 'none' }}>{children}</View>
    </ResumableZoom>
  );
}
