/*
 * Lists the training videos with numbered titles and a player for each. The records come from
 * `useTraining`, and `Ready` renders the list only with a loaded training. No progress is recorded
 * here, so the videos can be played in any order. The button under the last one goes back to the
 * page before.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import type { TrainingVideoRecord } from '~/base/records/partner';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { List } from '~/ui/list/List';
import { ZofBoldText } from '~/ui/text';
import { VideoPlayer } from '~/ui/VideoPlayer';
import { ProgrammeStrip } from '../shared/ProgrammeStrip';
import { StepButton } from '../shared/training/StepButtons';
import { useTraining } from '../shared/training/useTraining';

/**
 * Stands outside the screen so that the list gets the same `renderItem` on each render. The index
 * counts from zero, so the item at index 0 is titled "1.".
 */
const Video = ({ item, index }: ListRenderItemInfo<TrainingVideoRecord>) => (
  <View style={styles.video}>
    <ZofBoldText accessibilityRole="header" fontSize={13}>
      {index + 1}. {item.title}
    </ZofBoldText>
    <VideoPlayer id={item.idPortrait} />
  </View>
);

/** All videos of the training, for a reseller who wants to watch them again. */
export default function ResellerTrainingVideos() {
  // Used by the footer button, which returns to whichever page opened this one instead of naming a
  // route.
  const navigation = useNavigation();
  const training = useTraining();
  return (
    <ScreenSafeArea>
      <ProgrammeStrip title="CAPACITACIÓN" />
      <Ready of={training}>
        {({ videos }) => (
          <List
            data={videos.videos}
            renderItem={Video}
            // Each player is a web page, so only those near the visible ones are mounted.
            initialNumToRender={3}
            windowSize={3}
            contentContainerStyle={styles.list}
            ListFooterComponent={<StepButton text="IR A MI PERFIL" onPress={() => navigation.goBack()} />}
          />
        )}
      </Ready>
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, paddingBottom: 30 },
  video: { rowGap: 10, paddingBottom: 24 },
});
