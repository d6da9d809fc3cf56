import { api } from '#/api/catalogue';
import { isRecord } from '#/core/values/isRecord';
import { type CostAnswer, stringifyAnswerObject } from './costAnswer';

export const CREATION_FAILED = '生成报告失败，请重试';

/** The id of a new report for these answers; null when there is none. */
export async function createReport(answer: CostAnswer): Promise<string | null> {
  const { code, data } = await api.createReport({ answer: stringifyAnswerObject(answer) });
  const id = isRecord(data) ? (data.report_id ?? data.id) : data;
  const isId = typeof id === 'number' || (typeof id === 'string' && id !== '');
  return code === 0 && isId ? String(id) : null;
}
