import { clock } from '#/core/time/clock';

const LONGEST_WAIT = 3000;
const LATE = Symbol('late');

/** The request's answer, or a failure when it takes too long. Its late answer is dropped. */
export async function withHomeAdTimeout<T>(request: Promise<T>): Promise<T> {
  const answer = await clock.within(LONGEST_WAIT, request, LATE);
  if (answer === LATE) throw new Error('interface_timeout');
  return answer;
}
