import { useNavigation } from '@react-navigation/native';
import { createElement, useLayoutEffect, useRef, type ReactNode } from 'react';
import { useDarkSigns } from '~/platform/darkSigns';
import { ThemeColors } from '../theme';
import { BackButton } from './BackButton';

interface Header {
  title?: string;
  /** The colour of a light bar that runs into the page, with a dark arrow. */
  light?: string;
  /** What the arrow does instead of going back one page; null leaves it out. Either way a swipe goes nowhere, unless `swipe` is set. */
  back?: (() => void) | null;
  /** With an arrow of its own the page can still be swiped away. */
  swipe?: boolean;
  /** Stands in place of the arrow: the same function each time, as `right`. */
  left?: () => ReactNode;
  /** At the right. The same function each time: a component, or one made with `useCallback`. */
  right?: () => ReactNode;
}

const lightBar = (backgroundColor: string) => ({
  headerStyle: { backgroundColor },
  headerTintColor: ThemeColors.black,
});

/** What a page has to say about the bar above it. */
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
