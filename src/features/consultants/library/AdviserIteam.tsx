/*
 * Draws one consultant of the library and offers three ways on: the card leads to the consultant's
 * page, the message icon opens the contact modal, and the strip leads to the latest article. Each
 * handler records its click before it acts. The modal isn't the card's own: it is reached through
 * a ref that the list hands to its cards, so the memo holds while the row, t and that ref stay the
 * same.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { ClickTypes, PageNames } from '#/api/analytics';
import { TouchableCard } from '#/cards/TouchableCard';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { numberFormat } from '#/core/text/numberFormat';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { CallModalHandle } from '#/ui/contact/CallModal';
import { footerRecord } from '#/ui/detail/footerRecord';
import { MessageSquareText } from '#/ui/icons';
import { PlainText as Text } from '#/ui/lists/PlainText';
import { PlainView as View } from '#/ui/lists/PlainView';
import { Portrait } from '#/ui/pictures/Portrait';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import { CHANNEL_CODE } from '../channelCode';
import type { AdviserRow } from './AdviserRow';

/**
 * `t` is passed on unchanged in the addresses of the consultant's page and the article; the
 * contact modal gets a fixed '1002' instead.
 */
type Props = {
  adviser: AdviserRow;
  t: string;
  /** The screen's, so that only the last of two taps acts. */
  contact: { current: CallModalHandle | null };
};

/**
 * Made once for the module, as it depends on the page alone and not on a card.
 */
const record = footerRecord({ pageId: PageNames.AdviserList });

/** A consultant's card in the library. */
export const AdviserIteam = memo(function AdviserIteam({ adviser, t, contact }: Props) {
  const { id, name, level_text, position_text, article } = adviser;
  // Rows outside the booth have no such ids. The empty string stands in for null, undefined and 0
  // alike, so the address and the modal get a value in that place either way.
  const booth_record_id = adviser.booth_record_id || '';
  const exclusive_id = adviser.exclusive_id || '';
  // Missing parts count as empty text: '首席' and '文书导师' give '首席文书导师', a lone level gives '首席', and
  // with neither the result is '', for which no badge is drawn.
  const rank = `${level_text ?? ''}${position_text ?? ''}`;

  const open = () => {
    record(ClickTypes.Adviser, { related_id: id });
    newRouteTo(addressTo('adviser', { id, t, booth_record_id, exclusive_id }));
  };
  // The row names its fields level_text and position_text, but the modal is given them as level
  // and position, beside the rest of the row. The id goes in twice, first as the one to contact
  // and again after 'adviser_list'. `as const` makes the booth ids a tuple; a plain array couldn't
  // be spread into fixed parameters. While the ref is empty the click is recorded and nothing
  // opens.
  const consult = () => {
    record(ClickTypes.GotoClue, { related_id: id });
    const known = { ...adviser, level: level_text, position: position_text };
    const booth = [booth_record_id, exclusive_id] as const;
    void contact.current?.show(id, '1002', CHANNEL_CODE, ...booth, 'adviser_list', id, known);
  };
  // The strip is drawn only for an article with an id, so an empty record never gets here. `??
  // undefined` is for the types, as the id may be null by its declaration.
  const read = () => {
    record(ClickTypes.ArticleDetail, { related_id: article?.id ?? undefined });
    newRouteTo(addressTo('article', { id: article?.id, t }));
  };

  // Tags serve as their own keys, so repeats are removed first: ['a', '', 'a'] gives the single
  // chip 'a'. The length is wrapped in Boolean because a bare 0 would be rendered, and React
  // Native doesn't allow text outside a Text.
  return (
    <TouchableCard onPress={open} style={styles.card}>
      <View style={styles.person}>
        <Portrait uri={adviser.ava} size={adaptW(72)} />
        <View style={styles.texts}>
          <View style={styles.titleRow}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            {rank !== '' && <Text style={styles.rank}>{rank}</Text>}
          </View>
          {Boolean(adviser.tag?.length) && (
            <View style={styles.chips}>
              {[...new Set(adviser.tag?.filter(Boolean))].map((tag) => (
                <Text key={tag} numberOfLines={1} style={styles.chip}>
                  {tag}
                </Text>
              ))}
            </View>
          )}
          <View style={styles.figures}>
            <Text style={styles.word}>
              入司年限 <Text style={styles.figure}>{adviser.work_year ?? 0}</Text> 年
            </Text>
            <Text numberOfLines={1} style={[styles.word, styles.cases]}>
              案例总数 <Text style={styles.figure}>{numberFormat(adviser.news_count)}</Text> 个
            </Text>
          </View>
        </View>
      </View>
      <Touchable aria-label={`咨询${name ?? ''}`} onPress={consult} style={styles.consult}>
        <MessageSquareText size={adaptW(18)} color={colors.brand} />
      </Touchable>
      {isSet(article?.id) && (
        <Touchable onPress={read} style={styles.strip}>
          <Text style={styles.stripName}>观点文章</Text>
          <View style={[styles.divider, { width: StyleSheet.hairlineWidth }]} />
          <Text numberOfLines={1} style={styles.article}>
            {article?.title}
          </Text>
        </Touchable>
      )}
    </TouchableCard>
  );
});

/**
 * The icon's button is laid over the corner, outside the row's flow. With 18 for the icon and 13
 * of padding on both sides it is 44 wide, and the icon starts 31 from the card's right edge. The
 * title row ends 12 + 26 = 38 from that edge, so 7 remain between them; change these numbers
 * together. In that row the name shrinks and the rank doesn't, so a long name is cut and the rank
 * stays whole.
 */
const styles = createAdaptiveStyleSheet({
  card: { marginTop: 12, padding: 12, borderRadius: radii.m, backgroundColor: colors.white },
  person: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, marginLeft: 12, gap: 7 },
  titleRow: { flexDirection: 'row', alignItems: 'center', paddingRight: 26, gap: 6 },
  name: { flexShrink: 1, fontSize: 17, lineHeight: 24, fontWeight: '600', color: colors.title },
  rank: {
    flexShrink: 0,
    paddingHorizontal: 6,
    borderRadius: radii.s,
    fontSize: 11,
    lineHeight: 18,
    color: '#9A6415',
    backgroundColor: '#FFF1D6',
  },
  consult: { position: 'absolute', top: 2, right: 0, padding: 13 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    paddingHorizontal: 6,
    borderRadius: radii.s,
    fontSize: 11,
    lineHeight: 18,
    color: colors.brand,
    backgroundColor: colors.brandSoft,
  },
  figures: { flexDirection: 'row', alignItems: 'baseline' },
  word: { fontSize: 11, lineHeight: 20, color: colors.faint },
  cases: { flexShrink: 1, marginLeft: 40 },
  figure: { fontSize: 15, fontWeight: '500', color: colors.title },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 32,
    marginTop: 12,
    paddingHorizontal: 10,
    borderRadius: radii.s,
    backgroundColor: colors.page,
  },
  stripName: { fontSize: 12, fontWeight: '700', fontStyle: 'italic', color: colors.brand },
  divider: { height: 12, marginHorizontal: 8, backgroundColor: '#C3C9D3' },
  article: { flex: 1, fontSize: 12, color: colors.text },
});
