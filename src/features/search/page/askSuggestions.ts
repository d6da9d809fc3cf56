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
  return code === 0 && Array.isArray(data) && data.length > 0 ? data : null;
}
