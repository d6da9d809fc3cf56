import { aiPickApi } from '#/api/catalogue';
import { isSet } from '#/core/values/isSet';
import type { PreferenceTexts } from '../types';
import { getFilterAreaId } from './getFilterAreaId';

/** Of what the student was last recommended, or else of the programmes that fit the study profile. */
export async function matchesAddress(preference: PreferenceTexts): Promise<string> {
  const { code, data } = await aiPickApi.getAiPickSchoolV2DetailId();
  if (code === 0 && isSet(data?.eval_id)) {
    return `aipickschoolv2result?eval_id=${data.eval_id}&from=preference`;
  }
  const directions = preference.id_clss ?? '';
  return `innertab?tab=1&area_id=${getFilterAreaId(preference)}&major_cate_ids=${directions}`;
}
