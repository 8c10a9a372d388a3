/*
 * Shows the same sentence in each typeface of the app, so that they can be compared, and then a
 * text cut to a single line.
 */
import {
  ZofBlackText,
  ZofBoldText,
  ZofItalicText,
  ZofLightText,
  ZofMediumText,
  ZofScriptText,
  ZofText,
} from '~/ui/text';
import { Sample } from '../Sample';

/**
 * The key serves as title and as React key. A typeface added here gets its own sample.
 */
const faces = {
  ZofText,
  ZofMediumText,
  ZofLightText,
  ZofItalicText,
  ZofBlackText,
  ZofBoldText,
  ZofScriptText,
};

export default function Texts() {
  return (
    <>
      {Object.entries(faces).map(([name, Face]) => (
        <Sample key={name} title={name}>
          <Face fontSize={16}>Campera de jean, talle M, casi sin uso: $ 12.500</Face>
        </Sample>
      ))}
      <Sample title="Una sola línea">
        <ZofMediumText fontSize={17} numberOfLines={1}>
          Vestido largo de fiesta con bordados a mano y espalda descubierta
        </ZofMediumText>
      </Sample>
    </>
  );
}
