import { ARTICLES } from '../data/articles.ts';
import { type AdmissionCase, CASES } from '../data/cases.ts';
import { STUDY_CLASSES } from '../data/directions.ts';
import { photosOf } from '../data/photos.ts';
import { BARE_PROGRAMME, PROGRAMMES, type Programme } from '../data/programmes.ts';
import { REGIONS } from '../data/regions.ts';
import { REPORTS } from '../data/reports.ts';
import { UNIVERSITIES, type University } from '../data/universities.ts';
import { type Call, type Family, Refusal } from '../family.ts';
import { idsIn } from '../fields/idsIn.ts';
import { pageOf } from '../fields/pageOf.ts';
import { contentUrl } from '../hosts.ts';
import { caseRecord } from '../rows/caseRecord.ts';
import { COUNTRY_NAMES, countryPage } from '../rows/countryPage.ts';
import { informationRow } from '../rows/informationRow.ts';
import { programmeRow } from '../rows/programmeRow.ts';
import { reportSummary } from '../rows/reportSummary.ts';
import { mediaItem, mediaTypes, universityPage } from '../rows/universityPage.ts';
import { recordSeen } from '../students/history.ts';

const withId = <Item extends { id: number }>(items: Item[], id: unknown) =>
  items.find((item) => item.id === Number(id));

/** An answer about the university whose id is in `field`. */
const about =
  (field: string, answer: (university: University, call: Call) => unknown) => (call: Call) => {
    const university = withId(UNIVERSITIES, call.fields[field]);
    return university ? answer(university, call) : new Refusal('该院校不存在');
  };

type IsAbout = (programme: Programme) => boolean;

/** Kind 1 are the lectures, 2 the articles. */
const informationOf = (isAbout: IsAbout, kind: unknown) =>
  ARTICLES.filter(
    ({ programme, video }) =>
      programme && isAbout(programme) && Boolean(video) === (Number(kind) === 1),
  ).map(informationRow);

/** Type 2 asks for one programme's. */
const subjectOf =
  (university: University, { fields }: Call): IsAbout =>
  (programme) =>
    Number(fields.type) === 2
      ? programme.id === Number(fields.major_id) && programme.id !== BARE_PROGRAMME
      : programme.university === university;

function informationPage(isAbout: IsAbout, { fields }: Call) {
  const { data, total } = pageOf(informationOf(isAbout, fields.infotype), fields);
  return { list: data, total };
}

const schoolInformation = about('school_id', (university, call) => ({
  univ_name: university.name,
  major_cname: withId(PROGRAMMES, call.fields.major_id)?.cname ?? '',
  ...informationPage(subjectOf(university, call), call),
}));

const FIRST_FEW = { lectures: 5, articles: 3 };

const PROMISES = [
  '申请失败，全额退款',
  '价格透明，绝无加价',
  '文书原创，满意为止',
  '网申账号，全程共享',
  '导师履历，真实可查',
  '申请进度，随时同步',
  '选校方案，不限次数',
  '个人信息，严格保密',
];

/** The pages of universities and countries, with their lists. */
export const universityPages: Family = {
  'mini/v2/university/getBaseInfo': about('schoolid', (university, { user }) => {
    if (user) recordSeen(user, 1, university.id);
    return universityPage(university);
  }),

  'mini/v2/university/getAllMajorV2': about('schoolid', (university) => {
    const list = PROGRAMMES.filter((one) => one.university === university);
    return { list: list.map((one) => programmeRow(one, {})), total: list.length };
  }),

  'mini/v2/university/getAllMajorV2Likeness': about('schoolid', (university, { fields }) => {
    const wanted = idsIn(fields.major_clss).map(Number);
    const similar = PROGRAMMES.filter(
      (one) => one.university !== university && wanted.includes(one.direction.id),
    );
    const page = pageOf(similar, fields);
    return { ...page, data: page.data.map((one) => programmeRow(one, {})) };
  }),

  'mini/v2/university/report': about('univ_id', (university) => {
    const reports = REPORTS.filter(({ programme }) => programme.university === university);
    const directions = reports.map(({ programme }) => programme.direction);
    const groups = STUDY_CLASSES.map((studyClass) => ({
      name: studyClass.name,
      child: directions
        .filter((direction) => direction.studyClass === studyClass)
        .map(({ id, name }) => ({ id, name })),
    }));
    return {
      reports: reports.map(reportSummary),
      major_detail_ids: groups.filter(({ child }) => child.length > 0),
    };
  }),

  'mini/v2/university/album': about('univ_id', (university) => {
    const photos = photosOf(university);
    return {
      types: [{ type: 0, source: 0, type_text: '全部' }, ...mediaTypes(photos)],
      list: photos.map(mediaItem),
    };
  }),

  'rank/rankLibInfoUnivBubble': about('schoolid', ({ qs }, { fields }) => ({
    message: `${fields.year}年QS排名第${qs}，问问老师你的录取把握`,
  })),

  'mini/v2/information/info': about('school_id', (university, call) => {
    const [video, article] = [1, 2].map((kind) => {
      const all = informationOf(subjectOf(university, call), kind);
      return {
        list: all.slice(0, kind === 1 ? FIRST_FEW.lectures : FIRST_FEW.articles),
        count: all.length,
      };
    });
    return { video, article };
  }),
  'information/infobytype': schoolInformation,
  'collegelib/app/informationList': schoolInformation,
  'information/infobycountry': (call) => {
    const region = withId(REGIONS, call.fields.country_id);
    if (!region) return new Refusal('该地区不存在');
    const isAbout: IsAbout = ({ university }) => university.region === region;
    return { cname_country: region.name, ...informationPage(isAbout, call) };
  },

  /** A university's or a programme's own cases, then others of its region, the nearest to the programme first. */
  'mini/v2/case/scrollList': ({ fields, user }) => {
    const programme = withId(PROGRAMMES, fields.major_id);
    const university = programme?.university ?? withId(UNIVERSITIES, fields.univ_id);
    if (!university) return new Refusal('该院校不存在');
    if (programme?.id === BARE_PROGRAMME) return [];
    const subject = programme?.direction;
    const similarity = ({ programme: { direction } }: AdmissionCase) =>
      Number(direction === subject) + Number(direction.studyClass === subject?.studyClass);
    const found = CASES.filter(
      (one) =>
        one.programme.university.region === university.region && one.id !== Number(fields.case_id),
    )
      .map((one) => {
        const isOwn = programme
          ? one.programme === programme
          : one.programme.university === university;
        return { one, is_same: Number(isOwn) };
      })
      .sort(
        (first, second) =>
          second.is_same - first.is_same || similarity(second.one) - similarity(first.one),
      );
    return pageOf(found, fields).data.map(({ one, is_same }) => ({
      ...caseRecord(one, user),
      is_same,
    }));
  },

  'mini/v1/country/index': ({ fields }) => {
    const region = withId(REGIONS, fields.country_id);
    return region && region.id in COUNTRY_NAMES
      ? countryPage(region)
      : new Refusal('该地区暂无主页');
  },
  'commitment/app/all': () =>
    PROMISES.map((name, index) => ({ name, icon: contentUrl(`orv-app/promise/${index + 1}.png`) })),
};
