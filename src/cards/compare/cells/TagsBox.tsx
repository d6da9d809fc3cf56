/*
 * Draws short labels as coloured boxes, singly or as a list that can be unfolded. `TagsBox` keeps
 * the folded state itself, so each list opens on its own and starts folded again when it is
 * mounted anew. It passes its colours on to `TagBox`, where a colour left undefined falls back to
 * white on orange.
 */
import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { ChevronDown, ChevronUp } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Colors = { color?: string; backgroundColor?: string };

const FOLDED = 4;
const QUIET = '#AAACB0';

/**
 * `style` comes last, so a caller can override the box's own size, as `RankCell` does with a width
 * of 105.
 */
export const TagBox = ({
  text,
  color = colors.white,
  backgroundColor = '#FF7F40',
  style,
}: Colors & { text: string; style?: ViewStyle }) => (
  <View style={[styles.box, { backgroundColor }, style]}>
    <Text numberOfLines={1} style={[styles.tag, { color }]}>
      {text}
    </Text>
  </View>
);

/** Tags, folded to four. The cell around them arranges them. */
export function TagsBox({ tags, ...tagColors }: Colors & { tags: readonly string[] }) {
  const [isExpanded, setExpanded] = useState(false);
  const Arrow = isExpanded ? ChevronUp : ChevronDown;
  // Four tags show without a toggle; five show four and the toggle. The text of a tag is its key,
  // so the tags of one list must differ.
  return (
    <>
      {(isExpanded ? tags : tags.slice(0, FOLDED)).map((tag) => (
        <TagBox key={tag} text={tag} {...tagColors} />
      ))}
      {tags.length > FOLDED && (
        <Touchable hitSlop={8} onPress={() => setExpanded(!isExpanded)} style={styles.toggle}>
          <Text style={styles.toggleText}>{isExpanded ? '收起' : '展开'}</Text>
          <Arrow size={10} strokeWidth={3} color={QUIET} />
        </Touchable>
      )}
    </>
  );
}

const styles = createAdaptiveStyleSheet({
  // A picture's columns don't grow with the phone.
  box: {
    width: 100,
    maxWidth: '100%',
    height: 20,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 2,
  },
  tag: { fontSize: 11, lineHeight: 16 },
  toggle: {
    width: 100,
    maxWidth: '100%',
    height: 20,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 2,
  },
  toggleText: { fontSize: 12, lineHeight: 17, color: QUIET },
});
