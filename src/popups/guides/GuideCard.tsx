/*
 * Draws the card of the guide in one of two forms: a full picture with a button for 'major', or a
 * white card whose heading, text and button depend on the kind, the school and the test group. It
 * keeps no state; confirming and closing are left to the callbacks of its parent. Both forms
 * spring in and carry a round close button below the card.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import type { AbGroup } from '#/core/settings/abTest';
import { X } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { SpringIn } from '../SpringIn';
import { CapPicture, MajorCardPicture, PointingArrow, WhiteCardPicture } from './GuidePictures';
import type { GuideKind } from './getTypedGuideConfig';

type Props = {
  kind: GuideKind;
  /** Empty when the server knows none. */
  school: string;
  /**
   * Counts for the 'case' kind only.
   */
  textGroup: AbGroup;
  /**
   * Chooses the picture of the 'major' card, or the tint of the white card for 'case'.
   */
  pictureGroup: AbGroup;
  onConfirm: () => void;
  onClose: () => void;
};

/**
 * A text nested in another inherits its size and colour, so these two add only weight or
 * background.
 */
const Strong = ({ children }: { children: ReactNode }) => (
  <Text style={styles.strong}>{children}</Text>
);
const Marked = ({ children }: { children: ReactNode }) => (
  <Text style={styles.marked}>{children}</Text>
);

/**
 * The first match wins: 'case' in group b, 'case' otherwise, then a known school, then none. So
 * 'plan' with an empty school falls through to the last text, whichever the group.
 */
function textsOf({ kind, school, textGroup }: Props): { text: ReactNode; button: string } {
  if (kind === 'case' && textGroup === 'b') {
    return {
      text: (
        <>
          <Strong>{school}</Strong> 学长学姐们的录取去向、成绩、主要经历等，一目了然
        </>
      ),
      button: '沾沾Offer运',
    };
  }
  // Used twice: as the whole text for 'case' outside group b, and as the opening of the text for a
  // known school.
  const found = (
    <>
      发现你来自 <Strong>{school}</Strong> 快来瞧瞧学姐学长们的神仙offer吧！
    </>
  );
  if (kind === 'case') return { text: found, button: '让我看看' };
  if (school) {
    return {
      text: (
        <>
          {found} {'\n'}补充成绩即可获得你的<Marked>专属选校方案</Marked>～
        </>
      ),
      button: '好呀，去看看～',
    };
  }
  return {
    text: (
      <>
        只差最后一步啦~{'\n'}查看<Marked>丰富真实录取案例</Marked>，完善你的背景进行{'\n'}
        <Strong>专属择校推荐</Strong>吧！
      </>
    ),
    button: '开始选校',
  };
}

/**
 * The line breaks are part of the words, to keep each heading on two lines.
 */
const HEADINGS = {
  case: '神仙offer\n等你来看',
  school: '看看校友\n都去了哪',
  none: '定制你的\n选校方案',
};

/** One picture with a button for programmes; else a white card with a few words for this student. */
export function GuideCard(props: Props) {
  const { kind, school, pictureGroup, onConfirm, onClose } = props;
  if (kind === 'major') {
    return (
      <SpringIn style={styles.place}>
        <View style={styles.majorCard}>
          <MajorCardPicture group={pictureGroup} />
          <Touchable onPress={onConfirm} style={[styles.button, styles.majorButton]}>
            <Text style={styles.majorButtonText}>开始探索</Text>
          </Touchable>
        </View>
        <CloseButton onPress={onClose} style={styles.majorClose} />
      </SpringIn>
    );
  }

  // Only the white card gets here; 'major' has returned above and needs none of these texts.
  const { text, button } = textsOf(props);
  // The kind goes before the school: 'case' keeps its heading even if a school is known, and
  // 'plan' takes 'school' or 'none'.
  const heading = kind === 'case' ? 'case' : school ? 'school' : 'none';
  return (
    <SpringIn style={styles.place}>
      <View style={styles.whiteCard}>
        <WhiteCardPicture tint={kind === 'case' && pictureGroup === 'b' ? 'warm' : 'cool'} />
        <Text style={styles.heading}>{HEADINGS[heading]}</Text>
        <View style={styles.cap}>
          <CapPicture />
        </View>
        <Text style={styles.text}>{text}</Text>
        <View style={styles.arrow}>
          <PointingArrow />
        </View>
        <Touchable onPress={onConfirm} style={[styles.button, styles.whiteButton]}>
          <Text style={styles.whiteButtonText}>{button}</Text>
        </Touchable>
      </View>
      <CloseButton onPress={onClose} style={styles.whiteClose} />
    </SpringIn>
  );
}

/**
 * The slop of 12 on each side makes a circle of 24 answer to touches across about 48.
 */
const CloseButton = ({ onPress, style }: { onPress: () => void; style: object }) => (
  <Touchable aria-label="关闭" hitSlop={12} onPress={onPress} style={[styles.close, style]}>
    <X size={adaptW(20)} color="#0E2543" />
  </Touchable>
);

/**
 * Sizes are design units, and most parts of the cards are placed absolutely, so moving one does
 * not push the others. In the white card the arrow ends at 121 + 124 = 245, beside the button,
 * whose top is at 312 - 24 - 48 = 240. Cap and arrow reach over the edge of the card and let
 * touches through. The close buttons hang below: -46 with a height of 24 leaves a gap of 22 under
 * the white card, and -50 leaves 26 under the other.
 */
const styles = createAdaptiveStyleSheet({
  place: { alignItems: 'center' },
  majorCard: { width: 271, height: 334.25 },
  whiteCard: { width: 255, height: 312, borderRadius: 24, backgroundColor: colors.white },
  heading: {
    position: 'absolute',
    left: 22,
    top: 52,
    fontSize: 24,
    lineHeight: 34,
    fontWeight: '600',
    color: '#0E2543',
  },
  cap: { position: 'absolute', right: -40, top: -52, pointerEvents: 'none' },
  arrow: { position: 'absolute', left: -12, top: 121, pointerEvents: 'none' },
  text: {
    position: 'absolute',
    left: 22,
    right: 18,
    top: 166,
    fontSize: 11,
    lineHeight: 18,
    color: '#0E2543',
  },
  strong: { fontWeight: '600' },
  marked: { backgroundColor: '#60FFEE' },
  button: { position: 'absolute', height: 48, justifyContent: 'center', alignItems: 'center' },
  majorButton: {
    left: 22,
    right: 22,
    bottom: 36,
    borderRadius: 24,
    backgroundColor: '#2F2FF8',
  },
  majorButtonText: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.white },
  whiteButton: {
    left: 16,
    right: 16,
    bottom: 24,
    borderRadius: 24,
    backgroundColor: colors.deepBlue,
  },
  whiteButtonText: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.white },
  close: {
    position: 'absolute',
    width: 24,
    height: 24,
    borderRadius: 12,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.white,
  },
  majorClose: { bottom: -50 },
  whiteClose: { bottom: -46 },
});
