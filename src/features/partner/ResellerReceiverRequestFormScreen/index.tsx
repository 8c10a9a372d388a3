/*
 * Lets a user apply to be a reseller by choosing localities and the number of garments she can
 * hold. useRequest keeps the typed values and the state of the request, and useOwnLocality works
 * on that same request to supply the localities. A separate check of the requirements runs once on
 * mounting and can cover the form with a dialog. Sending first tests the minimum stock, then
 * creates the reseller.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { createReseller, getResellerEligibility } from '~/state/partner/creators';
import { CheckedField } from '~/ui/inputs/CheckedField';
import { useCheckedForm } from '~/ui/inputs/useCheckedForm';
import { ProgrammeDialog } from '../shared/ProgrammeDialog';
import { AmountField } from '../shared/request/AmountField';
import { RequestPage } from '../shared/request/RequestPage';
import { RequestSection } from '../shared/request/RequestSection';
import type { PlaceRow } from '../shared/localities/localityRows';
import { useOwnLocality } from '../shared/request/useOwnLocality';
import { useRequest } from '../shared/request/useRequest';

/**
 * The smallest stock accepted, inclusive. The dialog about too little capacity has its 50 written
 * out in the text, so a change here has to be made there too.
 */
const LEAST = 50;
/**
 * Passed to the amount field as its upper bound; `submit` doesn't test it again.
 */
const MOST = 999_999;

/**
 * The keys match those of the values given to useCheckedForm, which is how a message finds its
 * field.
 */
const missing = { localities: 'Elegí al menos una localidad', stock: 'Falta la cantidad de prendas' };

/**
 * `rows` begins as undefined, not as an empty list, so rows that aren't set yet differ from having
 * no rows. A stock of 0 stands for no amount.
 */
const empty = { rows: undefined as PlaceRow[] | undefined, stock: 0 };

/**
 * Whether the user lacks something that the server requires of resellers. If this request fails, she can fill in
 * the form, and the server checks it when she sends the form.
 */
function useRequirements() {
  // Starts as false, so the form can be used while the check is still running.
  const [lacks, setLacks] = useState(false);
  useEffect(() => {
    // Just a body that says she isn't eligible sets this to true. An answer without a body leaves
    // it false, and the form stays open.
    void getResellerEligibility().then(({ body }) => setLacks(!!body && !body.isEligible));
  }, []);
  return lacks;
}

/** The form of a user who wants to be a reseller. */
export default function ResellerReceiverRequestFormScreen() {
  const lacksRequirements = useRequirements();
  const request = useRequest('reseller', empty);
  const { stock } = request.typed;
  const localities = useOwnLocality(request);
  const [isTooLittle, setTooLittle] = useState(false);
  // The localities are checked by their number, so an empty choice is 0, like a missing stock.
  // Whether the stock is large enough isn't part of this check; `submit` deals with that.
  const { isWhole, errors } = useCheckedForm({ localities: localities.ids.length, stock }, missing);

  const submit = () => {
    // With 49 the dialog opens and nothing is sent; with 50 the request goes out. The typed amount
    // is kept, so she can correct it after closing the dialog.
    if (stock < LEAST) return setTooLittle(true);
    void request.submit(createReseller({ partnerRegions: localities.ids, resellerStock: stock }));
  };
  // The dialog about requirements is held back once the application is sent or she is a member
  // already. Otherwise someone whose request is under review could see it on top of the message
  // about her request. Closing it leads home, since she can't apply, while closing the one about
  // capacity returns her to the form.
  return (
    <RequestPage
      title="QUIERO SER REVENDEDOR"
      localities={localities}
      localitiesError={errors.localities}
      action="APLICAR PARA REVENDEDOR"
      isWhole={isWhole}
      request={request}
      onSubmit={submit}
      sentText="Tu solicitud está en proceso de revisión, te notificaremos cuando haya un cambio de estado."
      dialogs={
        <>
          <ProgrammeDialog
            visible={lacksRequirements && !request.isSent && !request.isMember}
            title="UPS! No cumplís con los requisitos"
            text={[
              'Para aplicar para ser revendedor necesitás:',
              '· 10 ventas con calificación excelente',
              '· Menos de 50% de cambios castigo.',
              '· No tener activa una sanción de venta.',
            ]}
            onPress={() => navigate('Home')}
          />
          <ProgrammeDialog
            visible={isTooLittle}
            title="UPS! No cumplís con la capacidad mínima"
            text="Para aplicar como revendedor necesitás recibir al menos 50 prendas en consignación."
            onPress={() => setTooLittle(false)}
          />
        </>
      }
    >
      <RequestSection question="¿Cuántas prendas podés tener en stock para vender?">
        <CheckedField error={errors.stock} style={styles.stock}>
          <AmountField
            label="Cantidad de prendas"
            placeholder={`Mínimo ${LEAST}`}
            value={stock}
            most={MOST}
            onChange={(amount) => request.change({ stock: amount })}
            hasPencil
          />
        </CheckedField>
      </RequestSection>
    </RequestPage>
  );
}

const styles = StyleSheet.create({ stock: { width: '50%' } });
