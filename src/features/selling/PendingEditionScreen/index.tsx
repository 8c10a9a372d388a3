/*
 * Shows one unfinished product at a time, always the first of the list that the hook keeps. Saving
 * it removes it from that list, so the next render brings up the following product, or the closing
 * message when the list is empty. The list has to be there before the colours are waited for.
 */
import { StyleSheet, View } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ZofText } from '~/ui/text';
import { useColors } from '../shared/useColors';
import { PendingProduct } from './PendingProduct';
import { usePendingEdition } from './usePendingEdition';

/** Shows the seller's products that lack tags or a colour, one after the other. */
export default function PendingEditionScreen() {
  useHeader({ title: 'Edicion Pendiente' });
  // The rest of the hook's result is the loading state with its answer, in the form that `Ready`
  // takes.
  const { onSaved, ...list } = usePendingEdition();
  // Called here rather than inside the function given to `Ready`, because hooks must run at every
  // render and in the same order.
  const colors = useColors();
  // The key on `PendingProduct` makes React mount a new form for each product, so nothing chosen
  // for one carries over to the next.
  return (
    <ScreenSafeArea>
      <Ready of={list}>
        {([current]) =>
          current ? (
            <Ready of={colors}>
              {(all) => <PendingProduct key={current.id} product={current} colors={all} onSaved={onSaved} />}
            </Ready>
          ) : (
            <Finished />
          )
        }
      </Ready>
    </ScreenSafeArea>
  );
}

const Finished = () => (
  <View style={styles.finished}>
    <ZofText fontSize={22} style={styles.text}>
      No hay mas productos con edicion pendiente
    </ZofText>
    <PrimaryButton text="Volver a mis productos" onPress={() => navigate('MyProducts')} />
  </View>
);

const styles = StyleSheet.create({
  finished: { flex: 1, justifyContent: 'center', rowGap: 30, padding: 30 },
  text: { textAlign: 'center' },
});
