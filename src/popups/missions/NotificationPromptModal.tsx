/*
 * Asks for notifications while the mission in the push store has its flag set and no rating prompt
 * is up. The two buttons answer through the store, which takes the flag back, and the layer then
 * closes. Showing and both answers are recorded for the statistics.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClickTypes, EventTypes, sendAnylysisData } from '#/api/analytics';
import { createAdaptiveStyleSheet, scale } from '#/core/device/layout';
import { openPushSetting } from '#/core/native/systemSettings';
import { useUserStore } from '#/core/state/useStores';
import { getCurrentPageId } from '#/navigation/pageIds';
import { Clock, FileBadge, School } from '#/ui/icons';
import { Layer } from '#/ui/layers/Layer';
import { useLayerReport } from '#/ui/layers/useLayerReport';
import { useModalLock } from '#/ui/layers/useModalLock';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { NotificationPicture } from './NotificationPicture';
import { usePushStore } from './usePushStore';

type Props = { onHidden: () => void };

/**
 * The text is also the key in the list, so no two entries may share it.
 */
const NEWS = [
  { icon: FileBadge, text: '新增录取案例' },
  { icon: School, text: '招生政策变化' },
  { icon: Clock, text: '申请截止提醒' },
];

/**
 * Not waited for, so a slow record doesn't hold up the button. The page is read at the moment of
 * the call.
 */
const record = (button_id: number, module_name: string) =>
  void sendAnylysisData({
    type: EventTypes.ButtonEvent,
    page: getCurrentPageId(),
    button_id,
    module_name,
  });

/** Asks students who follow something to allow notifications. Only its two buttons answer it. */
export const NotificationPromptModal = observer(function NotificationPromptModal({
  onHidden,
}: Props) {
  const pushStore = usePushStore();
  const { RatingModalVisible } = useUserStore();
  // The rating prompt hides this one without answering it: the mission's flag isn't touched here.
  const isVisible = pushStore.notificationMission.show && !RatingModalVisible;
  useModalLock('follow-notification-modal', true, { blockScheduler: false });
  useLayerReport('notification_modal_view', isVisible);
  // Depends on `isVisible` alone, so a new render of an open prompt isn't recorded again. The
  // event has the same id as the button that opens the settings, and the module name tells them
  // apart.
  useEffect(() => {
    if (isVisible) record(ClickTypes.OpenNotification, '权限弹窗展示了');
  }, [isVisible]);

  // The prompt closes at once, without waiting for what the student does in the settings. This
  // answer rests until the next launch, when somebody still without notifications can be asked
  // again.
  const open = () => {
    void openPushSetting();
    pushStore.closeNotification('open');
    record(ClickTypes.OpenNotification, '开启通知');
  };
  // This answer is kept over restarts and holds for the mission's `rate`, seven days unless the
  // settings say otherwise.
  const snooze = () => {
    pushStore.closeNotification('snooze');
    record(ClickTypes.CancelNotification, '不再提醒');
  };

  // The back handler is empty on purpose, so that going back doesn't count as an answer. The
  // picture takes real points and not design units, hence the `scale` around the card's width of
  // 327.
  return (
    <Layer isOpen={isVisible} backdropColor="#00000099" onBack={() => {}} onHidden={onHidden}>
      <View style={styles.card}>
        <LinearGradient colors={['#DFEAFF', colors.white]} style={styles.top} />
        <View>
          <NotificationPicture width={scale(327)} />
        </View>
        <Text style={styles.title}>不错过关注学校的动态</Text>
        <Text style={styles.text}>打开通知，有新消息第一时间告诉你</Text>
        <View style={styles.news}>
          {NEWS.map(({ icon: Icon, text }) => (
            <View key={text} style={styles.item}>
              <View style={styles.icon}>
                <Icon size={scale(22)} color={colors.brand} />
              </View>
              <Text style={styles.itemText}>{text}</Text>
            </View>
          ))}
        </View>
        <View style={styles.answers}>
          <Touchable onPress={open} style={[styles.button, styles.open]}>
            <Text style={styles.openText}>开启通知</Text>
          </Touchable>
          <Touchable onPress={snooze} style={styles.button}>
            <Text style={styles.snoozeText}>不再提醒</Text>
          </Touchable>
        </View>
      </View>
    </Layer>
  );
});

/**
 * The ground at the top is 527 - 227 = 300 high. Three items of 93 make 279, the same width as the
 * answers between their margins of 24. The answers start at 431 and take 2 * 42, which leaves 12
 * below them, so a higher button needs a new `top`.
 */
const styles = createAdaptiveStyleSheet({
  card: {
    width: 327,
    height: 527,
    borderRadius: 16,
    overflow: 'hidden',
    alignItems: 'center',
    backgroundColor: colors.white,
  },
  top: { ...StyleSheet.absoluteFill, bottom: 227 },
  title: {
    marginTop: 16,
    fontSize: 20,
    lineHeight: 28,
    fontWeight: '600',
    color: colors.title,
  },
  text: { marginTop: 6, fontSize: 14, lineHeight: 20, color: colors.text },
  news: { flexDirection: 'row', marginTop: 26 },
  item: { width: 93, alignItems: 'center' },
  icon: {
    width: 44,
    height: 44,
    borderRadius: 22,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.brandSoft,
  },
  itemText: { marginTop: 8, fontSize: 12, lineHeight: 17, color: colors.text },
  answers: { position: 'absolute', top: 431, left: 24, right: 24 },
  button: { height: 42, borderRadius: 21, justifyContent: 'center', alignItems: 'center' },
  open: { backgroundColor: colors.brand },
  openText: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.white },
  snoozeText: { fontSize: 13, lineHeight: 18, color: colors.faint },
});
