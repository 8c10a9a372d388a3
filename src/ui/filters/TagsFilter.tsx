/*
 * Splits the offered tags by kind and gives each kind that has some its own dropdown, in the order
 * of `tagTitles`. The choice stays with the parent: `chosen` comes in, and each selection goes out
 * as the field `tags` with one id.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { Id } from '~/base/address';
import { tagTitles } from '~/base/labels/tags';
import type { TagRecord } from '~/base/records/catalogue';
import { MultiSelectDropdown } from '../pickers/MultiSelectDropdown';
import { onlyOffered, type Offered } from './offered';
import { FilterSection } from './FilterSection';

interface TagsFilterProps {
  options: readonly TagRecord[];
  offered?: Offered;
  /**
   * May hold numbers or strings, such as 12 or '12'. Both become 12 before they reach a dropdown,
   * and each dropdown gets the whole list, including ids of other kinds.
   */
  chosen: readonly Id[];
  onPress: (field: 'tags', id: Id) => unknown;
}

export const TagsFilter = memo(function TagsFilter({ options, offered, chosen, onPress }: TagsFilterProps) {
  const shown = onlyOffered(options, offered);
  if (shown.length === 0) return null;
  return (
    <FilterSection title="Tags:">
      <View style={{ marginTop: 15, rowGap: 12 }}>
        {Object.entries(tagTitles).map(([kind, title]) => {
          // A tag whose `type` is not a key of `tagTitles` appears in no dropdown. A kind without
          // tags gives `false` below, which React renders as nothing.
          const tags = shown.filter(({ type }) => type === kind);
          return (
            tags.length > 0 && (
              <MultiSelectDropdown
                key={kind}
                title={title}
                options={tags}
                optName="name"
                optValue="id"
                // In a filter that was opened by a link the ids are strings.
                optSelected={chosen.map(Number)}
                onSelect={({ id }) => onPress('tags', id)}
                withCheck
              />
            )
          );
        })}
      </View>
    </FilterSection>
  );
});
