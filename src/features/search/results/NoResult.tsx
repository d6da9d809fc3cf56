/*
 * Fills the result page when a search has found nothing. It shows a message, then a card for the
 * consultant if one is given, then schools whose names can be searched instead. Taps are passed to
 * actions, which holds the consulting and the new search; this page keeps no state of its own.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ChipLine } from '#/cards/ChipLine';
import { contentUrl } from '#/core/addresses/contentUrl';
import { WIDTH } from '#/core/device/layout';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { HotKeywordType } from '#/ui/search/HotKeywordType';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { chipRows, WordChip } from '../page/WordChip';
import type { BoothAdviser } from '../store/listKinds';
import type { Found } from '../store/searchAll';
import type { ResultActions } from './useResultActions';

/**
 * The recommendation may be null in the search result, so the caller has to check for that before
 * it spreads the data into these props.
 */
type Props = NonNullable<Found['noResultRecommendData']> & { actions: ResultActions };

/**
 * Built once when the module loads, so each render passes the same source object.
 */
const PICTURE = { uri: contentUrl('orv-app/search/no-result.png') };
const FROM_RECOMMENDATION = 3;

/** Offers a consultant and other words to a student who has found nothing. */
export function NoResult({ booth_adviser, recommend_keywords, actions }: Props) {
  // Schools without a name are dropped, as the name is both the chip's text and the new keyword.
  // The heading depends on the filtered list, so it does not stand above an empty row. A school {
  // id: 7, univ_name: 'A' } is handed on with keyword 'A', search_type 1 and type 1; these come
  // after the spread and so win over fields of the same name.
  const schools = (recommend_keywords ?? []).filter(({ univ_name }) => univ_name);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <CacheImage source={PICTURE} style={styles.picture} />
      <Text style={styles.message}>暂无搜索结果，您可在线咨询客服或者换个关键词试试</Text>
      {booth_adviser && (
        <>
          <Text style={styles.heading}>一对一咨询</Text>
          <AdviserOffer adviser={booth_adviser} actions={actions} />
        </>
      )}
      {schools.length > 0 && <Text style={styles.heading}>换个关键词试试</Text>}
      <View style={chipRows}>
        {schools.map((school) => (
          <WordChip
            key={school.id}
            word={school.univ_name}
            onPress={() =>
              actions.handleChooseRecommend(
                { ...school, keyword: school.univ_name, search_type: 1, type: 1 },
                FROM_RECOMMENDATION,
                HotKeywordType.Recommended,
              )
            }
          />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * The card itself does not react to taps. Its avatar and its button both start a consultation,
 * under names of their own that also differ from those of the strip in the result list.
 */
function AdviserOffer({ adviser, actions }: { adviser: BoothAdviser; actions: ResultActions }) {
  // A missing name still leaves the avatar a spoken label, through the fallback in aria-label. The
  // tags take a line only when there is at least one.
  const { avatar, name, desc, tag } = adviser;
  return (
    <LinearGradient colors={['#E9F1FF', colors.white]} style={styles.card}>
      <Touchable aria-label={name ?? '顾问'} onPress={() => actions.consult('cardAvatar', adviser)}>
        <CacheImage source={{ uri: avatar }} style={styles.avatar} />
      </Touchable>
      <View style={styles.texts}>
        <View style={styles.names}>
          <Text style={styles.name}>{name}</Text>
          <Text numberOfLines={1} style={styles.desc}>
            {desc}
          </Text>
        </View>
        {tag && tag.length > 0 && <ChipLine texts={tag} />}
      </View>
      <Touchable onPress={() => actions.consult('cardButton', adviser)} style={styles.button}>
        <Text style={styles.word}>去添加</Text>
      </Touchable>
    </LinearGradient>
  );
}

/**
 * The picture scales with the screen: a WIDTH of 375 gives 150 by 127.5. The avatar's radius is
 * half its side, which makes it round, so change the two together. The description takes the space
 * left beside the name and is cut to one line.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 17, paddingBottom: 20 },
  picture: { alignSelf: 'center', width: 0.4 * WIDTH, height: 0.34 * WIDTH, marginTop: 70 },
  message: {
    marginTop: 14,
    fontSize: 13,
    lineHeight: 19,
    textAlign: 'center',
    color: colors.faint,
  },
  heading: {
    marginTop: 30,
    marginBottom: 12,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '600',
    color: colors.title,
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: radii.m,
    boxShadow: '0 2px 10px rgba(38,62,110,0.1)',
  },
  avatar: { width: 42, height: 42, borderRadius: 21 },
  texts: { flex: 1 },
  names: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { fontSize: 15, lineHeight: 21, fontWeight: '500', color: colors.title },
  desc: { flex: 1, fontSize: 12, lineHeight: 17, color: colors.faint },
  button: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: radii.pill,
    backgroundColor: colors.brand,
  },
  word: { fontSize: 13, lineHeight: 18, color: colors.white },
});
