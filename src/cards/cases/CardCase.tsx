/*
 * Draws an admission case on a gradient: logo and title, a column of facts about the student, and
 * a row for the consultant. The row appears only if the record has a consultant and
 * `showsConsultEntries` admits the user. The card and that row each record their tap and then
 * navigate, the one to the case and the other to the consultant.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes } from '#/api/analytics';
import { useUserStore } from '#/core/state/useStores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { type FooterPage, footerRecord } from '#/ui/detail/footerRecord';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { CaseAdviser, CaseRecord } from '../records';
import { TouchableCard } from '../TouchableCard';
import { texts } from '../texts';
import { CaseFact } from './CaseFact';
import { CaseWatermark } from './CaseWatermark';

type Props = {
  data: CaseRecord;
  /** The card's place in its list: neighbours differ in colour. */
  index?: number;
  /**
   * Handed to `footerRecord` for both taps; navigation doesn't depend on it.
   */
  pageData?: FooterPage;
};

/**
 * Used twice: as the fourth gradient, which a card without an `index` gets through the default of
 * 3, and as the fallback when the lookup finds nothing.
 */
const GREY = ['#B4B2BC', '#A6A2A8'] as const;
/**
 * Picked by `index % 4`, so the colours repeat after four cards: index 5 takes the second pair. A
 * negative index gives a negative remainder and no entry, and the card turns grey. If a pair is
 * added or removed, the 4 in the lookup has to change as well.
 */
const GRADIENTS = [
  ['#A0A6BA', '#8894A8'],
  ['#CCC2B7', '#C4B8A2'],
  ['#B6C4B1', '#96A28B'],
  GREY,
] as const;

/** An admission case on a coloured card, as admission reports show it. */
export const CardCase = observer(function CardCase({ data, index = 3, pageData }: Props) {
  const { id_news, logo_univ, adviser } = data;
  // Read while the observer renders, so the consultant's row appears or goes when the user's info
  // changes. The hook runs for every card, also for one without a consultant, as hooks may not
  // depend on a condition.
  const hasAdviser = showsConsultEntries(useUserStore().info);
  const record = footerRecord(pageData);

  // Records the case under its `id_news`, the same id that its address carries.
  const gotoCase = () => {
    record(ClickTypes.CaseDetail, { related_id: id_news });
    newRouteTo(addressTo('case', { id: id_news }));
  };
  // Gets the consultant as an argument because the row is drawn only where one exists; the handler
  // then needs no check of its own.
  const onPressAdviser = ({ id }: CaseAdviser) => {
    record(ClickTypes.Adviser, { related_id: id });
    // The channel is fixed here, so visits from this card carry 1021 whatever page it stands on.
    newRouteTo(addressTo('adviser', { id, t: 1021 }));
  };

  // The consultant's row is a `Touchable` within the card's. The inner one takes the press, so a
  // tap there opens the consultant and not the case as well.
  return (
    <TouchableCard onPress={gotoCase} style={styles.card}>
      <LinearGradient colors={GRADIENTS[index % 4] ?? GREY} style={styles.ground}>
        <CaseWatermark />
        <View style={styles.head}>
          <CacheImage
            key={logo_univ}
            source={{ uri: logo_univ }}
            style={styles.logo}
            resizeMode="contain"
          />
          <Text numberOfLines={2} style={styles.title}>
            {data.title_news}
          </Text>
        </View>
        <CaseFact label="发布时间" style={styles.white}>
          {data.time_news}
        </CaseFact>
        <CaseFact label="学生姓名" style={styles.white}>
          {data.cname_news}
        </CaseFact>
        <CaseFact label="毕业学校" style={styles.white} numberOfLines={1}>
          {data.cuniv_news}
        </CaseFact>
        <CaseFact label="本科专业" style={styles.white}>
          {data.cmajr_news}
        </CaseFact>
        <CaseFact label="基本背景" style={styles.white}>
          {data.detail_news}
        </CaseFact>
        {adviser && hasAdviser && (
          <Touchable onPress={() => onPressAdviser(adviser)} style={styles.adviser}>
            <CacheImage
              key={adviser.avatar}
              source={{ uri: adviser.avatar }}
              style={styles.avatar}
            />
            <View style={styles.texts}>
              <Text numberOfLines={1} style={styles.name}>
                {adviser.name}
              </Text>
              <Text numberOfLines={1} style={styles.position}>
                {adviser.position}
              </Text>
            </View>
            <Text style={styles.button}>进入主页</Text>
          </Touchable>
        )}
      </LinearGradient>
    </TouchableCard>
  );
});

/** The soft colours behind it are too light for white letters without an edge. */
const white = {
  color: colors.white,
  textShadowColor: '#00000040',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 2,
} as const;

/**
 * `white` is spread after the shared text styles so that its colour wins over theirs; the button
 * goes without it, being dark on a white ground. It is also a style of its own, for the facts.
 * `overflow` on the card clips the gradient to the rounded corners.
 */
const styles = StyleSheet.create({
  white,
  card: { marginTop: 10, borderRadius: radii.m, overflow: 'hidden' },
  ground: { gap: 6, padding: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 4 },
  logo: { width: 43, height: 43, borderRadius: radii.s, backgroundColor: colors.white },
  title: { ...texts.title, ...white, flex: 1 },
  adviser: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 6,
    padding: 8,
    borderRadius: radii.m,
    backgroundColor: '#FFFFFF2E',
  },
  avatar: { width: 40, height: 40, borderRadius: 20, backgroundColor: '#FFFFFF66' },
  texts: { flex: 1 },
  name: { ...texts.title, ...white },
  position: { ...texts.note, ...white },
  button: {
    ...texts.body,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 13,
    overflow: 'hidden',
    color: colors.title,
    backgroundColor: colors.white,
  },
});
