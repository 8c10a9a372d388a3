/*
 * Renders one topic as a row with an icon, two lines of text and a switch each for mail and push.
 * The row keeps no state: the values come from `preferences`, and a press is handed to `onChange`
 * with the key of the preference, so the caller has to pass the new value back in.
 */
import { StyleSheet, View } from 'react-native';
import type { NotificationPreferences } from '~/base/records/account';
import { Switch } from '~/ui/buttons/Switch';
import { Picture } from '~/ui/Picture';
import { ZofLightText, ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import type { Topic } from './topics';

interface TopicRowProps {
  topic: Topic;
  /**
   * A preference that is missing here is shown as switched off.
   */
  preferences: Partial<NotificationPreferences>;
  onChange: (preference: keyof NotificationPreferences, value: boolean) => unknown;
}

export const TopicRow = ({ topic, preferences, onChange }: TopicRowProps) => (
  <View style={styles.row}>
    <View style={styles.badge}>
      <Picture name={topic.icon} size={20} />
    </View>
    <View style={styles.words}>
      <ZofMediumText fontSize={16}>{topic.title}</ZofMediumText>
      <ZofLightText fontSize={14}>{topic.subtitle}</ZofLightText>
    </View>
    {([topic.mail, topic.push] as const).map((preference, column) => (
      <View key={preference} style={columnStyle}>
        <Switch
          label={`${topic.title} ${topic.subtitle}, ${columns[column]}`}
          value={!!preferences[preference]}
          onChange={(value) => onChange(preference, value)}
        />
      </View>
    ))}
  </View>
);

/**
 * The order must be that of the pair `[topic.mail, topic.push]` above, because the position of a
 * preference in the pair picks its name here. If they differed, the push switch would be titled
 * and read out as "Mail".
 */
export const columns = ['Mail', 'Push'];
/** Shared by the column titles and the switches, so that they line up. */
export const columnStyle = { width: 58, alignItems: 'center' } as const;

const styles = StyleSheet.create({
  row: { minHeight: 72, flexDirection: 'row', alignItems: 'center' },
  badge: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: 12,
    borderRadius: 20,
    backgroundColor: ThemeColors.white,
  },
  words: { flex: 1 },
});
