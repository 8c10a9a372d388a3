/** An error response. Any code inside a call may throw it. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: { message: string; error?: object },
  ) {
    super(body.message);
  }
}

/**
 * `throw refuse(409, 'El apodo ya existe')`. `error` is only for the few refusals that the app recognises by
 * it.
 */
export const refuse = (status: number, message: string, error?: object) =>
  new Refusal(status, { message, ...(error && { error }) });
