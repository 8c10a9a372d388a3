import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextInput, type View, type ViewStyle } from 'react-native';
import { matching } from '~/base/search';
import { NoMatches } from '../list/ListNote';
import { Press } from '../press';
import { Chevron } from './Chevron';
import { fieldStyles, FieldText } from './field';
import { OptionList } from './OptionList';
import { nameOf, selectedText, type Field } from './options';
import { popUpTop } from './place';
import { PopUp } from './PopUp';
import { SearchField } from './SearchField';
import { usePopUp } from './usePopUp';

export interface SearchableSelectProps<T extends object> {
  title?: string;
  options?: readonly T[] | null;
  optName: Field<T>;
  optValue: Field<T>;
  /** The chosen record itself. An empty record clears the field. */
  optSelected?: Partial<T> | null;
  onSelect: (option: T) => void;
  withDot?: boolean;
  /** How many letters the user has to type before options are listed. */
  searchInit?: number;
  /** Keeps the list at its full height, however few options it has. */
  brandFilter?: boolean;
  /** Shown while there are no options at all. */
  emptyNote?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

const none: never[] = [];

/** A picker for one option of a long list, with a search field. */
export function SearchableSelect<T extends object>({
  title,
  optName,
  optValue,
  optSelected,
  searchInit = 0,
  emptyNote,
  ...props
}: SearchableSelectProps<T>) {
  const options = props.options ?? none;
  const field = useRef<View>(null);
  const popUp = usePopUp(field, (top, height) => popUpTop(top, options.length, height));
  const search = useRef<TextInput>(null);
  const [typed, setTyped] = useState('');
  // The closed field shows only a chosen option, never the text that was typed.
  const text = selectedText(optSelected, options, optName, optValue);
  const isListed = (typed || text).length >= searchInit;
  const listed = isListed ? matching(options, typed, (option) => nameOf(option, optName)) : none;

  return (
    <>
      <Press
        ref={field}
        label={[title, text].filter(Boolean).join(': ')}
        aria-expanded={popUp.visible}
        onPress={() => {
          setTyped('');
          popUp.open();
        }}
        style={[
          fieldStyles.row,
          fieldStyles.white,
          fieldStyles.round,
          fieldStyles.shadow,
          props.containerStyle,
        ]}
      >
        <FieldText text={text} title={title} />
        <Chevron />
      </Press>
      <PopUp
        state={popUp}
        title={title}
        onShow={() => search.current?.focus()}
        style={props.brandFilter && styles.full}
        search={
          <SearchField
            inputRef={search}
            searchInit={searchInit}
            underlined={listed.length > 0}
            onChangeText={setTyped}
          />
        }
      >
        <OptionList
          title={title}
          options={listed}
          optName={optName}
          optValue={optValue}
          note={options.length > 0 ? isListed && <NoMatches typed={typed} /> : emptyNote}
          withDot={props.withDot}
          isSelected={(option) => !!optSelected && option[optValue] === optSelected[optValue]}
          onSelect={(option) => {
            props.onSelect(option);
            popUp.close();
          }}
        />
      </PopUp>
    </>
  );
}

const styles = StyleSheet.create({ full: { height: 300 } });
