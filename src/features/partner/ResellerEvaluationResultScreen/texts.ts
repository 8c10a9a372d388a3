/*
 * Chooses the words for a result. No evaluation gives empty texts and a failed one an
 * encouragement to try again, while for a passed one it matters whether there are matches.
 */
import type { TrainingEvaluationRecord } from '~/base/records/partner';

const videos = 'Podés consultar los videos desde\nMenú > ZAR EDU > Capacitación';
/**
 * Both texts for a pass share the title and the closing hint about the videos, so only the first
 * paragraph is given.
 */
const passed = (next: string) => ({
  title: 'FELICITACIONES, sos REVENDEDOR !',
  text: `${next}\n\n${videos}`,
});
const texts = {
  matched: passed('En breve te vamos a conectar con un vendedor, cuando esto suceda te notificaremos.'),
  alone: passed(
    'Por el momento no hay vendedores en tu zona. Pero no te preocupes, cuando se registre un vendedor para tu localidad te vamos a avisar.',
  ),
  failed: {
    title: 'UPS! No pasaste la evaluación',
    text: 'Pero no te preocupes, podés volver a realizar la capacitación y la evaluación',
  },
  unknown: { title: '', text: '' },
};

export function textsOf(evaluation: TrainingEvaluationRecord | null) {
  if (!evaluation) return texts.unknown;
  if (!evaluation.approved) return texts.failed;
  return evaluation.hasMatches ? texts.matched : texts.alone;
}
