/*
 * Lets a member edit her localities inside a folding card and sends them after she confirms.
 * `PartnerRegionsEditor` combines the saved localities with her unsent rows and passes the outcome
 * to `Regions`. The button there only opens the dialog; accepting it runs `save`, which sends the
 * ids and then reloads the membership, from which the saved rows come.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSending } from '~/blocks/sending/useSending';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { editPartnerRegions, getPartner } from '~/state/partner/creators';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { Ready } from '~/ui/layout/Ready';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { FoldingCard } from './FoldingCard';
import { LocalityRows } from '../localities/LocalityRows';
import { localityRows, type LocalityRowsState, type PlaceRow } from '../localities/localityRows';
import { ProgrammeChangeDialog } from './ProgrammeChangeDialog';
import { useMembership } from './useMembership';
import { usePartnerId } from '../usePartnerId';

/**
 * The editor and its dialog both give this name to `useSending`, so that the typed rows and the
 * sending of them belong together. Changing it in one place only would separate them.
 */
const REGIONS = 'localities of a member';

function Regions({ places }: { places: LocalityRowsState }) {
  const [isAsked, setAsked] = useState(false);
  const dispatch = useAppDispatch();
  // Relies on `Regions` being rendered only inside `Ready`, after the membership has loaded.
  const partnerId = usePartnerId()!;
  const save = async () => {
    // Sends the whole list, not just the changes. Rows without a locality are left out: rows with
    // the localities 5, none and 8 send 5 and 8.
    const last = await dispatch(editPartnerRegions(partnerId, { regions: places.ids }));
    // Until that is done, the rows show what she has sent.
    if (!isFailure(last)) await dispatch(getPartner(partnerId));
    // Returns the outcome of the edit, not of the reload, so a failed reload doesn't make a saved
    // change look unsaved.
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
        what="actualizar tus localidades"
        about={REGIONS}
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
  // Undefined rows mean that she has changed nothing, and then the saved ones are shown. The draft
  // is kept here because `Regions` is unmounted whenever the card is closed.
  const { typed, change } = useSending(REGIONS, { rows: undefined as PlaceRow[] | undefined });
  const places = localityRows(membership.answer?.partner_regions, typed.rows, (rows) => change({ rows }));
  return (
    <FoldingCard title="LOCALIDADES">
      <Ready of={membership} partOfPage>
        {() => <Regions places={places} />}
      </Ready>
    </FoldingCard>
  );
}

const styles = StyleSheet.create({ submit: { backgroundColor: ThemeColors.zofResellersReceiver } });
