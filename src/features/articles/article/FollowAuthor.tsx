import { StyleSheet } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { ApiResponse } from '#/api/types';
import { toast } from '#/core/toast/toast';
import { CollectionType } from '#/ui/detail/CollectionType';
import { changeFollow } from '#/ui/detail/changeFollow';
import { FollowButton } from '#/ui/detail/FollowButton';
import type { FooterRecord } from '#/ui/detail/footerRecord';
import { useUnfollow } from '#/ui/detail/useUnfollow';
import { ModalAlert, type Question } from '#/ui/dialogs/ModalAlert';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { useLayer } from '#/ui/layers/useLayer';
import { askToLogIn } from './askToLogIn';
import type { Author } from './records';

type Props = { author: Author; isFollow: boolean; record: FooterRecord };

/** Follows the school that wrote an article. */
export function FollowAuthor({ author, isFollow, record }: Props) {
  const item = { id: author.userid ?? '', type: CollectionType.海外院校 };
  const question = useLayer<Question>();
  const { unfollow, alert } = useUnfollow();

  const tap = (click: number) =>
    record(click, { module_name: author.name ?? '', related_id: item.id });
  const tell = (done: string) => (answer?: ApiResponse) => {
    if (answer?.code === 0) toast.text(done);
    else if (answer) toast.error(answer.message);
  };

  const follow = useSubmit(async () => {
    tap(ClickTypes.Collection);
    tell('关注成功')(await changeFollow(item, true));
  });

  const likeIt = () => {
    if (askToLogIn(record, '文章登录')) return;
    if (!isFollow) return void follow.submit();
    void unfollow(item, {
      ask: (onConfirm) => question.open({ onConfirm }),
      onConfirm: () => tap(ClickTypes.CancelCollect),
      onAnswer: tell('操作成功'),
    });
  };

  return (
    <>
      <FollowButton isFollow={isFollow} onPress={likeIt} />
      <ModalAlert layer={question} content="确定取消关注?" viewStyle={styles.question} />
      {alert}
    </>
  );
}

const styles = StyleSheet.create({ question: { width: 300 } });
