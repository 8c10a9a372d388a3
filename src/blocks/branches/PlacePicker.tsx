import { ListNote } from '~/ui/list/ListNote';
import { LoadedField } from '~/ui/pickers/LoadedField';
import { SearchableSelect } from '~/ui/pickers/SearchableSelect';
import type { Step } from './usePlaces';

interface PlacePickerProps<Item> {
  title: string;
  step: Step<Item>;
  /** How many letters the user has to type before options are listed. */
  searchInit?: number;
}

/** A field for a province or a locality, which can be searched by name. */
export const PlacePicker = <Item extends { id: number; name: string }>({
  title,
  step,
  searchInit,
}: PlacePickerProps<Item>) => (
  <LoadedField {...step}>
    <SearchableSelect
      title={title}
      options={step.options}
      optName="name"
      optValue="id"
      optSelected={step.chosen ?? {}}
      onSelect={step.choose}
      searchInit={searchInit}
      emptyNote={!step.loading && !step.failed && <ListNote>Elegí primero la provincia</ListNote>}
    />
  </LoadedField>
);
