import type { UserProfileRecord, UserRecord } from '~/base/records/account';

/** The ids of what a user said that she likes. */
export const entriesOf = (user: UserRecord, kind: UserProfileRecord['related_class']): string[] =>
  (user.user_profiles ?? [])
    .filter(({ related_class }) => related_class === kind)
    .map(({ related_entity }) => String(related_entity));
