import { ClickTypes } from '#/api/analytics';

const fields = (text: string) => text.split(' ');

const CASE_EXTRAS =
  'bmajortype gpa_news lang_score_status lang_total_score_up lang_total_score_down current_status';
const MAJOR_EXTRAS =
  'is_interview edu_fee edu_fee_min edu_fee_max edu_years lang_require lang lang_score special_list';

/**
 * What a topic can list. `tab` names it in share links. `declared` are the fields of its query in the order of
 * the request, `shared` those that a link carries beside area and labels, in the link's order.
 */
const KINDS = {
  univ: {
    name: 'univ',
    tab: 0,
    noun: '学校',
    click: ClickTypes.UnivDetail,
    declared: fields('area_id rank_type rank_params'),
    shared: fields('rank_params rank_type'),
  },
  major: {
    name: 'major',
    tab: 1,
    noun: '专业',
    click: ClickTypes.MajorDetail,
    declared: fields(
      `area_id rank_type rank_params rankName major_first_cate major_cate_ids moreName ${MAJOR_EXTRAS}`,
    ),
    shared: fields(`rank_params rank_type major_cate_ids ${MAJOR_EXTRAS}`),
  },
  case: {
    name: 'case',
    tab: 2,
    noun: '案例',
    click: ClickTypes.CaseDetail,
    declared: fields(
      `area_id major_cate_ids major_first_cate ${CASE_EXTRAS} rank_type rank_params edu_years year_aply school_rank tag_news`,
    ),
    shared: fields(
      `rank_params rank_type major_cate_ids ${CASE_EXTRAS} edu_years year_aply school_rank tag_news`,
    ),
  },
} as const;

export type TopicKind = (typeof KINDS)[keyof typeof KINDS];

/** Nothing for a type that this version of the app doesn't know. */
export const topicKindOf = (topic_type: unknown): TopicKind | undefined =>
  [KINDS.univ, KINDS.major, KINDS.case][Number(topic_type) - 1];
