import type { PreferenceTexts } from '#/account/types';
import { aiPickApi } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { newRouteTo } from '#/navigation/newRouteTo';
import { getFilterAreaId } from './getFilterAreaId';

/** Opens what the student was last recommended, or else the programmes that fit the study profile. */
export async function goSchool(preference: PreferenceTexts): Promise<void> {
  const { code, data } = await aiPickApi.getAiPickSchoolV2DetailId<{ eval_id?: Id } | null>();
  if (code === 0 && data?.eval_id) {
    newRouteTo(`aipickschoolv2result?eval_id=${data.eval_id}&from=preference`);
    return;
  }
  const directions = preference.id_clss ?? '';
  newRouteTo(`innertab?tab=1&area_id=${getFilterAreaId(preference)}&major_cate_ids=${directions}`);
}
