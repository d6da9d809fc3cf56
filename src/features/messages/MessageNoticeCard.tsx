/*
 * Draws a notice as text in a frame with its time, and lets `msg_type` decide whether it can be
 * opened. When it can, the whole card is the button and the row at its foot is only a sign of
 * that. Otherwise the press is disabled, so `onPress` doesn't run.
 */
import { StyleSheet, View } from 'react-native';
import { isSet } from '#/core/values/isSet';
import { ChevronRight } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { NoticeFrame } from './NoticeFrame';
import type { NoticeRecord } from './NoticeRecord';
import { NoticeText } from './NoticeText';

type Props = { news: NoticeRecord; onPress: () => void };

/** A message with something to open shows its beginning, any other one all of it. */
export function MessageNoticeCard({ news, onPress }: Props) {
  // The conversion lets 2 and '2' both count. A missing type becomes NaN and is treated as having
  // no detail.
  const hasDetail = Number(news.msg_type) === 2;
  // The button role is left out when there's nothing to open, so that screen readers don't
  // announce one. The 100 is still a limit: text beyond 100 lines would be cut.
  return (
    <NoticeFrame time={news.time_notice}>
      <Touchable
        role={hasDetail ? 'button' : undefined}
        activeOpacity={0.2}
        disabled={!hasDetail}
        onPress={() => onPress()}
        style={styles.card}
      >
        <NoticeText news={news} isNew={isSet(news.is_new)} numberOfLines={hasDetail ? 2 : 100} />
        {hasDetail && (
          <View style={styles.detail}>
            <Text style={styles.link}>查看详情</Text>
            <ChevronRight size={12} color={colors.link} />
          </View>
        )}
      </Touchable>
    </NoticeFrame>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 9,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(38,62,110,0.08)',
  },
  detail: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginHorizontal: 14,
    paddingVertical: 11,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  link: { fontSize: 13, lineHeight: 18, color: colors.link },
});
