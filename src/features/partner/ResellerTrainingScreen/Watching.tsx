/*
 * Shows one video at a time with its title, the progress so far and the buttons to move on.
 * `useSteps` holds the current step and sends the moves; the player reports the end of a video to
 * it, and `mayGoOn` decides whether the next button is enabled. The player is keyed by the video's
 * id, so each video gets a fresh player. The first step shows the description of the training in
 * place of the progress bar.
 */
import { StyleSheet, View } from 'react-native';
import type { TrainingProgressRecord } from '~/base/records/partner';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofBoldText, ZofText } from '~/ui/text';
import { VideoPlayer } from '~/ui/VideoPlayer';
import { Stage } from '../shared/training/Stage';
import { StepButton, StepButtons } from '../shared/training/StepButtons';
import { ProgressBar } from './ProgressBar';
import { useSteps } from './useSteps';

interface WatchingProps {
  training: TrainingProgressRecord;
  /** Whether `training` is being loaded again. Until the response arrives, its progress may be out of date. */
  loading: boolean;
}

/** Shows the training videos one after the other. */
export function Watching({ training, loading }: WatchingProps) {
  const { description, videos } = training.videos;
  const { step, ...steps } = useSteps(training);
  // The `!` relies on a list that isn't empty and a step within it. With no videos this line would
  // throw, so an empty list must be handled before this component is drawn.
  const { title, idPortrait } = videos[step]!;
  // Counts the recorded videos, not the current step: with four videos and one recorded it is 3,
  // even if the user has gone back. At 0 the sentence is hidden.
  const left = videos.length - training.progress.length;
  // Covers reloading as well as sending, because a step taken from outdated progress could be
  // wrong. Both buttons show it.
  const isBusy = loading || steps.isSending;
  return (
    <>
      <ScrollArea style={styles.scroll} contentContainerStyle={styles.page}>
        <Stage number={2} title="Realizar capacitación" />
        {step > 0 ? (
          <View style={styles.progress}>
            <ProgressBar share={(step + 1) / videos.length} />
            {left > 0 && (
              <ZofText style={styles.text}>Te faltan {left} videos para completar la capacitación</ZofText>
            )}
          </View>
        ) : (
          <View style={styles.progress}>
            <ZofBoldText fontSize={12}>CAPACITATE PARA CONVERTIRTE EN REVENDEDOR</ZofBoldText>
            <ZofText style={styles.text}>{description}</ZofText>
          </View>
        )}
        <ZofBoldText accessibilityRole="header" fontSize={14}>
          {step + 1}. {title}
        </ZofBoldText>
        <VideoPlayer key={idPortrait} id={idPortrait} onEnd={steps.onEnd} />
      </ScrollArea>
      <View style={styles.foot}>
        <StepButtons>
          {step > 0 && <StepButton text="ANTERIOR" loading={isBusy} onPress={steps.back} />}
          <StepButton
            text={step === videos.length - 1 ? 'FINALIZAR' : 'SIGUIENTE'}
            loading={isBusy}
            disabled={!steps.mayGoOn}
            onPress={steps.next}
          />
        </StepButtons>
      </View>
    </>
  );
}

/**
 * `flex: 1` gives the scroll area the height that the foot leaves, so the buttons stay in view
 * below a long page.
 */
const styles = StyleSheet.create({
  scroll: { flex: 1 },
  page: { rowGap: 18, paddingHorizontal: 20, paddingBottom: 20 },
  progress: { rowGap: 10 },
  text: { fontSize: 14, lineHeight: 20 },
  foot: { paddingTop: 12, paddingHorizontal: 20 },
});
