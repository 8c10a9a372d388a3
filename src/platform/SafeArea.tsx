import { use, useEffect, useRef, useState, type RefObject } from 'react';
import { Keyboard, Platform, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { KeyboardRoom } from './keyboardRoom';
import type { SafeAreaProps } from './SafeArea.types';

/**
 * How much of a view the keyboard covers on Android. Always 0 on iOS, where each scroll view keeps the focused
 * field in sight by itself.
 */
function useCovered(view: RefObject<View | null>): number {
  const isClear = use(KeyboardRoom);
  const [covered, setCovered] = useState(0);
  useEffect(() => {
    if (Platform.OS !== 'android' || isClear) return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        view.current?.measureInWindow((_x, top, _width, height) =>
          setCovered(Math.max(0, top + height - endCoordinates.screenY)),
        ),
      ),
      Keyboard.addListener('keyboardDidHide', () => setCovered(0)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [view, isClear]);
  return covered;
}

/**
 * Keeps its children clear of the notch, the system's bars and the keyboard. It has its own provider, so that it adds
 * no space where a header or a tab bar already lies between this view and the edge of the screen.
 */
export function SafeArea(props: SafeAreaProps) {
  const frame = useRef<View>(null);
  return (
    <View ref={frame} style={{ flex: 1, paddingBottom: useCovered(frame) }}>
      <SafeAreaProvider>
        <SafeAreaView {...props} />
      </SafeAreaProvider>
    </View>
  );
}
