type Answer = { code: number; message: string; data: unknown };

/** A record that is nothing without its data: a success that lacks them counts as a failure. */
export const withData = <Given extends Answer>(answer: Given, message = '出错了，请重试'): Given =>
  answer.code === 0 && !answer.data ? { ...answer, code: 1, message } : answer;
