import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { adaptW } from '#/core/device/layout';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { radii } from '#/ui/theme';

type Props = {
  texts: readonly string[];
  style?: StyleProp<ViewStyle>;
  /** Behind each text. */
  ground?: string;
};

const LINE = 24;
const CHIP = 18;

/** One line of small labels. Those without room on it don't show, and a tap on one is a tap on its card. */
export function ChipLine({ texts, style, ground = '#EEF6FF' }: Props) {
  const keys = uniqueKeys(texts);
  return (
    <PlainView style={[styles.line, style]}>
      {texts.map((text, place) => (
        <PlainText
          key={keys[place]}
          numberOfLines={1}
          style={[styles.chip, { backgroundColor: ground }]}
        >
          {text}
        </PlainText>
      ))}
    </PlainView>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 6,
    height: LINE,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  chip: {
    maxWidth: '100%',
    marginVertical: (LINE - CHIP) / 2,
    paddingHorizontal: 5,
    borderRadius: radii.s,
    overflow: 'hidden',
    fontSize: adaptW(11),
    lineHeight: CHIP,
    color: '#3F6EC4',
  },
});
