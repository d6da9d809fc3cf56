/*
 * Shows an update as an icon and a date above a body with a line down its left side. A language or
 * application requirement with an old value goes to `Change`, which sets old and new under each
 * other and clips them if they are tall. Every other update is plain text in a `FoldedText` of
 * three lines.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { ProjectUpdate } from '../records';
import { FoldedText, folded } from './FoldedText';

type Props = {
  item: ProjectUpdate;
  /** A changed requirement has been expanded. */
  onToggle?: () => void;
};

/**
 * By `field_id`, which is turned into a number before the lookup.
 */
const REQUIREMENTS: Record<number, string> = { 5: '语言要求', 9: '申请要求' };
/**
 * Runs from left to right behind the button, so the text beneath fades out before the word 展开.
 */
const FADE = ['#FFFFFF00', colors.white, colors.white] as const;
/**
 * Three lines of 24 make 72, the height of `clipped`. The 2 points more keep a text of just three
 * lines from being clipped.
 */
const TALLEST_WHOLE = 74;

/** One entry of a programme's history. Several under each other make a timeline. */
export function ProjectItem({ item, onToggle }: Props) {
  const requirement = item.old_value ? REQUIREMENTS[Number(item.field_id)] : undefined;
  return (
    <View>
      <View style={styles.head}>
        <SizedPicture source={item.icon} width={23} style={styles.icon} />
        <Text style={styles.date}>{item.check_time}</Text>
      </View>
      <View style={styles.body}>
        {requirement ? (
          <Change item={item} requirement={requirement} onToggle={onToggle} />
        ) : (
          <FoldedText lines={3}>{item.content_format ?? ''}</FoldedText>
        )}
      </View>
    </View>
  );
}

function Change({ item, requirement, onToggle }: Props & { requirement: string }) {
  // 0 until the first layout, so the whole text is drawn once before it can be clipped. The first
  // height other than 0 is kept and later layouts are ignored. A height of 96 is cut to 72 with a
  // button over it, while 72 stays whole.
  const [height, setHeight] = useState(0);
  const [isExpanded, setExpanded] = useState(false);
  const isClipped = height > TALLEST_WHOLE && !isExpanded;
  const expand = () => {
    setExpanded(true);
    // Waits for the next frame, so that the caller is not told before the expansion has had a
    // chance to render.
    if (onToggle) requestAnimationFrame(onToggle);
  };

  return (
    <View style={isClipped && styles.clipped}>
      <View
        onLayout={({ nativeEvent }) => setHeight((first) => first || nativeEvent.layout.height)}
      >
        <Text style={[folded.text, styles.heading]}>{item.content_asign}</Text>
        <Text style={folded.text}>
          <Text style={[styles.tag, styles.old]}>{`\u00A0原${requirement}\u00A0`}</Text>
          {` ${item.old_value}`}
        </Text>
        <Text style={folded.text}>
          <Text style={[styles.tag, styles.new]}>{'\u00A0更新为\u00A0'}</Text>
          {` ${item.new_value ?? ''}`}
        </Text>
      </View>
      {isClipped && (
        <Touchable onPress={expand} style={folded.button}>
          <LinearGradient colors={FADE} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }}>
            <Text style={[folded.text, styles.expand]}>展开</Text>
          </LinearGradient>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The margin of 11 puts the line of `body` under the middle of the icon, which is 23 wide.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { borderRadius: radii.s },
  date: { fontSize: 13, lineHeight: 18, color: colors.faint },
  body: {
    marginLeft: 11,
    paddingTop: 4,
    paddingBottom: 14,
    paddingLeft: 17,
    borderLeftWidth: 1,
    borderLeftColor: colors.line,
  },
  clipped: { height: 72, overflow: 'hidden' },
  heading: { fontWeight: '500', color: colors.title },
  tag: { borderRadius: 2, fontSize: 12 },
  old: { color: colors.faint, backgroundColor: '#F0F2F5' },
  new: { color: colors.brand, backgroundColor: colors.brandSoft },
  expand: { paddingLeft: 28, color: colors.link },
});
