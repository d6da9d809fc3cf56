import type { ProgrammeRow } from '../records';

export type Fact = { label: string; value: string; unit: string; isProse?: boolean };

const textOf = (value: unknown) => String(value ?? '');

const fact = (label: string, amount: ProgrammeRow['edu_fee']): Fact => ({
  label,
  value: textOf(amount?.value),
  unit: textOf(amount?.unit),
});

/** The two or three columns of a card's strip. */
export function programmeFacts({ edu_fee, edu_years, lang, career }: ProgrammeRow): Fact[] {
  const careers = textOf(career || '').trim();
  return [
    fact('学费', edu_fee),
    textOf(lang?.total)
      ? fact(lang?.lang_name || '/', { value: lang?.total })
      : fact('项目时长', edu_years),
    ...(careers ? [{ ...fact('就业方向', { value: careers }), isProse: true }] : []),
  ];
}

/** Who else has the programme on their list: the count, and the words around it. */
export function peersLine({ collection_count, total_collection_count }: ProgrammeRow) {
  const [similar, all] = [Number(collection_count), Number(total_collection_count)];
  if (similar >= 10)
    return { before: '', count: similar, after: ' 位与你背景相似的人加入选校清单' };
  return all > 0 ? { before: '已有', count: all, after: '人加入选校清单' } : undefined;
}
