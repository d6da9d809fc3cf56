import { table } from '../data/table.ts';
import { glyph } from './glyph.ts';

/**
 * The content host's small icons: a line drawing in one colour, filled where `look` says so, or in white on
 * a disc of that colour.
 */
const MARKS = table(
  ['path', 'glyph', 'colour', 'look'],
  `
app/appoint-consult/arrow-down | chevron-down | #7A7F8A
app/appoint-consult/checked-icon | check | #2372FF
app/appoint-consult/close | x | #FFFFFF
assets/play_btn | play | #00000080 | disc
assets/yasi_record_icon | mic | #3F69FD
mobile/default/all-answer-icon2 | headphones | #7B61F5 | disc
mobile/default/cansee | eye | #7A7F8A
mobile/default/card_decoration | quote | #EEF2FF | filled
mobile/default/close-lock-active | lock | #3F69FD
mobile/default/close-lock-normal | lock | #7A7F8A
mobile/default/grey-pause | pause | #C4C7CF | filled
mobile/default/gth | circle-alert | #FF7A2F
mobile/default/look-essay | book-open | #3F69FD
mobile/default/my-answer-icon2 | mic | #3F69FD | disc
mobile/default/no-zan | thumbs-up | #7A7F8A
mobile/default/notsee | eye-off | #7A7F8A
mobile/default/open-lock-active | lock-open | #3F69FD
mobile/default/open-lock-grey | lock-open | #7A7F8A
mobile/default/open-lock-normal | lock-open | #7A7F8A
mobile/default/part1-pause | pause | #FFFFFF | filled
mobile/default/part1-play | play | #FFFFFF | filled
mobile/default/pause | pause | #626BF3 | filled
mobile/default/pf-ch | book-open | #FF9A3D | disc
mobile/default/pf-fy | volume-2 | #9B6BF5 | disc
mobile/default/pf-ll | audio-lines | #4D8BFF | disc
mobile/default/pf-yf | list-checks | #2BB88A | disc
mobile/default/play | play | #626BF3 | filled
mobile/default/privacy | lock | #7A7F8A
mobile/default/read_timer_green | timer | #22A06B
mobile/default/record-btn-icon | mic | #FFFFFF
mobile/default/record_timer_blue | timer | #3F69FD
mobile/default/record_timer_red | timer | #F04438
mobile/default/replay | rotate-ccw | #FFFFFF
mobile/default/talk_icon11 | users | #9AA3B8
mobile/default/talk_icon22 | mic | #9AA3B8
mobile/default/yinhao | quote | #EEF2FF | filled
mobile/default/zan | thumbs-up | #FF7A2F | filled
mobile/default/contact-adviser | message-circle | #2372FF
orv-app/ai/wchat | messages-square | #22A06B
orv-app/aiV2/sortIcon | arrow-up-down | #2C2D2E
orv-app/aiV2/sortIconActive | arrow-up-down | #0C32F6
orv-app/common/fire | flame | #FF701A | filled
orv-app/common/iconShouYe | house | #2372FF | disc
orv-app/common/iconXiaoXi | message-circle | #FF8A3D | disc
orv-app/common/noguanzhu | list-x | #262626
orv-app/common/nolike | thumbs-down | #262626
orv-app/common/verydissatisfied | face-slightly-frowning | #FA876B
orv-app/common/verysatisfied | face-slightly-smiling | #22A06B
orv-app/common/weixin2 | message-circle | #22A06B | filled
orv-app/deregister/alarm | alarm-clock | #FA876B
orv-app/deregister/cry | face-slightly-frowning | #F5A623
orv-app/find/beijing_icon | award | #12A594
orv-app/find/liuxue_icon | graduation-cap | #2372FF
orv-app/find/search_icon_1 | search | #51607A
orv-app/follow/icon_go | chevron-right | #9A9FA3
orv-app/follow/me-close | minus | #F04438 | disc
orv-app/home/homeArrayup | arrow-up | #2372FF | disc
orv-app/home/location | map-pin | #FFFFFF
orv-app/home/study_icon | chevron-right | #2372FF | disc
orv-app/home/wenjuan_close_1 | x | #00000080 | disc
orv-app/preferenceSettingV2/dangqianbanben_icon | smartphone | #51607A
orv-app/preferenceSettingV2/disanfang_icon | share-2 | #51607A
orv-app/preferenceSettingV2/gerenxinxi_icon | user-round | #51607A
orv-app/preferenceSettingV2/guanyuwomen_icon | info | #51607A
orv-app/preferenceSettingV2/jia_icon | plus | #2372FF
orv-app/preferenceSettingV2/mebg_icon | graduation-cap | #2372FF | disc
orv-app/preferenceSettingV2/meyixiang_icon | plane | #FF8A3D | disc
orv-app/preferenceSettingV2/pianhaoshezhi | sliders-horizontal | #51607A
orv-app/preferenceSettingV2/shouqunguanli | shield-check | #51607A
orv-app/preferenceSettingV2/xiaoxishezhi | bell | #51607A
orv-app/preferenceSettingV2/xiugaimima_icon | lock | #51607A
orv-app/preferenceSettingV2/yinsi_icon | file-text | #51607A
orv-app/preferenceSettingV2/yonghuxieyi_icon | scroll-text | #51607A
orv-app/preferenceSettingV2/zhuxiaozhanghao_icon | user-round-x | #51607A
orv-app/search/menu-1 | landmark | #2372FF
orv-app/search/menu-2 | book-open | #2372FF
orv-app/search/menu-3 | target | #2372FF
orv-app/search/menu-4 | clipboard-list | #2372FF
orv-app/search/menu-5 | play | #2372FF
orv-app/search/menu-6 | file-text | #2372FF
orv-app/search/menu-7 | file-badge | #2372FF
orv-app/search/section-1 | landmark | #2372FF
orv-app/search/section-2 | book-open | #F5822B
orv-app/search/section-3 | file-badge | #22A06B
orv-app/search/section-4 | file-text | #8657E8
orv-app/univ/icon-location | map-pin | #7A7F8A
orv-app/univ/ask | message-circle | #2372FF | disc
orv-app/common/weixin3 | message-circle | #2372FF | filled
orv-app/major/major-icon-lang-require | languages | #2372FF
orv-app/major/empRes | users | #2372FF | disc
orv-app/major/indDis | compass | #22A06B | disc
orv-app/major/jobDis | briefcase | #FF8A3D | disc
orv-app/major/enterDis | building-complex | #8657E8 | disc
orv-app/major/update-3 | calendar-days | #22A06B | disc
orv-app/major/update-4 | coins | #FF8A3D | disc
orv-app/major/update-5 | languages | #8657E8 | disc
orv-app/major/update-9 | clipboard-list | #2372FF | disc
orv-app/case/adviser-tag | award | #B9822F
orv-app/case/safeguard-badge | shield-check | #8A5A1B
orv-app/admission_report/list-icon-back1 | chevron-left | #020E19
orv-app/admission_report/share_icon1 | share-2 | #020E19
orv-app/admission_report/more_icon1 | ellipsis | #020E19
orv-mp-taro/cuhk/lang-icon | info | #2372FF
orv-app/shizhong | clock | #7A7F8A
orv-app/studyabroadnews/fire | flame | #FF5A1F | filled
orv-app/univ-list/icon-case-exp | briefcase | #7A7F8A
orv-app/univ-list/icon-case-gpa | graduation-cap | #7A7F8A
orv-app/univ-list/icon-major-case-count | file-badge | #FF701A
orv-app/univ-list/icon-major-status | lightbulb | #2372FF
orv-app/univ/close-new-gift | x | #FFFFFF66 | disc
orv-app/univ/cost | circle-dollar-sign | #7A7F8A
orv-app/univ/icon-adviser-ask | message-square-text | #2372FF | disc
orv-app/univ/icon-bottom-activce-like | heart | #FF4D6A | filled
orv-app/univ/icon-bottom-like | heart | #51607A
orv-app/univ/icon-collection | star | #F5A623 | filled
orv-app/univ/icon-menu-open | chevron-down | #9A9FA3
orv-app/univ/icon-uncollection | star | #51607A
orv-app/univ/more | ellipsis | #3F6EC4
orv-app/univ/time | clock | #7A7F8A
orv-app/univ/top-icon-share-wx | message-circle | #22A06B | disc
orv-app/univ/univ-video-play | play | #FFFFFF | filled
orv-app/univ/univ-video-play-black | play | #00000080 | disc
orv-mp-taro/case/consultantFollow | award | #8A5A1B
orv-mp-taro/home/iconCommonV2 | chevron-down | #0C32F6
orv-mp-taro/home/iconDown | chevron-down | #8C8C8C
orv-mp-taro/home/iconupv2 | chevron-up | #0C32F6
orv-mp-taro/pickschoollist/detail/no_limit | list-checks | #2372FF | disc
orv-app/components/icon-top-muted-white | volume-x | #FFFFFF
orv-app/components/icon-top-unmuted-white | volume-2 | #FFFFFF
orv-app/univ/adviser-desc | message-square-text | #2372FF | disc
orv-app/univ/icon-question | circle-question-mark | #9A9FA3
orv-app/univ/qs_bubble | trophy | #FFB054
orv-mp-taro/case/non_school_alarm | info | #E5730B
pc/img/area/icon-offer | file-badge | #2372FF
pc/img/area/icon-rank | trophy | #2372FF
orv-app/promise/1 | coins | #2372FF | disc
orv-app/promise/2 | scale | #2372FF | disc
orv-app/promise/3 | scroll-text | #2372FF | disc
orv-app/promise/4 | users | #2372FF | disc
orv-app/promise/5 | award | #2372FF | disc
orv-app/promise/6 | clock | #2372FF | disc
orv-app/promise/7 | list-checks | #2372FF | disc
orv-app/promise/8 | shield-check | #2372FF | disc
assets/message_box_kefu | headphones | #2372FF | disc
`,
);

/** The icon at a path of the content host, if it is one. */
export function markAt(path: string): string | undefined {
  const mark = MARKS.find((one) => one.path === path);
  if (!mark) return undefined;
  const { colour, look } = mark;
  const drawing =
    look === 'disc'
      ? `<circle cx="12" cy="12" r="12" fill="${colour}"/><g transform="translate(5.4 5.4) scale(.55)">${glyph(mark.glyph, '#FFFFFF')}</g>`
      : glyph(mark.glyph, colour, look);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="72" height="72" viewBox="0 0 24 24">${drawing}</svg>`;
}
