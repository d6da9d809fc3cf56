import { PageNames } from '#/api/analytics/ids';
import { api } from '#/api/catalogue';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import type { SharePageInfo } from './ShareParams';

/** The pages whose shares earn points, and what the server calls their kind of content. */
const COLLECT_TYPES: Record<number, number> = {
  [PageNames.Article]: 7,
  [PageNames.NewUniv]: 1,
  [PageNames.NewMajor]: 2,
  [PageNames.NewCase]: 3,
  [PageNames.AiPickSchoolDetail]: PageNames.AiPickSchoolDetail,
};

const SHARED = '分享成功！';

/** Thanks for a confirmed share, with points where the page earns them. */
export async function rewardShare(
  { page = 0, f_related_id }: SharePageInfo,
  channel: number,
): Promise<void> {
  const collectType = COLLECT_TYPES[page];
  if (!collectType) {
    toast.text(SHARED);
    return;
  }
  const { code, data } = await api.dailyShare<{ msg?: string }>(
    f_related_id ?? '',
    collectType,
    channel,
  );
  toast.text((code === 0 && data?.msg) || SHARED);
  if (code === 0) void stores.userStore.updateUserIntegral();
}
