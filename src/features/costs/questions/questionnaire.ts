/*
 * Holds the questionnaire's state and turns it into the report's answer. `choose` returns the next
 * state without changing the old one, `answerOf` reads a state, and `reportAddress` puts the
 * result into an address. A city counts only once confirmed, and a later touch, turn or country
 * tap takes that back.
 */
import { addressTo } from '#/navigation/addressTo';
import { type CostAnswer, stringifyAnswerObject } from '../costAnswer';
import type { ExpenseCountry } from '../records';
import { costQuestions } from './costQuestions';

export type Questionnaire = {
  country?: ExpenseCountry;
  /** Counts the taps on countries: each one starts the city block anew. */
  countryTaps: number;
  /** The city in the wheel's middle. */
  cityRow: number;
  isCityConfirmed: boolean;
  answers: Record<string, number>;
};

export type Choice =
  | { kind: 'country'; country: ExpenseCountry }
  | { kind: 'touchWheel' }
  | { kind: 'city'; row: number }
  /** Comes when the page has scrolled on, and names what was chosen when 确定 was tapped. */
  | { kind: 'confirmCity'; tapped: Pick<Questionnaire, 'country' | 'cityRow'> }
  | { kind: 'answer'; key: string; value: number };

export const UNANSWERED: Questionnaire = {
  countryTaps: 0,
  cityRow: 0,
  isCityConfirmed: false,
  answers: {},
};

export function choose(state: Questionnaire, choice: Choice): Questionnaire {
  switch (choice.kind) {
    case 'country':
      // Row and confirmation start over even for the same country; only the answers and the tap
      // count are carried on.
      return {
        ...UNANSWERED,
        answers: state.answers,
        country: choice.country,
        countryTaps: state.countryTaps + 1,
      };
    case 'touchWheel':
      return { ...state, isCityConfirmed: false };
    case 'city':
      return { ...state, cityRow: choice.row, isCityConfirmed: false };
    case 'confirmCity': {
      const { country, cityRow } = choice.tapped;
      // A confirmation that arrives after the country or row has changed leaves the state as it
      // is.
      const isSame = country === state.country && cityRow === state.cityRow;
      return isSame ? { ...state, isCityConfirmed: true } : state;
    }
    case 'answer':
      return { ...state, answers: { ...state.answers, [choice.key]: choice.value } };
  }
}

/** Null while something is missing. */
export function answerOf({
  country,
  cityRow,
  isCityConfirmed,
  answers,
}: Questionnaire): CostAnswer | null {
  // Undefined for a country without cities, which then needs no confirmation and sends 0.
  const city = country?.children?.[cityRow];
  // An open question adds an empty array, which `flatMap` drops, so the length counts the answered
  // ones.
  const options = costQuestions.flatMap(({ key }) => answers[key] ?? []);
  if (!country || (city && !isCityConfirmed) || options.length < costQuestions.length) return null;
  // Position plus one is the number: 7, 702, 6 become `1:7`, `2:702`, `3:6`.
  return Object.fromEntries(
    [country.id, city?.id ?? 0, ...options].map((value, index) => [index + 1, value]),
  );
}

export const reportAddress = (id: string, answer: CostAnswer) =>
  addressTo('costcalculatorresult', {
    id,
    answer: stringifyAnswerObject(answer),
    answerObject: answer,
  });
