import { aiPickApi } from '#/api/catalogue';
import { buildListResultUrl, getListResultRouteData } from './listResult';

async function getReportUrl(): Promise<string | undefined> {
  const { code, data } = await aiPickApi.getAiPickSchoolV2DetailId<{ eval_id?: number }>();
  return code === 0 && data?.eval_id ? `aipickschoolv2result?eval_id=${data.eval_id}` : undefined;
}

/** Forms whose answer may stand already, each with the way to that answer's address. */
const ANSWERS = new Map<string, () => Promise<string | undefined>>([
  ['aipickschoolv2', getReportUrl],
  [
    'pickschoolplan',
    async () => {
      const url = await getReportUrl();
      return url && `${url}&from=plan`;
    },
  ],
  [
    'list',
    async () => {
      const query = await getListResultRouteData();
      return query && buildListResultUrl(query);
    },
  ],
]);

export const isSpecialEntry = (address: string) => ANSWERS.has(address);

/** The address of the answer, or of the form itself while there is none or the server is silent. */
export async function getSpecialEntryDetailUrl(route: string): Promise<string> {
  try {
    return (await ANSWERS.get(route)?.()) ?? route;
  } catch {
    return route;
  }
}
