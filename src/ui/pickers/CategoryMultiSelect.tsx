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
  /** The values of the chosen categories and sub-categories. */
  optSelected?: readonly unknown[];
  /** Gets the pressed option. The caller computes the new selection with `toggleCategorySelection`. */
  onSelect: (option: Node<Category>) => void;
  withDot?: boolean;
  withCheck?: boolean;
  /** When so many options are chosen, the others turn grey. The caller has to refuse them. */
  maxSelection?: number;
  /** How many options must be chosen before the list shows any. */
  searchInit?: number;
  closeOnSelect?: boolean;
}

const none: never[] = [];
/** The least height that is left for the list. */
const LEAST = 200;
/** A picker for several categories. Under each chosen category it lists the sub-categories. */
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
