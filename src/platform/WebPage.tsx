import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import { isSamePage } from './samePage';
import type { WebPageProps } from './WebPage.types';

/** Addresses of other kinds, such as tel:, are opened by the system. */
const web = ['https://*', 'http://*'];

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
      originWhitelist={web}
      // iOS also calls this for the first page and for frames inside a page, which are always allowed.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        !isTopFrame || isSamePage(url, start) || (mayOpen?.(url) ?? true)
      }
      onNavigationStateChange={({ url, canGoBack }) => onMove?.(url, canGoBack)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      injectedJavaScript={props.script && `${props.script}; true`}
      onLoad={props.onLoad}
      onError={props.onFail}
      renderError={() => <View />}
      applicationNameForUserAgent={props.agent}
      showsVerticalScrollIndicator={!props.plain}
      hideKeyboardAccessoryView={props.plain}
      cacheEnabled={!props.keepNothing}
      // Links that ask for a new window open in this view.
      setSupportMultipleWindows={false}
      allowsInlineMediaPlayback
      style={props.style}
    />
  );
}
