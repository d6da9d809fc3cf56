/*
 * Lists the offers of an update and lets the reader unfold the rest. The first ones come in the
 * card's content; the others are fetched at the first unfolding and kept in `further`, so that
 * folding and unfolding again needs no new request. Pressing a row opens its case and reports the
 * press to analytics.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OfferSummary } from '#/account/types';
import { ClickTypes } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { CARD_INSIDE } from '#/cards/news/cardFrame';
import { toast } from '#/core/toast/toast';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { ChevronDown, ChevronUp, CircleChevronRight, FileBadge, PartyPopper } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { CardLabel } from './CardLabel';
import type { CardProps } from './CardProps';
import { cardStyles, RISE } from './cardStyles';

/** So many come with the update. */
const FIRST = 3;

/**
 * Both the content and the answer pass through here, so null or anything else that isn't an array
 * counts as no offers.
 */
const offersIn = (data: unknown): OfferSummary[] => (Array.isArray(data) ? data : []);

export function OfferChange({ info, postAnalyticsData }: CardProps<OfferSummary[]>) {
  // The full count, not the number of rows at hand. With 3 there is nothing to unfold and no
  // button; with 8 the button offers all 8.
  const num = info.num ?? 0;
  const [isFolded, setFolded] = useState(true);
  const [further, setFurther] = useState<OfferSummary[]>([]);
  // A ref changes at once, without waiting for a render, so a second press during the request is
  // already turned away.
  const isAsking = useRef(false);

  const unfold = async () => {
    if (isAsking.current) return;
    // Offers fetched earlier are shown again without asking. An empty answer leaves the list
    // empty, so the next unfolding asks once more.
    if (further.length === 0) {
      isAsking.current = true;
      // Starts at index 3, counting on the update having brought the offers before it.
      const answer = await api.getMoreRestNews({ start_index: FIRST, id: info.id });
      isAsking.current = false;
      // On a refusal the card stays folded and `further` stays empty, so another press tries
      // again.
      if (answer.code !== 0) return toast.error(answer.message);
      setFurther(offersIn(answer.data));
    }
    // Comes after the answer, so the button keeps its folded wording while the request runs.
    setFolded(false);
  };
  // Two ids are at work: the offer's own leads to the case, while analytics gets that of the whole
  // update.
  const open = ({ id_news }: OfferSummary) => {
    newRouteTo(addressTo('case', { id: id_news }));
    postAnalyticsData({
      button_id: ClickTypes.FollowDetail,
      related_id: info.id,
      module_name: '消息类型：案例卡片',
    });
  };

  const Arrow = isFolded ? ChevronDown : ChevronUp;
  return (
    <View style={cardStyles.body}>
      <CardLabel icon={FileBadge} endIcon={PartyPopper} color={RISE}>
        Orvane学员昨日收获<Text style={styles.count}>{num}</Text>枚Offer
      </CardLabel>
      {[...offersIn(info.content), ...(isFolded ? [] : further)].map((offer) => (
        <OfferRow key={offer.id_news} offer={offer} onPress={() => open(offer)} />
      ))}
      {num > FIRST && (
        <Touchable onPress={isFolded ? unfold : () => setFolded(true)} style={styles.fold}>
          <Text style={styles.foldText}>{isFolded ? `展开全部${num}个offer` : '收起'}</Text>
          <Arrow size={14} color={colors.brand} />
        </Touchable>
      )}
    </View>
  );
}

function OfferRow({ offer, onPress }: { offer: OfferSummary; onPress: () => void }) {
  // The row of marks is left out when it has neither grade nor language result. An empty one would
  // still take up a gap of 10 in the column.
  const { cname_news, cuniv_news, gpa, lang_text, exp } = offer;
  return (
    <Touchable activeOpacity={0.7} onPress={onPress} style={styles.offer}>
      <View style={styles.head}>
        <Text style={cardStyles.figure}>{cname_news}</Text>
        <Text numberOfLines={1} style={styles.home}>
          {cuniv_news}
        </Text>
        <CircleChevronRight size={18} strokeWidth={1.5} color={RISE} />
      </View>
      {(isSet(gpa) || Boolean(lang_text)) && (
        <View style={styles.marks}>
          <Fact name="GPA成绩" value={gpa} />
          <Fact name="语言成绩" value={lang_text} />
        </View>
      )}
      <Fact name="主要经历" value={exp} />
    </Touchable>
  );
}

/**
 * An unset value draws nothing, its name included, so callers can pass optional fields as they
 * are.
 */
const Fact = ({ name, value }: { name: string; value?: string | number | null }) =>
  isSet(value) && (
    <Text numberOfLines={1} style={styles.fact}>
      <Text style={styles.name}>{name}</Text> {value}
    </Text>
  );

const styles = StyleSheet.create({
  count: { fontWeight: '700' },
  offer: {
    justifyContent: 'center',
    gap: 10,
    height: 0.4 * CARD_INSIDE,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#FFE9D6',
    borderRadius: radii.m,
    backgroundImage: 'linear-gradient(135deg, #FFEFDF, #FFFCF8 70%)',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  home: { flex: 1, fontSize: 13, lineHeight: 18, color: colors.text },
  marks: { flexDirection: 'row', gap: 20 },
  fact: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: colors.title },
  name: { color: '#A9835F' },
  fold: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 2,
    height: 28,
  },
  foldText: { fontSize: 13, color: colors.brand },
});
