/*
 * Lists the user's private data, with names edited in place and the other fields changed on other
 * screens. `ProfileInfo` renders `Data` only when the private stats are there. `Data` takes the
 * contact fields from the auth state and the rest from the stats. `useNames` reports through
 * `setNotice`, and `useContactChange` supplies the handlers and dialog for phone and e-mail.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GENDERS } from '~/base/labels/genders';
import { formatUtcDate } from '~/base/dates';
import type { PrivateStatsRecord } from '~/base/records/account';
import { navigate } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { IconButton } from '~/ui/buttons/IconButton';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { MissingAccount } from '../shared/MissingAccount';
import { DataRow } from './DataRow';
import { NameRow } from './NameRow';
import { NoticeLayer, type Notice } from './NoticeLayer';
import { useContactChange } from './useContactChange';
import { useNames } from './useNames';

/** The app doesn't know the user's password, so it shows a random number of asterisks. */
const mask = () => '*'.repeat(6 + Math.floor(Math.random() * 3));

function Data({ stats }: { stats: Partial<PrivateStatsRecord> }) {
  const { username, phone, email } = useAppSelector(({ auth }) => auth);
  // The function itself is passed, so the mask is drawn once per mount, with 6 to 8 asterisks.
  // Calling it in the render would change the length each time.
  const [password] = useState(mask);
  const [notice, setNotice] = useState<Notice>();
  // Both name rows share this one object, because a request carries the first and the last name
  // together.
  const names = useNames(setNotice);
  const contact = useContactChange();
  // A row for one of these gets its button only while the value is missing, so a value that is set
  // can't be changed from here.
  const { person_id, gender, birth_date } = stats;

  // The computed key comes last and overrides its own `false`: `choose('editGender')` passes
  // `editGender: true` and leaves the other two false.
  const choose = (field: 'editGender' | 'editBirthDate') => {
    const fields = { editGender: false, editBirthDate: false, editSubCats: false, [field]: true };
    navigate('Auth', { screen: 'PersonalSetup', params: { username, ...fields } });
  };
  // The button shows only an icon, so the label is what names it for screen readers and tests.
  const pencil = (label: string, onPress: () => unknown) => (
    <IconButton medium icon="edit" accessibilityLabel={label} onPress={onPress} />
  );
  // The visible text may be just "Cambiar"; the label adds what is changed, as in "Cambiar
  // contraseña".
  const link = (text: string, what: string, screen: 'ResetPassword' | 'PersonIdRegister') => (
    <UnderlinedLinkButton
      text={text}
      label={`${text} ${what}`}
      onPress={() => navigate('Auth', { screen, params: { edit: true } })}
      style={styles.link}
    />
  );
  // `contact.open('phone')` runs during the render and returns the press handler, whereas `choose`
  // acts at once and has to be wrapped in a function.
  return (
    <ScrollArea contentContainerStyle={styles.page}>
      <ZofText fontSize={14} style={styles.private}>
        Estos datos son privados
      </ZofText>
      <NameRow kind="firstName" names={names} />
      <NameRow kind="lastName" names={names} />
      <DataRow label="Celular" value={phone} control={pencil('Cambiar celular', contact.open('phone'))} />
      <DataRow label="Mail" value={email} control={pencil('Cambiar mail', contact.open('email'))} />
      <DataRow label="Contraseña" value={password} control={link('Cambiar', 'contraseña', 'ResetPassword')} />
      <DataRow
        label="CUIT o CUIL"
        value={person_id}
        control={!person_id && link('Registrar', 'CUIT o CUIL', 'PersonIdRegister')}
      />
      <DataRow
        label="Género"
        value={GENDERS.find(({ value }) => value === gender)?.name}
        control={!gender && pencil('Elegir género', () => choose('editGender'))}
      />
      <DataRow
        label="Fecha de nacimiento"
        value={formatUtcDate(birth_date)}
        control={!birth_date && pencil('Elegir fecha de nacimiento', () => choose('editBirthDate'))}
      />
      <NoticeLayer notice={notice} onClose={() => setNotice(undefined)} />
      {contact.dialog}
    </ScrollArea>
  );
}

/** The user's private data, which nobody else sees. */
export default function ProfileInfo() {
  useHeader({ title: 'Datos personales' });
  const stats = useAppSelector(({ auth }) => auth.statsPrivate);
  return <ScreenSafeArea>{stats ? <Data stats={stats} /> : <MissingAccount />}</ScreenSafeArea>;
}

const styles = StyleSheet.create({
  page: { paddingTop: 20, paddingBottom: 40, paddingHorizontal: '10%' },
  private: { color: ThemeColors.warmGray },
  // Cancels the margin that the line has for icon buttons, so that the link ends where the line does.
  link: { marginRight: 12 },
});
