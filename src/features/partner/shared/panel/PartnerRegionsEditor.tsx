import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { editPartnerRegions, getPartner } from '~/state/partner/creators';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { Ready } from '~/ui/layout/Ready';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { FoldingCard } from './FoldingCard';
import { LocalityRows } from '../localities/LocalityRows';
import { useLocalityRows, type LocalityRowsState } from '../localities/useLocalityRows';
import { ProgrammeChangeDialog } from './ProgrammeChangeDialog';
import { useMembership } from './useMembership';
import { usePartnerId } from '../usePartnerId';

function Regions({ places }: { places: LocalityRowsState }) {
  const [isAsked, setAsked] = useState(false);
  const dispatch = useAppDispatch();
  const partnerId = usePartnerId()!;
  const save = async () => {
    const last = await dispatch(editPartnerRegions(partnerId, { regions: places.ids }));
    if (!isFailure(last)) void dispatch(getPartner(partnerId));
    return last;
  };
  return (
    <>
      <ZofText fontSize={15}>A qué localidades te podés acercar para entregar tu ropa?</ZofText>
      <LocalityRows {...places} />
      <PrimaryButton
        text="ACTUALIZAR INFORMACIÓN"
        disabled={places.ids.length === 0}
        onPress={() => setAsked(true)}
        style={styles.submit}
      />
      <ProgrammeChangeDialog
        visible={isAsked}
        onClose={() => setAsked(false)}
        title="IMPORTANTE"
        onAccept={save}
      >
        Si tenés acuerdos vigentes vinculados a localidades eliminadas o editadas, debés cumplir con los
        acuerdos.{'\n\n'}Además, no las tendremos en cuenta para asignarte nuevos vendedores.
      </ProgrammeChangeDialog>
    </>
  );
}

/** Lets a member change the localities where she can hand over or receive garments. */
export function PartnerRegionsEditor() {
  const membership = useMembership();
  // This state isn't inside the card, so that the member's changes are kept when she closes the card.
  const places = useLocalityRows(membership.answer?.partner_regions);
  return (
    <FoldingCard title="LOCALIDADES">
      <Ready of={membership} partOfPage>
        {() => <Regions places={places} />}
      </Ready>
    </FoldingCard>
  );
}

const styles = StyleSheet.create({ submit: { backgroundColor: ThemeColors.zofResellersReceiver } });
