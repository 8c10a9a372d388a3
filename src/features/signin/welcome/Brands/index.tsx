/*
 * Lets the user search a list of brands and choose some of them, then saves the choice and goes on
 * to `FollowClosets`. The chosen ids live apart from the search text, so a brand stays chosen
 * while the search hides its row. Saving takes two requests in a row, the profile choices first
 * and the user's brands second, and skipping goes on without either.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import { toggled } from '~/base/filters';
import { transformProfilesData } from '~/base/profileChoices';
import type { BrandRecord } from '~/base/records/catalogue';
import { matching } from '~/base/search';
import { profileOptions } from '~/blocks/closets/profileOptions';
import { useAnswer } from '~/blocks/useAnswer';
import { useSending } from '~/blocks/sending/useSending';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { userInfo } from '~/state/auth/accountCreators';
import { ask, isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { userService } from '~/state/users/service';
import { useHeader } from '~/ui/header/useHeader';
import { SearchBar } from '~/ui/inputs/SearchBar';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { List } from '~/ui/list/List';
import { Onward } from '../shared/Onward';
import { BrandRow, ROW_HEIGHT } from './BrandRow';

/** Asks for favourite brands, and saves them together with the categories and the sizes from the earlier steps. */
export default function Brands() {
  useHeader({ title: 'Marcas favoritas' });
  const dispatch = useAppDispatch();
  const { selectedSubCats, selectedSizes } = useParams<'Brands'>();
  const [chosen, setChosen] = useState<number[]>([]);
  const [text, setText] = useState('');
  const { isSending, send } = useSending();
  const asked = useAnswer('brands', profileOptions.brands);
  const all = asked.answer;
  // Stays undefined as long as there is no answer, so `Ready` can tell that from a search that
  // matches nothing, which gives an empty list.
  const shown = useMemo(() => all && matching(all, text, ({ name }) => name), [all, text]);

  // The updater form needs no `chosen` from outside, so this function keeps its identity and the
  // memoized rows can skip rendering. `renderItem` does change with `chosen`, since it works out
  // the check mark of a row.
  const toggle = useCallback((id: number) => setChosen((ids) => toggled(ids, id)), []);
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<BrandRecord>) => (
      <BrandRow brand={item} isChosen={chosen.includes(item.id)} onPress={toggle} />
    ),
    [chosen, toggle],
  );

  const goOn = () => navigate('FollowClosets');
  const store = async () => {
    // Takes the ids in the order of the list, not of the taps: with brands 3, 5 and 9, tapping 9
    // and then 3 saves 3, 9.
    const brands = (all ?? []).map(({ id }) => id).filter((id) => chosen.includes(id));
    const liked = selectedSubCats.map(({ id }) => id);
    const stored = await ask(() =>
      userService.createUserProfiles(transformProfilesData(liked, selectedSizes, brands)),
    );
    // The second request starts only if the first didn't fail. Otherwise the failure itself is
    // returned, so that `send` receives it as the result.
    return isFailure(stored) ? stored : dispatch(userInfo({ brands }));
  };
  const save = () => send('guardar tus marcas', store(), { onDone: goOn });
  return (
    <ScreenSafeArea>
      <InfoHeaderBanner height={90} title="Seleccioná tus marcas favoritas así personalizamos tu perfil:" />
      <Ready of={{ ...asked, answer: shown }} partOfPage>
        {(brands) => (
          <>
            <SearchBar placeholder="Buscar marca" value={text} onChangeText={setText} />
            <List data={brands} rowSize={ROW_HEIGHT} renderItem={renderItem} style={styles.list} />
          </>
        )}
      </Ready>
      <Onward isFilled={chosen.length > 0} loading={isSending} onContinue={save} onSkip={goOn} />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
