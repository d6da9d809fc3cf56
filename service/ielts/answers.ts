/*
 * Holds the list of spoken answers in memory and fills it as the module loads. First each question
 * gets answers by made-up students, then one known user gets sixteen, and a last sort puts them
 * all in order of time. Those added later through addAnswer go to the front.
 */
import { dice, nth } from '../data/dice.ts';
import { findUser, randomAvatar, type UserInfo } from '../students/users.ts';
import type { Gradable } from './grading.ts';
import { soundUrl } from './sounds.ts';
import { QUESTIONS, type Question } from './talks.ts';

export type Answer = Gradable & {
  question: Question;
  author: Pick<UserInfo, 'id_guest' | 'token' | 'nicker' | 'avatar'>;
  answer_audo: string;
  answer_audo_duration: number;
  overted: number;
  /** Of students who exist only here; the others are known by their tokens. */
  oldLikes: number;
  likedBy: Set<string>;
};

const NAMES =
  '橘子汽水 早八战士 Luna 一颗柠檬 想去爱丁堡 阿哲 Momo 屠鸭小分队 南风 Kiki 七分上岸 小林同学 晚星'.split(
    ' ',
  );
const HOUR = 3_600_000;

/** Everybody's, the newest first. */
export const answers: Answer[] = [];

/**
 * The id is the length plus one, so it stays unique only while nothing is taken out of the list.
 */
export function addAnswer(fields: Omit<Answer, 'id' | 'likedBy'>) {
  const answer = { ...fields, id: answers.length + 1, likedBy: new Set<string>() };
  answers.unshift(answer);
  return answer;
}

function addOldAnswer(
  question: Question,
  author: Answer['author'],
  hoursAgo: number,
  rest: Partial<Answer>,
) {
  const { between } = dice(`answer ${answers.length}`);
  const seconds = question.talk.talk_part === 2 ? between(70, 125) : between(12, 40);
  // The sound's name uses the id that addAnswer is about to give. rest comes last, so its overted
  // replaces the 1.
  addAnswer({
    question,
    author,
    time: Date.now() - hoursAgo * HOUR - between(0, HOUR),
    answer_audo: soundUrl(`answer-${answers.length + 1}`, seconds),
    answer_audo_duration: seconds,
    overted: 1,
    oldLikes: between(0, 24),
    ...rest,
  });
}

for (const question of QUESTIONS) {
  // ?? keeps the 0 of question 5, which gets no answers; || would throw for a number instead.
  const count = { 1: 25, 5: 0 }[question.id] ?? dice(question.topic).between(2, 9);
  for (let place = 0; place < count; place += 1) {
    const number = question.id + place;
    const nicker = nth(NAMES, number);
    const author = {
      id_guest: 1 + (number % NAMES.length),
      token: nicker,
      nicker,
      avatar: randomAvatar(nicker),
    };
    addOldAnswer(question, author, 1 + place * 11, { overted: place % 6 === 1 ? 0 : 1 });
  }
}

export const CLIENT = findUser('13800000002');

// These are question ids, hence id - 1. The first three stay unseen.
[1, 2, 6, 28, 32, ...Array<number>(11).fill(1)].forEach((id, place) => {
  if (!CLIENT) return;
  addOldAnswer(nth(QUESTIONS, id - 1), CLIENT.info, 5 + place * 23, {
    overted: place % 5 === 2 ? 0 : 1,
    seenAt: place < 3 ? undefined : 1,
  });
});

// Each question began again at one hour ago, so the order of adding was not that of time.
answers.sort((a, b) => b.time - a.time);
