/*
 * Shows a form with up to three questions, chosen by the route params, above a button that saves
 * the answers. The answers, the checks and the requests come from `usePersonalSetup`; this
 * component only draws them and passes changes back. With `alreadyRegistered` the page also
 * explains why it asks, and offers a second button that leaves without saving. Without it, the
 * banner shows just the user name.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GENDERS } from '~/base/labels/genders';
import { BirthDateInput } from '~/features/signin/shared/BirthDateInput';
import { useParams } from '~/navigation/useParams';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { ReadAloud } from '~/ui/layout/ReadAloud';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { CategoryMultiSelect } from '~/ui/pickers/CategoryMultiSelect';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { toggleCategorySelection } from '~/ui/pickers/toggleCategorySelection';
import { ZofBoldText, ZofText } from '~/ui/text';
import { sellFlowStyles, ThemeColors } from '~/ui/theme';
import { OnwardButton } from '../shared/Onward';
import { usePersonalSetup } from './usePersonalSetup';

/**
 * Used twice, for the visible text and for what is read aloud, so that both say the same.
 */
const WRONG_DATE = '¡Ingresá una fecha válida!';

/**
 * Puts a bold heading above whichever input it is given, with the same spacing for the three
 * questions.
 */
const Question = ({ text, children }: { text: string; children: ReactNode }) => (
  <View style={styles.question}>
    <ZofBoldText fontSize={16}>{text}</ZofBoldText>
    {children}
  </View>
);

/** Asks for gender, birth date and favourite categories, or only for those that the params name. */
export default function PersonalSetup() {
  const { goBack } = useNavigation();
  // The three edit flags are independent of each other, and a question whose flag is missing isn't
  // drawn. The hook reads the same params, so its checks and this form start from the same flags.
  const { username, editGender, editBirthDate, editSubCats, alreadyRegistered } =
    useParams<'PersonalSetup'>();
  const setup = usePersonalSetup();
  // `categories` is the loaded offer with its failure and retry, while `liked` is what the user
  // picked from it.
  const { categories, liked } = setup;

  // `ReadAloud` stays mounted and gets undefined while the date is fine, so the message arrives as
  // a change of its text. If the categories can't be loaded, a retry notice takes the place of the
  // select; until they are there, the select gets an empty list. The select reports only the
  // touched entry, and `toggleCategorySelection` works out the new selection from it and `liked`.
  // While a save runs, the button for later is disabled, so it can't close the page under the
  // request.
  return (
    <ScreenSafeArea>
      <ScrollArea>
        <InfoHeaderBanner
          height={72}
          title={alreadyRegistered ? `${username}, queremos saber un poco más de vos! 😉` : username}
        />
        <View style={styles.content}>
          {alreadyRegistered && (
            <ZofText fontSize={15}>
              Para mostrarte productos de manera más personalizada, necesitamos que nos cuentes un poco más de
              vos!
            </ZofText>
          )}
          {editGender && (
            <Question text="Género">
              <DropdownSelect
                title="Género"
                options={GENDERS}
                optName="name"
                optValue="value"
                optSelected={setup.gender}
                onSelect={({ value }) => setup.setGender(value)}
              />
            </Question>
          )}
          {editBirthDate && (
            <Question text="Fecha de nacimiento">
              <BirthDateInput birthDate={setup.birthDate} setBirthDate={setup.setBirthDate} />
              <ReadAloud says={setup.isDateWrong ? WRONG_DATE : undefined}>
                {setup.isDateWrong && (
                  <ZofBoldText fontSize={14} style={styles.wrong}>
                    {WRONG_DATE}
                  </ZofBoldText>
                )}
              </ReadAloud>
            </Question>
          )}
          {editSubCats && (
            <Question text="¿Qué categorías te interesa ver?">
              {categories.failed ? (
                <RetryNotice onRetry={categories.retry} />
              ) : (
                <CategoryMultiSelect
                  title="Categorías de interés"
                  options={categories.answer ?? []}
                  optName="name"
                  optValue="id"
                  optSelected={liked.map(({ id }) => id)}
                  onSelect={(touched) => setup.setLiked(toggleCategorySelection(liked, touched))}
                  withCheck
                  searchInit={0}
                />
              )}
            </Question>
          )}
          {alreadyRegistered && (
            <ZofText fontSize={15}>
              No dejes de contarnos qué te gusta, así mostramos productos más personalizados!
            </ZofText>
          )}
        </View>
      </ScrollArea>
      <OnwardButton disabled={!setup.isReady} loading={setup.saving} onPress={setup.save} />
      {alreadyRegistered && (
        <PrimaryButton
          text="MÁS TARDE"
          disabled={setup.saving}
          onPress={goBack}
          style={sellFlowStyles.secondaryButton}
        />
      )}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  content: { rowGap: 28, padding: 24 },
  question: { rowGap: 12 },
  wrong: { color: ThemeColors.error },
});
