import { ShareUrlPrefix } from '#/api/clientConfig';
import type { ListQuery } from '#/navigation/listResult';
import { joined, SHARE } from '../listQuery';

/** What a result shares, and the log of that. Their readers expect the values as they are. */
export function resultShare({ score, college_id, college_name, target }: ListQuery) {
  const student = `score=${score}&college_id=${college_id}&college_name=${college_name}`;
  const whole = `${student}&major_id=${joined(target, 'id')}`;
  const targets = target.map(({ id, parentId }) => `${id}_${parentId}`).join(',');
  return {
    option: {
      ...SHARE,
      shareTitle: `英澳留学选校查询-${college_name}`,
      shareWXMinPath: `/subpages/pickschoollist/result/index?from=app&${whole}`,
      shareLink: `${ShareUrlPrefix()}/univresult?${encodeURIComponent(`targets=${targets}&${student}`)}`,
    },
    log: { share_url: `pathar://listresult?${whole}`, college_id },
  };
}
