/** Resolves to `answer`, but rejects if that takes longer than `patience` milliseconds. */
export function inTime<Value>(answer: Promise<Value>, patience: number): Promise<Value> {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(reject, patience, new Error('No answer in time'));
  });
  return Promise.race([answer, late]).finally(() => clearTimeout(timer));
}
