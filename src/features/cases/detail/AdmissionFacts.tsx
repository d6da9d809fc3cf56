/*
 * Lists the facts of one admission as label and value rows, leaving out most rows whose value is
 * missing, and ends with the application's timeline. Rows that lead elsewhere call go with an
 * address and the click to be reported. The row of the home university is a component of its own,
 * because it can open two pages: the record board and the ranking.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes } from '#/api/analytics';
import { useUserStore } from '#/core/state/useStores';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';
import { FactRow } from '#/ui/detail/FactRow';
import { SectionBox } from '#/ui/detail/SectionBox';
import { SmallTag } from '#/ui/detail/SmallTag';
import { ChevronRight } from '#/ui/icons';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { ApplicationSteps } from './ApplicationSteps';
import { gpaScale } from './caseRules';
import type { SectionProps } from './SectionProps';

/** Spaced to the width of the labels with four characters. */
const spaced = (word: string) => [...word].join('\u00A0\u00A0');

/** Who was admitted to what, with which marks. */
export const AdmissionFacts = observer(function AdmissionFacts(props: SectionProps) {
  const { detail, go } = props;
  const { id_univ, univ_name, major_news, major_name, hold_fee, burs_fee, langs } = detail;
  // Without a scale the score stands alone in normal weight; with one it is bold, followed by the
  // scale's text and, where known, the percentage in green.
  const scale = gpaScale(detail);

  // Either false or the row's link props. Spreading false adds nothing, so a university without an
  // id gets a plain row.
  const toUniversity = isSet(id_univ) && {
    link: '学校详情',
    // An id is not enough to open the page: without univ_jump the press ends here, and no click is
    // passed on.
    onPress() {
      if (!isSet(detail.univ_jump)) return;
      const click = { related_id: id_univ, module_name: univ_name ?? '' };
      go(addressTo('univ', { id: id_univ }), { ...click, button_id: ClickTypes.UnivDetail });
    },
  };
  // Built like toUniversity, but a set major_news is enough to open the page.
  const toProgramme = isSet(major_news) && {
    link: '专业详情',
    onPress() {
      const click = { related_id: major_news, module_name: major_name ?? '' };
      go(addressTo('major', { id: major_news }), { ...click, button_id: ClickTypes.MajorDetail });
    },
  };

  // Conditions are turned into booleans or end in null, since a bare 0 or '' could be rendered as
  // text outside a Text, which React Native rejects. useUserStore is a hook called in the middle
  // of the markup: it runs on each render and must not move behind a condition. Number() lets
  // cross_major count as 1 when it comes as '1'.
  return (
    <SectionBox title="录取详情">
      {Boolean(detail.cname_news) && (
        <FactRow
          label="学生姓名"
          value={detail.cname_news}
          mark={<SmallTag text={detail.current_status} />}
        />
      )}
      {Boolean(univ_name) && <FactRow label="录取学校" value={univ_name} {...toUniversity} />}
      {Boolean(major_name) && <FactRow label="录取专业" value={major_name} {...toProgramme} />}
      <HomeUniversityRow {...props} />
      {Boolean(detail.cmajr_news) && (
        <FactRow
          label="本科专业"
          value={detail.cmajr_news}
          mark={Number(detail.cross_major) === 1 && <SmallTag text="跨专业" tone="amber" />}
        />
      )}
      {isSet(detail.gpa_score) && (
        <FactRow
          label="均分成绩"
          value={
            <>
              <Text style={scale && styles.bold}>{detail.gpa_score}</Text>
              {scale?.text}
              {scale?.percent && <Text style={styles.green}>{` ${scale.percent}分`}</Text>}
            </>
          }
        />
      )}
      {langs?.length ? <FactRow label="语言成绩" value={langs.join('\u3000')} /> : null}
      {Boolean(detail.conditions) && (
        <FactRow label="Conditions" labelStyle={styles.smallLabel} value={detail.conditions} />
      )}
      {showsConsultEntries(useUserStore().info) && (
        <View style={styles.fees}>
          {Boolean(hold_fee) && (
            <FactRow label={spaced('留位费')} value={hold_fee} style={styles.fee} />
          )}
          {Boolean(burs_fee) && (
            <FactRow label={spaced('奖学金')} value={burs_fee} style={styles.fee} />
          )}
        </View>
      )}
      {detail.timeline?.length ? <ApplicationSteps steps={detail.timeline} /> : null}
    </SectionBox>
  );
});

/**
 * Passes go two different clicks from one row: the row itself opens the record board, the badge
 * below it the ranking.
 */
function HomeUniversityRow({ detail, go }: SectionProps) {
  const { cuniv_news, college_rank, recordlist_url, soft_rank } = detail;
  // Undefined when there is no record list; the row then gets neither link text nor press handler.
  const board = recordlist_url?.id;
  const openBoard = () =>
    go(addressTo('achievement', { id: board }), {
      button_id: ClickTypes.Achievement,
      related_id: board ?? '',
      module_name: cuniv_news ?? '',
    });
  // Reached only through the badge, which is drawn when soft_rank has a rank, so soft_rank exists
  // by then.
  const openRanking = () =>
    go(addressTo('rankdetail', { id: soft_rank?.id, index: detail.college_id, indexType: 2 }), {
      button_id: ClickTypes.RankDetail,
      related_id: soft_rank?.id,
      module_name: '软科排名',
    });

  // The badge puts the list's name before the rank when there is one: cname_rs "A" and rank 12
  // give "·A第12名", and without a name "第12名".
  return (
    <FactRow
      label="毕业学校"
      value={cuniv_news}
      mark={isSet(college_rank) && <SmallTag text={college_rank} tone="amber" />}
      link={recordlist_url ? '本校战绩' : undefined}
      onPress={isSet(board) ? openBoard : undefined}
    >
      {isSet(soft_rank?.rank) ? (
        <Touchable onPress={openRanking} style={styles.ranking}>
          <SizedPicture source="orv-app/case/soft-rank.png" alt="软科" width={26} height={18} />
          <Text numberOfLines={1} style={styles.rank}>
            {`${soft_rank.cname_rs ? `·${soft_rank.cname_rs}` : ''}第${soft_rank.rank}名`}
          </Text>
          <ChevronRight size={12} color={colors.faint} />
        </Touchable>
      ) : null}
    </FactRow>
  );
}

/**
 * The ranking badge hugs its text up to the full width; past that the name shrinks and is cut, so
 * the chevron stays visible.
 */
const styles = StyleSheet.create({
  bold: { fontWeight: '600' },
  green: { color: colors.good },
  smallLabel: { fontSize: 11 },
  fees: { flexDirection: 'row' },
  fee: { flex: 1 },
  ranking: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 6,
    paddingHorizontal: 4,
    borderRadius: radii.s,
    backgroundColor: '#FDF1F0',
  },
  rank: { flexShrink: 1, fontSize: 11, lineHeight: 20, color: colors.text },
});
