import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '../base/config';
import { WebPage } from '../platform/WebPage';
import { RetryNotice } from './layout/RetryNotice';

/** The state that the player reports at the end of a video. */
const ENDED = 0;

/** A text as a JavaScript string. `<` is escaped, because "</script>" in the text would end the script. */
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
  /** The id that the video service has given to the video. */
  id: string;
  /** Called when the video has been played to its end. */
  onEnd?: () => void;
}

/** Plays one video. It doesn't start by itself. */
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
