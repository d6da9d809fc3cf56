/*
 * Shows a confirmation card whose wording depends on `kind`. The caller opens the layer with a
 * question that carries the callbacks; either button closes the layer and then runs its own
 * callback, if the question has one. The picture fills the card, and the texts and buttons are
 * placed over it at fixed heights, so the card, the picture and these offsets have to change
 * together.
 */
import { StyleSheet, View } from 'react-native';
import { adaptW } from '#/core/device/layout';
import { Layer } from '../layers/Layer';
import type { LayerControl } from '../layers/useLayer';
import { useModalLock } from '../layers/useModalLock';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { FollowAlertPicture } from './FollowAlertPicture';

/** `onConfirm` gives the item up, `onCancel` keeps it. */
export type FollowQuestion = { onConfirm?: () => void; onCancel?: () => void };

type Kind = 'follow' | 'collect' | 'univFollow';

type Props = {
  /** `const ask = useLayer<FollowQuestion>()`, `ask.open({ onConfirm })`. */
  layer: LayerControl & { value: FollowQuestion | undefined };
  kind?: Kind;
  /**
   * An empty string counts as absent, here and in `cancelText`: the text of the `kind` is shown
   * then.
   */
  keepText?: string;
  cancelText?: string;
  /** How many followed programmes go with the school, as far as that is known. */
  univCount?: number | null;
};

/**
 * The `Record` makes the compiler demand each of these texts for each `Kind`, so a new kind can't
 * be added half done.
 */
type Texts = Record<'title' | 'before' | 'highlight' | 'after' | 'keep' | 'remove', string>;

/**
 * `before`, `highlight` and `after` form one sentence, with a line break ahead of `after`. For
 * `univFollow` the count stands in for the empty `highlight`: 3 gives "移除学校将同时移除其下3", then
 * "个专业，确认移除？". A count of 0 is shown as well; with null both the number and "个" are left out and
 * the sentence still reads.
 */
const TEXTS: Record<Kind, Texts> = {
  follow: {
    title: '确定移出选校清单?',
    before: '移出后',
    highlight: '新增录取案例、政策变化等',
    after: '重要动态将不再收到推送哦',
    keep: '继续关注',
    remove: '狠心移出',
  },
  collect: {
    title: '确定取消收藏?',
    before: '取消后将无法在',
    highlight: '收藏列表',
    after: '快速查看该内容哦',
    keep: '继续收藏',
    remove: '狠心取消',
  },
  univFollow: {
    title: '移出选校清单?',
    before: '移除学校将同时移除其下',
    highlight: '',
    after: '专业，确认移除？',
    keep: '取消',
    remove: '确认移出',
  },
};

/** Asks before a student gives up what they follow or have collected. Only its two buttons end it. */
export function FollowAlert({ layer, kind = 'follow', keepText, cancelText, univCount }: Props) {
  const { isOpen, value: question, close } = layer;
  useModalLock('follow-alert', isOpen);

  const texts = TEXTS[kind];
  // Closes first, so that a callback which opens this layer again isn't undone by the close. `act`
  // was already taken from the question when the button was pressed, so closing can't lose it.
  const choose = (act?: () => void) => {
    close();
    act?.();
  };

  // `onBack` is given but does nothing, and no `onBackdrop` is passed: neither way out may count
  // as an answer.
  return (
    <Layer isOpen={isOpen} onBack={() => {}}>
      <View style={styles.card}>
        <View style={StyleSheet.absoluteFill}>
          <FollowAlertPicture width={CARD_WIDTH} />
        </View>
        <View style={styles.texts}>
          <Text style={styles.title}>{texts.title}</Text>
          <Text style={styles.text}>
            {texts.before}
            <Text style={styles.highlight}>
              {kind === 'univFollow' ? univCount : texts.highlight}
            </Text>
            {`\n${kind === 'univFollow' && univCount != null ? '个' : ''}${texts.after}`}
          </Text>
        </View>
        <Touchable onPress={() => choose(question?.onCancel)} style={styles.keep}>
          <Text style={styles.keepText}>{keepText || texts.keep}</Text>
        </Touchable>
        <Touchable onPress={() => choose(question?.onConfirm)} style={styles.remove}>
          <Text style={styles.removeText}>{cancelText || texts.remove}</Text>
        </Touchable>
      </View>
    </Layer>
  );
}

/**
 * Stands below the component but is read only when that renders, after the module has run. The
 * card and the picture share it, which keeps their edges together.
 */
const CARD_WIDTH = adaptW(279);

/**
 * The offsets fill the card exactly: `keep` ends at 218 + 42 = 260, where `remove` begins, and
 * that ends at 260 + 44 = 304, the card's height. The texts can't push the buttons down. Unscaled,
 * a title of 26, a gap of 8 and two lines of 21 end at 124 + 76 = 200; a third line would reach
 * 221 and run into `keep`.
 */
const styles = StyleSheet.create({
  card: { width: CARD_WIDTH, height: adaptW(304), alignItems: 'center' },
  texts: { position: 'absolute', top: adaptW(124), width: '100%', alignItems: 'center' },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '600', color: colors.title },
  text: { marginTop: 8, fontSize: 14, lineHeight: 21, color: colors.text, textAlign: 'center' },
  highlight: { fontWeight: '600', color: colors.brand },
  keep: {
    position: 'absolute',
    top: adaptW(218),
    width: adaptW(223),
    height: adaptW(42),
    borderRadius: radii.pill,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.brand,
  },
  keepText: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.white },
  remove: {
    position: 'absolute',
    top: adaptW(260),
    height: adaptW(44),
    paddingHorizontal: 24,
    justifyContent: 'center',
  },
  removeText: { fontSize: 14, lineHeight: 20, color: colors.faint },
});
