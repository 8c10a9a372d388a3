/** An answer that refuses: throw it from anywhere in a call. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: { message: string; error?: object },
  ) {
    super(body.message);
  }
}

/** `throw refuse(409, 'El apodo ya existe')`. `error` is for the few refusals the app tells apart by it. */
export const refuse = (status: number, message: string, error?: object) =>
  new Refusal(status, { message, ...(error && { error }) });
