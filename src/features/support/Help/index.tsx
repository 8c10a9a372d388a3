import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { AppConfig } from '~/base/config';
import { useParams } from '~/navigation/useParams';
import type { WebPageHandle } from '~/platform/WebPage.types';
import { useInView } from '~/platform/inView';
import { useHeader } from '~/ui/header/useHeader';
import { SitePage } from '~/ui/layout/SitePage';

/** The arrow in the header goes back through the pages that the user has read, and then leaves the screen. */
function HelpPage({ uri }: { uri: string }) {
  const navigation = useNavigation();
  const page = useRef<WebPageHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  const back = () => {
    if (canGoBack && page.current) page.current.goBack();
    else navigation.goBack();
  };
  useHeader({ title: 'Preguntas frecuentes', back, swipe: true });
  return <SitePage ref={page} uri={uri} onMove={(_, isFurther) => setCanGoBack(isFurther)} />;
}

/** A page of the help centre. It unmounts while another screen covers it, and then starts again at `uri`. */
export default function Help() {
  const uri = useParams<'Help'>().uri || AppConfig.zenDeskURL;
  return useInView() && <HelpPage key={uri} uri={uri} />;
}
