import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useInView } from '~/platform/inView';
import { IconButton } from '~/ui/buttons/IconButton';
import { FormField } from '~/ui/inputs/FormField';
import { Loader } from '~/ui/layout/Loader';
import type { FieldRef } from '~/ui/inputs/TextField';
import { rowStyle } from './DataRow';
import { labels, type NameKind, type useNames } from './useNames';

interface NameRowProps {
  kind: NameKind;
  names: ReturnType<typeof useNames>;
}

/** The field of a name. The edit button makes it writable, and the name is saved when the field loses the focus. */
export function NameRow({ kind, names }: NameRowProps) {
  const [state, setState] = useState<'shown' | 'written' | 'saved'>('shown');
  const field = useRef<FieldRef>(null);
  const isWritten = state === 'written';
  useEffect(() => {
    if (isWritten) field.current?.focus();
  }, [isWritten]);

  const leave = async () => {
    setState('saved');
    await names.save(kind);
    setState('shown');
  };
  // When the user leaves the page, the field may unmount before it reports that it lost the focus.
  const goAway = useEffectEvent(() => isWritten && void leave());
  const isInView = useInView();
  useEffect(() => (isInView ? () => void goAway() : undefined), [isInView]);
  const label = labels[kind];
  return (
    <FormField
      containerStyle={rowStyle}
      label={label}
      inputRef={field}
      disabled={!isWritten}
      value={names.textOf(kind)}
      onChangeText={(text) => names.write(kind, text)}
      onEndEditing={() => isWritten && leave()}
      autoCapitalize="words"
      autoComplete={kind === 'firstName' ? 'given-name' : 'family-name'}
      control={
        state === 'saved' ? (
          <Loader size="small" />
        ) : (
          <IconButton
            medium
            icon={isWritten ? 'check' : 'edit'}
            accessibilityLabel={isWritten ? `Guardar ${label}` : `Cambiar ${label}`}
            onPress={() => (isWritten ? field.current?.blur() : setState('written'))}
          />
        )
      }
    />
  );
}
