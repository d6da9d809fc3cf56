import { aiPickApi } from '#/api/catalogue';
import { clock } from '#/core/time/clock';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';
import { buildListResultUrl, getListResultRouteData } from './listResult';

async function getReportUrl(): Promise<string | undefined> {
  const { code, data } = await aiPickApi.getAiPickSchoolV2DetailId();
  return code === 0 && data && isSet(data.eval_id)
    ? addressTo('aipickschoolv2result', { eval_id: data.eval_id })
    : undefined;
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

const LONGEST_WAIT = 3000;
const running = new Map<string, Promise<string>>();

async function ask(route: string): Promise<string> {
  try {
    return (await ANSWERS.get(route)?.()) ?? route;
  } catch {
    return route;
  }
}

/**
 * The address of the answer, or of the form itself while there is none or the server is silent. Who asks again
 * meanwhile gets the same answer.
 */
export function getSpecialEntryDetailUrl(route: string): Promise<string> {
  const answer =
    running.get(route) ??
    clock.within(LONGEST_WAIT, ask(route), route).finally(() => running.delete(route));
  running.set(route, answer);
  return answer;
}
