/*
 * Lets the buyer narrow down a carrier's branches step by step, with the state that the caller
 * gets from `usePlaces`. The branch list shows its own loading and failure through `LoadedField`,
 * and a note appears once the chosen branch is a locker.
 */
import { PlacePicker } from '~/blocks/branches/PlacePicker';
import type { usePlaces } from '~/blocks/branches/usePlaces';
import { CheckedField } from '~/ui/inputs/CheckedField';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { LoadedField } from '~/ui/pickers/LoadedField';
import { LockerNote } from '../shared/LockerNote';

/**
 * Takes the result of `usePlaces` as it is, so the caller can spread it and only add the error.
 */
interface BranchPickerProps extends ReturnType<typeof usePlaces> {
  /** Says that no branch is chosen. */
  error?: string;
}

/** The buyer chooses a branch of a carrier: first the province and the locality, then the branch. */
export function BranchPicker({ province, locality, branch, error }: BranchPickerProps) {
  // An empty list means that there are no branches only after a locality is chosen and its answer
  // has arrived. Before that, or after a failure, the title stays 'Elegir sucursal'.
  const isNone = !!locality.chosen && !branch.loading && !branch.failed && branch.options.length === 0;
  return (
    <>
      <PlacePicker title="Provincia" step={province} />
      <PlacePicker title="Localidad" step={locality} searchInit={3} />
      <CheckedField error={error}>
        <LoadedField {...branch}>
          <DropdownSelect
            title={isNone ? 'No hay sucursales en esta localidad' : 'Elegir sucursal'}
            label="Sucursal"
            options={branch.options}
            optName="display_name"
            optValue="id"
            optSelected={branch.chosen?.id}
            onSelect={branch.choose}
            disabled={branch.options.length === 0}
          />
        </LoadedField>
      </CheckedField>
      {branch.chosen?.is_locker && <LockerNote />}
    </>
  );
}
