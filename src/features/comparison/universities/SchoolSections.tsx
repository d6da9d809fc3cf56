/*
 * Builds the sections that compare two schools: basics, costs, rank trend and scores. One renderer
 * serves both the screen and the report, and the presence of `live` decides whether ranks can be
 * pressed, the chart takes touches and the strong subjects are shown in full. Local helpers turn a
 * title and a cell function into a two-sided row, which keeps the handling of a missing school or
 * value in one spot.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { RankTag } from '#/cards/compare/cells/RankTag';
import { PD_14 } from '#/core/device/layout';
import { isSet } from '#/core/values/isSet';
import { AwaitedPicture } from '#/ui/share/report/AwaitedPicture';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { ChartComponent } from './ChartComponent';
import { CommonUniv } from './CommonUniv';
import {
  FOLDED_PROS,
  RenderCharacter,
  RenderFee,
  RenderPros,
  RenderScore,
  RenderText,
} from './cells';
import { RenderOverall } from './RenderOverall';
import { INDICATORS, type UnivPkItem } from './records';
import { BASICS, COSTS, hasCosts, SCORES, type Section, TREND } from './sections';

/**
 * The first record is the left school and the second the right; either may be absent. `place`
 * supplies the view props for the section with the given id.
 */
type Props = {
  records: readonly UnivPkItem[];
  showsFees: boolean;
  /** What only the screen has. Without it the sections are those of the report, where nothing acts. */
  live?: {
    place: (id: number) => ViewProps;
    onRank: (school: UnivPkItem) => void;
  };
};

/**
 * The block's own style comes after the spread props, so a style passed in through them has no
 * effect.
 */
function Block({ section, children, ...place }: ViewProps & { section: Section }) {
  // Names of more than four characters get the wider plate and its matching picture: four
  // characters give 170 no claim, only 150, while five give 170.
  const isLong = section.name.length > 4;
  return (
    <View {...place} style={styles.block}>
      <View style={[styles.heading, { width: isLong ? 170 : 150 }]}>
        <AwaitedPicture
          path={`/orv-app/univ-pk/${isLong ? 'six' : 'four'}_title.png`}
          style={StyleSheet.absoluteFill}
        />
        <Text role="heading" style={styles.title}>
          {section.name}
        </Text>
      </View>
      {children}
    </View>
  );
}

/** Two schools, row by row. */
export function SchoolSections({ records, showsFees, live }: Props) {
  const [left, right] = records;
  // Calls the cell function once per school that exists and tells it the side. A null result or a
  // missing school ends up as the row's dash. The title doubles as the React key, so titles must
  // differ within a list.
  const row = (title: string, cell: (school: UnivPkItem, isLeft: boolean) => ReactNode) => (
    <CommonUniv
      key={title}
      title={title}
      leftData={left && cell(left, true)}
      rightData={right && cell(right, false)}
    />
  );
  // The kind picks the field, so 'room' reads `room_fee_text`. Without a set fee the cell is a
  // dash, and anything but tuition is marked as rough.
  const feeRow = (title: string, kind: 'tuition' | 'room' | 'living') =>
    row(title, ({ [`${kind}_fee_text` as const]: cost }, isLeft) =>
      isSet(cost?.fee) ? (
        <RenderFee {...cost} isLeft={isLeft} isRough={kind !== 'tuition'} />
      ) : null,
    );

  // Strong subjects and school features disappear as rows when neither school has any; if just one
  // has them, the row stays with a dash opposite. `showsFees` withholds tuition alone, leaving
  // room and living costs in place. In the scores, `pkData` is the other school's value for the
  // same indicator, hence the swapped sides.
  return (
    <>
      <Block section={BASICS} {...live?.place(BASICS.id)}>
        {row('所属地区', ({ area }, isLeft) => area && <RenderText text={area} isLeft={isLeft} />)}
        {row('学校排名', (school) =>
          isSet(school.sort) ? (
            <RankTag type="qs" rank={school.sort} onPress={live && (() => live.onRank(school))} />
          ) : null,
        )}
        {records.some(({ pros }) => pros?.length) &&
          row('强势专业', ({ pros }, isLeft) =>
            pros?.length ? (
              <RenderPros pros={live ? pros : pros.slice(0, FOLDED_PROS)} isLeft={isLeft} />
            ) : null,
          )}
        {records.some(({ univ_tag }) => univ_tag?.length) &&
          row('学校特色', ({ univ_tag }, isLeft) =>
            univ_tag?.length ? <RenderCharacter univ_tag={univ_tag} isLeft={isLeft} /> : null,
          )}
      </Block>
      {hasCosts(records) && (
        <Block section={COSTS} {...live?.place(COSTS.id)}>
          {showsFees && feeRow('学费', 'tuition')}
          {feeRow('住宿费', 'room')}
          {feeRow('生活费', 'living')}
        </Block>
      )}
      <Block section={TREND} {...live?.place(TREND.id)}>
        <ChartComponent datasLeft={left} datasRight={right} type={live ? 'canvas' : 'svg'} />
      </Block>
      <Block section={SCORES} {...live?.place(SCORES.id)}>
        <RenderOverall leftData={left?.overall} rightData={right?.overall} />
        {INDICATORS.map(([field, title]) =>
          row(title, ({ [field]: data }, isLeft) =>
            isSet(data) ? (
              <RenderScore data={data} pkData={(isLeft ? right : left)?.[field]} isLeft={isLeft} />
            ) : null,
          ),
        )}
      </Block>
    </>
  );
}

/**
 * The horizontal padding here is what the chart's negative margin undoes, so the two have to
 * change together.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: PD_14, paddingBottom: 20 },
  heading: { height: 32, alignSelf: 'center', justifyContent: 'center', marginBottom: 6 },
  title: {
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.title,
  },
});
