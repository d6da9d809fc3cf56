import type { LoadingStatus } from '#/ui/loading/LoadingView';
import { SHORTEST_TAKE } from '../audio/shortestTake';
import type { MockExam } from '../records';
import { type MockQuestion, questionsOf } from './questionsOf';

/** The position of Part 2, and of the last question. */
export const CUE_CARD = 12;
export const LAST = 15;

/** They take a minute. A server that still refuses the completion then won't take it soon. */
const MOST_TRIES = 6;

export type RunnerState = {
  status: LoadingStatus;
  examId: number;
  questions: MockQuestion[];
  index: number;
  /** An examiner's prompt is playing: before the question, or after the last one. */
  init: boolean;
  /** The question is playing. */
  isplay: boolean;
  /** The microphone is being asked for. */
  isStarting: boolean;
  /** From the start of a take until the server has accepted it. */
  isRecord: boolean;
  isSubmitting: boolean;
  /** Left for the preparation of Part 2. */
  seconds: number;
  /** The confirmation of leaving is up. */
  isAsking: boolean;
  /** The last answer has been accepted. The exam counts once its completion has been answered. */
  isFinished: boolean;
  completion: 'sending' | 'failed' | 'taken' | 'refused';
  /** How often the completion has failed. */
  failures: number;
  /** It got no reply once. */
  wasLost: boolean;
  /** The closing prompt has ended. */
  isOver: boolean;
};

export const START: RunnerState = {
  status: 'loading',
  examId: 0,
  questions: [],
  index: 0,
  init: true,
  isplay: false,
  isStarting: false,
  isRecord: false,
  isSubmitting: false,
  seconds: 60,
  isAsking: false,
  isFinished: false,
  completion: 'sending',
  failures: 0,
  wasLost: false,
  isOver: false,
};

type Outcome = 'taken' | 'refused' | 'lost';

export type RunnerEvent =
  | {
      type: 'opened' | 'audioEnded' | 'skip' | 'replay' | 'tick' | 'prepared' | 'answer' | 'resend';
    }
  | { type: 'stalled' | 'back' | 'interrupted' | 'stay' }
  | { type: 'loaded'; exam: MockExam | null }
  | { type: 'recorded' | 'longPress'; time: number }
  | { type: 'takeStarted' | 'submitted'; succeeded: boolean }
  | { type: 'completed'; outcome: Outcome };

export type Command =
  | { type: 'load' | 'announce' | 'stopPlayer' | 'startTake' | 'pauseTake' | 'resumeTake' }
  | { type: 'submit' | 'complete' | 'showResult' | 'close' }
  /** 0 opens the exam, the others follow the part of their number. */
  | { type: 'playPrompt'; prompt: 0 | 1 | 2 | 3 }
  | { type: 'playQuestion'; uri: string };

type Step = [change: Partial<RunnerState>, ...commands: Command[]];

const NOTHING: Step = [{}];

/** Seconds to aim at; and the milliseconds beyond which the timer turns red, and the take ends. */
export const limitsAt = (index: number) =>
  index === CUE_CARD
    ? { advised: 60, red: 61_000, longest: 120_000 }
    : { advised: 25, red: 26_000, longest: 45_000 };

/** Leaving now would cost the student the exam. */
export const isAtStake = ({ status, completion }: RunnerState) =>
  status === 'success' && (completion === 'sending' || completion === 'failed');

export function phaseOf(state: RunnerState) {
  const { init, isplay, isRecord, index, seconds } = state;
  if (isAtStake(state) && (state.isOver || state.failures > 0)) return 'completion';
  if (init) return 'prompt';
  if (isRecord) return 'recording';
  if (isplay) return 'question';
  return index === CUE_CARD && seconds > 0 ? 'preparation' : 'ready';
}

const isWhole = (questions: MockQuestion[]) =>
  questions.length === LAST + 1 &&
  questions.every(({ part }, index) => part === 2 + Math.sign(index - CUE_CARD));

/** A question without a voice counts as heard. */
function ask({ questions, index }: RunnerState, change: Partial<RunnerState> = {}): Step {
  const uri = index === CUE_CARD ? '' : questions[index]?.topic_audo;
  return [
    { ...change, init: false, isplay: Boolean(uri) },
    uri ? { type: 'playQuestion', uri } : { type: 'stopPlayer' },
  ];
}

function loaded(state: RunnerState, exam: MockExam | null): Step {
  const questions = exam ? questionsOf(exam) : [];
  if (state.status === 'success') return NOTHING;
  if (!exam || !isWhole(questions)) return [{ status: 'error' }];
  const change = { status: 'success', examId: exam.id, questions } as const;
  const step: Step = state.init ? [change] : ask({ ...state, questions }, change);
  return [...step, { type: 'announce' }];
}

function audioEnded(state: RunnerState): Step {
  if (!state.init || state.status !== 'success') return [{ init: false, isplay: false }];
  if (state.isFinished) {
    return isAtStake(state) ? [{ isOver: true }] : [{ isOver: true }, { type: 'showResult' }];
  }
  return state.index === CUE_CARD ? [{ init: false }] : ask(state);
}

function accepted(state: RunnerState): Step {
  const done = { isRecord: false, isSubmitting: false };
  const index = state.index + 1;
  if (state.index === LAST) {
    return [
      { ...done, init: true, isFinished: true, isAsking: false },
      { type: 'complete' },
      { type: 'playPrompt', prompt: 3 },
    ];
  }
  if (state.index !== CUE_CARD && index !== CUE_CARD)
    return ask({ ...state, index }, { ...done, index });
  return [
    { ...done, index, init: true },
    { type: 'playPrompt', prompt: index === CUE_CARD ? 1 : 2 },
  ];
}

function completed(state: RunnerState, outcome: Outcome): Step {
  const wasLost = state.wasLost || outcome === 'lost';
  const failures = state.failures + 1;
  if (outcome === 'lost' || (outcome === 'refused' && failures < MOST_TRIES)) {
    return [{ completion: 'failed', failures, wasLost }];
  }
  const change = { completion: outcome, isAsking: false };
  return state.isOver ? [change, { type: 'showResult' }] : [change];
}

/** A prompt plays on under the confirmation, and so does the preparation time. */
function confirmLeaving({ isRecord, isplay }: RunnerState): Step {
  if (isRecord) return [{ isAsking: true }, { type: 'pauseTake' }];
  return isplay ? [{ isAsking: true }, { type: 'stopPlayer' }] : [{ isAsking: true }];
}

function stepOf(state: RunnerState, event: RunnerEvent): Step {
  const phase = phaseOf(state);
  const isUnderWay = state.status === 'success' && !state.isFinished;
  const isReady = isUnderWay && phase === 'ready' && !state.isStarting;
  const submitIf = (isDue: boolean): Step =>
    isDue && state.isRecord && !state.isSubmitting
      ? [{ isSubmitting: true }, { type: 'submit' }]
      : NOTHING;

  switch (event.type) {
    case 'opened':
      return [{}, { type: 'playPrompt', prompt: 0 }, { type: 'load' }];
    case 'loaded':
      return loaded(state, event.exam);
    case 'audioEnded':
      return audioEnded(state);
    case 'stalled':
      return phase === 'question' ? [{ isplay: false }, { type: 'stopPlayer' }] : NOTHING;
    case 'skip':
      if (state.isFinished) return [{}, { type: 'stopPlayer' }];
      return isUnderWay && phase === 'prompt' ? ask(state) : NOTHING;
    case 'replay':
      return isReady ? ask(state) : NOTHING;
    case 'tick':
      return phase === 'preparation' ? [{ seconds: state.seconds - 1 }] : NOTHING;
    case 'prepared':
      return phase === 'preparation' ? [{ seconds: 0 }] : NOTHING;
    case 'answer':
      return isReady ? [{ isStarting: true }, { type: 'startTake' }] : NOTHING;
    case 'takeStarted': {
      const change = { isStarting: false, isRecord: event.succeeded };
      return event.succeeded && state.isAsking ? [change, { type: 'pauseTake' }] : [change];
    }
    case 'recorded':
      return submitIf(event.time > limitsAt(state.index).longest);
    case 'longPress':
      return submitIf(event.time >= SHORTEST_TAKE);
    case 'submitted':
      return event.succeeded ? accepted(state) : [{ isSubmitting: false }];
    case 'completed':
      return completed(state, event.outcome);
    case 'resend':
      return state.completion === 'failed'
        ? [{ completion: 'sending' }, { type: 'complete' }]
        : NOTHING;
    case 'back':
      return isAtStake(state) ? confirmLeaving(state) : [{}, { type: 'close' }];
    case 'interrupted':
      // The system's own question about the microphone also takes the app out of the foreground.
      return isUnderWay && !state.isStarting ? confirmLeaving(state) : NOTHING;
    case 'stay':
      return state.isRecord ? [{ isAsking: false }, { type: 'resumeTake' }] : [{ isAsking: false }];
  }
}

/** The course of a mock exam. An event that changes nothing leaves the very same state. */
export function advance(state: RunnerState, event: RunnerEvent) {
  const step = stepOf(state, event);
  const [change, ...commands] = step;
  return { state: step === NOTHING ? state : { ...state, ...change }, commands };
}
