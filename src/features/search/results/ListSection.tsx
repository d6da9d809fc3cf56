/*
 * Shows the opening rows of one kind on the result page, with a link to the full list when there
 * are more. Rows, total and status come from the store's found sections. Loading replaces the
 * whole section, an error adds a retry button below whatever rows are there, and an empty result
 * offers to clear the filter.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { ChevronRight } from '#/ui/icons';
import { RetryFooter } from '#/ui/lists/RetryFooter';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { LoadMoreFooter } from '#/ui/loading/LoadMoreFooter';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { ResultRow } from '../resultlist/ResultRow';
import { KINDS, type ListKind } from '../store/listKinds';
import type { SearchResultStore } from '../store/SearchResultStore';
import { ClearFilterEmpty } from './ClearFilterEmpty';
import { ConsultantStrip } from './ConsultantStrip';
import type { ResultActions } from './useResultActions';

type Props<Kind> = {
  kind: Kind;
  store: SearchResultStore;
  actions: ResultActions;
};

/**
 * Keeps the link to one readable line: a word of 14 characters stays whole, one of 15 becomes its
 * first 14 and three dots.
 */
function shortened(keyword: string) {
  // Spreading splits by code points, so a character made of two UTF-16 units, such as an emoji, is
  // counted once and not cut in half.
  const letters = [...keyword];
  return letters.length < 15 ? keyword : `${letters.slice(0, 14).join('')}...`;
}

/** The first results of one kind, and the way to all of them. Scrolling changes the bars above, but not these. */
export const ListSection = observer(function ListSection<Kind extends ListKind>({
  kind,
  store,
  actions,
}: Props<Kind>) {
  const { keyword, found } = store;
  const { word, shown, idOf } = KINDS[kind];
  const { list, total, status } = found.sections[kind];
  // The list may hold more rows than the section shows. The link below compares total with the
  // same shown, so a total equal to shown gives no link.
  const rows = list.slice(0, shown);
  // Keys are made for the whole set of rows at once and then read by index, so they must come from
  // the same slice as the rows.
  const keys = uniqueKeys(rows.map(idOf));
  // The adviser belongs to the first university and is drawn right under that row. Other kinds
  // give false and an empty list gives undefined, and neither draws a strip.
  const adviser = kind === 'univ' && found.sections.univ.list[0]?.booth_adviser;

  // Comes before the empty check, so that a section still loading does not claim that its filter
  // leaves nothing.
  if (status === 'loading') {
    return (
      <View style={styles.note}>
        <LoadMoreFooter />
      </View>
    );
  }
  return (
    <View style={styles.body}>
      {rows.map((row, index) => (
        <Fragment key={keys[index]}>
          <ResultRow
            kind={kind}
            data={row}
            keyword={keyword}
            onPress={(id) => actions.openRow(kind, id)}
          />
          {index === 0 && adviser && (
            <ConsultantStrip adviser={adviser} actions={actions} isRuled />
          )}
        </Fragment>
      ))}
      {status === 'error' && (
        <View style={styles.note}>
          <RetryFooter onPress={() => void store.loadSection(kind)} />
        </View>
      )}
      {rows.length === 0 && status !== 'error' && (
        <ClearFilterEmpty title={`暂未筛选到相关${word}`} onClear={() => store.clear(kind)} />
      )}
      {total > shown && (
        <Touchable onPress={() => actions.gotoListPage(kind)} style={styles.all}>
          <Text numberOfLines={1} style={styles.allText}>
            查看全部<Text style={styles.keyword}>{shortened(keyword)}</Text>相关{word}
          </Text>
          <ChevronRight size={14} color={colors.faint} />
        </Touchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  body: { paddingHorizontal: PD_14, paddingBottom: 12 },
  note: { paddingVertical: 36 },
  all: {
    height: 36,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    marginTop: 12,
    paddingHorizontal: 8,
    borderRadius: radii.m,
    backgroundColor: colors.fill,
  },
  allText: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: colors.text },
  keyword: { color: colors.brand },
});
