/*
 * Draws the cards for a country page's strips: schools, programmes, reports, articles and cases. A
 * tap hands open an address, a click type and the record's id, so the cards do no navigation
 * themselves. Schools, reports and cases fill a card each, while programmes and articles come as
 * groups with a touch target for each row. They share one style sheet, whose sizes have to agree
 * with the strip around the cards.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { IntegralUrlPrefix } from '#/api/clientConfig';
import { beijingDay } from '#/cards/articles/beijingDay';
import { SchoolLogo } from '#/cards/SchoolLogo';
import { contentUrl } from '#/core/addresses/contentUrl';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { addressTo } from '#/navigation/addressTo';
import { Eye } from '#/ui/icons';
import { Picture } from '#/ui/pictures/Picture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { SignedOnlyLabel } from '#/ui/video/SignedOnlyLabel';
import type {
  CountryArticle,
  CountryCase,
  CountryReport,
  HotProgramme,
  HotSchool,
} from './CountryHomeData';
import type { CountryLinks } from './countryLinks';

/**
 * Data is a single record or, for the grouped cards, an array of them. CountrySections passes open
 * on from its links.
 */
type Props<Data> = { data: Data; open: CountryLinks['open'] };

/**
 * The fixed height with space-between holds the figures at the bottom, whether univ_ename takes
 * one line or two. A missing total shows as 0枚, but a missing sort or sort_lib_name leaves a blank
 * beside its mark.
 */
export const UnivItem = ({ data, open }: Props<HotSchool>) => (
  <Touchable
    onPress={() => open(addressTo('univ', { id: data.id }), ClickTypes.UnivDetail, data.id)}
    style={[styles.card, styles.school]}
  >
    <View style={styles.row}>
      <SchoolLogo uri={data.univ_logo} size={62} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.title, styles.bold]}>
          {data.univ_name}
        </Text>
        <Text numberOfLines={2} style={styles.grey}>
          {data.univ_ename}
        </Text>
      </View>
    </View>
    <View style={[styles.line, styles.figures]}>
      <View style={styles.line}>
        <Mark name="offer" />
        <Text style={styles.note}>Offer</Text>
        <Text style={styles.figure}>{`${data.total ?? 0}枚`}</Text>
      </View>
      <View style={styles.line}>
        <Mark name="rank" />
        <Text style={styles.note}>{data.sort_lib_name}</Text>
        <Text style={styles.figure}>{data.sort}</Text>
      </View>
    </View>
  </Touchable>
);

/**
 * The card has no fixed height and grows with its rows. Four rows with logos of 74, three gaps of
 * 17 and the padding of 30 make 377, close to the strip's tail of 380; a shorter last group makes
 * a lower card. A missing school or programme name drops out of the joined title instead of
 * printing as null.
 */
export const MajorItem = ({ data, open }: Props<HotProgramme[]>) => (
  <View style={[styles.card, styles.rows]}>
    {data.map(({ major_id, ...row }) => (
      <Touchable
        key={major_id}
        onPress={() => open(addressTo('major', { id: major_id }), ClickTypes.MajorDetail, major_id)}
        style={styles.row}
      >
        <SchoolLogo uri={row.univ_logo} size={74} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {`${row.univ_name ?? ''}${row.major_cname ?? ''}`}
          </Text>
          <Text numberOfLines={1} style={styles.grey}>
            {row.major_ename}
          </Text>
          <View style={styles.line}>
            <Mark name="offer" />
            <Text style={styles.figure}>{`${row.total ?? 0}枚`}</Text>
            <Text style={styles.note}>Offer</Text>
          </View>
        </View>
      </Touchable>
    ))}
  </View>
);

export function ReportItem({ data: { report_id, ...data }, open }: Props<CountryReport>) {
  // The report's page lies under IntegralUrlPrefix, so its address is put together here, where the
  // other cards use addressTo. The prefix is asked for at each draw and not once at load, so a
  // changed value is picked up by the next draw.
  const address = `${IntegralUrlPrefix()}/admissionReport?id=${report_id}&showLoading=false`;
  return (
    <Touchable
      onPress={() => open(address, ClickTypes.ReportDetail, report_id)}
      style={[styles.card, styles.row, styles.report]}
    >
      <SchoolLogo uri={data.univ_logo} size={62} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[styles.title, styles.bold]}>
          {data.title}
        </Text>
        <Text numberOfLines={1} style={styles.grey}>
          {data.univ_ename}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * Shared by the request to optimizedImage, the picture and the frame around it, so that the three
 * keep one size.
 */
const COVER = { width: 75, height: 75 };

/**
 * Three covers of 75, two gaps of 20 and the padding of 30 make 295, which fits the fixed height
 * of 297; a fourth row would not. A missing or zero create_at leaves the day empty, so beijingDay
 * isn't called with it.
 */
export const ArticleItem = ({ data, open }: Props<CountryArticle[]>) => (
  <View style={[styles.card, styles.articles]}>
    {data.map(({ article_id, ...row }) => (
      <Touchable
        key={article_id}
        onPress={() =>
          open(addressTo('article', { id: article_id }), ClickTypes.ArticleDetail, article_id)
        }
        style={styles.row}
      >
        <View style={[styles.texts, styles.spread]}>
          <Text numberOfLines={2} style={styles.title}>
            {row.title}
          </Text>
          <View style={styles.line}>
            <Text style={[styles.note, styles.day]}>
              {row.create_at ? beijingDay(row.create_at) : ''}
            </Text>
            <Eye size={13} color={colors.faint} />
            <Text style={styles.note}>{row.reading}</Text>
          </View>
        </View>
        <View style={styles.cover}>
          <Picture source={optimizedImage(row.cover, COVER)} contentFit="contain" style={COVER} />
          {(row.level_limit ?? 0) > 1 && <SignedOnlyLabel />}
        </View>
      </Touchable>
    ))}
  </View>
);

/**
 * The logo's row of 44, four lines of 19 and the padding of 30 take 150 of the card's 190; the
 * remaining 40 is spread over the four gaps, about 10 each. A further fact would narrow them.
 */
export function CaseItem({ data: { id_news, ...data }, open }: Props<CountryCase>) {
  // Object.entries keeps the order in which these keys are written, so it is also the order of the
  // lines. A label ends with a space to part it from its value, and doubles as the React key. A
  // missing value still leaves the label, so the card keeps its four lines.
  const facts = {
    '学生姓名 ': data.cname_news,
    '毕业学校 ': data.cuniv_news,
    '本科专业 ': data.cmajr_news,
    '基本背景 ': data.detail_news,
  };
  return (
    <Touchable
      onPress={() => open(addressTo('case', { id: id_news }), ClickTypes.CaseDetail, id_news)}
      style={[styles.card, styles.case]}
    >
      <View style={styles.row}>
        <SchoolLogo uri={data.univ_logo} size={44} />
        <Text numberOfLines={2} style={[styles.texts, styles.figure]}>
          {data.title_news}
        </Text>
      </View>
      {Object.entries(facts).map(([label, value]) => (
        <Text key={label} numberOfLines={1} style={styles.grey}>
          {label}
          <Text style={styles.dark}>{value}</Text>
        </Text>
      ))}
    </Touchable>
  );
}

/**
 * The name goes straight into the picture's address, so a new one needs a picture to match: rank
 * becomes icon-rank.png. The cards above can use this constant because they reach it only when
 * drawn, after the module has loaded.
 */
const Mark = ({ name }: { name: 'offer' | 'rank' }) => (
  <View style={styles.mark}>
    <Image source={contentUrl(`/pc/img/area/icon-${name}.png`)} style={styles.icon} />
  </View>
);

/**
 * The card's width of 285 and the strip's gap of 15 make the snap interval of 300 in CardStrip, so
 * the three must change together; otherwise the strip would stop between cards. The heights of
 * school, report and case (158, 114 and 190) are repeated as tailHeight in CountrySections, which
 * keeps the tail level with its cards.
 */
const styles = StyleSheet.create({
  card: {
    width: 285,
    padding: 15,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#D9DCE1',
    borderRadius: radii.m,
  },
  school: { height: 158, justifyContent: 'space-between', paddingVertical: 20 },
  rows: { gap: 17 },
  report: { height: 114 },
  articles: { height: 297, gap: 20 },
  case: { height: 190, justifyContent: 'space-between' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  texts: { flex: 1, gap: 3 },
  spread: { alignSelf: 'stretch', justifyContent: 'space-between' },
  figures: {
    justifyContent: 'space-between',
    paddingTop: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  title: { fontSize: 16, lineHeight: 22, color: colors.title },
  bold: { fontWeight: '700' },
  grey: { fontSize: 14, lineHeight: 19, color: colors.faint },
  dark: { color: colors.title },
  note: { fontSize: 12, lineHeight: 17, color: colors.faint },
  day: { marginRight: 8 },
  figure: { fontSize: 14, lineHeight: 20, fontWeight: '700', color: colors.title },
  cover: { ...COVER, borderRadius: radii.s, overflow: 'hidden', backgroundColor: colors.page },
  mark: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.s,
    backgroundColor: colors.brandSoft,
  },
  icon: { width: 17, height: 17 },
});
