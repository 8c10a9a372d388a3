import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '../base/config';
import { WebPage } from '../platform/WebPage';
import { RetryNotice } from './layout/RetryNotice';

const ENDED = 0;

/** Inside a script no text may end it. */
const written = (text: string) => JSON.stringify(text).replaceAll('<', String.raw`\u003c`);

const page = (id: string) => `<!doctype html>
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <style>html, body, #player { margin: 0; width: 100%; height: 100%; border: 0; background: #000 }</style>
  <div id="player"></div>
  <script>
    const tell = (text) => window.ReactNativeWebView.postMessage(text)
    function onYouTubeIframeAPIReady() {
      new YT.Player('player', {
        width: '100%', height: '100%', videoId: ${written(id)}, playerVars: { playsinline: 1, rel: 0 },
        events: { onStateChange: ({ data }) => data === ${ENDED} && tell('ended') },
      })
    }
  </script>
  <script src=${written(AppConfig.videoPlayerURL)} onerror="tell('failed')"></script>`;

interface VideoPlayerProps {
  /** On the video service. */
  id: string;
  /** It was watched to its end. */
  onEnd?: () => void;
}

/** One video. Only the user starts it. */
export function VideoPlayer({ id, onEnd }: VideoPlayerProps) {
  const [failed, setFailed] = useState(false);
  return (
    <View style={styles.player}>
      {failed ? (
        <RetryNotice onRetry={() => setFailed(false)} />
      ) : (
        <WebPage
          key={id}
          source={{ html: page(id), baseUrl: AppConfig.baseURL }}
          onMessage={(text) => (text === 'ended' ? onEnd?.() : text === 'failed' && setFailed(true))}
          onFail={() => setFailed(true)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ player: { height: 220 } });
