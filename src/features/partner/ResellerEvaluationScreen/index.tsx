/*
 * Loads the questions and holds the answers given so far, while `Questions` shows the one at hand.
 * A confirmed or withdrawn answer comes back through `turn` as a whole new list, which moves the
 * page to another question. The answers are only in the state of this component, so they are lost
 * when it unmounts.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnswer } from '~/blocks/useAnswer';
import { getTrainingQuestions } from '~/state/partner/trainingCreators';
import { useHeader } from '~/ui/header/useHeader';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ProgrammeStrip } from '../shared/ProgrammeStrip';
import { Stage } from '../shared/training/Stage';
import { Questions } from './Questions';

/** Questions about the training videos. A user who answers all of them correctly becomes a reseller. */
export default function ResellerEvaluationScreen() {
  const [answers, setAnswers] = useState<number[]>([]);
  const page = useRef<ComponentRef<typeof ScrollArea>>(null);
  // An empty list counts as no answer, just like a missing body. `Questions` reads the question of
  // the current step at once, so it must not be given an empty list.
  const questions = useAnswer('questions', async () => {
    const { body: all } = await getTrainingQuestions();
    return all?.length ? all : undefined;
  });
  useHeader({ title: 'Evaluación' });

  /** Shows another question, and scrolls up to its beginning. */
  const turn = (given: number[]) => {
    setAnswers(given);
    // The next question replaces the content at once, so the page jumps to the top instead of
    // sliding. Without this, a user who had scrolled down to the buttons could miss the beginning
    // of the question.
    page.current?.scrollTo({ y: 0, animated: false });
  };

  // The introduction depends on the number of answers, so it goes away with the first one and
  // returns when the user goes back to the first question.
  return (
    <ScreenSafeArea>
      <ProgrammeStrip title="Evaluación" />
      <ScrollArea ref={page} contentContainerStyle={styles.page}>
        <Stage number={2} title="Realizar capacitación" />
        {!answers.length && (
          <View style={styles.intro}>
            <ZofBoldText fontSize={12}>RESPONDÉ LAS PREGUNTAS Y CONVERTITE EN REVENDEDOR</ZofBoldText>
            <ZofText style={styles.text}>{intro}</ZofText>
          </View>
        )}
        <Ready of={questions}>
          {(all) => <Questions questions={all} answers={answers} onAnswer={turn} />}
        </Ready>
      </ScrollArea>
    </ScreenSafeArea>
  );
}

/**
 * May stand below the component that uses it, because it is read only when the component renders,
 * after the module has been evaluated. The line breaks inside the text are displayed.
 */
const intro = `Ya viste los videos, ahora vamos a repasar un poco sobre lo visto.
No te va a llevar mucho tiempo pero es importante para terminar el proceso de alta como revendedor.

Sólo quienes respondan bien podrán comenzar a revender!`;

const styles = StyleSheet.create({
  page: { rowGap: 18, paddingHorizontal: 20, paddingBottom: 20 },
  intro: { rowGap: 10 },
  text: { fontSize: 14, lineHeight: 20 },
});
