/*
 * Lists the changes of the contribution value, page by page. usePagedList asks the server for a
 * page, read brings the answer into the shape that readPage takes, and PagedList draws a ChangeRow
 * for each change.
 */
import { StyleSheet, View } from 'react-native';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { numberFormat } from '#/core/text/numberFormat';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { PagedList } from '#/ui/lists/PagedList';
import { readPage, type ServerPage } from '#/ui/lists/readPage';
import { usePagedList } from '#/ui/lists/usePagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { Page } from '#/ui/page/Page';
import { Text } from '#/ui/text/Text';
import { colors, spaces } from '#/ui/theme';

/**
 * The id serves as the key of the row, so it has to differ between changes. The other fields may
 * be missing.
 */
type ContributeChange = {
  id: Id;
  change_reason?: string | null;
  add_time?: string | null;
  /** 1 is a gain. */
  change_type?: number | string | null;
  /** Without a sign. */
  change_score?: number | string | null;
};

/**
 * This answer has its rows under list and the number of pages under pages. Only the two paging
 * fields are borrowed from ServerPage, so its row type plays no part and is never.
 */
type Changes = Pick<ServerPage<never>, 'total' | 'current_page'> & {
  list?: ContributeChange[] | null;
  pages?: number | string | null;
};

/**
 * Renames list to data and pages to last_page, and passes total and current_page on unchanged
 * along with the page asked for.
 */
const read = ({ list, pages, ...page }: Changes, asked: number) =>
  readPage({ ...page, data: list, last_page: pages }, asked);

export function ContributionRecord() {
  const list = usePagedList('all', (page) => api.getContributeRecord<Changes>(page), { read });
  return (
    <Page header={<HeaderV2 title="贡献值明细" style={BaseStyle.bottomLine} />}>
      <PagedList
        list={list}
        keyOf={({ id }) => id}
        renderItem={({ item }) => <ChangeRow {...item} />}
        empty={<EmptyView title="暂无贡献值记录" />}
        onEndReachedThreshold={0.5}
      />
    </Page>
  );
}

/**
 * Number makes 1 and "1" both a gain. Anything else, a missing type included, gets the minus and
 * the faint colour: a score of 20 has "+" before it with type "1" and "-" with type 2. The sign
 * comes from the type alone, which is why the score must arrive without one.
 */
function ChangeRow({ change_reason, add_time, change_type, change_score }: ContributeChange) {
  const isGain = Number(change_type) === 1;
  return (
    <View style={[BaseStyle.row, BaseStyle.bottomLine, styles.row]}>
      <View style={styles.texts}>
        <Text style={styles.reason}>{change_reason}</Text>
        <Text style={styles.time}>{add_time}</Text>
      </View>
      <Text style={[styles.score, isGain && styles.gain]}>
        {isGain ? '+' : '-'}
        {numberFormat(change_score)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: spaces.m, marginHorizontal: PD_20, paddingVertical: spaces.l },
  texts: { flex: 1, gap: spaces.xs },
  reason: { fontSize: 15, lineHeight: 21, color: colors.title },
  time: { fontSize: 12, lineHeight: 17, color: colors.faint },
  score: { fontSize: 18, fontWeight: '600', color: colors.faint },
  gain: { color: '#C48A3A' },
});
