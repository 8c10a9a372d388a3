import { useRef } from 'react';
import type { View } from 'react-native';
import { ChipsField } from './ChipsField';
import { OptionList } from './OptionList';
import { textOf, type Field } from './options';
import { PopUp } from './PopUp';
import { usePopUp } from './usePopUp';

interface Tree {
  sub_categories: readonly object[];
}
type Node<Category extends Tree> = Category | Category['sub_categories'][number];

interface CategoryMultiSelectProps<Category extends Tree> {
  title?: string;
  options: readonly Category[];
  optName: Field<Node<Category>>;
  optValue: Field<Node<Category>>;
  /** The values of the chosen options, those of both levels. */
  optSelected?: readonly unknown[];
  /** Gets what was touched; the caller answers with `toggleCategorySelection`. */
  onSelect: (option: Node<Category>) => void;
  withDot?: boolean;
  withCheck?: boolean;
  /** From this number on the options not chosen are grey. */
  maxSelection?: number;
  /** The options show from this number of chosen ones on. */
  searchInit?: number;
  closeOnSelect?: boolean;
}

const none: never[] = [];
/** So much room the list has at least. */
const LEAST = 200;
/** Categories, and under each chosen one its sub-categories. */
export function CategoryMultiSelect<Category extends Tree>({
  title,
  options,
  optName,
  optValue,
  optSelected = none,
  searchInit = 0,
  maxSelection,
  ...props
}: CategoryMultiSelectProps<Category>) {
  const field = useRef<View>(null);
  const popUp = usePopUp(field, (top, height) => Math.min(top, height - LEAST));
  const isSelected = (option: Node<Category>) => optSelected.includes(option[optValue]);
  const inner: Node<Category>[] = options.flatMap((option) => option.sub_categories);
  const chosen = [...inner, ...options].filter(isSelected);
  const full = !!maxSelection && chosen.length >= maxSelection;
  const listed = options.flatMap<Node<Category>>((option) =>
    isSelected(option) ? [option, ...option.sub_categories] : [option],
  );
  return (
    <>
      <ChipsField
        ref={field}
        title={title}
        chips={chosen.map((option) => ({
          text: textOf(option, optName),
          onRemove: () => props.onSelect(option),
        }))}
        isOpen={popUp.visible}
        onOpen={popUp.open}
      />
      <PopUp stays state={popUp} title={title}>
        <OptionList
          several
          title={title}
          options={chosen.length < searchInit ? none : listed}
          optName={optName}
          optValue={optValue}
          withDot={props.withDot}
          withCheck={props.withCheck}
          isSelected={isSelected}
          isInner={(option) => inner.includes(option)}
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
