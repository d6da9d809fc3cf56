/*
 * Lists universities page by page, with buttons that switch the search word and one that drops the
 * first row. A new word leads to a new `load` and a new query for usePagedList, whose result feeds
 * both the counter and PagedList. The counter puts the rows held now before the reported total, so
 * 20 rows out of 95 read as 20/95. Dropping a row from an empty list is harmless, as slice(1) of
 * nothing is again an empty array.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '#/api/catalogue';
import { PagedList } from '#/ui/lists/PagedList';
import type { ServerPage } from '#/ui/lists/readPage';
import { usePagedList } from '#/ui/lists/usePagedList';
import { Page } from '#/ui/page/Page';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Text } from '#/ui/text/Text';
import { Button } from './parts/Button';

type University = { id: number; univ_name: string; univ_ename: string; univ_logo: string };

/**
 * Rows are identified by the server's id and not by position, so the others keep their identity
 * when the first is removed.
 */
const idOf = ({ id }: University) => id;

/** The service's universities, page by page. */
export function Sample() {
  // Carries the request field's own name, so the shorthand works in both the query and the
  // request. The empty string stands for the button that lists everything.
  const [search_word, setWord] = useState('');
  const load = (page: number) => api.getUnivListV3<ServerPage<University>>({ search_word, page });
  // The query and the request must name the same word: a filter added to `load` alone would not
  // show up in the query given here.
  const list = usePagedList({ search_word }, load, { onFail: 'clear' });

  return (
    <Page title="列表">
      <View style={{ flexDirection: 'row' }}>
        <Button label="全部" onPress={() => setWord('')} />
        <Button label="伦敦" onPress={() => setWord('伦敦')} />
        <Button label="没有" onPress={() => setWord('没有')} />
        <Button label="删掉第一行" onPress={() => list.edit((rows) => rows.slice(1))} />
      </View>
      <Text aria-label="记录">{`${list.items.length}/${list.total}`}</Text>
      <PagedList
        list={list}
        keyOf={idOf}
        canPull
        renderItem={({ item }) => <Row university={item} />}
      />
    </Page>
  );
}

/**
 * The text column takes the width left by the logo, and both names are cut to one line, so a long
 * name can't push the row beyond its fixed height.
 */
function Row({ university: { univ_name, univ_ename, univ_logo } }: { university: University }) {
  return (
    <View style={styles.row}>
      <CacheImage source={{ uri: univ_logo }} style={styles.logo} />
      <View style={{ flex: 1 }}>
        <Text numberOfLines={1} style={styles.name}>
          {univ_name}
        </Text>
        <Text numberOfLines={1}>{univ_ename}</Text>
      </View>
    </View>
  );
}

/**
 * The logo's radius of 24 is half its side of 48, which makes it a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 80, paddingHorizontal: 20 },
  logo: { width: 48, height: 48, borderRadius: 24 },
  name: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
});
