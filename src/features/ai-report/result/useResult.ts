import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { useAppStore, useUserStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { filledFields } from '#/filters/count/filledFields';
import { tapTitle } from '#/filters/tapTitle';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { useFailureToast } from '#/ui/loading/useFailureToast';
import { useScreenRecords } from '#/ui/page/useScreenRecords';
import { LEVEL_NAMES, type Level } from '../gears';
import type { SchoolRow } from '../records';
import { type AiPickSchoolV2ResultParams, type Grouping, IndexStore } from './IndexStore';
import {
  useAiPickSchoolResultDetailQuery,
  useAiPickSchoolResultListQuery,
  useAiPickSchoolResultSummaryQuery,
} from './queries';

export const GROUPING_NAMES = { 1: '院校优先', 2: '专业优先' };

const SOURCES = new Map([
  ['plan', '来自选校方案页'],
  ['preference', '来自偏好设置页'],
]);

/** A report's result: what it shows, and what each tap does. For use in an observer. */
export function useResult(params: AiPickSchoolV2ResultParams) {
  const { eval_id, from = '' } = params;
  const [store] = useState(() => new IndexStore(params));
  const isLayoutB = useAppStore().abtest.eval === 'b';

  const userId = useUserStore().info?.id_guest;
  const detail = useAiPickSchoolResultDetailQuery(userId, eval_id);
  const summary = useAiPickSchoolResultSummaryQuery(userId, eval_id, store.activeTab);
  const list = useAiPickSchoolResultListQuery(userId, eval_id, store.filters);
  const report = detail.data;

  // The report is asked for several times, and is then refused in the words of its list.
  useFailureToast(list.failure ?? detail.failure ?? summary.failure);

  const analytics = usePostAnalysisData(PageNames.AiPickSchoolV2Result);
  const post = analytics.postAnalyticsData;
  const source = { module_name: SOURCES.get(from) ?? '来自AI选校首页' };
  useScreenRecords(analytics, { screenshots: false, source });

  const navigation = useNavigation();
  const { show } = store.majorQuery;
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: !show }), [navigation, show]);

  const listRef = useRef<FlatList>(null);
  const toTop = () => {
    if (analytics.analyticsRef.current.scroll_top > 0) {
      listRef.current?.scrollToOffset({ offset: 0, animated: true });
    }
  };

  return {
    store,
    isLayoutB,
    report,
    counts: summary.counts,
    list,
    listRef,
    post,

    refresh() {
      for (const one of [detail, summary]) if (one.failure) void one.reload();
      void list.reload();
    },

    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      analytics.setCurrentRef({
        scroll_top: nativeEvent.contentOffset.y,
        content_height: nativeEvent.contentSize.height,
      });
    },

    handleChangeactiveTab(grouping: Grouping) {
      post({ button_id: ClickTypes.AiResultTab, module_name: GROUPING_NAMES[grouping] });
      if (grouping === store.activeTab) return;
      store.setActiveTab(grouping);
      if (isLayoutB) {
        store.setMajorTab(0);
        store.setMajorShow(false);
      }
      toTop();
    },

    handleChangeTab(level: Level) {
      post({ button_id: ClickTypes.AiResultCate, module_name: `查看${LEVEL_NAMES[level]}` });
      if (level === store.activeCate) return;
      store.setActiveCate(level);
      toTop();
    },

    onTitle(title: string, wantOpen: boolean, index: number) {
      post({ button_id: ClickTypes.AiResultFilter, module_name: title });
      clock.after(0, () => {
        const bar = tapTitle(store.majorQuery, wantOpen, index);
        store.setMajorTab(bar.currentTab);
        store.setMajorShow(bar.show);
      });
    },

    /** After a panel has handed its choice to the store. */
    onFiltered(module_name: string) {
      toTop();
      post({ button_id: ClickTypes.Filter, module_name });
    },

    openSchool({ id, level }: SchoolRow) {
      post({ button_id: ClickTypes.aipickschoolv2projectlist, related_id: id });
      newRouteTo(addressTo('aipickschoolv2projectlist', { eval_id, univ_col_id: id, level }));
    },

    handleEdit() {
      post({ button_id: ClickTypes.AiResultEdit, module_name: '修改信息' });
      const { edu_fee, edu_fee_min, edu_fee_max } = store.majorQuery;
      const values = filledFields({
        cust_school_id: report?.bachelor_school_id,
        cust_school_name: report?.bachelor_school_name,
        cust_major_name: report?.bachelor_major_name,
        cust_major_id: report?.bachelor_major_id,
        cust_gpa: report?.gpa,
        edu_fee,
        edu_fee_min,
        edu_fee_max,
      });
      // Without its "?" a form's address would lead to the latest report again.
      newRouteTo(addressTo(from === 'plan' ? 'pickschoolplan' : 'aipickschoolv2', values));
    },
  };
}

export type Result = ReturnType<typeof useResult>;
