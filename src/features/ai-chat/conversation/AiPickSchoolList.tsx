/*
 * Builds the conversation screen and connects its parts. One conversation, one plan and one reason
 * sheet are made per mount and handed to the turns, the plan bar and the modal, which share them.
 * Taps on a card come back through a single actions object, which adds to the plan, opens the
 * sheet and records analytics. Leaving the screen ends the conversation, and focusing it refreshes
 * the plan.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { ClickTypes, PageNames } from '#/api/analytics';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { LoadingView } from '#/ui/loading/LoadingView';
import { AiPage } from '../AiPage';
import type { CardActions } from '../answer/RecommendCard';
import { Plan } from '../Plan';
import { ExplainModal } from '../reason/ExplainModal';
import { ReasonSheet } from '../reason/ReasonSheet';
import type { Id } from '../records';
import { usePlanButton } from '../usePlanButton';
import { useVisitKey } from '../useVisitKey';
import { useVisitRecords } from '../useVisitRecords';
import { ConsultButton } from './ConsultButton';
import { conversationOf } from './Conversation';
import { FlyIn, type FlyInHandle } from './FlyIn';
import { Header } from './Header';
import { PlanBar } from './PlanBar';
import { Turns } from './Turns';

const Talk = observer(function Talk({ dialogId }: { dialogId: Id }) {
  const { postAnalyticsData } = useVisitRecords(PageNames.AiPickSchoolList, dialogId, {
    leaving: false,
  });
  // The initialiser runs once per mount, so these three keep their identity across renders. The
  // conversation may be one the student left while its question was still on its way; it then
  // keeps the callback it was first given.
  const [{ conversation, plan, sheet }] = useState(() => ({
    conversation: conversationOf(dialogId, (module_name) =>
      postAnalyticsData({ button_id: ClickTypes.AiAearch, related_id: dialogId, module_name }),
    ),
    plan: new Plan(dialogId),
    sheet: new ReasonSheet(dialogId),
  }));
  // start() returns its own clean-up, which the effect runs on unmount: it stops listening for
  // settings and cancels a pending save of chips.
  useEffect(() => conversation.start(), [conversation]);
  useFocusEffect(
    useCallback(() => {
      // Also runs on the return from the settings. Their text must have been emitted by then,
      // because focused() makes the conversation ignore any that comes later.
      conversation.focused();
      if (plan.dialogId) void plan.getMyChoiceList();
    }, [conversation, plan]),
  );

  const openPlan = () => newRouteTo(addressTo('aipickdetail', { id: dialogId }));
  const { addToMyChoice, dialogs } = usePlanButton(plan, openPlan);
  const flyIn = useRef<FlyInHandle>(null);
  // Memoised so that the turns get the same object until one of its dependencies changes.
  const actions = useMemo<CardActions>(
    () => ({
      plan,
      onJoinPlan(card, { pageX, pageY }) {
        // The logo flies from the point of the tap, and just when addToMyChoice reports that the
        // card was taken.
        if (addToMyChoice(card)) flyIn.current?.handleAddToCart(card.collegg_logo, pageX, pageY);
      },
      onPressSuggest(card) {
        postAnalyticsData({ button_id: ClickTypes.OpenSuggestModal, related_id: card.major_id });
        void sheet.open(card);
      },
    }),
    [plan, sheet, addToMyChoice, postAnalyticsData],
  );

  return (
    <AiPage>
      <Header dialogId={dialogId} />
      <LoadingView
        loadingStatus={conversation.status}
        failureTop={160}
        onRefresh={conversation.load}
      >
        <Turns conversation={conversation} actions={actions} />
      </LoadingView>
      <PlanBar conversation={conversation} plan={plan} onPress={openPlan} />
      <ConsultButton
        onContact={() =>
          postAnalyticsData({
            button_id: ClickTypes.JoinGropChat,
            module_name: '选校右侧悬浮按钮添加微信',
          })
        }
      />
      <FlyIn ref={flyIn} />
      <ExplainModal type="list" sheet={sheet} plan={plan} />
      {dialogs}
    </AiPage>
  );
});

/** The conversation with 小澜. The student never types: the app words every turn. */
export const AiPickSchoolList = observer(function AiPickSchoolList({
  route,
}: ScreenProps<'aipicklist'>) {
  const { id = '' } = route.params;
  // A new key mounts a new Talk. Without it, the state above would go on serving the previous
  // dialog.
  return <Talk key={useVisitKey(id)} dialogId={id} />;
});
