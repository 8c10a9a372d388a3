/*
 * Mounts the video player only after the button is pressed, so opening the page does not start it.
 */
import { useState } from 'react';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { VideoPlayer } from '~/ui/VideoPlayer';

export function Video() {
  const [shown, setShown] = useState(false);
  return shown ? (
    <VideoPlayer id="prueba" />
  ) : (
    <OutlineButton text="Ver video" onPress={() => setShown(true)} />
  );
}
