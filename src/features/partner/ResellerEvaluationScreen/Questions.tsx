/*
 * Leads through the questions one by one. The parent owns the answers, and their number is also
 * the current step, so going on means handing up a longer list and going back a shorter one. Only
 * the option chosen for the question on screen is kept here, until the user confirms it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TrainingQuestionRecord } from '~/base/records/partner';
import { RadioDot } from '~/ui/buttons/RadioDot';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofMediumText } from '~/ui/text';
import { LeaveLink } from '../shared/training/LeaveLink';
import { StepButton, StepButtons } from '../shared/training/StepButtons';
import { useEvaluation } from './useEvaluation';

interface QuestionsProps {
  questions: TrainingQuestionRecord[];
  /** The index of the chosen option, for each question that the user has answered. */
  answers: number[];
  onAnswer: (answers: number[]) => void;
}

/** Shows one question at a time. After the last one all answers are sent together. */
export function Questions({ questions, answers, onAnswer }: QuestionsProps) {
  const [chosen, setChosen] = useState<number>();
  const { isSending, send } = useEvaluation();
  // Two answers mean that the third question is shown, at index 2. The last answer is never handed
  // up, so the step stays below the number of questions, and the lookup below finds one as long as
  // the list isn't empty.
  const step = answers.length;
  const isLast = step === questions.length - 1;
  const { question, options } = questions[step]!;

  // The component stays mounted between questions. Without the reset, the index chosen for one
  // question would appear selected in the next.
  const go = (next: number[]) => {
    onAnswer(next);
    setChosen(undefined);
  };
  const goOn = () => {
    // The first option has the index 0, so the test has to be for undefined and not for a falsy
    // value.
    if (chosen === undefined) return;
    // A copy, so the parent's list stays as it was. If sending the last answer fails, its question
    // is still there with the choice, and the user can press the button again.
    const given = [...answers, chosen];
    return isLast ? send(given) : go(given);
  };
  // Going back removes the latest answer, so the earlier question returns with nothing selected
  // and must be answered again.
  return (
    <>
      <View accessibilityRole="radiogroup" aria-label={question}>
        <ZofBoldText accessibilityRole="header" style={styles.question}>
          {step + 1}. {question}
        </ZofBoldText>
        {options.map((option, i) => (
          <Press
            key={i}
            accessibilityRole="radio"
            aria-checked={i === chosen}
            onPress={() => setChosen(i)}
            style={styles.option}
          >
            <RadioDot selected={i === chosen} />
            <ZofMediumText style={styles.text}>{option}</ZofMediumText>
          </Press>
        ))}
      </View>
      <StepButtons>
        {step > 0 && (
          <StepButton text="ANTERIOR" disabled={isSending} onPress={() => go(answers.slice(0, -1))} />
        )}
        <StepButton
          text={isLast ? 'FINALIZAR' : 'SIGUIENTE'}
          loading={isSending}
          disabled={chosen === undefined}
          onPress={goOn}
        />
      </StepButtons>
      {isLast && <LeaveLink />}
    </>
  );
}

const styles = StyleSheet.create({
  question: { fontSize: 14, lineHeight: 20, marginBottom: 6 },
  option: { flexDirection: 'row', alignItems: 'center', minHeight: 44, columnGap: 10, paddingVertical: 6 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20 },
});
