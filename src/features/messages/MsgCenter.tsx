/*
 * Shows the message centre: a row of category tabs over the message list of the chosen one. The
 * chosen category number is local state; with the user id it selects the cached list that is shown
 * and that the two mark mutations patch. A tap on a tab changes that state and clears the tab's
 * unread point, while a tap on a row reaches markRead through MessageRow. Marking everything asks
 * for confirmation first. Without a token there is no user id, so nothing is requested and the
 * login prompt comes up instead.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ClickTypes, EventTypes, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { queryClient } from '#/core/cache/queryClient';
import { useUserStore } from '#/core/state/useStores';
import { errorText } from '#/core/text/errorText';
import { toast } from '#/core/toast/toast';
import type { ScreenProps } from '#/navigation/screenProps';
import { ModalAlert, type Question } from '#/ui/dialogs/ModalAlert';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { CustomHeader } from '#/ui/header/CustomHeader';
import { useLayer } from '#/ui/layers/useLayer';
import { EmptyView } from '#/ui/loading/EmptyView';
import { LoadingView } from '#/ui/loading/LoadingView';
import { Page } from '#/ui/page/Page';
import { CategoryTabs } from './CategoryTabs';
import { MessageList } from './MessageList';
import { MessageRow } from './MessageRow';
import { PushBanner } from './PushBanner';
import {
  markMsgCenterCategoryRead,
  useMsgCenterMarkAllReadMutation,
  useMsgCenterMarkReadMutation,
} from './queries';
import { categoryIn, type MsgCategory, messageId } from './records';
import { useLoginTip } from './useLoginTip';
import { useMessages } from './useMessages';

/**
 * Declaration merging adds this route's parameters to the shared type. The category may come as a
 * number or as text, so it is checked again when read.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    msgcenter: { type?: Id };
  }
}

const FIRST_CATEGORY = 5;

export const MsgCenter = observer(function MsgCenter({ route }: ScreenProps<'msgcenter'>) {
  const userStore = useUserStore();
  const token = userStore.info?.token;
  // The id counts only together with a token. A profile without one is treated as a guest, for
  // whom the queries stay disabled.
  const userId = token ? userStore.info?.id_guest : undefined;
  // Read on mount only. '7' gives 7; a missing type or a word such as 'many' gives 5.
  const [type, setType] = useState(categoryIn(route.params.type, FIRST_CATEGORY));
  const { categories, list, status, reload } = useMessages(userId, type);
  const markRead = useMsgCenterMarkReadMutation(userId, type);
  const markAllRead = useMsgCenterMarkAllReadMutation(userId);
  const { postAnalyticsData } = usePostAnalysisData(route.params.pageId, route.params.type);
  const loginTip = useLoginTip(!token, postAnalyticsData);
  const confirmation = useLayer<Question>();

  useEffect(() => postAnalyticsData({ type: EventTypes.PageEvent }), [postAnalyticsData]);
  // Depends on the token, not on the whole profile: a changed nickname doesn't reset the badge or
  // record another entry.
  useEffect(() => {
    if (!token) return;
    userStore.setNewBadge(0);
    void api.recordMsgCenterEnter();
  }, [token, userStore]);

  const changeMsgType = (category: MsgCategory) => {
    // The server may send '7' as text, but the type is compared with numbers by ===, so it must be
    // converted here.
    setType(Number(category.type));
    markMsgCenterCategoryRead(queryClient, userId, category.type);
    postAnalyticsData({ button_id: ClickTypes.MessageCenterMenu, module_name: category.name });
  };
  // The catch turns a refusal into a toast, so the promise handed to useSubmit doesn't reject.
  const markAll = useSubmit(() => markAllRead().catch((error) => toast.error(errorText(error))));

  // The list is keyed by category, so a change of tab mounts a new one and no list state is
  // carried over. Both dialogs stand outside LoadingView and don't depend on its status.
  return (
    <Page
      header={
        <CustomHeader
          title="消息中心"
          withCleanMsg
          onPressCleanMsg={() => confirmation.open({ onConfirm: () => void markAll.submit() })}
        />
      }
    >
      <PushBanner />
      <LoadingView loadingStatus={status} onRefresh={reload}>
        <CategoryTabs categories={categories} selected={type} onPress={changeMsgType} />
        <MessageList
          key={type}
          list={list}
          keyOf={(message) => messageId(type, message)}
          renderItem={({ item }) => (
            <MessageRow
              type={type}
              message={item}
              markRead={() => markRead(item)}
              record={(module_name) =>
                postAnalyticsData({
                  button_id: ClickTypes.MsgDetail,
                  module_name,
                  related_id: messageId(type, item),
                })
              }
            />
          )}
          empty={<EmptyView title="暂无消息" style={styles.empty} />}
          foot={{ backgroundColor: 'transparent' }}
        />
      </LoadingView>
      <ModalAlert
        layer={loginTip}
        title="登录提示"
        content="登录后可查看院校动态等信息哦"
        maskClosable={false}
        viewStyle={styles.dialog}
        textStyle={styles.question}
      />
      <ModalAlert
        layer={confirmation}
        title="提示"
        content="确认将所有未读消息标记为已读"
        viewStyle={styles.dialog}
        textStyle={styles.question}
      />
    </Page>
  );
});

const styles = StyleSheet.create({
  empty: { backgroundColor: 'transparent' },
  dialog: { width: 300 },
  question: { fontSize: 16 },
});
