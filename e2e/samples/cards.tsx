/*
 * Draws a gallery of the app's cards from fixed sample records, one group at a time. The records
 * feed GROUPS, which maps a button label to a function that returns that group's cards; Sample
 * keeps the chosen label in local state and calls the function while rendering. The kind of reader
 * is kept in the shared user store instead: a button writes it through read, and Sample, being an
 * observer, renders again and looks up the label for its title. Card handlers given here only show
 * a toast.
 */
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CardAdviser } from '#/cards/advisers/CardAdviser';
import { NewCardAdviser } from '#/cards/advisers/NewCardAdviser';
import { ArticleItemV2 } from '#/cards/articles/ArticleItemV2';
import { ArticleListItem } from '#/cards/articles/ArticleListItem';
import { CardArticle } from '#/cards/articles/CardArticle';
import { NewCardArticle } from '#/cards/articles/NewCardArticle';
import { CardCase } from '#/cards/cases/CardCase';
import { CaseItemV2 } from '#/cards/cases/CaseItemV2';
import { NewCardCase } from '#/cards/cases/NewCardCase';
import type {
  AdmissionReportSummary,
  AdviserInfo,
  ArticleRecord,
  CaseRecord,
  UnivListRow,
} from '#/cards/records';
import { CardReport } from '#/cards/reports/CardReport';
import { NewCardReport } from '#/cards/reports/NewCardReport';
import { UnivItemSkeleton } from '#/cards/schools/UnivItemSkeleton';
import { UnivItemV2 } from '#/cards/schools/UnivItemV2';
import { contentUrl } from '#/core/contentUrl';
import { PD_14 } from '#/core/layout';
import { stores } from '#/core/stores';
import { toast } from '#/core/toast';
import { useUserStore } from '#/core/useStores';
import { Page } from '#/ui/page/Page';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Button } from './parts/Button';

/**
 * Both helpers put a bare file name into a fixed folder, so emblem('UCL') asks for
 * emblem/200x200/UCL.png. The name has to match the picture's file name exactly, whether that is
 * an abbreviation or Chinese.
 */
const emblem = (name: string) => contentUrl(`emblem/200x200/${name}.png`);
const photo = (name: string) => contentUrl(`people/200x260/${name}.png`);

const article: ArticleRecord = {
  id: 1,
  title: '申请伦敦大学学院数据科学，文书应该突出什么？三位拿到offer的同学这样说',
  cover: contentUrl('cover/400x300/申请攻略1.png'),
  reading: 12840,
  time: '2026-03-01 00:30:00',
  name_cate: '申请攻略',
  level_limit: 2,
};
/**
 * The sparse counterpart of article: it has no name_cate and no level_limit, and its reading count
 * has two digits instead of five. It carries create_at, which article lacks.
 */
const shortArticle: ArticleRecord = {
  id: 2,
  title: 'C++零基础能转码吗',
  cover: contentUrl('cover/400x300/专业解读2.png'),
  reading: 96,
  time: '',
  create_at: '2025-12-31 23:59:00',
};
/**
 * The id, cover and title of shortArticle carry over from the spread. Since title and title_news
 * differ here, the text on a card shows which of the two it has read.
 */
const caseArticle: ArticleRecord = {
  ...shortArticle,
  type: 3,
  title_news: '双非金融学专业，均分88，获曼彻斯特大学会计与金融硕士录取',
  logo_univ: emblem('曼彻斯特大学'),
};

/**
 * Also the base of the two schools below, so a field added here reaches them too unless they
 * override it.
 */
const school: UnivListRow = {
  id: 1,
  univ_logo: emblem('UCL'),
  univ_name: '伦敦大学学院',
  univ_ename: 'University College London',
  univ_tag: ['英国G5', '罗素大学集团', '金三角名校', '公立研究型大学'],
  flag: contentUrl('flags/7.png'),
  country_name: '英国',
  city: '伦敦',
  sort_name: 'QS',
  sort: 9,
  view_count_text: '3.2万',
};
/**
 * Whatever must differ from school has to be listed, even when it holds nothing: without the empty
 * univ_tag this row would inherit the four tags of 伦敦大学学院.
 */
const longSchool: UnivListRow = {
  ...school,
  id: 2,
  univ_logo: emblem('UIUC'),
  univ_name: '伊利诺伊大学厄巴纳-香槟分校',
  univ_ename: 'University of Illinois at Urbana-Champaign',
  univ_tag: [],
  flag: contentUrl('flags/12.png'),
  country_name: '美国',
  city: '厄巴纳-香槟',
  sort_name: '',
  sort: 133,
  view_count_text: '',
};
/**
 * Country and city are the same word, which is the case this row is for. view_count_text is not
 * overridden, so it is still 3.2万 from school.
 */
const citySchool: UnivListRow = {
  ...school,
  id: 3,
  univ_logo: emblem('NTU'),
  univ_name: '南洋理工大学',
  univ_ename: 'Nanyang Technological University',
  univ_tag: ['港三新二'],
  flag: contentUrl('flags/10.png'),
  country_name: '新加坡',
  city: '新加坡',
  sort_name: 'Times',
  sort: 30,
};

const consultant: AdviserInfo = {
  id: 2,
  name: '陆景行',
  ava: contentUrl('people/200x200/陆景行.png'),
  level: '资深',
  position: '申请规划老师',
  desc: '从事留学服务9年，专注英国、中国香港硕士申请，熟悉工科、理科方向的项目与录取偏好。习惯先听学生把想法说完，再一起定选校方案和时间表。',
};
/**
 * Fills other fields of the same type than consultant does: the picture is in avatar instead of
 * ava, the text in background instead of desc, and there is no level. A card given both rows has
 * to cope with either set.
 */
const newConsultant: AdviserInfo = {
  id: 3,
  name: '林疏影',
  avatar: contentUrl('people/200x200/林疏影.png'),
  position: '咨询顾问老师',
  background: '教育学硕士，擅长跨专业申请。',
};
/**
 * Has no type of its own, so it is checked against CaseRecord only where the two offers below use
 * it.
 */
const adviser = {
  id: 2,
  name: '陆景行',
  avatar: contentUrl('people/200x200/陆景行.png'),
  position: '资深申请规划老师',
  desc: '资深申请规划老师',
  help_count: 38,
  tag: ['英国申请', '文书细致'],
};
/**
 * The full case. Each tag takes its position as id, from 0 for 英国G5 to 5 for 奖学金, which keeps the
 * ids unique within the row.
 */
const offer: CaseRecord = {
  id_news: 1,
  title_news: '券商行业研究实习3个月，双非金融学拿下伦敦大学学院金融学硕士，附时间线',
  logo_univ: emblem('UCL'),
  univ_name: '伦敦大学学院',
  avatar_news: photo('王同学1'),
  cname_news: '王同学',
  cuniv_news: '浙江工商大学',
  cmajr_news: '金融学',
  gpa: '88.6',
  lang_text: '雅思7.0',
  detail_news: '均分88.6 雅思7.0',
  exp: '券商行业研究实习3个月、商业案例大赛全国二等奖、大学生创业项目负责人',
  current_status: '应届生',
  year_aply: '2026年',
  cname_cate: '商科',
  cname_clss: '金融',
  time_news: '2026-03-01',
  tag_arr: ['英国G5', '双非逆袭', '低分高录', '英国硕士', '商科', '奖学金'].map((name, id) => ({
    id,
    name,
  })),
  b_same_univ: 1,
  adviser,
};
/**
 * The sparse case, without tags, experience or language score. gpa is a number here and a string
 * in offer, and time_news is a phrase instead of a date, so the cards meet both forms. The adviser
 * is a copy, which leaves the one in offer unchanged.
 */
const plainOffer: CaseRecord = {
  id_news: 2,
  title_news: '香港大学录取到手',
  logo_univ: emblem('HKU'),
  univ_name: '香港大学',
  avatar_news: photo('李同学2'),
  cname_news: '李同学',
  gpa: 92,
  time_news: '3天前',
  cname_cate: '工科',
  adviser: { ...adviser, id: 3, help_count: 5 },
};

/**
 * pass_rate is a string here and a number in otherReport, so a card has to accept both.
 * admission_guide holds HTML with bold text and line breaks; otherReport has none at all.
 */
const report: AdmissionReportSummary = {
  report_id: 1,
  title: '伦敦大学学院商科硕士',
  cname_clss: '商科',
  applymajortypedetailid: 11,
  sample_count: 12847,
  pass_count: 1204,
  fail_count: 11643,
  pass_rate: '36.5',
  diffdays: 45,
  admission_guide:
    '<p>商科项目看重量化课程，GPA<b>85</b>以上更稳妥；<br/><br/>雅思<b>6.5</b>起，部分项目要求7.0。实习以券商、会计师事务所和咨询公司为佳，至少一段与申请方向直接相关。建议在10月前递交首批申请。</p>',
  url: 'reportdetail?id=1',
};
const otherReport: AdmissionReportSummary = {
  report_id: 2,
  title: '伦敦大学学院计算机与数据科学硕士',
  cname_clss: '计算机与数据科学',
  applymajortypedetailid: 21,
  sample_count: 860,
  pass_count: 75,
  pass_rate: 8.7,
  diffdays: 128,
  url: 'reportdetail?id=2',
};
/**
 * The child ids tie in with applymajortypedetailid of the reports: 11 belongs to 商科 and 21 to 工科.
 * Change an id on one side only and the report no longer matches an entry. 22 and 23 have no
 * report.
 */
const types = [
  { name: '商科', child: [{ id: 11, name: '商科' }] },
  {
    name: '工科',
    child: [
      { id: 21, name: '计算机与数据科学' },
      { id: 22, name: '机械工程' },
      { id: 23, name: '电子电气' },
    ],
  },
];

/**
 * Button labels with the flag_noneed each one sets; null means that nobody is signed in. The
 * values must stay distinct, because Sample also searches from flag to label and takes the first
 * match.
 */
const READERS = { 访客: null, 可咨询的学生: 0, 不咨询的学生: 1 } as const;

/**
 * Replaces the whole info object instead of changing the flag inside it, since a guest has no info
 * at all. The store is shared, so other screens that read it see the same reader. runInAction
 * makes the write a MobX action, after which observers such as Sample react.
 */
function read(flag_noneed: 0 | 1 | null) {
  runInAction(() => {
    stores.userStore.info =
      flag_noneed === null ? null : { id_guest: 1, token: 'sample', flag_noneed };
  });
}

/**
 * pressed is called during rendering and returns the handler, which ignores whatever the card
 * passes. opened is itself the handler and shows the id it receives, so it is handed over without
 * a call.
 */
const pressed = (name: string) => () => toast.info(name);
const opened = (id: number | string) => toast.info(`打开 ${id}`);

/**
 * The values are functions, so only the chosen group's elements are created. It also lets them use
 * Group and styles, constants defined further down: these are read when a function is called,
 * after the module has loaded. Plain elements here would fail on load.
 */
const GROUPS: Record<string, () => ReactNode> = {
  // Both keywords differ in case from the titles: OFFER against offer, c++ against C++. The plus
  // signs also matter, as c++ is not a valid regular expression unless escaped. index counts from
  // 0, so 9 is the tenth row.
  资讯: () => (
    <>
      <Group name="ArticleItemV2: 签约专享、关键词, 第十行">
        <ArticleItemV2 data={article} keyword="OFFER" onPress={opened} />
        <ArticleItemV2 data={shortArticle} keyword="c++" isFirst index={9} onPress={opened} />
        <ArticleItemV2 data={article} height={90} onPress={opened} />
      </Group>
      <Group name="ArticleListItem: 分类, 日期">
        <ArticleListItem data={article} onPress={pressed('资讯')} />
        <ArticleListItem data={shortArticle} type={0} onPress={pressed('资讯')} />
      </Group>
      <Group name="NewCardArticle: 资讯, 案例, 最后一行">
        <NewCardArticle data={article} onPress={pressed('资讯')} />
        <NewCardArticle data={caseArticle} onPress={pressed('案例')} />
        <NewCardArticle data={shortArticle} isLast onPress={pressed('资讯')} />
      </Group>
      <Group name="CardArticle: 资讯, 案例">
        <CardArticle data={article} onPress={pressed('资讯')} />
        <CardArticle data={caseArticle} onPress={pressed('案例')} />
      </Group>
    </>
  ),
  // The two skeletons stand outside Group and so go without its side padding; their heading
  // repeats the Text that Group would draw.
  院校: () => (
    <>
      <Group isGrey name="UnivItemV2: 感兴趣人数, 没有标签, 城市即国家">
        <UnivItemV2 data={school} univType="b" onPress={opened} />
        <UnivItemV2 data={longSchool} univType="b" onPress={opened} />
        <UnivItemV2 data={citySchool} onPress={opened} />
      </Group>
      <Group name="UnivItemV2: 平铺">
        <UnivItemV2 data={school} style={styles.flat} onPress={opened} />
      </Group>
      <Text style={styles.name}>UnivItemSkeleton</Text>
      <UnivItemSkeleton />
      <UnivItemSkeleton />
    </>
  ),
  // offer has b_same_univ set to 1, so the first card gets a copy with 0 and the shared record
  // stays as it is for the next one. The keyword 工商 occurs in the middle of 浙江工商大学. The last two
  // cards share a height of 122 and differ only in isFirst and index.
  案例: () => (
    <>
      <Group isGrey name="CaseItemV2: 列表, 同校, 内容少">
        <CaseItemV2 data={{ ...offer, b_same_univ: 0 }} onPress={opened} />
        <CaseItemV2 data={offer} showSameSchool onPress={opened} />
        <CaseItemV2 data={plainOffer} onPress={opened} />
      </Group>
      <Group name="CaseItemV2: 相似案例、阴影">
        <CaseItemV2 data={offer} showSameCase showShadow onPress={opened} />
        <CaseItemV2 data={plainOffer} showShadow onPress={opened} />
      </Group>
      <Group name="CaseItemV2: 搜索结果, 第十行, 固定高度">
        <CaseItemV2
          data={offer}
          keyword="工商"
          isShowPadding={false}
          isShowBoder
          onPress={opened}
        />
        <CaseItemV2
          data={offer}
          isShowPadding={false}
          isShowBoder
          height={122}
          isFirst
          index={9}
          onPress={opened}
        />
        <CaseItemV2 data={offer} isShowPadding={false} isShowBoder height={122} onPress={opened} />
      </Group>
    </>
  ),
  // Two records are repeated to reach indexes 0 to 3. Their id_news would therefore give duplicate
  // keys, which is why the index serves as key as well as being passed to the card.
  案例大卡: () => (
    <>
      <Group name="NewCardCase: 同校, 内容少">
        <NewCardCase data={offer} goAdviser={pressed('顾问')} gotoClue={pressed('微信')} />
        <NewCardCase data={plainOffer} />
      </Group>
      <Group name="CardCase: 四种颜色">
        {[offer, plainOffer, offer, plainOffer].map((data, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same cases in all colours
          <CardCase key={index} data={data} index={index} />
        ))}
      </Group>
    </>
  ),
  // Each kind of card gets both consultants, and so meets ava with desc as well as avatar with
  // background.
  顾问: () => (
    <>
      <Group name="CardAdviser: 简介长, 简介短">
        <CardAdviser data={consultant} t1="1019" t2="1020" />
        <View style={styles.gap} />
        <CardAdviser data={newConsultant} />
      </Group>
      <Group isGrey name="NewCardAdviser: 简介长, 简介短">
        <NewCardAdviser data={consultant} t="1002" />
        <View style={styles.gap} />
        <NewCardAdviser data={newConsultant} />
      </Group>
    </>
  ),
  // The last card needs a report without a pass rate, so it overrides otherReport with 0. The
  // added fail_count is what remains of its samples: 860 - 75 = 785.
  录取报告: () => (
    <>
      <Group name="NewCardReport: 两份, 一份">
        <NewCardReport data={[report, otherReport]} filter={types} />
        <View style={styles.gap} />
        <NewCardReport data={[report]} />
      </Group>
      <Group name="CardReport: 有录取率, 没有">
        <CardReport data={report} />
        <CardReport data={{ ...otherReport, pass_rate: 0, fail_count: 785 }} />
      </Group>
    </>
  ),
};

/** Every card in every state, as a guest and as students of either kind see it. */
export const Sample = observer(function Sample() {
  // Has to be a key of GROUPS; for any other value the optional call below draws no cards.
  const [group, setGroup] = useState('资讯');
  const { info } = useUserStore();
  // ?? replaces only null and undefined, so a flag of 0 stays 0 and finds 可咨询的学生. With || it would
  // turn into null and be shown as 访客.
  const reader = Object.entries(READERS).find(([, flag]) => flag === (info?.flag_noneed ?? null));

  return (
    <Page title={`卡片：${reader?.[0]}`}>
      <ScrollView style={styles.page}>
        <View style={styles.buttons}>
          {Object.keys(GROUPS).map((name) => (
            <Button key={name} label={name} onPress={() => setGroup(name)} />
          ))}
          {Object.entries(READERS).map(([name, flag]) => (
            <Button key={name} label={name} onPress={() => read(flag)} />
          ))}
        </View>
        {GROUPS[group]?.()}
      </ScrollView>
    </Page>
  );
});

/**
 * Without isGrey the style array holds false or undefined, which React Native skips, so the white
 * of the page shows through.
 */
const Group = ({
  name,
  isGrey,
  children,
}: {
  name: string;
  isGrey?: boolean;
  children: ReactNode;
}) => (
  <View style={[styles.group, isGrey && { backgroundColor: colors.page }]}>
    <Text style={styles.name}>{name}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  buttons: { flexDirection: 'row', flexWrap: 'wrap' },
  group: { paddingHorizontal: PD_14, paddingBottom: 20 },
  name: { marginTop: 12, fontSize: 12, color: colors.faint },
  gap: { height: 24 },
  flat: { marginTop: 0, paddingHorizontal: 0, borderRadius: 0 },
});
