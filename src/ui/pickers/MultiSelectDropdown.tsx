import { useRef, useState } from 'react';
import type { TextInput, View } from 'react-native';
import { matching } from '~/base/search';
import { NoMatches } from '../list/ListNote';
import { ChipsField } from './ChipsField';
import { OptionList } from './OptionList';
import { textOf, type Field } from './options';
import { popUpTop } from './place';
import { PopUp } from './PopUp';
import { SearchField } from './SearchField';
import { useKeyboardShown } from './useKeyboardShown';
import { usePopUp } from './usePopUp';

interface MultiSelectDropdownProps<T extends object> {
  title?: string;
  options: readonly T[];
  optName: Field<T>;
  optValue: Field<T>;
  /** The values of the chosen options. */
  optSelected?: readonly unknown[];
  /** Gets the pressed option. The caller adds it to the selection or removes it. */
  onSelect: (option: T) => void;
  withDot?: boolean;
  withCheck?: boolean;
  /** How many letters the user has to type before options are listed. */
  searchInit?: number;
  /** When so many options are chosen, the others turn grey. The caller has to refuse them. */
  maxSelection?: number;
  closeOnSelect?: boolean;
  /** The top of the pop-up while the keyboard is open; `true` means 0. */
  keyboardCheck?: number | boolean;
  /** Gives the focus to the search field when the pop-up opens. */
  keyboardOnFocus?: boolean;
}

const none: never[] = [];

/** A picker for several options, which the closed field shows as chips. */
export function MultiSelectDropdown<T extends object>({
  title,
  options,
  optName,
  optValue,
  optSelected = none,
  searchInit = 0,
  keyboardCheck = false,
  ...props
}: MultiSelectDropdownProps<T>) {
  const field = useRef<View>(null);
  const popUp = usePopUp(field, (top, height) => popUpTop(top, options.length, height));
  const search = useRef<TextInput>(null);
  const [typed, setTyped] = useState('');
  const keyboardShown = useKeyboardShown();

  const text = (option: T) => textOf(option, optName);
  const isSelected = (option: T) => optSelected.includes(option[optValue]);
  const chosen = options.filter(isSelected);
  const full = !!props.maxSelection && chosen.length >= props.maxSelection;

  // After each choice all options are listed again, although the typed text stays in the search field.
  const selection = optSelected.join();
  const [query, setQuery] = useState({ text: '', selection });
  if (query.selection !== selection) setQuery({ text: '', selection });
  const listed = typed.length < searchInit ? none : matching(options, query.text, text);
  const type = (newText: string) => {
    setTyped(newText);
    setQuery({ text: newText, selection });
  };

  return (
    <>
      <ChipsField
        ref={field}
        title={title}
        chips={chosen.map((option) => ({ text: text(option), onRemove: () => props.onSelect(option) }))}
        isOpen={popUp.visible}
        onOpen={() => {
          type('');
          popUp.open();
        }}
      />
      <PopUp
        state={popUp}
        title={title}
        top={keyboardCheck && keyboardShown ? Number(keyboardCheck === true ? 0 : keyboardCheck) : undefined}
        onShow={() => props.keyboardOnFocus && search.current?.focus()}
        search={
          <SearchField
            inputRef={search}
            searchInit={searchInit}
            underlined={listed.length > 0}
            onChangeText={type}
          />
        }
      >
        <OptionList
          several
          title={title}
          options={listed}
          optName={optName}
          optValue={optValue}
          note={!!query.text && <NoMatches typed={query.text} />}
          withDot={props.withDot}
          withCheck={props.withCheck}
          isSelected={isSelected}
          isGrey={(option) => full && !isSelected(option)}
          onSelect={(option) => {
            props.onSelect(option);
            if (props.closeOnSelect) popUp.close();
          }}
        />
      </PopUp>
    </>
  );
}
