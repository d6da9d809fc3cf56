import { IS_IOS } from '#/core/device/platform';
import { toast } from '#/core/toast/toast';
import { nativeShare } from '#/navigation/share/nativeShare';
import { useCloseAll } from '../layers/useCloseAll';
import { PosterFrame } from './PosterFrame';

type Props = {
  /** Empty while its owner still waits for it. */
  postImgUrl: string;
  visible: boolean;
  /** The student wants to close the sheet; its owner hides it. */
  onClose: () => void;
};

/** A poster that the screen brings, to share as a picture. It stays up until its owner hides it. */
export function PosterModal({ postImgUrl, visible, onClose }: Props) {
  useCloseAll(() => {
    if (visible) onClose();
  });

  const share = async (channel: number) => {
    if (await nativeShare.picture(channel, postImgUrl)) toast.text('分享成功');
    else toast.error(IS_IOS ? '分享失败' : '分享取消');
  };
  return <PosterFrame isOpen={visible} poster={postImgUrl} onChoose={share} onClose={onClose} />;
}
