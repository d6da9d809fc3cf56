/*
 * Renders the facts block of a programme page: headline tiles first, then the basic items, the
 * school, the faculty, the website and a few text rows. The `info` record feeds all of them, and a
 * part whose value is missing is dropped instead of being drawn empty. The experiment group and
 * the user's record decide whether job facts and the fee tile appear. Taps on the school row are
 * recorded through `postAnalyticsData`, which is also handed to the website opener and the rank
 * links.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes } from '#/api/analytics';
import { isAmerican } from '#/api/regions';
import { useAppStore, useUserStore } from '#/core/state/useStores';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { FactRow } from '#/ui/detail/FactRow';
import { RankLinks } from '#/ui/detail/RankChip';
import { useOpenWebsite } from '#/ui/detail/useOpenWebsite';
import { TipsModal } from '#/ui/dialogs/TipsModal';
import { CircleQuestionMark } from '#/ui/icons';
import { useLayer } from '#/ui/layers/useLayer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { MajorInfo } from '../records';
import type { SectionProps } from './SectionProps';

type Tip = { title: string; desc: string };

const STEM: Tip = {
  title: 'STEM项目',
  desc: 'STEM是科学(Science)，技术(Technology)，工程(Engineering)，数学(Mathematics)四门学科英文首字母的缩写。\nSTEM专业的毕业生可以申请额外24个月的opt延期，也就是说他们将拥有总共36个月的opt时间用来找工作并申请h1b工作签证。',
};
const AVERAGES: Tip[] = [
  { title: '平均成绩', desc: '平均录取的GPA分数' },
  { title: '平均G', desc: '平均录取GRE or GMAT的分数' },
];

/**
 * Each row holds a label, the key of the rank on the school and the key of the ranking's own id.
 * `as const` keeps the keys literal, so `school[place]` and `school[board]` in `SchoolRow` stay
 * type-checked.
 */
const RANKINGS = [
  ['QS', 'qs', 'qsid'],
  ['U.S.News', 'usnews', 'usnewsid'],
  ['Times', 'times', 'timesid'],
] as const;

export const ProgrammeFacts = observer(function ProgrammeFacts(props: SectionProps) {
  const { info, postAnalyticsData } = props;
  const { base, in_month } = info;
  const showsJobs = useAppStore().abtest.position_subtypes === 'b';
  // Tiles without an amount are filtered out, and the rest share the row by `flex`: with all three
  // present, the fee gets 1.5 of 3.5 parts. The start month is tested by its inner value because
  // `in_month` can be an object with nothing in it, which would pass the filter. `useUserStore` is
  // a hook, so this list must be built on every render, before any conditional return.
  const tiles = [
    { label: '入学时间', amount: isSet(in_month?.value) ? in_month : null, flex: 1 },
    { label: '项目时长', amount: info.edu_years, flex: 1 },
    {
      label: '项目学费',
      amount: showsConsultEntries(useUserStore().info) ? info.edu_fee : null,
      flex: 1.5,
    },
  ].filter(({ amount }) => amount);
  // Outside group `b`, `showsJobs` turns three of these values into `false`, and the render below
  // skips falsy values. The interview form doesn't depend on the experiment.
  const lastRows = [
    ['核心能力', showsJobs && info.core_competency],
    ['面试形式', base?.include_interview_type],
    ['就业方向', showsJobs && info.career],
    ['岗位分布', showsJobs && info.job_title],
  ] as const;

  // Held in a constant so that the truthiness check in the JSX still narrows it to a string inside
  // the `onPress` callback.
  const url = base?.major_url;
  const openWebsite = useOpenWebsite(postAnalyticsData);

  return (
    <>
      {tiles.length > 0 && (
        <View style={styles.tiles}>
          {tiles.map(({ label, amount, flex }) => (
            <View key={label} style={[styles.tile, { flex }]}>
              <Text numberOfLines={1} style={styles.figure}>
                {amount?.value}
                <Text style={styles.unit}>{` ${amount?.unit ?? ''}`}</Text>
              </Text>
              <Text style={styles.label}>{label}</Text>
            </View>
          ))}
        </View>
      )}
      <BasicItems info={info} />
      <SchoolRow {...props} />
      {Boolean(base?.school_name) && <FactRow label="学院院系" value={base?.school_name} />}
      {url ? (
        <FactRow
          label="项目官网"
          value={url}
          numberOfLines={1}
          link="立即前往"
          onPress={() => openWebsite(url)}
        />
      ) : null}
      {lastRows.map(([label, value]) =>
        value ? <FactRow key={label} label={label} value={value} /> : null,
      )}
    </>
  );
});

function BasicItems({ info }: { info: MajorInfo }) {
  // One layer serves all the items: a question mark opens it with its own tip, whose `title` and
  // `desc` are then spread into the single modal below.
  const tips = useLayer<Tip>();
  return (
    <View style={styles.items}>
      {info.project?.map(({ name, value }) => {
        // Shortens the value for display. The test for the tip compares this shortened form, so a
        // record that already says `STEM` gets the same explanation.
        const shown = value === 'STEM项目' ? 'STEM' : value;
        const isStem = name === '项目类别' && shown === 'STEM';
        // A tip is found either by category and value or by an exact match of the item's name with
        // a title in `AVERAGES`. Renaming a title there would silently remove its question mark.
        const tip = isStem ? STEM : AVERAGES.find(({ title }) => title === name);
        // The mark needs both a tip and an American programme; otherwise this is a falsy value and
        // the row has no mark.
        const question = tip && isAmerican(info.base?.country_id) && (
          <Touchable aria-label={`${name}说明`} hitSlop={10} onPress={() => tips.open(tip)}>
            <CircleQuestionMark size={14} color={colors.faint} />
          </Touchable>
        );
        // Items sit two to a line in the wrapping container, while the fee takes a whole line.
        const width = name === '项目学费' ? '100%' : '50%';
        return <FactRow key={name} label={name} value={shown} mark={question} style={{ width }} />;
      })}
      <TipsModal
        {...tips.value}
        modalVisible={tips.isOpen}
        onClose={tips.close}
        lockName="major-tips-modal"
      />
    </View>
  );
}

function SchoolRow({ info: { school }, postAnalyticsData }: SectionProps) {
  if (!school) return null;

  // A rank is kept only when both the place and the ranking's id are set, since the chip gets
  // both. Returning `[]` lets `flatMap` drop an incomplete one, so a school with `qs` but no
  // `qsid` shows no QS chip.
  const ranks = RANKINGS.flatMap(([name, place, board]) =>
    isSet(school[place]) && isSet(school[board])
      ? { name, value: school[place], ranklibid: school[board] }
      : [],
  );
  const open = () => {
    postAnalyticsData({ button_id: ClickTypes.UnivDetail, related_id: school.id ?? '' });
    newRouteTo(addressTo('univ', { id: school.id ?? '' }));
  };
  return (
    <FactRow label="所属学校" value={school.univ_name} link="学校详情" onPress={open}>
      {ranks.length > 0 && (
        <View style={styles.ranks}>
          <RankLinks ranks={ranks} university={school.id} postAnalyticsData={postAnalyticsData} />
        </View>
      )}
    </FactRow>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 8, marginBottom: 8 },
  tile: {
    alignItems: 'center',
    paddingVertical: 10,
    borderRadius: radii.m,
    backgroundColor: colors.page,
  },
  figure: { fontSize: 18, lineHeight: 25, fontWeight: '600', color: colors.title },
  unit: { fontSize: 12, fontWeight: '400' },
  label: { fontSize: 12, lineHeight: 17, color: colors.faint },
  items: { flexDirection: 'row', flexWrap: 'wrap' },
  ranks: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 6 },
});
