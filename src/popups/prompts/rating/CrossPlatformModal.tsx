/*
 * Puts a question with a few buttons to the user and reduces every way of ending it to one
 * `RatingResult` for `onClose`. iPhones get the answer as the text that `systemChoice` resolves
 * to, Android from presses on the card. On both, the pressed button's own `onPress` runs first and
 * `onClose` follows. Nothing here remembers whether the question is open: the owner must lower
 * `isVisible` when `onClose` is called.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { IS_IOS } from '#/core/device/platform';
import { type ChoiceButton, systemChoice } from '#/core/toast/systemChoice';
import { X } from '#/ui/icons';
import { Layer } from '#/ui/layers/Layer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { RatingGround } from './RatingPictures';

/** What the server knows an answer by. */
export const RATING = { good: 1, feedback: 2, later: 3 } as const;
export type RatingResult = (typeof RATING)[keyof typeof RATING];

export type DialogButton = ChoiceButton & { onPress?: () => void };

type Props = {
  isVisible: boolean;
  /** After the button's own action, if one was pressed. */
  onClose: (result: RatingResult) => void;
  title: string;
  message?: string;
  buttons: DialogButton[];
  /** On Android, between the words and the buttons. */
  content?: ReactNode;
  /** The Android card has left the screen. */
  onHidden?: () => void;
};

/**
 * Goes by the exact label, so the texts here and those of the buttons passed in must change
 * together. Any other text, or null, counts as `later`: '下次再说' gives 3.
 */
const resultOf = (text: string | null): RatingResult => {
  if (text === '挺好！鼓励一下') return RATING.good;
  return text === '不好，提意见' ? RATING.feedback : RATING.later;
};

/** The system's own dialog on iPhones, a card of ours on Android. */
export const CrossPlatformModal = (props: Props) =>
  IS_IOS ? <SystemDialog {...props} /> : <Card {...props} />;

/**
 * `content` and `onHidden` have no effect here; they belong to the card.
 */
function SystemDialog({ isVisible, title, message, buttons, onClose }: Props) {
  // Being an effect event, it starts with the props of the latest render. Once the answer comes,
  // it goes to the buttons and `onClose` of the render that asked.
  const ask = useEffectEvent(async () => {
    const text = await systemChoice({ title, message, buttons });
    buttons.find((button) => button.text === text)?.onPress?.();
    onClose(resultOf(text));
  });
  // Depends on the flag alone: `buttons` may be a new array in each render, and that must not ask
  // a second time.
  useEffect(() => {
    if (isVisible) void ask();
  }, [isVisible]);
  return null;
}

/**
 * The back button and the cross both end it as `later`, without any button's action. In the title
 * only the first full-width question mark gets a line break after it.
 */
function Card({ isVisible, title, message, buttons, content, onClose, onHidden }: Props) {
  const close = () => onClose(RATING.later);
  return (
    <Layer isOpen={isVisible} motion="float" onBack={close} onHidden={onHidden}>
      <View style={styles.card}>
        <RatingGround />
        <Text style={styles.title}>{title.replace('？', '？\n')}</Text>
        {message ? <Text style={styles.message}>{message}</Text> : null}
        <View>{content}</View>
        <View style={styles.buttons}>
          {buttons.map(({ text, style = 'default', onPress }) => (
            <Touchable
              key={text}
              style={[styles.button, styles[style]]}
              onPress={() => {
                // The action may already close the question, as the feedback button of
                // `RatingModal` does, so `onClose` has to bear a second call.
                onPress?.();
                onClose(resultOf(text));
              }}
            >
              <Text style={[styles.label, style === 'cancel' && styles.cancelLabel]}>{text}</Text>
            </Touchable>
          ))}
        </View>
      </View>
      <Touchable aria-label="关闭" hitSlop={10} onPress={close} style={styles.close}>
        <X size={adaptW(18)} color={colors.white} />
      </Touchable>
    </Layer>
  );
}

/**
 * `default`, `cancel` and `destructive` are looked up by a button's `style`, so their names must
 * stay those of the button styles.
 */
const styles = createAdaptiveStyleSheet({
  card: {
    width: 282,
    height: 282,
    paddingTop: 26,
    paddingBottom: 20,
    paddingHorizontal: 24,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: {
    fontSize: 17,
    lineHeight: 26,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.title,
  },
  message: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: colors.text },
  buttons: { alignSelf: 'stretch', gap: 12 },
  button: {
    height: 44,
    borderRadius: 22,
    justifyContent: 'center',
    alignItems: 'center',
  },
  default: { backgroundColor: colors.brand },
  cancel: { borderWidth: 1, borderColor: colors.brand, backgroundColor: colors.fill },
  destructive: { backgroundColor: colors.danger },
  label: { fontSize: 15, lineHeight: 21, fontWeight: '500', color: colors.white },
  cancelLabel: { color: colors.brand },
  close: {
    width: 32,
    height: 32,
    marginTop: 20,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 16,
    justifyContent: 'center',
    alignItems: 'center',
  },
});
