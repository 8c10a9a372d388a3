import { StyleSheet, View } from 'react-native';
import { tagTitles } from '~/base/labels/tags';
import type { TagRecord } from '~/base/records/catalogue';
import { listed } from '~/base/texts';
import { CheckedField } from '~/ui/inputs/CheckedField';
import { useHasPaused } from '~/ui/inputs/useCheckedForm';
import { MultiSelectDropdown } from '~/ui/pickers/MultiSelectDropdown';
import { ZofMediumText, ZofText } from '~/ui/text';

type Kind = TagRecord['type'];

const headings: Record<Kind, string> = {
  OCCASION: 'Elige tags de ocasion',
  STYLE: 'Elige tags de estilo',
  MATERIAL: 'Elige tags de material',
};
const kinds = Object.keys(headings) as Kind[];
const names: Record<Kind, string> = { OCCASION: 'ocasión', STYLE: 'estilo', MATERIAL: 'material' };

/** The highest number of tags of each kind. */
const MOST = 3;

export const tagsOf = (kind: Kind, tags: readonly TagRecord[]) => tags.filter(({ type }) => type === kind);

/** The kinds of which no tag is chosen yet. Kinds for which no tags are offered don't count. */
const missingKinds = (offered: readonly TagRecord[], chosen: readonly number[]): Kind[] =>
  kinds.filter((kind) => {
    const tags = tagsOf(kind, offered);
    return tags.length > 0 && !tags.some(({ id }) => chosen.includes(id));
  });

/** Whether a tag of each kind is chosen. If not, `TagChooser` says what is missing. */
export const isTagged = (offered: readonly TagRecord[], chosen: readonly number[]): boolean =>
  missingKinds(offered, chosen).length === 0;

/** Removes the tag if it is chosen. Otherwise adds it, unless there are `MOST` tags of its kind already. */
function toggleTag(offered: readonly TagRecord[], chosen: number[], tag: TagRecord): number[] {
  if (chosen.includes(tag.id)) return chosen.filter((id) => id !== tag.id);
  const alike = tagsOf(tag.type, offered).filter(({ id }) => chosen.includes(id));
  return alike.length < MOST ? [...chosen, tag.id] : chosen;
}

interface TagChooserProps {
  offered: readonly TagRecord[];
  /** Ids, in the order in which they were chosen. */
  chosen: number[];
  onChange: (chosen: number[]) => void;
  /** For a published product. Shows also the kinds for which no tags are offered. */
  isPublished?: boolean;
  hint?: string;
}

const examples = (tags: TagRecord[]) =>
  `Busca tags como ${tags
    .slice(0, MOST)
    .map(({ name }) => `"${name}"`)
    .join(', ')}`;

/** Lets the seller choose up to three tags of each kind. */
export function TagChooser({ offered, chosen, onChange, isPublished, hint }: TagChooserProps) {
  const missing = missingKinds(offered, chosen).map((kind) => names[kind]);
  const isTold = useHasPaused(chosen.join()) && missing.length > 0;
  return (
    <CheckedField error={isTold ? `Faltan tags de ${listed(missing)}` : undefined} style={styles.area}>
      <ZofText fontSize={15}>{hint ?? 'Selecciona hasta 3 tags por tipo'}</ZofText>
      {kinds.map((kind) => {
        const tags = tagsOf(kind, offered);
        return (
          (isPublished || tags.length > 0) && (
            <View key={kind} style={styles.kind}>
              <ZofMediumText fontSize={16}>{headings[kind]}</ZofMediumText>
              <MultiSelectDropdown
                title={isPublished ? tagTitles[kind] : examples(tags)}
                options={tags}
                optName="name"
                optValue="id"
                optSelected={chosen}
                onSelect={(tag) => onChange(toggleTag(offered, chosen, tag))}
                withCheck
                keyboardCheck={25}
                maxSelection={MOST}
              />
            </View>
          )
        );
      })}
    </CheckedField>
  );
}

const styles = StyleSheet.create({ area: { rowGap: 26 }, kind: { rowGap: 12 } });
