/*
 * Shows the browsing history under one tab per kind, with rows grouped by day that can be opened,
 * shared or deleted. A History object owns the current kind and its rows, and the observer redraws
 * the screen when they change. Tabs call history.show, the rows' buttons go through actions, and
 * every deletion passes a question first. Guests go to the login with an address that names the
 * same kind.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useRef, useState } from 'react';
import { type FlatList, StyleSheet } from 'react-native';
import { PageNames, usePostAnalysisData } from '#/api/analytics';
import { PD_14 } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import type { ShareParams } from '#/navigation/share/ShareParams';
import { ModalAlert, type Question } from '#/ui/dialogs/ModalAlert';
import { CustomHeader } from '#/ui/header/CustomHeader';
import { useLayer } from '#/ui/layers/useLayer';
import { LoadingEnd } from '#/ui/lists/LoadingEnd';
import { PagedList } from '#/ui/lists/PagedList';
import { useOneOpenRow } from '#/ui/lists/useOneOpenRow';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useVisit } from '#/ui/page/useVisit';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { ShareModal, type ShareModalHandle } from '#/ui/share/ShareModal';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Empty } from './Empty';
import { History } from './History';
import { HistoryRow, type RowActions } from './HistoryRow';
import { type HistoryKind, historyKindOf, idOf, shareOf } from './historyKinds';
import { KindTabs } from './KindTabs';

/**
 * A string as it comes from the route; historyKindOf turns it into a number and falls back to the
 * schools.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    browsingHistory: { type?: string };
  }
}

const pageId = PageNames.BrowsingHistory;

/** What the student has opened in the last 30 days. */
export const BrowsingHistory = observer(function BrowsingHistory({
  route,
}: ScreenProps<'browsingHistory'>) {
  // The initializer runs on the first render only, so a later change of the route's type doesn't
  // switch the kind.
  const [history] = useState(() => new History(historyKindOf(route.params.type)));
  const { kind, list, lines } = history;
  const { postAnalyticsData: post } = usePostAnalysisData(pageId, 1);
  useVisit(post);

  // history keeps its identity, so this runs on mounting and cleans up on unmounting. The first
  // page is requested here and not in History's constructor.
  useEffect(() => {
    const redirectUrl = addressTo('browsingHistory', { type: history.kind.type });
    if (stores.userStore.info?.token) {
      history.show(history.kind);
    } else {
      history.list.clear();
      newRouteTo(addressTo('login', { module_tag: 24, redirectUrl }));
    }
    // Handed over without its object, as more and reload are below, so it has to work when called
    // detached from the list.
    return history.list.leave;
  }, [history]);

  // One dialog serves both a single deletion and clearing everything; the onConfirm passed to ask
  // makes the difference.
  const question = useLayer<Question>();
  const { open: ask } = question;
  const sheet = useRef<ShareModalHandle>(null);
  const [shareOption, setShareOption] = useState<ShareParams>({});
  const onSwipe = useOneOpenRow();

  // HistoryRow is memoized, so a new object here would redraw every row. It changes with the kind,
  // which open and share read.
  const actions = useMemo<RowActions>(
    () => ({
      open(id) {
        post({ button_id: kind.click, related_id: id });
        newRouteTo(addressTo(kind.route, { id }));
      },
      share(record) {
        setShareOption(shareOf(kind, record));
        sheet.current?.open();
      },
      remove: (record) => ask({ onConfirm: () => void history.remove(record) }),
      onSwipe,
    }),
    [history, kind, post, ask, onSwipe],
  );
  const changeKind = (next: HistoryKind) => {
    post({ button_id: next.listClick, module_name: `${next.name}列表` });
    history.show(next);
  };
  // The next page waits until scrolling has settled, and for a status of success, so a first load
  // or a failed one isn't followed by more.
  const { phases } = useScrollPhases<FlatList>({
    onSettled: () => list.status === 'success' && void list.more(),
  });

  // The key by kind gives each tab a fresh list. Its items are the lines, headers included, so the
  // sticky places are counted in lines: a header, two rows, a header and a row give 0 and 3. The
  // 'row ' prefix keeps an id from clashing with a day's label.
  return (
    <Page
      header={
        <CustomHeader
          title="浏览历史"
          rightBtn="清空全部"
          onPressRight={() => ask({ onConfirm: () => void history.clear() })}
        />
      }
    >
      <KindTabs shown={kind} onChange={changeKind} />
      <PagedList
        key={kind.type}
        {...phases}
        canPull
        list={{ ...list.snapshot(), items: lines, more: list.more, reload: list.reload }}
        keyOf={({ day, record }) => (record ? `row ${idOf(kind, record)}` : day)}
        stickyHeaderIndices={lines.flatMap(({ record }, place) => (record ? [] : [place]))}
        renderItem={({ item: { day, record, isRuled } }) =>
          record ? (
            <HistoryRow kind={kind} record={record} isRuled={isRuled} actions={actions} />
          ) : (
            <Text role="heading" style={styles.day}>
              {day}
            </Text>
          )
        }
        loading={<LoadingEnd loading />}
        empty={<Empty kind={kind} post={post} />}
        foot={lines.length > 0 ? { isInPage: true, endText: '仅保存30天浏览记录' } : null}
        // Android's clipping and pinned rows don't get along.
        removeClippedSubviews={false}
      />
      <BottomSafeSpacer />
      <ModalAlert layer={question} content="确定要删除吗？" viewStyle={styles.question} />
      <ShareModal ref={sheet} shareOption={shareOption} pageData={{ pageId }} />
    </Page>
  );
});

/**
 * The day needs a background of its own, or rows would show through while it is pinned.
 */
const styles = StyleSheet.create({
  day: {
    paddingHorizontal: PD_14,
    fontSize: 13,
    lineHeight: 32,
    color: colors.text,
    backgroundColor: colors.page,
  },
  question: { width: 300 },
});
