import { StyleSheet, View } from 'react-native';
import type { TagRecord } from '~/base/records/catalogue';
import { MultiSelectDropdown } from '~/ui/pickers/MultiSelectDropdown';
import { ZofMediumText, ZofText } from '~/ui/text';

type Kind = TagRecord['type'];

const headings: Record<Kind, string> = {
  OCCASION: 'Elige tags de ocasion',
  STYLE: 'Elige tags de estilo',
  MATERIAL: 'Elige tags de material',
};
const kinds = Object.keys(headings) as Kind[];

/** Of each kind. */
const MOST = 3;

export const tagsOf = (kind: Kind, tags: readonly TagRecord[]) => tags.filter(({ type }) => type === kind);

/** Of each kind that is offered there is a tag. */
export const isTagged = (offered: readonly TagRecord[], chosen: readonly number[]): boolean =>
  kinds.every((kind) => {
    const tags = tagsOf(kind, offered);
    return tags.length === 0 || tags.some(({ id }) => chosen.includes(id));
  });

/** Takes the tag out, or adds it at the end while there is room for one more of its kind. */
export function toggleTag(offered: readonly TagRecord[], chosen: number[], tag: TagRecord): number[] {
  if (chosen.includes(tag.id)) return chosen.filter((id) => id !== tag.id);
  const alike = tagsOf(tag.type, offered).filter(({ id }) => chosen.includes(id));
  return alike.length < MOST ? [...chosen, tag.id] : chosen;
}

interface TagChooserProps {
  offered: readonly TagRecord[];
  /** Ids, in the order in which they were chosen. */
  chosen: number[];
  onChange: (chosen: number[]) => void;
  /** The product is on sale: kinds without a tag are shown too. */
  isPublished?: boolean;
  hint?: string;
}

const titles: Record<Kind, string> = {
  OCCASION: 'Tags de ocasion',
  STYLE: 'Tags de estilo',
  MATERIAL: 'Tags de material',
};

const examples = (tags: TagRecord[]) =>
  `Busca tags como ${tags
    .slice(0, MOST)
    .map(({ name }) => `"${name}"`)
    .join(', ')}`;

/** One to three tags of each kind that the product can have. */
export const TagChooser = ({ offered, chosen, onChange, isPublished, hint }: TagChooserProps) => (
  <View style={styles.area}>
    <ZofText fontSize={15}>{hint ?? 'Selecciona hasta 3 tags por tipo'}</ZofText>
    {kinds.map((kind) => {
      const tags = tagsOf(kind, offered);
      return (
        (isPublished || tags.length > 0) && (
          <View key={kind} style={styles.kind}>
            <ZofMediumText fontSize={16}>{headings[kind]}</ZofMediumText>
            <MultiSelectDropdown
              title={isPublished ? titles[kind] : examples(tags)}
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
  </View>
);

const styles = StyleSheet.create({ area: { rowGap: 26 }, kind: { rowGap: 12 } });
