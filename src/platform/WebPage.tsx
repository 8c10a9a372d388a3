import { useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import { onIOS } from './device';
import { ForgetSite } from './ForgetSite';
import { mayLoad } from './pageRequest';
import type { WebPageProps } from './WebPage.types';

const startOf = (source: WebPageProps['source']) => ('uri' in source ? source.uri : source.baseUrl);

/** A web page inside the app. It knows nothing of earlier visits, because they may have been those of another member. */
export function WebPage(props: WebPageProps) {
  const [isForgotten, setForgotten] = useState(onIOS);
  return isForgotten ? (
    <Page {...props} />
  ) : (
    <ForgetSite address={startOf(props.source)} onDone={() => setForgotten(true)} />
  );
}

function Page({ ref, source, mayOpen, onMove, onMessage, ...props }: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    send: (text) => {
      const event = `new MessageEvent('message', { data: ${JSON.stringify(text)} })`;
      view.current?.injectJavaScript(`window.dispatchEvent(${event}); true`);
    },
    goBack: () => view.current?.goBack(),
  }));
  return (
    <WebView
      ref={view}
      source={source}
      // Otherwise the library itself decides about addresses that aren't of the web, also about empty frames.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => mayLoad(request, startOf(source), mayOpen)}
      onNavigationStateChange={({ url, canGoBack }) => onMove?.(url, canGoBack)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      injectedJavaScript={props.script && `${props.script}; true`}
      onLoad={props.onLoad}
      onError={props.onFail}
      renderError={() => <View />}
      applicationNameForUserAgent={props.agent}
      showsVerticalScrollIndicator={!props.plain}
      hideKeyboardAccessoryView={props.plain}
      incognito
      cacheEnabled={false}
      // Links that ask for a new window open in this view.
      setSupportMultipleWindows={false}
      allowsInlineMediaPlayback
      style={props.style}
    />
  );
}
