/*
 * Draws one feed row as a framed card: title, then a body chosen by the kind of article, then the
 * day and the number of readers. The card holds no state; being pressed and being folded are the
 * parent's business, which passes `isPressed` in and gets the place of the fold icon back through
 * `changeShadow`.
 */
import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import type { FeedArticle } from '#/api/records/home';
import { adaptW, BaseStyle } from '#/core/device/layout';
import { ChevronDown, Eye } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { beijingDay } from '../articles/beijingDay';
import { texts } from '../texts';
import { CARD_GAP, cardFrame } from './cardFrame';
import { MultipleImageCard } from './MultipleImageCard';
import { SingleImageCard } from './SingleImageCard';
import { VideoCard } from './VideoCard';

type Props = {
  data: FeedArticle;
  /** The place in the feed: the first card has nothing above it. */
  index?: number;
  /**
   * Lays a grey veil over the finished card; it lets touches through to what lies below.
   */
  isPressed?: boolean;
  /** Gives it an icon to fold it, and hears where on the screen that was pressed. */
  changeShadow?: (pageY: number, articleId?: Id) => void;
};

/**
 * Rows of this type show their day without the eye and the reading count.
 */
const CASE = 3;

/**
 * Numbers may come as text, so they are converted before comparing: '1' and 1 choose the same
 * body. A missing `article_kind` becomes NaN and leads to the video, a missing `cover_type` to the
 * row of several pictures.
 */
function Body({ info }: { info: FeedArticle }) {
  if (Number(info.article_kind) !== 1) return <VideoCard info={info} />;
  return Number(info.cover_type) === 1 ? (
    <SingleImageCard info={info} />
  ) : (
    <MultipleImageCard info={info} />
  );
}

/** An article or video in a feed. Whoever draws it makes it a button. */
export function CommonCard({ data, index = 0, isPressed = false, changeShadow }: Props) {
  // Marks the row of title and icon, so the height that is reported is the top of that row and not
  // of the card.
  const head = useRef<ComponentRef<typeof View>>(null);
  // The position is measured at the tap, because scrolling moves the card. `measure` answers
  // through a callback, so `changeShadow` runs after `fold` has returned; an id of null is passed
  // on as undefined.
  const fold = () =>
    head.current?.measure((_x, _y, _width, _height, _pageX, pageY) =>
      changeShadow?.(pageY, data.id ?? undefined),
    );
  return (
    <PlainView style={[cardFrame, index > 0 && styles.apart]}>
      <View ref={head} style={styles.head}>
        <PlainText numberOfLines={2} style={[BaseStyle.f16, BaseStyle.w5, styles.title]}>
          {data.title}
        </PlainText>
        {changeShadow && (
          <Touchable aria-label="收起" hitSlop={8} onPress={fold}>
            <ChevronDown size={16} color={colors.faint} />
          </Touchable>
        )}
      </View>
      <Body info={data} />
      <PlainView style={styles.foot}>
        <PlainText style={[texts.note, styles.day]}>{beijingDay(data.time ?? '')}</PlainText>
        {Number(data.type) !== CASE && (
          <>
            <Eye size={17} color={colors.faint} />
            <PlainText style={[texts.note, styles.count]}>{data.reading}</PlainText>
          </>
        )}
      </PlainView>
      {isPressed && <PlainView style={styles.veil} />}
    </PlainView>
  );
}

const styles = StyleSheet.create({
  apart: { marginTop: CARD_GAP },
  head: { flexDirection: 'row', gap: 8, marginBottom: 8 },
  title: { flex: 1, color: colors.title },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 3, marginTop: adaptW(4) },
  day: { flex: 1 },
  count: { fontVariant: ['tabular-nums'] },
  veil: {
    ...StyleSheet.absoluteFill,
    borderRadius: cardFrame.borderRadius,
    backgroundColor: '#BFBFBF4D',
    pointerEvents: 'none',
  },
});
