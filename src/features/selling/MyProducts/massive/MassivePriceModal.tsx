/*
 * Leads the seller from choosing a direction and a percentage to confirming, then sends one change
 * for all products. `changeAll` hands its outcome to `send`, which reports success or failure, and
 * also fills `changed`, from which the result is shown. The order of the checks before the steps
 * matters: an empty selection comes first, then a result, then a problem, and only without these
 * is a step rendered.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { counted } from '~/base/texts';
import { useSending } from '~/blocks/sending/useSending';
import type { Outcome } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { changeMassiveProductPrice } from '~/state/profile/massPrices';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { ZofText } from '~/ui/text';
import { PricesChanged, type ChangedPrices } from './PricesChanged';
import { ActionChoice, ResultDialog, NothingSelected, StepDialog, stepStyles } from './StepDialog';

/**
 * Options in steps of 5: `upTo(50, '-')` gives ten, from "-5%" to "-50%". The sign is only in the
 * name; `percentage` stays positive.
 */
const upTo = (highest: number, sign: '+' | '-') =>
  Array.from({ length: highest / 5 }, (_, i) => ({ name: `${sign}${5 * i + 5}%`, percentage: 5 * i + 5 }));

const directions = {
  raise: { verb: 'aumentar', doing: 'SUBIENDO', sign: 1, options: upTo(100, '+') },
  discount: { verb: 'rebajar', doing: 'BAJANDO', sign: -1, options: upTo(50, '-') },
};
type Direction = keyof typeof directions;

const isDone = changeMassiveProductPrice.done.match;

interface MassivePriceModalProps {
  selected: number[];
  onClose: () => void;
  /** Called with the ids of the products when their prices have changed. */
  onDone: (products: number[]) => void;
}

/** Raises the prices of all selected products, or lowers them. */
export function MassivePriceModal({ selected, onClose, onDone }: MassivePriceModalProps) {
  const dispatch = useAppDispatch();
  // A copy, because `onDone` changes the selection while the dialog still needs it.
  const [products] = useState(selected);
  const [step, goTo] = useState<'choose' | 'confirm'>('choose');
  const [problem, setProblem] = useState<string>();
  // Choosing a direction sets the percentage back to 10, which both lists have. Without that, 80
  // could be carried over from `raise` to `discount`, whose options end at 50.
  const [choice, choose] = useState<{ to: Direction; percentage: number }>({ to: 'raise', percentage: 10 });
  const { isSending, send } = useSending();
  const [changed, setChanged] = useState<ChangedPrices>();
  const { percentage } = choice;
  const direction = directions[choice.to];

  // A discount of 10 is sent as -10.
  const asked = direction.sign * percentage;
  const changeAll = async (): Promise<Outcome> => {
    const change = changeMassiveProductPrice(products, asked);
    // With products 3 and 4 selected, a result for 7 and 8 leads to a second dispatch. A result
    // for 4 and 9 doesn't, because it has already touched product 4; it is shown as an earlier
    // change instead.
    let last = await dispatch(change);
    // This is the result of an earlier change that was still running. If it had only other products, this one follows.
    if (isDone(last) && last.sent?.products.every((id) => !products.includes(id)))
      last = await dispatch(change);
    if (!isDone(last)) return last;
    // When no product was changed, the selection and `changed` stay as they are, and `send` gets
    // the outcome with an empty `meta`.
    if (!last.successful.length) return { ...last, meta: {} };
    // Also if she has left the page, so that she doesn't change them twice.
    const ids = last.successful.map(({ id }) => id);
    // Compares the ids in order, so the same products in another order count as an earlier change.
    const isOwn = last.sent?.percentage === asked && last.sent.products.join() === products.join();
    setChanged({ ids, failed: last.failed.length, isEarlier: !isOwn });
    // After her own change the whole selection is passed on, including products that failed. After
    // an earlier one it is just the ids that succeeded, which may include products outside this
    // selection.
    onDone(isOwn ? products : ids);
    return last;
  };
  const confirm = () =>
    send('actualizar tus precios', changeAll(), {
      news: 'Actualizamos tus precios',
      failure: {
        message: 'No pudimos actualizar tus precios, volvé a intentarlo',
        // Keeps the message in this dialog, where it replaces the step.
        show: ({ message }) => setProblem(message),
      },
    });

  // Checks the copy, not `selected`: if `onDone` empties the selection, the result must still
  // appear.
  if (products.length === 0) return <NothingSelected onClose={onClose} />;
  if (changed) return <PricesChanged {...changed} onClose={onClose} />;
  if (problem)
    return (
      <ResultDialog title="Ups!" onClose={onClose}>
        {problem}
      </ResultDialog>
    );
  switch (step) {
    case 'choose':
      return (
        <StepDialog
          title={`Vas a modificar el precio de ${counted(products.length, 'producto')}`}
          confirmText="CAMBIAR PRECIO"
          onConfirm={() => goTo('confirm')}
          onClose={onClose}
        >
          <View style={stepStyles.content}>
            <ActionChoice
              actions={{ raise: 'Aumentar', discount: 'Rebajar' }}
              chosen={choice.to}
              onChoose={(to) => choose({ to, percentage: 10 })}
            />
            <ZofText fontSize={15} style={stepStyles.text}>
              {`En qué porcentaje querés ${direction.verb} tus productos?`}
            </ZofText>
            <DropdownSelect
              title="Porcentaje"
              options={direction.options}
              optName="name"
              optValue="percentage"
              optSelected={percentage}
              onSelect={(option) => choose({ to: choice.to, percentage: option.percentage })}
            />
          </View>
        </StepDialog>
      );
    case 'confirm':
      return (
        <StepDialog
          title={`Estás ${direction.doing} el precio de ${counted(products.length, 'producto')} en un ${percentage}%`}
          confirmText="Confirmar"
          onConfirm={confirm}
          loading={isSending}
          onClose={onClose}
        >
          Estás seguro?
        </StepDialog>
      );
  }
}
