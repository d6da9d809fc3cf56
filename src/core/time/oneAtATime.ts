/** A queue for work that reads, changes and writes back: of two changes at once only one would last. */
export function oneAtATime() {
  let last: Promise<unknown> = Promise.resolve();
  return <Answer>(work: () => Promise<Answer>): Promise<Answer> => {
    const run = last.then(work, work);
    last = run;
    return run;
  };
}
