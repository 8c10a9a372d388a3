/*
 * Opens two bottom sheets from buttons: a short one sized by its content, and one of fixed height
 * whose text scrolls.
 */
import { useState } from 'react';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { Sheet } from '~/ui/dialogs/Sheet';
import { DialogTitle } from '~/ui/dialogs/texts';
import { Spacer } from '~/ui/layout/Spacer';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofText } from '~/ui/text';

/**
 * Twenty copies of 82 characters make 1640, which gives the ScrollArea something to scroll.
 */
const tips = 'Las fotos tienen que ser verticales, con mucha luz y sobre un fondo claro y liso. '.repeat(20);

export default function Sheets() {
  // One value names the open sheet, so opening one hides the other and both are never visible
  // together.
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  return (
    <>
      <OutlineButton text="Hoja corta" onPress={() => setOpen('short')} />
      <Spacer />
      <OutlineButton text="Hoja de 500, con scroll" onPress={() => setOpen('long')} />
      <Sheet visible={open === 'short'} onClose={close} header={<DialogTitle>Listo!</DialogTitle>}>
        <PrimaryButton text="Seguir" onPress={close} />
      </Sheet>
      <Sheet visible={open === 'long'} onClose={close} style={{ height: 500 }}>
        <ScrollArea>
          <ZofText fontSize={18}>{tips}</ZofText>
        </ScrollArea>
      </Sheet>
    </>
  );
}
