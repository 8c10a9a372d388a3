/*
 * Opens a help article in a browser tab and, once that ends, prints how the user came back.
 */
import { useState } from 'react';
import { AppConfig } from '~/base/config';
import { openBrowserTab } from '~/platform/browserTab';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/**
 * The keys are the possible results of openBrowserTab, which is used directly as the index.
 */
const texts = { left: 'La cerraste', returned: 'Volviste por un enlace' };

export function Tab() {
  const [said, setSaid] = useState('');
  const open = async () =>
    setSaid(texts[await openBrowserTab(`${AppConfig.zenDeskURL}/hc/es/articles/1`, ThemeColors.zofRed)]);
  return (
    <>
      <OutlineButton text="Abrir pestaña" onPress={open} />
      <ZofText>{said}</ZofText>
    </>
  );
}
