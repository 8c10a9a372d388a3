import { useState } from 'react';
import { View } from 'react-native';
import { counted } from '~/base/texts';
import { useAppDispatch } from '~/state/hooks';
import { changeMassiveProductPrice } from '~/state/profile/ownProductCreators';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { ZofText } from '~/ui/text';
import { ActionChoice, Notice, NothingSelected, StepDialog, stepStyles } from './StepDialog';

const upTo = (highest: number, sign: '+' | '-') =>
  Array.from({ length: highest / 5 }, (_, i) => ({ name: `${sign}${5 * i + 5}%`, percentage: 5 * i + 5 }));

const directions = {
  raise: { verb: 'aumentar', doing: 'SUBIENDO', sign: 1, options: upTo(100, '+') },
  discount: { verb: 'rebajar', doing: 'BAJANDO', sign: -1, options: upTo(50, '-') },
};
type Direction = keyof typeof directions;

interface MassivePriceModalProps {
  selected: number[];
  onClose: () => void;
  /** The prices have changed. */
  onDone: () => void;
}

/** Raises the prices of all selected products, or lowers them. */
export function MassivePriceModal({ selected, onClose, onDone }: MassivePriceModalProps) {
  const dispatch = useAppDispatch();
  // The selection is emptied while the dialog still tells of it.
  const [products] = useState(selected);
  const [step, goTo] = useState<'choose' | 'confirm' | 'done' | 'failed'>('choose');
  const [choice, choose] = useState<{ to: Direction; percentage: number }>({ to: 'raise', percentage: 10 });
  const [sending, setSending] = useState(false);
  const [failed, setFailed] = useState(0);
  const { percentage } = choice;
  const direction = directions[choice.to];

  const send = async () => {
    setSending(true);
    const last = await dispatch(changeMassiveProductPrice(products, direction.sign * percentage));
    setSending(false);
    if (!changeMassiveProductPrice.done.match(last) || !last.successful.length) return goTo('failed');
    setFailed(last.failed.length);
    onDone();
    return goTo('done');
  };

  if (products.length === 0) return <NothingSelected onClose={onClose} />;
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
          onConfirm={send}
          loading={sending}
          onClose={onClose}
        >
          Estás seguro?
        </StepDialog>
      );
    case 'done':
      return (
        <Notice title="Felicitaciones!" onClose={onClose}>
          {`Actualizaste el precio de ${counted(products.length - failed, 'producto')}!`}
          {failed > 0 && `\n\nNo pudimos actualizar ${counted(failed, 'producto')}.`}
        </Notice>
      );
    case 'failed':
      return (
        <Notice title="Ups!" onClose={onClose}>
          No pudimos actualizar tus precios, volvé a intentarlo
        </Notice>
      );
  }
}
