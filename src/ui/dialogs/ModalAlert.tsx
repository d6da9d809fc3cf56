/*
 * Asks a question in a layer and passes the answer to the callbacks the caller opened it with.
 * Both buttons, the back key and, if allowed, the backdrop go through `choose`, which closes the
 * layer and either runs the callback at once or keeps it in a ref until the layer reports that it
 * is hidden.
 */
import { useLayoutEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { WIDTH } from '#/core/device/layout';
import { Layer } from '../layers/Layer';
import type { LayerControl } from '../layers/useLayer';
import { useModalLock } from '../layers/useModalLock';
import { CacheImage } from '../pictures/CacheImage';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';

/** What each answer does. The screen learns the answer in no other way. */
export type Question = { onConfirm: () => void; onCancel?: () => void };

type Props = {
  /** `const ask = useLayer<Question>()`, `ask.open({ onConfirm })`. */
  layer: LayerControl & { value: Question | undefined };
  content?: string;
  /**
   * Without a title the message starts 25 below the card's top; with one it follows 10 below the
   * title.
   */
  title?: string;
  ok?: string;
  cancel?: string;
  /**
   * Removes only the button: the back key still cancels, and so does the backdrop while
   * `maskClosable` is set.
   */
  showCancelBtn?: boolean;
  /** A tap beside the card cancels. The back key always does. */
  maskClosable?: boolean;
  /** The answer takes effect once the dialog has gone, for instance because it opens the next one. */
  hideCallBack?: boolean;
  textStyle?: StyleProp<TextStyle>;
  viewStyle?: StyleProp<ViewStyle>;
};

/** Asks before something is done. `close()` answers nothing. */
export function ModalAlert({
  layer,
  content,
  title,
  ok = '确定',
  cancel = '取消',
  showCancelBtn = true,
  maskClosable = true,
  hideCallBack = false,
  textStyle,
  viewStyle,
}: Props) {
  const { isOpen, value: question, close } = layer;
  useModalLock('modal-alert', isOpen);

  // Carries the chosen callback from the press to `onHidden`. It stays undefined without
  // `hideCallBack`, so `onHidden` then runs nothing and no answer takes effect twice.
  const answer = useRef<(() => void) | undefined>(undefined);
  // The ref isn't emptied after `onHidden`, so it has to be here. Otherwise the last answer would
  // run again when a later question ends by a bare `close()`.
  useLayoutEffect(() => {
    // Opened anew on its way out, it asks again.
    if (isOpen) answer.current = undefined;
  }, [isOpen]);

  // The order matters: with the close done first, a callback that opens this same dialog again
  // keeps it open. `act` may be undefined, as for a question without `onCancel`; the dialog then
  // just closes.
  const choose = (act: (() => void) | undefined) => {
    close();
    if (hideCallBack) answer.current = act;
    else act?.();
  };
  // Shared by the cancel button, the backdrop and the back key, so that they can't come to differ.
  const onCancel = () => choose(question?.onCancel);

  // Without `maskClosable` the layer gets no backdrop handler at all, while `onBack` is passed in
  // either case.
  return (
    <Layer
      isOpen={isOpen}
      onBackdrop={maskClosable ? onCancel : undefined}
      onBack={onCancel}
      onHidden={() => answer.current?.()}
    >
      <View style={[styles.card, viewStyle]}>
        <CacheImage
          source={{ uri: contentUrl('assets/message_box_bg.png') }}
          style={StyleSheet.absoluteFill}
        />
        {title && <Text style={styles.title}>{title}</Text>}
        <View style={[styles.message, { marginTop: title ? 10 : 25 }]}>
          <View style={styles.badge}>
            <Text style={styles.mark}>!</Text>
          </View>
          <Text style={[styles.text, textStyle]}>{content}</Text>
        </View>
        <View style={styles.buttons}>
          {showCancelBtn && (
            <Touchable onPress={onCancel} style={[styles.button, styles.cancel]}>
              <Text style={styles.cancelText}>{cancel}</Text>
            </Touchable>
          )}
          <Touchable onPress={() => choose(question?.onConfirm)} style={[styles.button, styles.ok]}>
            <Text style={styles.okText}>{ok}</Text>
          </Touchable>
        </View>
      </View>
    </Layer>
  );
}

/**
 * The card has no height of its own and grows with the message; `overflow` cuts the background
 * picture to the round corners. The badge's top margin centres it on the first line: (26 - 18) / 2
 * = 4, so it depends on the line height of `text`. The buttons share the row equally, and a single
 * one fills it.
 */
const styles = StyleSheet.create({
  card: {
    width: WIDTH * 0.8,
    paddingHorizontal: 20,
    paddingBottom: 20,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  title: {
    marginTop: 20,
    fontSize: 18,
    lineHeight: 25,
    fontWeight: '500',
    color: colors.title,
    textAlign: 'center',
  },
  message: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  badge: {
    width: 18,
    height: 18,
    marginTop: 4,
    borderRadius: 9,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.warning,
  },
  mark: { fontSize: 13, lineHeight: 18, fontWeight: '700', color: colors.white },
  text: { flexShrink: 1, fontSize: 18, lineHeight: 26, color: '#050505', textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
  button: {
    flex: 1,
    height: 44,
    borderRadius: 5,
    justifyContent: 'center',
    alignItems: 'center',
  },
  cancel: { borderWidth: 1, borderColor: '#E1E1E1', backgroundColor: colors.white },
  cancelText: { fontSize: 16, lineHeight: 22, color: colors.text },
  ok: { backgroundColor: colors.brand },
  okText: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.white },
});
