/*
 * Turns a paged list of cases into the last section of a detail page. The hook finds the first
 * similar case, and from its index follow both the notice in the head and the banner on a row. The
 * page calls `render` for each index and `more` for the next page. Every row is memoised and
 * reports taps through the two functions of `Taps`.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { PD_14 } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { DetailRows } from '#/ui/detail/DetailPage';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { SectionBox } from '#/ui/detail/SectionBox';
import type { Consultant } from '#/ui/detail/useConsult';
import { ListFoot } from '#/ui/lists/ListFoot';
import type { PagedRows } from '#/ui/lists/PageLoader';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { colors } from '#/ui/theme';
import { useLasting } from '#/ui/useLasting';
import { CaseItemV2 } from '../cases/CaseItemV2';
import { NewCardCase } from '../cases/NewCardCase';
import type { DetailCase } from './records';
import { SubstituteNotice } from './SubstituteNotice';

type Taps = {
  postAnalyticsData: PostRecord;
  /** A card's consultant was tapped: the portrait, or else the button. */
  onConsult: (adviser: Consultant, isPortrait: boolean) => void;
};

type Options = Taps & {
  /** Shows where even the first case is only a similar one. Without it all cases get the large card. */
  notice?: string;
};

/** The section 成功案例 of a `DetailPage`: `head` is the view of its last section, `rows` are its rows. */
export function useCaseRows(list: PagedRows<DetailCase>, { notice, ...taps }: Options) {
  // `CaseRow` is memoised: a callback with a new identity would draw all rows again.
  const postAnalyticsData = useLasting(taps.postAnalyticsData);
  const onConsult = useLasting(taps.onConsult);

  const { items } = list;
  // The server's 0 may be a number or a string. Without a notice the index is -1, which no row
  // has, so no banner appears.
  const firstNotSameIndex = notice ? items.findIndex(({ is_same }) => String(is_same) === '0') : -1;
  // Own cases in front suppress the notice: with three of them the index is 3, and only the banner
  // on that row marks the change.
  const shownNotice = firstNotSameIndex === 0 && notice;
  // Further pages leave it as it is, and with it the page's table of sections.
  const head = useMemo(
    () => (
      <SectionBox title="成功案例" style={styles.head}>
        {shownNotice ? <SubstituteNotice text={shownNotice} /> : null}
      </SectionBox>
    ),
    [shownNotice],
  );
  // Stands after all hooks, since their number must not change between an empty and a filled list.
  if (items.length === 0) return { head: null, rows: undefined };

  // Keys are made unique because pages could repeat an id.
  const rows: DetailRows = {
    keys: uniqueKeys(items.map(({ id_news }) => id_news)),
    render(index) {
      // An index past the end draws nothing.
      const data = items[index];
      if (!data) return null;
      return (
        <CaseRow
          postAnalyticsData={postAnalyticsData}
          onConsult={onConsult}
          data={data}
          isLarge={!notice || Number(data.is_same) === 1}
          hasBanner={index === firstNotSameIndex}
        />
      );
    },
    footer: <ListFoot list={list} style={styles.footer} />,
    more: () => void list.more(),
  };
  return { head, rows };
}

type RowProps = Taps & { data: DetailCase; isLarge: boolean; hasBanner: boolean };

/**
 * Picks one of two cards. The large one gets separate handlers for recording and for its
 * consultant, the small one a single tap that does everything.
 */
const CaseRow = memo(function CaseRow({ data, isLarge, hasBanner, ...taps }: RowProps) {
  const { id_news, adviser } = data;
  const record = () =>
    taps.postAnalyticsData({ button_id: ClickTypes.CaseDetail, related_id: id_news });
  // The card's consultant has `desc` where the receiver expects `position`. Without an adviser
  // only an empty position is passed on.
  const consult = (isPortrait: boolean) =>
    taps.onConsult({ ...adviser, position: adviser?.desc ?? '' }, isPortrait);
  const open = () => {
    newRouteTo(addressTo('case', { id: id_news }));
    record();
  };
  // A small card casts a shadow, which needs room below it.
  return (
    <View style={[styles.row, !isLarge && styles.shadowRoom]}>
      {isLarge ? (
        <NewCardCase
          data={data}
          addLog={record}
          goAdviser={() => consult(true)}
          gotoClue={() => consult(false)}
        />
      ) : (
        <CaseItemV2 data={data} showShadow showSameCase={hasBanner} onPress={open} />
      )}
    </View>
  );
});

/**
 * The head loses its lower corners, padding and margin so that the white rows join it and look
 * like one box.
 */
const styles = StyleSheet.create({
  head: {
    marginBottom: 0,
    paddingBottom: 0,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  footer: { paddingTop: 10, backgroundColor: colors.white },
  shadowRoom: { paddingBottom: 6 },
  row: { paddingHorizontal: PD_14, backgroundColor: colors.white },
});
