import { useRef, useState } from 'react';
import { useAnswer } from '../useAnswer';

/**
 * Loads the messages of a conversation as `useAnswer` does. They stay while they are loaded again. `change` adds what the
 * user has just written, without waiting for that.
 */
export function useConversation<Question, Said>(
  question: Question | undefined,
  load: (question: Question) => Promise<Said | undefined>,
) {
  const changes = useRef(0);
  /** A response that was on its way when the user wrote something doesn't have it. Then loads once more. */
  const loadAll = async (of: Question): Promise<Said | undefined> => {
    const before = changes.current;
    const said = await load(of);
    return changes.current === before ? said : loadAll(of);
  };
  const asked = useAnswer(question, loadAll);
  const [{ answer, loaded }, keep] = useState<{ answer?: Said; loaded?: Said }>({});
  if (asked.answer !== undefined && asked.answer !== loaded)
    keep({ answer: asked.answer, loaded: asked.answer });
  const change = (update: (said: Said) => Said) => {
    changes.current += 1;
    keep((now) => (now.answer === undefined ? now : { ...now, answer: update(now.answer) }));
  };
  return { ...asked, answer, change };
}
