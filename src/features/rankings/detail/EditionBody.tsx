/*
 * Puts one ranking edition on screen and joins its parts: the rows, the filter bar over them and
 * the sheets that open from both. What the student picks goes to the shared `view` (edition id,
 * keyword, region), and as an observer the component draws again from it. Rows and bar share
 * `list` and `scrollY`, so the bar can follow the scrolling and the handlers here can move the
 * list. A choice of class or region also brings the list back to its first rows.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useRef } from 'react';
import type { FlatList } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { ClickTypes } from '#/api/analytics';
import { clock } from '#/core/time/clock';
import type { FooterRecord } from '#/ui/detail/footerRecord';
import { TipsModal } from '#/ui/dialogs/TipsModal';
import { useLayer } from '#/ui/layers/useLayer';
import { useLasting } from '#/ui/useLasting';
import { ChipSheet } from '../ChipSheet';
import { useRanksV2ClassQuery } from '../queries';
import type { RankArea, RankLibInfo, RankRow } from '../records';
import { YearPickerModal } from '../YearPickerModal';
import { CLASS_ROW_HEIGHT, ClassRow } from './ClassRow';
import type { EditionView, RankHistory } from './EditionView';
import { areaIn, OTHER, OVERALL, QS } from './edition';
import { RankBanner } from './RankBanner';
import { RankChartModal } from './RankChartModal';
import { RankFilterBar, SEARCH_ROW_HEIGHT } from './RankFilterBar';
import { RankRegionPicker } from './RankRegionPicker';
import { RankRows, SECTION_OFFSET } from './RankRows';
import { compareSchool, openRow } from './rowLinks';

type Props = {
  view: EditionView;
  info: RankLibInfo;
  scrollY: SharedValue<number>;
  record: FooterRecord;
};

const TYPING_PAUSE = 500;

/** An edition that has come: its rows, the bar that narrows them, and its sheets. */
export const EditionBody = observer(function EditionBody({ view, info, scrollY, record }: Props) {
  const { year, cate_id, brand_id, rank_type } = info;
  // The region falls back to ALL_AREAS when this edition doesn't offer it, while view.area keeps
  // the choice. Bar, rows and picker therefore take `area` and not view.area.
  const area = areaIn(info, view.area);
  const hasClasses = rank_type !== OVERALL;
  const { data: groups } = useRanksV2ClassQuery(year, cate_id, brand_id ?? QS, hasClasses);
  const classes = useMemo(() => groups?.flatMap(({ items }) => items ?? []) ?? [], [groups]);
  // A single class leaves nothing to choose. barHeight hangs on the same flag, since the room kept
  // in the list and the row in the bar have to come and go together.
  const showClass = hasClasses && classes.length > 1;

  const yearPicker = useLayer();
  const classSheet = useLayer();
  const regionPicker = useLayer();
  const tips = useLayer();
  const chart = useLayer<RankHistory>();

  const list = useRef<FlatList>(null);
  const scrollToSection = () =>
    list.current?.scrollToOffset({ offset: SECTION_OFFSET, animated: false });
  // Starts as a no-op, so the first key can cancel without a check. The cleanup keeps a pending
  // scroll from firing after the body is gone.
  const cancelScroll = useRef(() => {});
  useEffect(() => () => cancelScroll.current(), []);

  // The keyword narrows the rows at once and only the scroll waits. Keys at 0, 200 and 400 ms each
  // cancel the timer before them, so the list moves once, at 900 ms.
  const onFilterList = (keyword: string) => {
    view.setKeyword(keyword);
    cancelScroll.current();
    cancelScroll.current = clock.after(TYPING_PAUSE, scrollToSection);
  };
  // Chips know a class by class_rs, but view.show needs an edition's id, hence the lookup. When no
  // class matches, the edition stays, yet the sheet still closes and the list still scrolls.
  const cateConfirm = (related_id: number) => {
    record(ClickTypes.Filter, { related_id });
    const chosen = classes.find(({ class_rs }) => class_rs === related_id);
    if (chosen) view.show(chosen.id);
    classSheet.close();
    scrollToSection();
  };
  const onClassChip = (related_id: number) => {
    cateConfirm(related_id);
    record(ClickTypes.Filter, { related_id });
  };
  const onArea = (chosen: RankArea) => {
    view.setArea(chosen);
    regionPicker.close();
    scrollToSection();
    record(ClickTypes.Filter, { related_id: chosen.value });
  };
  // Only builds a handler: on the tap it records first and then opens the layer.
  const opens = (layer: { open: () => void }, button_id: number) => () => {
    record(button_id);
    layer.open();
  };

  // The rows get the same functions throughout, so that no sheet and no key draws them anew.
  const navigation = useNavigation();
  const onPress = useLasting((row: RankRow) => openRow(row, 'list', record));
  const onPressPk = useLasting((row: RankRow) => compareSchool(row, record));
  // By the time the answer comes, the student may have tapped another row, which makes loadHistory
  // give undefined, or left the screen. The isFocused check keeps the chart from opening over
  // another screen.
  const openRank = useLasting(async (row: RankRow) => {
    record(ClickTypes.Trend);
    const history = await view.loadHistory(row, info);
    if (history && navigation.isFocused()) chart.open(history);
  });

  return (
    <>
      <RankRows
        list={list}
        scrollY={scrollY}
        view={view}
        info={info}
        area={area}
        actions={{ onPress, onPressPk, onPressRank: openRank }}
        barHeight={SEARCH_ROW_HEIGHT + (showClass ? CLASS_ROW_HEIGHT : 0)}
        banner={
          <RankBanner
            info={info}
            onYearOpen={() => yearPicker.open()}
            onTipOpen={opens(tips, ClickTypes.RankDesc)}
          />
        }
      />
      <RankFilterBar
        scroller={list}
        scrollY={scrollY}
        keyword={view.keyword}
        onFilterList={onFilterList}
        hasFilter={Number(info.hasfilter) > 0}
        countryName={area.label}
        countryShow={regionPicker.isOpen}
        onCountryOpen={opens(regionPicker, ClickTypes.Filter)}
      >
        {showClass && (
          <ClassRow
            classList={classes}
            info={info}
            onSelectClass={onClassChip}
            onClassOpen={opens(classSheet, ClickTypes.Filter)}
          />
        )}
      </RankFilterBar>

      <ChipSheet
        isVisible={classSheet.isOpen}
        title={rank_type === OTHER ? '选择排名类型' : undefined}
        lockName="rank-category-modal"
        onClose={classSheet.close}
        groups={(groups ?? []).map(({ name, items }) => ({
          title: name,
          chips: (items ?? []).map(({ class_rs, cname_rs }) => {
            // Compared as text, so 37 and '37' are the same class. A tap on the chosen chip runs
            // nothing here, which spares a pointless switch and record.
            const isChosen = String(class_rs) === String(info.class);
            return { name: cname_rs, isChosen, onPress: () => !isChosen && cateConfirm(class_rs) };
          }),
        }))}
      />
      <TipsModal
        modalVisible={tips.isOpen}
        title="排名介绍"
        desc={info.desc || '暂无介绍'}
        ok="知道了"
        lockName="rank-description-tips"
        onClose={tips.close}
      />
      <RankRegionPicker
        isVisible={regionPicker.isOpen}
        list={info.arealist}
        selectId={area.value}
        onConfirm={onArea}
        onCancel={regionPicker.close}
      />
      <RankChartModal
        isVisible={chart.isOpen}
        list={chart.value?.data}
        title={chart.value?.title}
        onCancel={chart.close}
        onConfirm={() => {
          // The row is read from chart.value after close(), so this relies on the layer keeping
          // its value when it closes.
          chart.close();
          if (chart.value) openRow(chart.value.row, 'chart', record);
        }}
      />
      <YearPickerModal
        isModalVisible={yearPicker.isOpen}
        current={year ?? ''}
        years={info.year_map?.map((edition) => edition.year)}
        onConfirm={(choice) => view.chooseYear(choice.year, info)}
        onClose={yearPicker.close}
      />
    </>
  );
});
