import { usePreventRemove, useRoute } from '@react-navigation/native';
import { createContext, use, useState, type ReactNode } from 'react';
import { close, uncover, type Closing } from '~/navigation/closing';
import { getUser } from '~/state/core/session';
import { useAppSelector } from '~/state/hooks';
import { LeaveModal } from '~/ui/dialogs/LeaveModal';

export interface Question {
  title: string;
  /** Says what the user loses if she leaves. */
  message: string;
  /** The text of the button with which she stays. */
  stayText: string;
  leaveText?: string;
}
const writing: Question = {
  title: 'Todavía no terminaste',
  message: 'Si salís ahora, se pierde lo que escribiste.',
  stayText: 'SEGUIR ACÁ',
};

interface Asked extends Question {
  visible: boolean;
  onLeave: () => void;
}
const Asking = createContext((_asked: Asked) => {});

/** Shows the questions of `useLeavingQuestion` to all pages inside. */
export function LeavingQuestions({ children }: { children: ReactNode }) {
  const [asked, ask] = useState<Asked>({ ...writing, visible: false, onLeave: () => {} });
  const stay = () => ask({ ...asked, visible: false });
  // If her session ends, she stays, and nobody else reads the question.
  const session = useAppSelector(({ auth }) => `${auth.user} ${auth.signInAgain}`);
  const [last, setLast] = useState(session);
  if (session !== last) {
    setLast(session);
    stay();
  }
  const leave = () => {
    stay();
    asked.onLeave();
  };
  return (
    <>
      <Asking value={ask}>{children}</Asking>
      <LeaveModal {...asked} onStay={stay} onLeave={leave} />
    </>
  );
}

/**
 * For every page with text or photos that the user hasn't sent yet. While `isUnfinished`, she is asked before the page
 * closes, whether she goes back or opens another page, by a button or a link. If she stays, she comes back to this page.
 * So `isUnfinished` must be false if there is nothing to lose, and while everything is being sent. `onLeave` drops what
 * she has agreed to lose.
 */
export function useLeavingQuestion(isUnfinished: boolean, question = writing, onLeave?: () => void): void {
  const ask = use(Asking);
  const { key } = useRoute();
  const [owner] = useState(getUser);
  usePreventRemove(isUnfinished, ({ data }) => {
    const action = data.action as Closing;
    const isHers = owner === null || owner === getUser();
    // She has agreed already, on a page above this one that asks the same, or she has signed out.
    if ([question, 'all'].includes(action.agreed as string) || !isHers) {
      onLeave?.();
      return close(action);
    }
    uncover(key);
    // React Navigation asks this page only once about the same action.
    const leave = () => {
      onLeave?.();
      close({ ...action, agreed: question });
    };
    ask({ ...question, visible: true, onLeave: leave });
  });
}
