/*
 * Lets runsOf split the HTML into runs and draws each as a text nested in one outer text, so that
 * they flow and wrap together.
 */
import { useMemo } from 'react';
import { openUrl } from '~/platform/openUrl';
import { ZofBoldText, ZofItalicText, ZofText } from '~/ui/text';
import { runsOf } from './html';

/** Renders simple HTML with the app's own texts. Links open outside the app. */
export function HtmlText({ html }: { html: string }) {
  const runs = useMemo(() => runsOf(html), [html]);
  return (
    <ZofText fontSize={14}>
      {runs.map(({ text, bold, italic, link }, place) => {
        // Bold comes first, so a run that is both bold and italic is drawn only bold. An empty
        // link counts as none.
        const Face = bold ? ZofBoldText : italic ? ZofItalicText : ZofText;
        return link ? (
          <Face
            key={place}
            accessibilityRole="link"
            onPress={() => void openUrl(link)}
            style={{ textDecorationLine: 'underline' }}
          >
            {text}
          </Face>
        ) : (
          <Face key={place}>{text}</Face>
        );
      })}
    </ZofText>
  );
}
