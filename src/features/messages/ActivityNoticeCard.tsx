/*
 * Shows an activity message as a picture with its text below, in a frame that carries its time. A
 * set `is_expire` changes several things together: the card turns pale, no longer takes taps,
 * loses its mark for new, and gets a round badge over the picture.
 */
import { StyleSheet, View } from 'react-native';
import { PD_20, WIDTH } from '#/core/device/layout';
import { isSet } from '#/core/values/isSet';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { NoticeFrame } from './NoticeFrame';
import type { NoticeRecord } from './NoticeRecord';
import { NoticeText } from './NoticeText';

/**
 * The picture spans the screen less `PD_20` on both sides, at 67 to 29. With a width of 375 and a
 * `PD_20` of 20 that makes 335 by 145.
 */
const PICTURE = { width: WIDTH - 2 * PD_20, height: ((WIDTH - 2 * PD_20) * 29) / 67 };
/**
 * Width and height of the round badge; half of it is the radius.
 */
const MARK = 73;

type Props = { news: NoticeRecord; onPress: () => void };

export function ActivityNoticeCard({ news, onPress }: Props) {
  const isOver = isSet(news.is_expire);
  return (
    <NoticeFrame time={news.time_notice}>
      <View>
        <Touchable
          disabled={isOver}
          onPress={() => onPress()}
          style={[styles.card, isOver && styles.over]}
        >
          <CacheImage key={news.msg_img} source={{ uri: news.msg_img }} style={PICTURE} />
          <NoticeText news={news} isNew={isSet(news.is_new) && !isOver} numberOfLines={2} />
        </Touchable>
        {/* Beside the card, which is too pale for its words. */}
        {isOver && (
          <View style={styles.mark}>
            <Text style={styles.markText}>活动结束</Text>
          </View>
        )}
      </View>
    </NoticeFrame>
  );
}

/**
 * The badge is centred on the picture, not on the whole card, so the length of the text doesn't
 * move it. For a picture of 335 by 145 it sits at top 36 and left 131.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 9, overflow: 'hidden', backgroundColor: colors.white },
  over: { opacity: 0.5 },
  mark: {
    position: 'absolute',
    top: (PICTURE.height - MARK) / 2,
    left: (PICTURE.width - MARK) / 2,
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
    pointerEvents: 'none',
  },
  markText: { fontSize: 13, lineHeight: 18, color: colors.white },
});
