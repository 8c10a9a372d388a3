import { StyleSheet } from 'react-native';
import { useParams } from '~/navigation/useParams';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Photos } from './Photos';
import { Summary } from './Summary';
import { useEditing } from './useEditing';

function Editing({ productId }: { productId: number }) {
  const { load, save, isSending } = useEditing(productId);
  if (isSending) return <Loader />;
  return (
    <Ready of={load}>
      {(product) => (
        <>
          <ScrollArea contentContainerStyle={styles.page}>
            <Photos product={product} />
            <Summary product={product} />
          </ScrollArea>
          <PrimaryButton text="GUARDAR" onPress={() => save(product)} style={styles.button} />
        </>
      )}
    </Ready>
  );
}

/**
 * Shows a published product, with a button to edit each of its fields. The changes are sent together when the
 * seller presses "GUARDAR". Only new photos are sent at once.
 */
export default function EditProduct() {
  useHeader({ title: 'Editar producto' });
  const { productId } = useParams<'EditProduct'>();
  return (
    <ScreenSafeArea>
      <Editing key={productId} productId={productId} />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { rowGap: 12, padding: 20 },
  button: { marginVertical: 15, marginHorizontal: 20 },
});
