/*
 * Shows the messages of one category, without tabs. NotifyMsg only watches the route parameters
 * and gives Notices a new key when they change; Notices loads the list, reports the visit and
 * draws the rows. Further pages and pulls to refresh go through useNotices and MessageList.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClickTypes, EventTypes, PageNames, postClick } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import type { ScreenProps } from '#/navigation/screenProps';
import { CustomHeader } from '#/ui/header/CustomHeader';
import { EmptyView } from '#/ui/loading/EmptyView';
import { Page } from '#/ui/page/Page';
import { MessageList } from './MessageList';
import { MessageRow } from './MessageRow';
import { ACTIVITIES, categoryIn, type NoticeMsg, PLAIN_NOTICES } from './records';
import { useNotices } from './useNotices';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    notifyMsg: { type?: Id; name?: string };
  }
}

const recordTap = ({ id_notice }: NoticeMsg) =>
  void postClick(EventTypes.ButtonEvent, PageNames.NotifyMsg, {}, ClickTypes.MsgDetail, {
    related_id: id_notice,
  });

type Props = ScreenProps<'notifyMsg'>;

/** One category on a page of its own, as a reward's push opens it, also while it is open already. */
export function NotifyMsg({ route: { params } }: Props) {
  // The parameters last seen, and a count of visits that serves as the key.
  const [visit, setVisit] = useState({ params, number: 0 });
  // Compared by identity, so a second push with equal contents still counts: the number goes from
  // 0 to 1, Notices is mounted anew and its list starts from the first page. Setting state while
  // rendering is allowed here because the condition is false on the next pass.
  if (params !== visit.params) setVisit({ params, number: visit.number + 1 });
  return <Notices key={visit.number} params={params} />;
}

function Notices({ params }: Pick<Props['route'], 'params'>) {
  // Any number is accepted, and 6, say, is requested as 6. Only the card is narrowed below: 2 gets
  // the activity card, everything else the plain one.
  const type = categoryIn(params.type, PLAIN_NOTICES);
  const { list, isAppending, markRead } = useNotices(type);

  // As text, 6 and '6' are the same dependency, so the visit isn't reported twice for them.
  const subject = String(params.type ?? '');
  useEffect(() => {
    void postClick(EventTypes.PageEvent, PageNames.NotifyMsg, { f_related_id: subject });
  }, [subject]);

  return (
    <Page header={<CustomHeader title={typeof params.name === 'string' ? params.name : ''} />}>
      <MessageList
        key={type}
        list={list}
        canPull
        keyOf={(notice) => notice.id_notice}
        renderItem={({ item }) => (
          <MessageRow
            type={type === ACTIVITIES ? ACTIVITIES : PLAIN_NOTICES}
            message={item}
            record={() => recordTap(item)}
            markRead={() => void markRead(item)}
          />
        )}
        loading={<View />}
        empty={<EmptyView title="暂时没有新的消息哟~" style={styles.empty} />}
        foot={{
          isIdle: !isAppending,
          evenEmpty: true,
          loadingText: '正在加载更多数据...',
          backgroundColor: 'transparent',
        }}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ empty: { backgroundColor: 'transparent' } });
