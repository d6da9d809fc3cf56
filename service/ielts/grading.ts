/*
 * Decides when a piece of work counts as graded and makes up its bands and advice. No grade is
 * stored: the state follows from the clock and the time of handing in, and the bands are thrown
 * again from the id at each call. The count of unseen work and the grading share one test, so they
 * agree on when a grade is there.
 */
import { dice } from '../data/dice.ts';

const GRADING_TIME = 8000;

/** For a band below 6.5, and for the others. */
const ADVICE = {
  fluent: [
    '回答中有几处较长的停顿和自我重复。可以先用一句话给出观点，再用 because、for example 把理由接下去。',
    '语速自然，句子之间衔接顺畅。遇到需要思考的地方，可以用 let me think 这类表达代替停顿。',
  ],
  vocabulary: [
    '能够表达基本意思，但 good、very 等词用得较多。试着为每个话题积累三到五个地道搭配。',
    '用词比较丰富，也用上了一些习语。注意个别搭配是否准确，避免为了用难词而用难词。',
  ],
  syntax: [
    '简单句基本正确，讲述过去的经历时要注意时态一致，并尝试加入定语从句。',
    '能灵活使用多种从句，错误很少。第三人称单数偶有遗漏，回听时可以留意。',
  ],
  sounds: [
    '大部分内容可以听懂，词尾辅音有时被省略，语调也偏平。建议每天跟读范文十分钟。',
    '发音清晰，重音和连读运用得当。再注意 th 的发音，会更加自然。',
  ],
  overall: [
    '回答切题，内容还可以更充分。补充一个具体的例子，并保持每天开口练习，很快就能看到进步。',
    '整体表现良好，观点明确、展开充分。继续打磨细节，有希望冲击更高的分数。',
  ],
};

/**
 * Rounds to the nearest half, a quarter going up: 6.125 gives 6, and 6.25 gives 6.5.
 */
const halfBand = (score: number) => Math.round(score * 2) / 2;
const adviceOn = (aspect: keyof typeof ADVICE, band: number) => ADVICE[aspect][band < 6.5 ? 0 : 1];

export type Gradable = {
  id: number;
  /** When it was handed in. */
  time: number;
  /**
   * Missing or 0 counts as unseen.
   */
  seenAt?: number;
  isNeverGraded?: boolean;
};

export const isGraded = ({ time, isNeverGraded }: Gradable) =>
  !isNeverGraded && Date.now() >= time + GRADING_TIME;

export const countUnseen = (all: Gradable[]) => ({
  count: all.filter((one) => isGraded(one) && !one.seenAt).length,
});

/** Nobody listens here: the bands are thrown, the same for an id each time. */
export function gradingOf(work: Gradable) {
  if (!isGraded(work)) return { is_grade: 1 };
  const { between } = dice(`bands of ${work.id}`);
  const bands = (['fluent', 'vocabulary', 'syntax', 'sounds'] as const).map((aspect) => ({
    aspect,
    band: between(11, 15) / 2,
  }));
  // Rounded before the advice is chosen: 6, 6, 6.5 and 6.5 average 6.25, which becomes 6.5 and
  // earns the second text.
  const average_score = halfBand(bands.reduce((sum, { band }) => sum + band, 0) / bands.length);
  return {
    is_grade: 2,
    see_score_time: work.seenAt ?? 0,
    ...Object.fromEntries(
      bands.flatMap(({ aspect, band }) => [
        [`${aspect}_score`, band],
        [`${aspect}_advise`, adviceOn(aspect, band)],
      ]),
    ),
    average_score,
    overall_advise: adviceOn('overall', average_score),
  };
}
