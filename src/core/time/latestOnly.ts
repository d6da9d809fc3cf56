/**
 * Lets only the newest call's answer through: a call that was overtaken answers undefined. For
 * questions that change faster than their answers come.
 */
export function latestOnly<Args extends unknown[], Answer>(
  ask: (...args: Args) => Promise<Answer>,
) {
  let newest = 0;
  return async (...args: Args): Promise<Answer | undefined> => {
    newest += 1;
    const call = newest;
    const answer = await ask(...args);
    return call === newest ? answer : undefined;
  };
}
