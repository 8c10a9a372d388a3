import { useNavigation } from '@react-navigation/native';
import { createElement, useLayoutEffect, useRef, type ReactNode } from 'react';
import { useDarkSigns } from '~/platform/darkSigns';
import { ThemeColors } from '../theme';
import { BackButton } from './BackButton';

interface Header {
  title?: string;
  /** The background of a light header. Its title, its arrow and the signs of the status bar are then dark. */
  light?: string;
  /**
   * Called by the arrow instead of going back one page; null hides the arrow. In both cases the user
   * can't swipe back, unless `swipe` is set.
   */
  back?: (() => void) | null;
  /** Lets the user swipe back although `back` or `left` is given. */
  swipe?: boolean;
  /** Rendered instead of the arrow. Has to be a stable function, as `right`. */
  left?: () => ReactNode;
  /**
   * Rendered at the right end of the header. Has to be a stable function, such as a component or the result of
   * `useCallback`, because each new function sets the header again.
   */
  right?: () => ReactNode;
}

const lightBar = (backgroundColor: string) => ({
  headerStyle: { backgroundColor },
  headerTintColor: ThemeColors.black,
});

/** Sets title, buttons and colour of the header above the page that calls this hook. */
export function useHeader({ title, light, back, swipe, left, right }: Header) {
  const navigation = useNavigation();
  useDarkSigns(light !== undefined);
  const goBack = useRef(back);
  useLayoutEffect(() => {
    goBack.current = back;
  });

  const arrow = back === undefined && !left ? 'plain' : back && 'own';
  useLayoutEffect(() => {
    const press = arrow === 'own' ? () => goBack.current?.() : undefined;
    navigation.setOptions({
      ...(title !== undefined && { title }),
      ...(light !== undefined && lightBar(light)),
      headerLeft: () =>
        left ? createElement(left) : arrow && <BackButton dark={light !== undefined} onPress={press} />,
      gestureEnabled: swipe ?? arrow === 'plain',
      headerRight: right && (() => createElement(right)),
    });
  }, [navigation, title, light, arrow, swipe, left, right]);
}
