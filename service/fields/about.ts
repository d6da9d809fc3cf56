import { type Call, Refusal } from '../family.ts';

/** Answers for the record that a field names, and refuses ids that there are none of. */
export const about =
  <One extends { id: number }>(records: One[], field: string, refusal: string) =>
  (answer: (one: One, call: Call) => unknown) =>
  (call: Call) => {
    const one = records.find(({ id }) => id === Number(call.fields[field]));
    return one ? answer(one, call) : new Refusal(refusal);
  };
