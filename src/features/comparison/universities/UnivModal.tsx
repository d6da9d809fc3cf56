/*
 * Lets the student search a list of schools and put one into a slot of the pair. The list is
 * fetched once on mount and filtered locally, with the typed text applied after a short delay.
 * Closing clears the search and turns the last scroll offset into a starting row, so a freshly
 * mounted list can begin near where the student left off. A pick closes the sheet first and then
 * hands a new pair to the parent.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { api } from '#/api/catalogue';
import { RankTag } from '#/cards/compare/cells/RankTag';
import { HEIGHT, PD_14 } from '#/core/device/layout';
import { isSet } from '#/core/values/isSet';
import { BaseModal } from '#/ui/dialogs/BaseModal';
import { Search } from '#/ui/icons';
import { LoadingView } from '#/ui/loading/LoadingView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { hidesKeyboard } from '#/ui/page/hidesKeyboard';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { useDebounce } from '#/ui/scroll/useDebounce';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';
import { keyOf, withPick } from './pair';
import type { Pair, UnivPkCandidate } from './records';
import { useAnswerList } from './useAnswerList';

type Props = {
  modalVisible: boolean;
  param: Pair;
  /** The slot that the pick fills. */
  addIndex: number;
  onClose: () => void;
  onConfirm: (pair: Pair) => void;
};

/**
 * Height of a row including its bottom border. The list's layout and the saved starting row are
 * both computed from it, so it must match the real row exactly or positions drift further with
 * each row.
 */
const ROW = 40 + StyleSheet.hairlineWidth;

/** Picks a school for one side. The candidates load with the screen, so that they are there when it opens. */
export function UnivModal({ modalVisible, param, addIndex, onClose, onConfirm }: Props) {
  const {
    status,
    rows,
    load: getPopList,
  } = useAnswerList(() => api.univPk.poplist<UnivPkCandidate[]>({}));
  // `void` discards the promise, as an effect may only return a cleanup function.
  useEffect(() => void getPopList(), [getPopList]);

  const [query, setQuery] = useState('');
  // `query` follows each keystroke for the input, while `word` is the filter actually applied. As
  // `word` is also the list's key, each applied change remounts the list.
  const [word, setWord] = useState('');
  useDebounce(() => setWord(query), 100, [query]);
  // An empty word matches everything. A school without a name counts as '', so it is listed until
  // a search begins. The match is case-sensitive.
  const shown = rows.filter(({ univ_cname }) => (univ_cname ?? '').includes(word));

  // Covers both slots, so the school about to be replaced cannot be picked again either.
  const taken = param.map(keyOf);
  const [lastPicked, setLastPicked] = useState('');
  // A ref, because scrolling updates it many times a second and must not redraw the modal.
  const lastOffset = useRef(0);
  // Used only when no search is active and the row exists in the list; otherwise the list starts
  // at row 0.
  const [firstRow, setFirstRow] = useState(0);

  // Both search values are cleared directly, without waiting for the delay. With rows of 40.5, an
  // offset of 420 gives 10.37 and so row 10; the lower bound catches the negative offsets of an
  // overscroll.
  const close = () => {
    setQuery('');
    setWord('');
    onClose();
    setFirstRow(Math.max(0, Math.floor(lastOffset.current / ROW)));
  };
  // `withPick` works on the pair this render received, so closing first does not alter what is
  // confirmed.
  const pick = (school: UnivPkCandidate) => {
    setLastPicked(keyOf(school));
    close();
    onConfirm(withPick(param, addIndex, school));
  };

  const renderRow = (school: UnivPkCandidate) => {
    // Compared by key and not by object, since the pair's entries need not be the same objects as
    // the candidates.
    const isTaken = taken.includes(keyOf(school));
    return (
      <Touchable disabled={isTaken} onPress={() => pick(school)} style={styles.row}>
        <CacheImage source={{ uri: school.logo }} resizeMode="contain" style={styles.logo} />
        <Text numberOfLines={1} style={styles.name}>
          {school.univ_cname}
        </Text>
        {(isTaken || keyOf(school) === lastPicked) && <Text style={styles.added}>已加入</Text>}
        {isSet(school.sort) && <RankTag type="qs" rank={school.sort} />}
      </Touchable>
    );
  };

  return (
    <BaseModal
      isVisible={modalVisible}
      title="新增对比学校"
      lockName="pk-univ-add-modal"
      onClose={close}
    >
      <View style={styles.body}>
        <View style={styles.search}>
          <Search size={24} strokeWidth={1.5} color={colors.faint} />
          <TextInput
            value={query}
            onChangeText={setQuery}
            placeholder="请输入学校名称"
            returnKeyType="done"
            style={styles.input}
          />
        </View>
        <LoadingView loadingStatus={status} failureTop={60} onRefresh={() => void getPopList()}>
          <FlatList
            // What a search has found begins at its top.
            key={word}
            data={shown}
            keyExtractor={keyOf}
            renderItem={({ item }) => renderRow(item)}
            getItemLayout={(_, index) => ({ length: ROW, offset: ROW * index, index })}
            initialNumToRender={20}
            initialScrollIndex={!word && firstRow < shown.length ? firstRow : 0}
            {...hidesKeyboard}
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => {
              lastOffset.current = nativeEvent.contentOffset.y;
            }}
          />
        </LoadingView>
        <BottomSafeSpacer />
      </View>
    </BaseModal>
  );
}

/**
 * The body takes 2.3 thirds of the screen height, 690 of 900, so the sheet keeps its size however
 * few schools a search finds.
 */
const styles = StyleSheet.create({
  body: { height: (HEIGHT * 2.3) / 3, paddingHorizontal: PD_14 },
  search: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginBottom: 6,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: colors.brand,
    borderRadius: radii.m,
  },
  input: {
    flex: 1,
    alignSelf: 'stretch',
    padding: 0,
    fontSize: 14,
    color: colors.title,
  },
  row: {
    height: ROW,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  logo: { width: 16, height: 16 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.title },
  added: { fontSize: 12, lineHeight: 17, color: colors.faint },
});
