import type { Raw } from '../state/core/body';
import type { Answer } from '../state/core/client';

/**
 * The body of a response, for a test that calls a service itself:
 * `const { items } = await bodyOf(service.find(''))`.
 */
export const bodyOf = async <Body>(call: Promise<Answer<Body>>): Promise<Body> =>
  (await call).data as unknown as Body;

/** A response for a mocked service. */
export const answerWith = <Body>(body: Body, status = 200): Answer<Body> => ({
  status,
  data: body as unknown as Raw<Body>,
});
