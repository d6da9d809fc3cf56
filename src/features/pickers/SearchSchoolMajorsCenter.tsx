/*
 * Lets the student pick a school from all of them, or a major of a given school, and hands the
 * choice back at once without a check by the server. The type in the params selects the mode, and
 * both modes report through the same callback, which emits the event and goes back. With a blank
 * keyword the schools stand in lettered sections with an index bar at the side; with a keyword
 * they are a plain list of matches.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { ClickTypes, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { PD_14, WIDTH } from '#/core/device/layout';
import { events } from '#/core/state/events';
import { clock } from '#/core/time/clock';
import type { SchoolMajorPick, SchoolMajorPickParams } from '#/navigation/schoolMajorPick';
import type { ScreenProps } from '#/navigation/screenProps';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { useLookupState } from '#/ui/lists/useLookup';
import { useGoBack } from '#/ui/page/useGoBack';
import { useVisit } from '#/ui/page/useVisit';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { MajorList, useMajors } from './MajorList';
import { PickerList } from './PickerList';
import { MAJOR_PAGE, PickerPage } from './PickerPage';
import { letterPositions, type SchoolRow, schoolRows } from './schoolRows';

/**
 * Rows, layout and jumps all count with this height. If the row style differed from it, a tap on a
 * letter would land beside its section.
 */
const ROW_HEIGHT = 40;
/**
 * In milliseconds, how long a tapped letter stays highlighted.
 */
const LETTER_SHINES = 300;

type ModeProps = {
  params: SchoolMajorPickParams;
  post: PostRecord;
  onPick: (pick: SchoolMajorPick) => void;
};

/** A school out of all, or a major of one, taken as the student chooses it. */
export function SearchSchoolMajorsCenter({
  route: { params },
}: ScreenProps<'searchschoolmajorscenter'>) {
  const { postAnalyticsData } = usePostAnalysisData(params.pageId);
  useVisit(postAnalyticsData);
  const navigation = useNavigation();
  const goBack = useGoBack();
  const handBack = (pick: SchoolMajorPick) => {
    // A tap that arrives when the screen is no longer in front is dropped, so one visit can't hand
    // back twice or go back one screen too far.
    if (!navigation.isFocused()) return;
    events.emit('PickSchoolMajors:pick', pick);
    goBack();
  };
  // "2" and 2 both mean a major; anything else, or no type, means a school.
  const Mode = Number(params.type) === 2 ? Majors : Schools;
  return <Mode params={params} post={postAnalyticsData} onPick={handBack} />;
}

/**
 * The text only filters the loaded majors, so its changes cause a report but no new request.
 */
function Majors({ params, post, onPick }: ModeProps) {
  const [text, setText] = useState(String(params.cust_major_name ?? ''));
  const majors = useMajors(params.college_id);
  useEffect(() => post({ button_id: ClickTypes.SearchMajor, module_name: text }), [text, post]);
  return (
    <PickerPage {...MAJOR_PAGE} text={text} onType={setText}>
      <MajorList
        majors={majors}
        text={text}
        empty={<NothingFound />}
        onPick={(item) => {
          post({ button_id: ClickTypes.ChooseMajor, module_name: item.major_name ?? '' });
          onPick({ type: 2, item });
        }}
      />
    </PickerPage>
  );
}

/**
 * The search runs on the server, and its answer arrives grouped by letter. It is flattened into
 * rows that remember their section, from which the list and the index bar both work.
 */
function Schools({ params, post, onPick }: ModeProps) {
  const [text, setText] = useState(String(params.college_name ?? ''));
  const keyword = text.trim();
  // Only 1 or "1" counts as abroad. A missing value becomes NaN and ends as 0, so the server gets
  // one of two values.
  const is_abroad = Number(params.is_abroad) === 1 ? 1 : 0;
  const { found, status, retry } = useLookupState(
    text,
    async () => {
      // Unlike the other school search, a blank keyword is sent as well, since its answer is the
      // full list behind the index.
      post({ button_id: ClickTypes.SearchUniv, module_name: keyword });
      const { code, data } = await api.listordertype({ keyword, is_abroad });
      return code === 0 ? schoolRows(data) : null;
    },
    { asksWhenEmpty: true },
  );

  const list = useRef<FlatList<SchoolRow>>(null);
  // Position 12 scrolls to 12 × 40 = 480. The jump isn't animated, so the rows between are not
  // scrolled through.
  const jumpTo = (position: number) =>
    list.current?.scrollToOffset({ offset: position * ROW_HEIGHT, animated: false });
  // Spaces alone count as blank, so the letters stay until a real keyword is typed.
  const isIndexed = keyword === '';
  // Clearing the keyword swaps a short list of matches for the full one, which should begin at its
  // top. Only the number of rows is watched, so a reload with the same count keeps the place.
  useEffect(() => {
    if (isIndexed && found.length > 0) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isIndexed, found.length]);

  const pick = (item: SchoolRow) => {
    post({ button_id: ClickTypes.ChooseUniv, module_name: item.college_name ?? '' });
    onPick({ type: 1, item });
  };
  // A school that isn't in the list is handed back by the name as typed, with an empty id to tell
  // it from a listed one.
  const onAddSchool = () => onPick({ type: 1, item: { college_name: text, id: '' } });

  // The layout is computed from the index, so the list can jump to rows it hasn't rendered yet.
  // When nothing matches, only the search abroad offers to add the school; the other shows a
  // picture.
  return (
    <PickerPage title="选择学校" placeholder="请输入选择您的学校" text={text} onType={setText}>
      <PickerList
        ref={list}
        rows={found}
        status={status}
        onRefresh={retry}
        empty={!isIndexed && (is_abroad ? <AddSchool onPress={onAddSchool} /> : <NothingFound />)}
        initialNumToRender={20}
        getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: index * ROW_HEIGHT })}
        renderItem={({ item }) => (
          <Touchable onPress={() => pick(item)} style={styles.row}>
            {isIndexed && (
              <Text aria-hidden style={styles.initial}>
                {item.showSectionTitle ? item.sectionTitle : ''}
              </Text>
            )}
            <Text
              numberOfLines={1}
              style={[
                styles.name,
                isIndexed && styles.medium,
                String(item.id) === String(params.college_id) && styles.blue,
              ]}
            >
              {item.college_name || item.name}
            </Text>
          </Touchable>
        )}
      />
      {isIndexed && <IndexBar rows={found} onJump={jumpTo} />}
    </PickerPage>
  );
}

/**
 * Each letter carries the position of its section's first row, so the bar needs to know nothing
 * about heights and leaves the scrolling to its parent.
 */
function IndexBar({ rows, onJump }: { rows: readonly SchoolRow[]; onJump: (to: number) => void }) {
  // Empty when no letter is lit. The nameless section gets no letter in the bar, so the empty
  // string matches none.
  const [shining, setShining] = useState('');
  return (
    <View style={styles.index}>
      {letterPositions(rows).map(({ letter, position }) => (
        <Touchable
          key={letter}
          activeOpacity={1}
          style={styles.letterArea}
          onPress={() => {
            setShining(letter);
            onJump(position);
            clock.after(LETTER_SHINES, () => setShining(''));
          }}
        >
          <Text style={[styles.letter, letter === shining && styles.shining]}>{letter}</Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The height follows from the screen's width: 375 wide gives about 259 high.
 */
const NothingFound = () => (
  <SizedPicture
    source="orv-app/preferenceSettingV2/empty.png"
    width={WIDTH}
    height={WIDTH * 0.691}
    style={styles.picture}
  />
);

const AddSchool = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.row}>
    <Text style={styles.question}>没有找到学校？</Text>
    <Touchable onPress={onPress} style={styles.add}>
      <Text style={[styles.question, styles.medium, styles.blue]}>新增+</Text>
    </Touchable>
  </View>
);

/**
 * The strip of letters lies over the right edge of the list. With box-none only the letters take
 * touches, and a tap above or below them reaches the rows.
 */
const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: PD_14 },
  initial: { width: 38, paddingLeft: 6, fontSize: 14, fontWeight: '600', color: colors.faint },
  name: { flex: 1, marginRight: 18, fontSize: 15, color: colors.title },
  medium: { fontWeight: '500' },
  blue: { color: colors.brand },
  index: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  letterArea: { width: 30, height: 20, alignItems: 'center', justifyContent: 'center' },
  letter: { fontSize: 11, color: colors.text },
  shining: { fontWeight: '700', color: colors.brand },
  picture: { marginTop: 50 },
  question: { fontSize: 14, color: colors.text },
  add: { height: ROW_HEIGHT, paddingHorizontal: 6, justifyContent: 'center' },
});
