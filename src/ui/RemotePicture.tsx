import { Image, type ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';
import { onNetworkBack } from '~/platform/networkBack';

type RemotePictureProps = Omit<ImageProps, 'source'> & {
  /** The address of the picture, or one of the app's own drawings, shown where the server has no picture. */
  source?: string | number | { uri: string };
};

/**
 * A picture from the server. If it can't be loaded, it retries twice, each time after a
 * moment, and whenever the network is back.
 */
export function RemotePicture({ source, onError, ...props }: RemotePictureProps) {
  const { tries, failed } = useTries(source);
  return (
    <Image
      key={tries}
      cachePolicy="disk"
      contentFit="cover"
      accessibilityLabel=""
      {...props}
      source={source}
      onError={(error) => {
        failed();
        onError?.(error);
      }}
    />
  );
}

/**
 * Counts the retries. The count is the `key` of the image, so that each
 * retry mounts a new image, which loads again.
 */
function useTries(source: RemotePictureProps['source']) {
  const [last, setLast] = useState({ source, tries: 0, failed: false });
  const { tries, failed } = last.source === source ? last : { tries: 0, failed: false };
  useEffect(() => {
    if (!failed) return;
    const again = () => setLast({ source, tries: tries + 1, failed: false });
    // The first two retries don't wait for the network, which may have come back before the failure was reported.
    const soon = tries < 2 ? setTimeout(again, 3000) : undefined;
    const stop = onNetworkBack(again);
    return () => {
      clearTimeout(soon);
      stop();
    };
  }, [source, tries, failed]);
  return { tries, failed: () => setLast({ source, tries, failed: true }) };
}
