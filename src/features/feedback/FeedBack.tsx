/*
 * Runs the feedback form for one feature: the route's `type` picks a question set, a face picks
 * the half of its reasons, and 提交 sends the result. `Questions` owns the only state, one `Form`
 * object, and passes it through the pure functions of `feedbackForm` on each tap or keystroke. The
 * cards appear step by step: reasons after a face is chosen, the text box after 其他 is chosen.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { api } from '#/api/catalogue';
import { PD_14 } from '#/core/device/layout';
import { toast } from '#/core/toast/toast';
import { Tick } from '#/filters/frame/Tick';
import type { ScreenProps } from '#/navigation/screenProps';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { CustomHeader } from '#/ui/header/CustomHeader';
import { EmptyView } from '#/ui/loading/EmptyView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { FormScrollView } from '#/ui/page/FormScrollView';
import { Page } from '#/ui/page/Page';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { Faces } from './Faces';
import { type FeedbackQuestionSet, feedBackDatas } from './feedBackDatas';
import {
  EMPTY_FORM,
  type FeedbackParams,
  feedbackRequest,
  onSatisfaction,
  onSelectQuestion,
  onText,
  reasonGroup,
} from './feedbackForm';
import { OtherBox } from './OtherBox';

/**
 * Merges the `feedback` route into the app's shared parameter map, which is what lets
 * `ScreenProps<'feedback'>` type `params`.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    feedback: FeedbackParams;
  }
}

/** Asks how satisfied the student is with one feature, and why. */
export function FeedBack({ route: { params } }: ScreenProps<'feedback'>) {
  // A missing or unknown `type` finds nothing in the map and leads to the empty view. Below, `key`
  // remounts `Questions` when the type changes, since reason ids of one set mean something else in
  // another.
  const set = feedBackDatas.get(params.type);
  return (
    <Page header={<CustomHeader title="用户反馈" />}>
      {set ? (
        <Questions key={params.type} set={set} params={params} />
      ) : (
        <EmptyView title="暂无相关数据" />
      )}
    </Page>
  );
}

function Questions({ set, params }: { set: FeedbackQuestionSet; params: FeedbackParams }) {
  // `EMPTY_FORM` is shared by every mount, so the form is replaced with a new object on each
  // change and never mutated.
  const [form, setForm] = useState(EMPTY_FORM);
  const group = reasonGroup(set, form);
  // Reasons are listed only at level 1 or more, so this also keeps a form without a face from
  // being sent.
  const isShouldClick = form.reasons.length > 0;
  // One id serves both halves, because in each set the bad and the good list are equally long and
  // 其他 comes last in both.
  const hasOther = form.reasons.includes(set.other);

  // On a small phone the box lies below the edge.
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  // Also runs from `onContentSizeChange`, because the box that a tap on 其他 adds has no height to
  // scroll to until it is laid out.
  const showBox = () => hasOther && scroller.current?.scrollToEnd();

  // Ends in one of three ways: 其他 without a text marks the box and sends nothing, code 0 toasts
  // and calls `leave`, and another code toasts and keeps the form as filled in.
  const { submit: onFeedBack } = useSubmit(async (leave) => {
    if (hasOther && !form.text) {
      setForm({ ...form, isTextMissing: true });
      // The red mark alone need not change the content's height, so `onContentSizeChange` can't be
      // relied on to scroll here.
      showBox();
      return;
    }
    const { code } = await api.feedback(feedbackRequest(set, form, params));
    toast.text(code === 0 ? '提交成功' : '提交失败');
    if (code === 0) leave();
  });

  return (
    <View style={styles.page}>
      <FormScrollView
        ref={scroller}
        onContentSizeChange={showBox}
        contentContainerStyle={styles.cards}
      >
        <View style={styles.card}>
          <Text style={styles.title}>{set.title}</Text>
          <Faces level={form.level} onPress={(level) => setForm(onSatisfaction(form, level))} />
        </View>
        {form.level > 0 && (
          <View style={styles.card}>
            <View style={styles.heading}>
              <Text style={styles.title}>{group.title}</Text>
              <Text style={styles.hint}>（可多选）</Text>
            </View>
            {group.list.map(({ id, name }, index) => (
              <ReasonRow
                key={id}
                label={`${index + 1}、${name}`}
                isChosen={form.reasons.includes(id)}
                onPress={() => setForm(onSelectQuestion(set, form, id))}
              />
            ))}
            {hasOther && (
              <OtherBox
                text={form.text}
                placeholder={set.otherPlaceholder}
                isMissing={form.isTextMissing}
                onChangeText={(text) => setForm(onText(form, text))}
              />
            )}
          </View>
        )}
      </FormScrollView>
      <Touchable
        disabled={!isShouldClick}
        onPress={() => void onFeedBack()}
        style={[styles.submit, !isShouldClick && styles.faded]}
      >
        <Text style={styles.submitLabel}>提交</Text>
      </Touchable>
      <BottomSafeSpacer />
    </View>
  );
}

type ReasonProps = { label: string; isChosen: boolean; onPress: () => void };

/**
 * A controlled checkbox: it only reports the tap, and `onSelectQuestion` decides whether that adds
 * or removes the reason.
 */
const ReasonRow = ({ label, isChosen, onPress }: ReasonProps) => (
  <Touchable
    role="checkbox"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.reason, isChosen && styles.chosen]}
  >
    <Text style={styles.label}>{label}</Text>
    <Tick checked={isChosen} color={colors.brand} />
  </Touchable>
);

/**
 * `reason` has a border in its own background colour even when not chosen, so `chosen` only
 * recolours it and the row's content doesn't move.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  cards: { gap: 12, padding: PD_14 },
  card: { gap: 10, padding: 16, borderRadius: radii.l, backgroundColor: colors.white },
  title: { fontSize: 16, lineHeight: 23, fontWeight: '500', color: colors.title },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  hint: { fontSize: 12, color: colors.faint },
  reason: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.page,
    borderRadius: radii.m,
    backgroundColor: colors.page,
  },
  chosen: { borderColor: colors.brand, backgroundColor: colors.brandSoft },
  label: { flex: 1, fontSize: 14, color: colors.title },
  submit: {
    height: 44,
    justifyContent: 'center',
    alignItems: 'center',
    marginHorizontal: PD_14,
    marginVertical: 10,
    borderRadius: radii.pill,
    backgroundColor: colors.brand,
  },
  faded: { opacity: 0.5 },
  submitLabel: { fontSize: 16, fontWeight: '500', color: colors.white },
});
