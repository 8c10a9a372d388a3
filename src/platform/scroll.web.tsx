import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { InteractionManager, StyleSheet, View, type ScrollViewProps } from 'react-native';
import { RefreshButton } from './RefreshButton.web';
import type { DrawWhileScrolling, Refresh, ScrollExtras } from './scroll.types';
import { watchScroll, type ScrollEvent } from './userScroll.web';

export const scrollExtras: ScrollExtras = (props, color) => ({
  refreshControl: (
    <ScrollFrame {...props} color={color}>
      {null}
    </ScrollFrame>
  ),
});

/**
 * Otherwise a list waits with its next rows until the browser is idle, which it may not be before the user stops
 * scrolling. 50 is how many milliseconds of such work are done in one go.
 */
export const drawWhileScrolling: DrawWhileScrolling = () => InteractionManager.setDeadline(50);

type ScrollFrameProps = ScrollViewProps & Refresh & { color: string; children?: ReactNode };

/**
 * React Native Web renders the scroll view inside its `refreshControl`. So this component can find the
 * scrolling element and listen to it.
 */
function ScrollFrame(props: ScrollFrameProps) {
  const edge = useRef<View>(null);
  const area = () => (edge.current as unknown as HTMLElement | null)?.nextElementSibling as HTMLElement;
  const scroller = useEffectEvent(area);
  const reactions = useEffectEvent(() => ({
    horizontal: props.horizontal ?? false,
    step: props.snapToInterval,
    began: (event: ScrollEvent) => props.onScrollBeginDrag?.(event),
    ended: (event: ScrollEvent) => {
      props.onScrollEndDrag?.(event);
      props.onMomentumScrollEnd?.(event);
    },
  }));
  useEffect(() => {
    const element = scroller();
    return element && watchScroll(element, () => reactions());
  }, []);

  return (
    <>
      <View ref={edge} style={props.onRefresh ? styles.edge : styles.none}>
        {props.onRefresh && (
          <RefreshButton
            area={area}
            refreshing={props.refreshing ?? false}
            onRefresh={props.onRefresh}
            color={props.color}
          />
        )}
      </View>
      {props.children}
    </>
  );
}

const styles = StyleSheet.create({
  edge: { height: 0, zIndex: 1, alignItems: 'center' },
  none: { display: 'none' },
});
