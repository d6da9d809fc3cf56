/** Milliseconds. Less gives the grading too little to go by. */
export const SHORTEST_TAKE = 10_000;
