/*
 * Shows the marquee strip with a short and a long message, then one text banner for each value of
 * `BannerLocation`. A value added there appears here without a change.
 */
import type { BannerRecord } from '~/base/records/home';
import { MarqueeStrip } from '~/blocks/banners/MarqueeStrip';
import { BannerLocation, TextBanner } from '~/blocks/banners/TextBanner';
import { Sample } from '../Sample';

/**
 * Fills the record around the message. Both strips share id 1, which does no harm here as the id
 * is not used as a key.
 */
const marquee = (message: string): BannerRecord => ({
  id: 1,
  type: 'MarqueeBanner',
  message,
  priority: 1,
  sellers: [],
  user_types: [],
});

export default function Banners() {
  return (
    <>
      <Sample title="MarqueeStrip: corto, largo">
        <MarqueeStrip banner={marquee('Envío gratis')} />
        <MarqueeStrip
          banner={marquee(
            'Envío gratis a sucursal desde $10.000 · Hasta 3 cuotas sin interés · Cambios dentro de las 48 horas',
          )}
        />
      </Sample>
      {Object.values(BannerLocation).map((location) => (
        <Sample key={location} title={`TextBanner: ${location}`}>
          <TextBanner location={location} />
        </Sample>
      ))}
    </>
  );
}
