/*
 * Holds what a supplier sees in the card of an agreement, as a table from status to component that
 * `RelationCard` reads. An unsigned agreement leads to the contract, a signed one adds the
 * reporting of deliveries, and a finished one leaves just the warning about the chat.
 */
import { formatDateInWords } from '~/base/dates';
import { terms } from '~/base/terms';
import { unbroken } from '~/base/texts';
import { navigate } from '~/navigation/navigation';
import { ZofBoldText, ZofText } from '~/ui/text';
import { YellowButton } from '../YellowButton';
import { CardLink, ChatWarning, openContract, Unsigned, type Bodies, type BodyProps } from './parts';

const EndLink = ({ relation }: BodyProps) => (
  <CardLink
    text="Terminar acuerdo"
    onPress={() => navigate('SupplierResignScreen', { relation, expired: relation.contract_expired })}
  />
);

/**
 * Lets the supplier report the agreed delivery. When the reseller has confirmed it, the supplier can propose
 * another one.
 */
function DeliveryButton({ relation }: BodyProps) {
  const delivery = relation.partner_notices.at(-1);
  // Gives the button three states. Without a dispatch date it reports a delivery, with
  // `dispatchNotice` true. Once dispatched it offers another one, but stays disabled until
  // `approved_by_reseller` is set; after that it opens the same screen with `dispatchNotice`
  // false.
  const isUnderWay = !!delivery?.date_dispatched;
  return (
    <YellowButton
      text={isUnderWay ? 'QUIERO ENTREGAR MÁS PRENDAS' : 'INFORMAR ENTREGA DE PRENDAS'}
      disabled={isUnderWay && !delivery.approved_by_reseller}
      onPress={() =>
        navigate('PartnerGarmentSupplyScreen', {
          relation,
          dispatchNotice: !isUnderWay,
          lastPartnerNotice: delivery,
        })
      }
    />
  );
}

/** The content of the supplier's card for each status of the agreement. */
export const supplierBodies: Bodies = {
  STATUS_PENDING_CONTRACT: ({ relation }) => (
    <>
      <Unsigned relation={relation} side="supplier" />
      <EndLink relation={relation} />
    </>
  ),
  STATUS_SIGNED: ({ relation }) => (
    <>
      <ZofBoldText fontSize={14}>Acuerdo vigente</ZofBoldText>
      <ZofText fontSize={14}>
        {terms.monthsOfAgreement} meses de vigencia mínima desde:{' '}
        {unbroken(formatDateInWords(relation.date_created))}
      </ZofText>
      <CardLink text="Ver acuerdo" onPress={() => openContract(relation, 'supplier')} />
      <DeliveryButton relation={relation} />
      <EndLink relation={relation} />
    </>
  ),
  STATUS_FINISHED: ChatWarning,
};
