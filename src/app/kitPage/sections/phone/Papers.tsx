/*
 * Picks a PDF from the phone and shares a tiny one built into the code, printing the outcome of
 * whichever was done last.
 */
import { useState } from 'react';
import { papers } from '~/platform/papers';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { Spacer } from '~/ui/layout/Spacer';
import { ZofText } from '~/ui/text';

/** The smallest PDF that viewers open: one empty page. */
const pdf = `%PDF-1.1
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 400]>>endobj
trailer<</Root 1 0 R>>`;

/**
 * Sharing takes the document as base64. btoa accepts only characters up to code 255, which the
 * plain ASCII text above satisfies; other characters in it would make btoa throw.
 */
export function Papers() {
  const [said, setSaid] = useState('');
  return (
    <>
      <OutlineButton
        text="Elegir PDF"
        onPress={async () => {
          // Without a chosen document the result is falsy and "Nada" is printed.
          const paper = await papers.pickPdf();
          setSaid(paper ? `${paper.name}: ${paper.size} bytes` : 'Nada');
        }}
      />
      <Spacer />
      <OutlineButton
        text="Compartir PDF"
        onPress={async () =>
          setSaid((await papers.sharePdf(btoa(pdf), 'etiqueta 1.pdf')) ? 'Compartido' : 'No')
        }
      />
      <ZofText>{said}</ZofText>
    </>
  );
}
