/*
 * Maps each place on a case's page where a consult can start to the name and code that useConsult
 * works with.
 */
import type { ConsultEntry } from '#/ui/detail/useConsult';

const PORTRAIT = ':点击顾问头像打开';

/**
 * `satisfies` checks each entry yet keeps the exact keys, so a consumer can still tell them apart
 * by type.
 */
export const CONSULT_ENTRIES = {
  teacherPortrait: { name: `页面中点开获客助手${PORTRAIT}`, code: '1011', withBooth: true },
  teacher: { name: '页面中点开获客助手', code: '1011', withBooth: true },
  casePortrait: { name: `案例详情页成功案例中打开获客助手${PORTRAIT}`, code: '1014' },
  case: { name: '案例详情页成功案例中打开获客助手', code: '1015' },
  footPortrait: { name: `底部咨询按钮点击获客助手${PORTRAIT}`, code: '1016', withBooth: true },
  foot: { name: '底部咨询按钮点击获客助手', code: '1017', withBooth: true },
  viewer: { name: '大图模式点开获客助手', code: '1013', withBooth: true },
  slideUp: { name: '案例详情页顾问特定场景营销弹窗打开获客助手', code: '1039', withBooth: true },
} satisfies Record<string, ConsultEntry>;
