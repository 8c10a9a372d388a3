/*
 * Builds one scrolling page from the record `sections`, whose keys are the headings and whose
 * values are the components drawn under them. The sections take no props: each brings its own
 * example data, keeps its own state or reads the store. A new section therefore needs an import
 * and one entry here.
 */
import { useEffect, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { splash } from '~/platform/splash';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import Banners from './sections/Banners';
import Buttons from './sections/Buttons';
import Cards from './sections/Cards';
import Carousels from './sections/Carousels';
import Dialogs from './sections/Dialogs';
import Filters from './sections/Filters';
import Header from './sections/Header';
import Inputs from './sections/Inputs';
import Lists from './sections/Lists';
import Phone from './sections/Phone';
import Pickers from './sections/Pickers';
import Pictures from './sections/Pictures';
import Pieces from './sections/Pieces';
import Search from './sections/Search';
import Sheets from './sections/Sheets';
import Slides from './sections/Slides';
import Texts from './sections/Texts';

/** The sections of the page, in this order, one file for each. */
const sections: Record<string, ComponentType> = {
  Textos: Texts,
  Botones: Buttons,
  Encabezados: Header,
  Campos: Inputs,
  Búsqueda: Search,
  Piezas: Pieces,
  Listas: Lists,
  Tarjetas: Cards,
  Carruseles: Carousels,
  Láminas: Slides,
  Publicidad: Banners,
  Diálogos: Dialogs,
  Hojas: Sheets,
  Selectores: Pickers,
  Filtros: Filters,
  Imágenes: Pictures,
  Teléfono: Phone,
};

/** Shows every component of the kit in all its states. */
export default function KitPage() {
  // The empty dependency list makes this run after the first render, so the splash screen goes
  // once the page has been rendered.
  useEffect(() => splash.hide(), []);
  // String keys that are not integers keep their insertion order, so the record's order is the
  // order on screen. The title is also the React key.
  return (
    <ScrollArea style={styles.page} contentContainerStyle={styles.content}>
      {Object.entries(sections).map(([title, Section]) => (
        <View key={title} style={styles.section}>
          <ZofBoldText fontSize={22} accessibilityRole="header" style={styles.title}>
            {title}
          </ZofBoldText>
          <Section />
        </View>
      ))}
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.backgroundColor },
  content: { padding: 16 },
  section: { marginBottom: 24 },
  title: { marginBottom: 16, color: ThemeColors.zofRed },
});
