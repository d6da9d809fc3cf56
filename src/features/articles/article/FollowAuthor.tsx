import { StyleSheet } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { watchSession } from '#/core/state/inThisSession';
import { toast } from '#/core/toast/toast';
import { CollectionType } from '#/ui/detail/CollectionType';
import { FollowButton } from '#/ui/detail/FollowButton';
import type { FooterRecord } from '#/ui/detail/footerRecord';
import { ModalAlert, type Question } from '#/ui/dialogs/ModalAlert';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { useLayer } from '#/ui/layers/useLayer';
import { askToLogIn } from './askToLogIn';
import type { Author } from './records';

export type FollowState = { isFollow: boolean; onChange: (isFollow: boolean) => void };

type Props = FollowState & { author: Author; record: FooterRecord };

/** Follows the school that wrote an article. */
export function FollowAuthor({ author, isFollow, onChange, record }: Props) {
  const id = author.userid ?? '';
  const question = useLayer<Question>();

  const { submit } = useSubmit(async (_leave, follows: boolean) => {
    const click = follows ? ClickTypes.Collection : ClickTypes.CancelCollect;
    record(click, { module_name: author.name ?? '', related_id: id });
    const isCurrent = watchSession();
    const { code, message } = await api.follow(id, CollectionType.海外院校, Number(follows));
    if (!isCurrent()) return;
    if (code !== 0) return toast.error(message);
    toast.text(follows ? '关注成功' : '操作成功');
    onChange(follows);
  });

  const likeIt = () => {
    if (askToLogIn(record, '文章登录')) return;
    if (isFollow) question.open({ onConfirm: () => void submit(false) });
    else void submit(true);
  };

  return (
    <>
      <FollowButton isFollow={isFollow} onPress={likeIt} />
      <ModalAlert layer={question} content="确定取消关注?" viewStyle={styles.question} />
    </>
  );
}

const styles = StyleSheet.create({ question: { width: 300 } });
