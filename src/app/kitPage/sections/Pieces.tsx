/*
 * Shows the building blocks of page layout with constant props: loaders, banners, cards, notes,
 * footers and empty states. Nothing here has state, so a sample looks the same at each visit.
 * States that pass quickly in real use, such as loading or failure, are held still by fixed props.
 * Some samples sit in a View with a set height, which gives the piece inside a bounded space.
 */
import { View } from 'react-native';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ContentCard } from '~/ui/layout/ContentCard';
import { Divider } from '~/ui/layout/Divider';
import { EmptyState } from '~/ui/layout/EmptyState';
import { FooterPage } from '~/ui/layout/FooterPage';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { InfoIcon, InfoNote } from '~/ui/layout/InfoNote';
import { ListFooterLoader, Loader } from '~/ui/layout/Loader';
import { Ready } from '~/ui/layout/Ready';
import { Spacer } from '~/ui/layout/Spacer';
import { ZofText } from '~/ui/text';
import { Sample } from '../Sample';

/**
 * Long enough to wrap over several lines, which shows how the notes and the footer page deal with
 * more text than fits on one.
 */
const long =
  'Estás seleccionando un punto de entrega: vas a recibir un código en tu celular cuando el paquete llegue, y tenés cinco días para retirarlo.';
/**
 * Does nothing, so the failed sample stays failed when its retry is pressed.
 */
const retry = () => undefined;
/**
 * Shared child of the three Ready samples. It takes a plain string with no check for undefined, so
 * it relies on being called only with an answer that is there; of the three, the last one has such
 * an answer.
 */
const drawn = (answer: string) => <ZofText fontSize={16}>{answer}</ZofText>;

/**
 * The three Ready samples differ in two fields: no answer and not failed is loading, no answer and
 * failed is failure, and a text with failed false is the finished state. The same retry goes to
 * all three, because the prop "of" takes the fields together.
 */
export default function Pieces() {
  return (
    <>
      <Sample title="Loader: large, small, color">
        <View style={{ flexDirection: 'row', height: 60 }}>
          <Loader />
          <Loader size="small" />
          <Loader color="rgb(241,95,103)" />
        </View>
      </Sample>
      <Sample title="Ready: cargando, falló, está">
        <Ready partOfPage of={{ answer: undefined, failed: false, retry }}>
          {drawn}
        </Ready>
        <Ready partOfPage of={{ answer: undefined, failed: true, retry }}>
          {drawn}
        </Ready>
        <Ready partOfPage of={{ answer: 'Tenés 3 ventas', failed: false, retry }}>
          {drawn}
        </Ready>
      </Sample>
      <Sample title="ListFooterLoader: large, small">
        <ListFooterLoader loading />
        <ListFooterLoader loading size="small" />
      </Sample>
      <Sample title="InfoHeaderBanner">
        <InfoHeaderBanner title="Tus ventas" subTitle="Acá ves lo que vendiste este mes" />
        <Spacer />
        <InfoHeaderBanner
          height={90}
          title="Ingresá tu código postal para calcular los costos aproximados del envío a tu casa"
        />
      </Sample>
      <Sample title="ContentCard, Divider, Spacer">
        <ContentCard>
          <ZofText fontSize={16}>Resumen de tu compra</ZofText>
          <Spacer />
          <Divider />
          <Spacer />
          <ZofText fontSize={16}>Total: $ 12.500</ZofText>
        </ContentCard>
      </Sample>
      <Sample title="InfoIcon">
        <View style={{ flexDirection: 'row', columnGap: 10 }}>
          <InfoIcon />
          <InfoIcon gray />
          <InfoIcon style={{ opacity: 0.4 }} />
        </View>
      </Sample>
      <Sample title="InfoNote: warning, sin caja, con otra letra y otra imagen">
        <InfoNote text={long} />
        <Spacer />
        <InfoNote type="plain" text={long} />
        <Spacer />
        <InfoNote text={long} textStyle={{ color: 'grey' }} iconStyle={{ tintColor: 'grey' }} />
      </Sample>
      <Sample title="FooterPage">
        <View style={{ height: 180 }}>
          <FooterPage footer={<PrimaryButton text="CONTINUAR" />}>
            <ZofText fontSize={24}>{long}</ZofText>
          </FooterPage>
        </View>
      </Sample>
      <Sample title="EmptyState: normal, containerStyle e imageStyle">
        <View style={{ height: 300 }}>
          <EmptyState />
        </View>
        <EmptyState containerStyle={{ alignItems: 'center' }} imageStyle={{ width: 160, height: 120 }} />
      </Sample>
    </>
  );
}
