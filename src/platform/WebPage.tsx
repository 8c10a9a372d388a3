import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import { mayLoad } from './pageRequest';
import type { WebPageProps } from './WebPage.types';

/** A web page inside the app. */
export function WebPage({ ref, source, mayOpen, onMove, onMessage, ...props }: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    send: (text) => {
      const event = `new MessageEvent('message', { data: ${JSON.stringify(text)} })`;
      view.current?.injectJavaScript(`window.dispatchEvent(${event}); true`);
    },
    goBack: () => view.current?.goBack(),
  }));
  const start = 'uri' in source ? source.uri : source.baseUrl;
  return (
    <WebView
      ref={view}
      source={source}
      // Otherwise the library itself decides about addresses that aren't of the web, also about empty frames.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => mayLoad(request, start, mayOpen)}
      onNavigationStateChange={({ url, canGoBack }) => onMove?.(url, canGoBack)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      injectedJavaScript={props.script && `${props.script}; true`}
      onLoad={props.onLoad}
      onError={props.onFail}
      renderError={() => <View />}
      applicationNameForUserAgent={props.agent}
      showsVerticalScrollIndicator={!props.plain}
      hideKeyboardAccessoryView={props.plain}
      // Whoever signs in on a page of the site must not stay signed in there for the next member.
      incognito
      cacheEnabled={false}
      // Links that ask for a new window open in this view.
      setSupportMultipleWindows={false}
      allowsInlineMediaPlayback
      style={props.style}
    />
  );
}
