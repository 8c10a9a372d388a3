/*
 * Holds what a reseller sees in the card of an agreement, as a table from status to component.
 * `RelationCard` picks the entry and passes it the agreement; the small components above the table
 * are the parts that need a condition or are used for two statuses. They keep no state: each works
 * from `relation` and leads on by opening another screen with it.
 */
import { getOffsetDate } from '~/base/dates';
import { labelOf } from '~/base/labels/labelOf';
import { motivesReseller } from '~/base/labels/partners';
import { terms } from '~/base/terms';
import { unbroken } from '~/base/texts';
import { navigate } from '~/navigation/navigation';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofText } from '~/ui/text';
import { partnerPanelStyles } from '../partnerPanelStyles';
import { answerDue } from '../relations';
import { onList } from '../resellerPanel';
import { YellowButton } from '../YellowButton';
import { CardLink, ChatWarning, openContract, Unsigned, type Bodies, type BodyProps } from './parts';

/**
 * Used both to cancel an unsigned agreement and to end a signed one, so the text comes from the
 * caller. `type: 'end'` tells the screen apart from the visit that `LeaveLink` makes with
 * 'dropout'.
 */
const EndLink = ({ relation, text }: BodyProps & { text: string }) => (
  <CardLink
    text={text}
    onPress={() =>
      navigate('ResellerResignScreen', { type: 'end', relation, expired: relation.contract_expired })
    }
  />
);

/** Shown when the supplier has reported a delivery that the reseller hasn't confirmed yet. */
function DeliveryToConfirm({ relation }: BodyProps) {
  const [delivery] = relation.partner_notices;
  // Nothing is drawn when there is no notice at all, when it has no dispatch date yet, or when the
  // reseller has already approved it.
  if (!delivery?.date_dispatched || delivery.approved_by_reseller) return null;
  return (
    <Press onPress={() => navigate('ResellerProposalScreen', { relation, notice: delivery })} hitSlop={16}>
      <ZofText style={partnerPanelStyles.garmentReceptionText}>
        <ZofBoldText style={partnerPanelStyles.garmentReceptionText}>IMPORTANTE:</ZofBoldText>{' '}
        <ZofText style={[partnerPanelStyles.garmentReceptionText, partnerPanelStyles.underline]}>
          Confirmar recepción de prendas
        </ZofText>
      </ZofText>
    </Press>
  );
}

/** Why the agreement has ended, if that is known. */
function Reason({ relation }: BodyProps) {
  // Takes the last dispute. With an empty list the reason is undefined, and without a label the
  // whole line is left out.
  const reason = labelOf(motivesReseller, relation.disputes.at(-1)?.reason);
  if (!reason) return null;
  return (
    <ZofText fontSize={14}>
      Motivo: <ZofBoldText fontSize={14}>{reason}</ZofBoldText>
    </ZofText>
  );
}

/** The content of the reseller's card for each status of the agreement. */
export const resellerBodies: Bodies = {
  // `answerDue` adds 5 days to the creation date: if `getOffsetDate` gives 3 March 10:00, the
  // reseller has until 8 March 10:00. Without a date a dash is shown.
  STATUS_PENDING: ({ relation }) => (
    <>
      <ZofBoldText fontSize={14}>Pendiente de aprobación</ZofBoldText>
      <ZofText fontSize={14}>
        Tenés hasta el {unbroken(answerDue(relation)?.format('D MMM H:mm') ?? '-')}
      </ZofText>
      <YellowButton
        text="VER SOLICITUD"
        onPress={() => navigate('SupplierRequestScreen', { supplier: relation })}
      />
    </>
  ),
  STATUS_PENDING_CONTRACT: ({ relation }) => (
    <>
      <Unsigned relation={relation} side="reseller" />
      <EndLink relation={relation} text="Cancelar acuerdo" />
    </>
  ),
  // `onList()` without an argument sets all three list flags to false. They can't be left out,
  // because a panel that is open already would keep the flag of an earlier visit next to `type:
  // 'sales'`.
  STATUS_SIGNED: ({ relation }) => (
    <>
      <DeliveryToConfirm relation={relation} />
      <ZofBoldText fontSize={14}>Acuerdo vigente</ZofBoldText>
      <ZofText fontSize={14}>
        Vigencia mínima {terms.monthsOfAgreement} meses desde{' '}
        {getOffsetDate(relation.date_approved)?.format('DD/MM/YY') ?? '-'}
      </ZofText>
      <CardLink text="Ver Acuerdo" onPress={() => openContract(relation, 'reseller')} />
      <YellowButton
        text="VER VENTAS"
        onPress={() =>
          navigate('ResellerPanelScreen', {
            supplier: relation.supplier.id,
            type: 'sales',
            ...onList(),
          })
        }
      />
      <EndLink relation={relation} text="Terminar acuerdo" />
    </>
  ),
  STATUS_FINISHED: ({ relation }) => (
    <>
      <Reason relation={relation} />
      <ChatWarning relation={relation} />
    </>
  ),
};
