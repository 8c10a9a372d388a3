import { Image, type ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';
import { onNetworkBack } from '~/platform/networkBack';

export type RemotePictureProps = Omit<ImageProps, 'source'> & {
  /** Its address, or a drawing of the app that stands in for it. */
  source?: string | number | { uri: string };
};

/** A picture that the server holds. One that did not come is asked for again when the network is back. */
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

/** How often it was asked for in vain: another number draws it anew. */
function useTries(source: RemotePictureProps['source']) {
  const [last, setLast] = useState({ source, tries: 0, failed: false });
  const { tries, failed } = last.source === source ? last : { tries: 0, failed: false };
  useEffect(() => {
    if (!failed) return;
    const again = () => setLast({ source, tries: tries + 1, failed: false });
    // The network is sometimes back before the failure is known.
    const soon = tries ? undefined : setTimeout(again, 3000);
    const stop = onNetworkBack(again);
    return () => {
      clearTimeout(soon);
      stop();
    };
  }, [source, tries, failed]);
  return { tries, failed: () => setLast({ source, tries, failed: true }) };
}
