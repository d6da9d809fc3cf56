/*
 * Draws the two filter bars over the followed list: tabs for the kind and chips for the order. It
 * keeps no selection: a tap posts a record and hands a whole new query to `onChange`, and what is
 * marked comes back through `query`. A name's place in its array is the value that the query
 * carries, so reordering an array changes what the server is asked for.
 */
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { PD_14 } from '#/core/device/layout';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { TextTabs } from '#/ui/lists/TextTabs';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { FollowQuery } from './useFollowLists';

/** Their ids are their places. */
const KINDS = ['全部', '学校', '专业'];
const SORTS = ['全部', '最近更新'];

type Props = {
  query: FollowQuery;
  /**
   * When false, only 全部 is offered, because a list with a single kind has nothing to separate.
   */
  hasBothKinds: boolean;
  onChange: (query: FollowQuery) => void;
  post: PostRecord;
};

export function QueryBars({ query, hasBothKinds, onChange, post }: Props) {
  const choose = (field: keyof FollowQuery, id: number, module_name: string) => {
    post({ button_id: ClickTypes.Sort, related_id: id, module_name });
    // Keeps the other filter: `sort` 1 chosen on `{ type: 2, sort: 0 }` gives `{ type: 2, sort: 1
    // }`. A tap on the current chip is passed on too, and `FollowList` takes an equal query as a
    // wish to reload.
    onChange({ ...query, [field]: id });
  };
  return (
    <>
      <TextTabs
        names={hasBothKinds ? KINDS : KINDS.slice(0, 1)}
        current={query.type}
        onPress={(id) => choose('type', id, `分类:${KINDS[id]}`)}
        look={{ ...styles, tabs: styles.bar }}
        mark={<View style={styles.underline} />}
      />
      <View style={styles.bar}>
        {SORTS.map((name, id) => (
          <Touchable
            key={name}
            aria-selected={id === query.sort}
            hitSlop={6}
            onPress={() => choose('sort', id, `排序:${name}`)}
            style={[styles.chip, id === query.sort && styles.currentChip]}
          >
            <Text style={[styles.sort, id === query.sort && styles.currentSort]}>{name}</Text>
          </Touchable>
        ))}
      </View>
    </>
  );
}

/**
 * `bar` serves both rows, and reaches `TextTabs` under the name `tabs`.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 40, paddingHorizontal: PD_14 },
  tab: { alignItems: 'center', paddingHorizontal: 9 },
  name: { fontSize: 15, lineHeight: 40, color: colors.text },
  currentName: { fontWeight: '600', color: colors.title },
  underline: {
    position: 'absolute',
    bottom: 4,
    width: 20,
    height: 3,
    borderRadius: 2,
    backgroundImage: `linear-gradient(90deg, ${colors.brand}, #9CC2FF)`,
  },
  chip: { paddingHorizontal: 12, borderRadius: radii.pill, backgroundColor: '#F2F4F7' },
  currentChip: { backgroundColor: colors.brandSoft },
  sort: { fontSize: 12, lineHeight: 26, color: colors.text },
  currentSort: { fontWeight: '500', color: colors.brand },
});
