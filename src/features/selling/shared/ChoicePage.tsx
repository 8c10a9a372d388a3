import { useCallback, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Divider } from '~/ui/layout/Divider';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { List } from '~/ui/list/List';
import { Press } from '~/ui/press';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { PageHeader, type PageHeaderProps } from './PageHeader';

interface Named {
  name: string;
}

export interface ChoicePageProps<Row extends Named> extends PageHeaderProps {
  /** Undefined until they are loaded. */
  rows: readonly Row[] | undefined;
  /** The name of the row that was chosen before. */
  chosen?: string;
  failed?: boolean;
  retry?: () => void;
  /** Has to save the choice and leave the page. */
  onChoose: (row: Row) => void;
  /** Rendered above the list. */
  children?: ReactNode;
}

const ROW = 64;

/** A page with a list, where the user chooses a row by pressing it. */
export function ChoicePage<Row extends Named>(props: ChoicePageProps<Row>) {
  const { rows, chosen, failed = false, retry = () => {}, onChoose, children, ...header } = props;
  const drawRow = useCallback(
    ({ item }: { item: Row }) => (
      <>
        <Press onPress={() => onChoose(item)} style={styles.row}>
          <ZofText
            fontSize={16}
            numberOfLines={2}
            style={[styles.name, item.name === chosen && styles.chosen]}
          >
            {item.name}
          </ZofText>
        </Press>
        <Divider color="rgba(241, 95, 103, .42)" />
      </>
    ),
    [onChoose, chosen],
  );
  return (
    <ScreenSafeArea>
      <PageHeader {...header} />
      {children}
      <Ready of={{ answer: rows, failed, retry }}>
        {(all) => <List data={all} rowSize={ROW + 1} renderItem={drawRow} />}
      </Ready>
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  row: { height: ROW, paddingHorizontal: 20, alignItems: 'center', justifyContent: 'center' },
  name: { textAlign: 'center' },
  chosen: { fontFamily: 'Montserrat-Medium', color: ThemeColors.zofRed },
});
