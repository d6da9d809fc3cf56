import { decodeText } from '#/navigation/appLinks';

/** The nine answers by their numbers. Ids of places keep the type in which the server gave them. */
export type CostAnswer = Record<string, number | string>;

/** The answers that the report's filters change. */
export const COUNTRY = 1;
export const CITY = 2;
export const YEARS = 4;

/** Reads "1:7,2:0,3:6", as it stands in a link that anybody may have written. */
export const parseAnswerString = (text?: string | null): CostAnswer =>
  Object.fromEntries(
    decodeText(String(text ?? ''))
      .split(',')
      .map((piece) => piece.split(':'))
      .filter(([key]) => key)
      .map(([key, value]) => [key, Number(value) || 0]),
  );

/** A record lists whole numbers as keys in ascending order by itself. */
export const stringifyAnswerObject = (answer: CostAnswer) =>
  Object.entries(answer)
    .map((pair) => pair.join(':'))
    .join(',');
