/*
 * Asks which of the programmes read should be followed, with all of them ticked at first.
 * Submitting waits for followProgrammes, hides the sheet, then tells the result and, if something
 * was followed, asks about notifications. Hiding only starts the way out: onClose is called when
 * the layer has gone. The timers for the toast and the question are not tied to unmounting, so the
 * result is still told after the sheet has left.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PD_14, WIDTH } from '#/core/device/layout';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { whenPopupsIdle } from '#/popups/whenPopupsIdle';
import { Layer } from '#/ui/layers/Layer';
import { useCloseAll } from '#/ui/layers/useCloseAll';
import { useLayerReport } from '#/ui/layers/useLayerReport';
import { useModalLock } from '#/ui/layers/useModalLock';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { BatchFollowCandidate } from './BatchFollowCandidate';
import {
  getBatchFollowItemKey,
  markBatchFollowModalShown,
  removeBatchFollowCandidates,
} from './batchFollowCandidates';
import { CheckRow } from './CheckRow';
import { followProgrammes } from './followProgrammes';
import { recordBatchFollow } from './recordBatchFollow';

type Props = { candidates?: BatchFollowCandidate[]; userKey?: string; onClose: () => void };

/** Of more than these the next shows by half, so that students scroll. */
const ROWS = 6;
/**
 * Must equal the row height in CheckRow. The list then grows to at most 6.5 * 40 = 260 points.
 */
const ROW_HEIGHT = 40;

/** The toast comes when the sheet has gone, the next question when the toast has been read. */
const TOAST_DELAY = 600;
/**
 * Counted from the toast, so the question comes 600 + 1000 = 1600 ms after the sheet was hidden,
 * at the earliest.
 */
const PROMPT_DELAY = 1000;

const ignore = () => {};

/** Follows the programmes that were read, all at once. */
export function ScheduledBatchFollowModal({ candidates = [], userKey = '', onClose }: Props) {
  const keys = candidates.map(getBatchFollowItemKey);
  const [isOpen, setOpen] = useState(true);
  // Only the first render's keys are taken: candidates passed later would not be ticked by
  // themselves.
  const [chosen, setChosen] = useState(keys);
  // Comparing lengths is enough because chosen holds nothing but keys from this list. An empty
  // list never counts as all chosen.
  const isAllChosen = keys.length > 0 && chosen.length === keys.length;
  // A ref changes at once, so a second tap before the next render is already turned away. It is
  // never reset: one sheet submits once.
  const isSubmitting = useRef(false);
  const [isWaiting, setWaiting] = useState(false);
  // Cancels whichever timer is pending. It starts as a function that does nothing, so that hide
  // can call it at any time.
  const cancelNotice = useRef(ignore);
  // The lock is held for as long as the sheet is mounted, thus also during its way out, when
  // isOpen is already false.
  useModalLock('batch-follow-modal', true, { blockScheduler: false });
  useLayerReport('batch_follow_modal', isOpen);

  const hide = () => {
    cancelNotice.current();
    setOpen(false);
  };
  useCloseAll(hide);

  // Opening counts as shown, whatever the student then chooses. The listener also hears of
  // programmes followed elsewhere, and takes them off the stored candidates so that they are not
  // offered again.
  useEffect(() => {
    void markBatchFollowModalShown(userKey);
    recordBatchFollow('批量添加选校弹窗打开了');
    return events.on('followStatusChange', ({ id, type, isFollow }) => {
      if (isFollow) removeBatchFollowCandidates(userKey, [{ id, type }]);
    });
  }, [userKey]);

  const toggle = (key: string) =>
    setChosen(chosen.includes(key) ? chosen.filter((other) => other !== key) : [...chosen, key]);

  const decline = () => {
    hide();
    recordBatchFollow('批量添加选校弹窗关闭了');
  };

  const submit = async () => {
    if (isSubmitting.current || chosen.length === 0) return;
    isSubmitting.current = true;
    setWaiting(true);
    // Filtering keeps the order of the candidates, not that of the ticks: of 3, 1, 2 with 2 ticked
    // before 3, it sends 3, 2.
    const programmes = candidates.filter((one) => chosen.includes(getBatchFollowItemKey(one)));
    const { followed, tell } = await followProgrammes(programmes, userKey);
    // This must come before the timer is set, since hide cancels whatever is pending. If the
    // student has declined meanwhile, it changes nothing and the toast still follows.
    hide();
    cancelNotice.current = clock.after(TOAST_DELAY, () => {
      tell();
      if (followed === 0) return;
      // The question takes over the same ref, so a later hide cancels it just as it would have
      // cancelled the toast.
      cancelNotice.current = clock.after(PROMPT_DELAY, () => {
        // After a slow answer the student may be busy with something else.
        whenPopupsIdle(() => void stores.pushStore.showFollowNotificationPrompt());
      });
    });
  };

  // Back does nothing here. The student leaves by one of the two buttons, or the sheet is closed
  // from outside through useCloseAll.
  return (
    <Layer isOpen={isOpen} motion="rise" onBack={ignore} onHidden={onClose}>
      <View style={styles.card}>
        <Text style={styles.title}>
          发现你浏览了多个专业，一键添加选校及时接收录取案例与政策变化提醒
        </Text>
        <View style={styles.summary}>
          <CheckRow
            label="全选"
            isChosen={isAllChosen}
            onPress={() => setChosen(isAllChosen ? [] : keys)}
          />
          <Text style={styles.count}>
            已选 <Text style={styles.number}>{chosen.length}</Text> 个
          </Text>
        </View>
        <View style={styles.line} />
        <ScrollView showsVerticalScrollIndicator={candidates.length > ROWS} style={styles.list}>
          {candidates.map((candidate) => {
            // The same key serves React and the choice. It must be unique within the list, or one
            // tap would tick two rows.
            const key = getBatchFollowItemKey(candidate);
            return (
              <CheckRow
                key={key}
                label={candidate.name}
                isChosen={chosen.includes(key)}
                onPress={() => toggle(key)}
              />
            );
          })}
        </ScrollView>
        <View style={styles.buttons}>
          <Touchable onPress={decline} style={[styles.button, styles.quiet]}>
            <Text style={styles.quietText}>暂不需要</Text>
          </Touchable>
          <Touchable
            onPress={submit}
            aria-disabled={chosen.length === 0}
            style={[styles.button, styles.follow, chosen.length === 0 && styles.off]}
          >
            <Text style={styles.followText}>
              {isWaiting ? '加载中...' : '批量添加选校（选中项）'}
            </Text>
          </Touchable>
        </View>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  card: {
    width: WIDTH - 2 * PD_14,
    marginBottom: 40,
    marginHorizontal: PD_14,
    padding: 16,
    borderRadius: radii.l,
    backgroundColor: colors.white,
  },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: colors.title },
  summary: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginTop: 8,
  },
  count: { fontSize: 13, lineHeight: 18, color: colors.faint },
  number: { fontWeight: '600', color: colors.brand },
  line: { height: StyleSheet.hairlineWidth, marginVertical: 4, backgroundColor: colors.line },
  list: { flexGrow: 0, maxHeight: (ROWS + 0.5) * ROW_HEIGHT },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 12 },
  button: { height: 42, borderRadius: 21, justifyContent: 'center', alignItems: 'center' },
  quiet: { flex: 2, backgroundColor: colors.page },
  quietText: { fontSize: 14, lineHeight: 20, color: colors.text },
  follow: { flex: 4, backgroundColor: colors.brand },
  followText: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.white },
  off: { opacity: 0.45 },
});
