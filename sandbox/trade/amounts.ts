// Read once, because the global `Math` is slow inside Jest.
const { round } = Math;

export const cents = (amount: number) => round(amount * 100) / 100;

export const sum = (amounts: number[]) => cents(amounts.reduce((total, amount) => total + amount, 0));

/** Splits an amount in proportion to the weights. The parts add up to it to the cent. */
export function share(amount: number, weights: number[]): number[] {
  const all = sum(weights);
  let [weighed, given] = [0, 0];
  return weights.map((weight) => {
    weighed += weight;
    const upToHere = all ? cents((amount * weighed) / all) : 0;
    const part = cents(upToHere - given);
    given = upToHere;
    return part;
  });
}
