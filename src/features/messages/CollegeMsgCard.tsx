/*
 * Shows a college message: its title, a mark while it is unread, and for the kinds in `LAYOUTS`
 * also groups of text lines and links. `cate_id` picks the text size and spacing, and with them
 * whether groups are drawn at all. Only the link rows take taps, and they hand their link to the
 * caller.
 */
import { StyleSheet, View } from 'react-native';
import { isSet } from '#/core/values/isSet';
import { ChevronRight } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { NewMark } from './NewMark';
import { NoticeFrame } from './NoticeFrame';
import type { CollegeMsg } from './records';

/**
 * `gap` is used twice, between the blocks of the card and as padding above each group's text. A
 * group's top line therefore has the same space on both sides, here 12 and 12.
 */
const ROOMY = { fontSize: 14, lineHeight: 20, gap: 12 };
const PLAIN = { fontSize: 14, lineHeight: 20, gap: 8 };
const DENSE = { fontSize: 13, lineHeight: 19, gap: 8 };

/** By the kind of news. Of other kinds only the title shows. */
const LAYOUTS = new Map([
  [1424, ROOMY],
  [1429, ROOMY],
  [1420, PLAIN],
  [1413, DENSE],
  [1427, DENSE],
]);

type Props = { news: CollegeMsg; onPress: (link: string) => void };

export function CollegeMsgCard({ news, onPress }: Props) {
  // The map's keys are numbers, and `Map` doesn't convert on lookup, so a `cate_id` of '1413' has
  // to become 1413 to find `DENSE`.
  const layout = LAYOUTS.get(Number(news.cate_id));
  // `gap` is split off because it belongs to the containers; what remains in `size` is the font
  // size and line height for the texts.
  const { gap, ...size } = layout ?? PLAIN;
  // The list is empty for a kind outside the map, even if the message has `items`, and also for a
  // known kind without them.
  const groups = (layout && news.items) ?? [];

  // A child without a link still gets a row and passes an empty string, so the caller has to
  // handle that case. `title` and `child` may each be missing from a group.
  return (
    <NoticeFrame time={news.create_time}>
      <View style={[styles.card, { gap }]}>
        <View style={styles.row}>
          <Text numberOfLines={1} style={styles.title}>
            {news.title}
          </Text>
          {!isSet(news.is_read) && <NewMark />}
        </View>
        {groups.map(({ title, child }, group) => (
          // biome-ignore-start lint/suspicious/noArrayIndexKey: a message never changes its lines
          <View key={group} style={[styles.group, { paddingTop: gap }]}>
            {title?.map((line, index) => (
              <Text key={index} style={[styles.heading, size]}>
                {line}
              </Text>
            ))}
            {child?.map(({ title: name, link }, index) => (
              <Touchable
                key={index}
                onPress={() => onPress(link ?? '')}
                style={[styles.row, styles.linkRow]}
              >
                <Text style={[styles.link, size]}>{name}</Text>
                <ChevronRight size={14} color={colors.link} />
              </Touchable>
            ))}
          </View>
          // biome-ignore-end lint/suspicious/noArrayIndexKey: see above
        ))}
      </View>
    </NoticeFrame>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderRadius: 9,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(38,62,110,0.08)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.title },
  group: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  heading: { paddingBottom: 2, color: colors.text },
  linkRow: { paddingVertical: 7 },
  link: { flex: 1, color: colors.link },
});
