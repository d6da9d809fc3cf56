/*
 * Names the places on a programme page from which the consultant dialog can be opened, with the
 * name, code and booth flag belonging to each.
 */
import type { ConsultEntry } from '#/ui/detail/useConsult';

const PORTRAIT = ':点击顾问头像打开';

/**
 * `satisfies` checks each entry yet keeps the exact keys, which `SectionProps` uses to limit what
 * `openClue` accepts. `analysis` and `analysisEnd` share a name and code and differ only in
 * `withBooth`.
 */
export const CONSULT_ENTRIES = {
  footPortrait: { name: `专业详情页底部打开获客助手${PORTRAIT}`, code: 1031, withBooth: true },
  foot: { name: '专业详情页底部打开获客助手', code: 1032, withBooth: true },
  analysisPortrait: { name: `顾问解析中点开获客助手${PORTRAIT}`, code: 1008, withBooth: true },
  analysis: { name: '顾问解析中点开获客助手', code: 1007, withBooth: true },
  analysisEnd: { name: '顾问解析中点开获客助手', code: 1007 },
  question: { name: '大家都在问中点开获客助手', code: 1033 },
  casePortrait: { name: `专业详情页成功案例中打开获客助手${PORTRAIT}`, code: 1009 },
  case: { name: '专业详情页成功案例中打开获客助手', code: 1010 },
  slideUp: { name: '专业详情页顾问特定场景营销弹窗打开获客助手', code: '1038', withBooth: true },
} satisfies Record<string, ConsultEntry>;
