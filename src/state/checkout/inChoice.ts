import type { OfChoice } from './purchaseFamilies';
import type { CheckoutState, Choice } from './state';

/** Makes a reducer that changes only the choice of the action. After a sign-out there is none any more. */
export const inChoice =
  <Action extends OfChoice>(change: (choice: Choice, action: Action) => void) =>
  ({ choices }: CheckoutState, action: Action): void => {
    const choice = choices[action.choiceId];
    if (choice) change(choice, action);
  };
