/*
 * Shows a fixed page about the buyer's protection: a banner, then one section for each entry of
 * `protections`, with a picture, a heading and paragraphs. The page holds no state and loads
 * nothing. The time limits in the texts come from `terms`, so a change there reaches this page
 * without editing the sentences.
 */
import { StyleSheet, View } from 'react-native';
import { terms } from '~/base/terms';
import { ShopButtons } from '~/blocks/header/ShopButtons';
import { useHeader } from '~/ui/header/useHeader';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Picture, type PictureName } from '~/ui/Picture';
import { ZofBoldText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/**
 * One section of the page. Titles must differ between sections, because they serve as React keys.
 */
interface Protection {
  /**
   * Shown above the title, centred and at size 44.
   */
  icon: PictureName;
  title: string;
  /**
   * Each text becomes a paragraph of its own and is its own key, so a section can't contain the
   * same text twice.
   */
  texts: string[];
}

/**
 * The sections appear in this order. A `\n` in a title sets where its line breaks. The texts with
 * `terms` are built once, when the module loads, so they would not follow a value that changed
 * while the app runs.
 */
const protections: Protection[] = [
  {
    icon: 'red-refresh',
    title: 'Tus compras tienen cambio',
    texts: [
      'No te gustó lo que recibiste o no es lo que esperabas? No te preocupes!',
      `Tenés ${terms.hoursToExchange} hs. corridas desde que recibís el pedido para devolverlo. Luego, vas a poder cambiarlo por cualquier producto de Molbrani!`,
    ],
  },
  {
    icon: 'red-shield',
    title: 'Recibí el producto\no te devolvemos el dinero',
    texts: [
      `Si la vendedora no envía tu pedido dentro de los ${terms.daysToSend} días hábiles te devolvemos tu $$!`,
    ],
  },
  {
    icon: 'vendedora',
    title: 'Sin necesidad de contactarte\ncon tu vendedora',
    texts: [
      'Todos los productos publicados están disponibles para comprar y no hace falta que contactes a la vendedora para coordinar el envío.',
      'Si tenés una duda o reclamo, podés contactarte directamente con nuestro equipo de Atención al Cliente seleccionando la opción Ayuda.',
    ],
  },
];

/** Explains how a buyer is protected. */
export default function ProtectedPurchase() {
  useHeader({ right: ShopButtons });
  return (
    <ScreenSafeArea style={styles.page}>
      <ScrollArea>
        <InfoHeaderBanner
          height={110}
          title={<ZofBoldText fontSize={22}>Tu compra protegida siempre</ZofBoldText>}
          titleStyle={styles.bannerTitle}
          subTitle="En Molbrani podés comprar con total confianza"
          subTitleStyle={styles.bannerText}
        />
        <View style={styles.protections}>
          {protections.map(({ icon, title, texts }) => (
            <View key={title} style={styles.protection}>
              <Picture name={icon} size={44} style={styles.icon} />
              <ZofMediumText accessibilityRole="header" fontSize={20} style={styles.title}>
                {title}
              </ZofMediumText>
              {texts.map((text) => (
                <ZofText key={text} fontSize={17} style={styles.text}>
                  {text}
                </ZofText>
              ))}
            </View>
          ))}
        </View>
      </ScrollArea>
    </ScreenSafeArea>
  );
}

/**
 * The gaps do the grouping: 44 between sections, but 14 between the picture, the title and the
 * paragraphs of one section.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.lightGray },
  bannerTitle: { top: 0, marginTop: 12, lineHeight: 27 },
  bannerText: { top: 0, marginTop: 6, marginBottom: 12, fontSize: 18, lineHeight: 22 },
  protections: { rowGap: 44, paddingVertical: 36, paddingHorizontal: 24 },
  protection: { rowGap: 14 },
  icon: { alignSelf: 'center' },
  title: { color: ThemeColors.zofRed, textAlign: 'center' },
  text: { lineHeight: 24 },
});
