import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';

export type Suggestion = {
  id: Id;
  cname: string;
  /** 1 a university, 2 a programme, 3 a university at home. */
  type?: number | null;
};

/** Null when there are none: those of the text before stay. */
export async function askSuggestions(search_word: string): Promise<Suggestion[] | null> {
  const { code, data } = await api.getSuggestWords<Suggestion[]>({ search_word });
  const named = code === 0 && Array.isArray(data) ? data.filter(({ cname }) => cname) : [];
  return named.length > 0 ? named : null;
}
