/*
 * Shows what the programme asks of graduates of one home university, either as a field to name the
 * school or as the answer about it. The outer component only watches which account is logged in
 * and turns that into a key; the inner one owns the check through useGpaCheck. A null in matches
 * brings the field, anything else goes through gpaAnswer and replaces the field with a sentence
 * and a link to the wider list. Choosing again sets matches back to null, which brings the field
 * back.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SchoolField } from '#/account/school/SchoolField';
import { ClickTypes } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { useUserStore } from '#/core/state/useStores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { SectionBox } from '#/ui/detail/SectionBox';
import { ChevronRight, RefreshCw } from '#/ui/icons';
import { keepsFocus } from '#/ui/page/keepsFocus';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { folded } from '../cards/FoldedText';
import { programmeTitle } from '../detail/programmeTexts';
import type { SectionProps } from '../detail/SectionProps';
import { gpaAnswer } from './gpaAnswer';
import { useGpaCheck } from './useGpaCheck';

/**
 * The next student finds neither the school nor the answer of the one before. A guest who logs in, which 查询
 * asks for, goes on with what is typed.
 */
export const GpaSection = observer(function GpaSection(props: SectionProps) {
  const account = useUserStore().info?.id_guest;
  const [seen, setSeen] = useState({ account, students: 0 });
  // Setting state while rendering makes React render again at once, and the stored account then
  // equals the current one, so it ends after one round. Only leaving a known account counts: guest
  // to 5 keeps students at 0, 5 to 6 makes it 1, and a logout from 5 makes it 1 already, so the
  // login of 6 after it adds nothing.
  if (seen.account !== account) {
    setSeen({ account, students: seen.students + (seen.account ? 1 : 0) });
  }
  // A new key throws the whole check away, with its school, matches and counters; an unchanged key
  // lets a guest's typed text outlive the login.
  return <GpaCheck key={seen.students} {...props} />;
});

const GpaCheck = observer(function GpaCheck({ id, info, postAnalyticsData }: SectionProps) {
  const { school, field, matches, ...check } = useGpaCheck(id, useUserStore().info);
  // An empty object in matches is truthy and still gives a sentence, the one that says there is no
  // clear requirement. Only null leaves the answer out.
  const answer = matches && gpaAnswer(matches, school.college_name, programmeTitle(info));

  const search = () => {
    // False means that a toast has asked for a better school name, and such a press is not posted.
    // A guest who is sent to the login gets true, so that press is posted.
    if (!check.search()) return;
    postAnalyticsData({ button_id: ClickTypes.PickSchoolSearch, related_id: school.id });
  };
  const openList = () => {
    void api.insertClickLog({
      currentpageid: 3,
      nextpageid: 1,
      current_page: `pathar://major?id=${id}`,
      next_page: 'pathar://list',
    });
    postAnalyticsData({ button_id: ClickTypes.PickSchool });
    // A check stores its school and its matches together, so the school handed on here is the one
    // the shown answer speaks of.
    newRouteTo(
      addressTo('list', {
        major_id: id,
        college_name: school.college_name,
        college_id: school.id,
        ids: info.base?.major_detail_id,
      }),
    );
  };

  // This clears the matches but not the school, so the name is still there to be edited.
  const again = (
    <Touchable hitSlop={8} onPress={check.chooseAgain} style={styles.row}>
      <RefreshCw size={12} color={colors.brand} />
      <Text style={[styles.small, styles.blue]}>重新选择本科院校</Text>
    </Touchable>
  );
  return (
    <SectionBox title="GPA要求" right={answer && again}>
      <Text style={folded.text}>
        {`该专业针对内地院校有专属的GPA分数要求，${info.gpa_explanation}`}
      </Text>
      {answer ? (
        <>
          <Text style={[folded.text, styles.answer]}>
            {answer.text}
            {answer.score && <Text style={[styles.score, styles.blue]}>{` ${answer.score} `}</Text>}
            {answer.score && ' 分'}
          </Text>
          <Touchable onPress={openList} style={[styles.row, styles.more]}>
            <Text numberOfLines={1} style={styles.small}>
              查看更多英国
              <Text style={styles.blue}>{` ${info.base?.major_detail_name ?? ''}`}</Text>
              方向GPA要求
            </Text>
            <ChevronRight size={14} color={colors.text} />
          </Touchable>
        </>
      ) : (
        <SchoolField field={field} onType={check.type} onPick={check.pick} style={styles.field}>
          <Touchable {...keepsFocus} onPress={search} style={styles.search}>
            <Text style={styles.searchLabel}>查询</Text>
          </Touchable>
        </SchoolField>
      )}
    </SectionBox>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 3 },
  small: { fontSize: 13, lineHeight: 18, color: colors.text },
  blue: { color: colors.brand },
  answer: {
    marginTop: 10,
    padding: 12,
    borderRadius: radii.m,
    overflow: 'hidden',
    backgroundColor: colors.brandSoft,
    color: colors.title,
  },
  score: { fontSize: 18, fontWeight: '600' },
  more: { height: 36, marginTop: 10, borderRadius: radii.s, backgroundColor: colors.page },
  field: { gap: 10, marginTop: 10 },
  search: {
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: 22,
    borderRadius: radii.m,
    backgroundColor: colors.brand,
  },
  searchLabel: { fontSize: 14, fontWeight: '500', color: colors.white },
});
