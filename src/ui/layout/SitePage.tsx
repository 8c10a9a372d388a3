import { useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebPage } from '~/platform/WebPage';
import type { WebPageHandle, WebPageProps } from '~/platform/WebPage.types';
import { Loader } from './Loader';
import { RetryNotice } from './RetryNotice';
import { ScreenSafeArea } from './ScreenSafeArea';
import { ThemeColors } from '../theme';

interface SitePageProps extends Omit<WebPageProps, 'source' | 'onLoad' | 'onFail'> {
  ref?: Ref<WebPageHandle>;
  uri: string;
}

/**
 * Shows a page of the web site or the help centre as a whole screen, with a
 * spinner while it loads and a button to retry.
 */
export function SitePage({ uri, ...rest }: SitePageProps) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  if (state === 'failed') return <RetryNotice onRetry={() => setState('loading')} />;
  return (
    <ScreenSafeArea>
      <WebPage
        {...rest}
        source={{ uri }}
        onLoad={() => setState('loaded')}
        onFail={() => setState('failed')}
      />
      {state === 'loading' && (
        <View style={styles.cover}>
          <Loader color={ThemeColors.black} />
        </View>
      )}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: ThemeColors.backgroundColor },
});
