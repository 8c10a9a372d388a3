import { useMemo } from 'react';
import { openUrl } from '~/platform/openUrl';
import { ZofBoldText, ZofItalicText, ZofText } from '~/ui/text';
import { runsOf } from './html';

/** What was written as HTML, in the letters of the app. Its links open outside. */
export function HtmlText({ html }: { html: string }) {
  const runs = useMemo(() => runsOf(html), [html]);
  return (
    <ZofText fontSize={14}>
      {runs.map(({ text, bold, italic, link }, place) => {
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
