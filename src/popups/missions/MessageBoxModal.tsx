/*
 * Shows a message as a card with two answers, to ignore it or to open it. The content comes from
 * the prop or else from the app store, but the store's `show` flag decides in both cases whether
 * the card is up. Either answer closes the message in the store, which closes the layer, and
 * `onHidden` is handed to the layer to tell the owner.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { WIDTH } from '#/core/device/layout';
import { useAppStore } from '#/core/state/useStores';
import { Layer } from '#/ui/layers/Layer';
import { useLayerReport } from '#/ui/layers/useLayerReport';
import { useModalLock } from '#/ui/layers/useModalLock';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { ignoreMessage, type Message, openMessage } from './messageActions';

type Props = { message?: Message; onHidden: () => void };

/** A message that came while the app was open. */
export const MessageBoxModal = observer(function MessageBoxModal({ message, onHidden }: Props) {
  const appStore = useAppStore();
  // A message from the prop goes before the one in the store. Both answers use this same value, so
  // they act on what the student has read.
  const shown = message ?? appStore.message;
  const { type, title, descript } = shown;
  // A message that comes during the start waits until the app is initialized.
  const isVisible = appStore.message.show && appStore.initialized === 'complete';
  // The lock is asked for with a constant true, so it doesn't follow `isVisible`.
  useModalLock('message-box-modal', true, { blockScheduler: false });
  useLayerReport('message_box_view', isVisible);

  const ignore = () => {
    ignoreMessage(shown);
    appStore.onCloseMessage();
  };
  // The store is closed first, and `shown` still holds the message of this render for the step
  // after it.
  const open = () => {
    appStore.onCloseMessage();
    openMessage(shown);
  };

  // Going back counts as ignoring. A CHAT message has a fixed line and ignores its own title and
  // text. In others the closing call is cut out: '新消息｜戳我查看>>' becomes '新消息'.
  return (
    <Layer isOpen={isVisible} backdropColor="#00000099" onBack={ignore} onHidden={onHidden}>
      <View style={styles.card}>
        <CacheImage
          source={{ uri: contentUrl('assets/message_box_bg.png') }}
          style={styles.ground}
        />
        {type === 'CHAT' ? (
          <>
            <CacheImage
              source={{ uri: contentUrl('assets/message_box_kefu.png') }}
              style={styles.picture}
            />
            <Text style={[styles.title, styles.chat]}>您有一条客服消息</Text>
          </>
        ) : (
          <>
            {!!title && <Text style={styles.title}>{title}</Text>}
            <Text style={[styles.text, !title && styles.alone]}>
              {descript.replaceAll('｜戳我查看>>', '')}
            </Text>
          </>
        )}
        <View style={styles.buttons}>
          <Touchable onPress={ignore} style={[styles.button, styles.ignore]}>
            <Text style={styles.ignoreText}>忽略</Text>
          </Touchable>
          <Touchable onPress={open} style={[styles.button, styles.open]}>
            <Text style={styles.openText}>查看</Text>
          </Touchable>
        </View>
      </View>
    </Layer>
  );
});

/**
 * With its top at -25 it reaches 31 points into the card. The chat line starts at 20 + 24 = 44,
 * which leaves 13 between them.
 */
const PICTURE = 56;

/**
 * The card doesn't clip, as the chat picture stands out above it. The ground therefore needs the
 * same radius of its own.
 */
const styles = StyleSheet.create({
  card: {
    width: WIDTH - 80,
    padding: 20,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  ground: { ...StyleSheet.absoluteFill, borderRadius: 6 },
  picture: {
    position: 'absolute',
    top: -25,
    alignSelf: 'center',
    width: PICTURE,
    height: PICTURE,
  },
  title: {
    fontSize: 18,
    lineHeight: 25,
    fontWeight: '600',
    color: colors.title,
    textAlign: 'center',
  },
  chat: { marginTop: 24 },
  text: { marginTop: 8, fontSize: 15, lineHeight: 22, color: colors.text, textAlign: 'center' },
  alone: { marginTop: 16 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
  button: {
    flex: 1,
    height: 42,
    borderRadius: 5,
    justifyContent: 'center',
    alignItems: 'center',
  },
  ignore: { borderWidth: 1, borderColor: '#E1E1E1', backgroundColor: colors.white },
  ignoreText: { fontSize: 16, lineHeight: 22, color: colors.text },
  open: { backgroundColor: colors.brand },
  openText: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.white },
});
