import { IS_IOS } from '#/core/device/platform';
import { RedBookShareModule, UMShareModule } from '#/core/native/modules';
import { globals } from '#/core/settings/globals';
import { ShareChannel } from './ShareParams';

/** The native modules' success. */
const SHARED = 200;

type Content = { text: string; title: string; link: string; picture: string };

/** Waits for a module's callback and answers whether it has shared. */
const succeeds = (call: (answer: (code: number) => void) => void) =>
  new Promise<boolean>((resolve) => call((code) => resolve(code === SHARED)));

/** The ways in which the phone's modules share. Each answers whether it went out. */
export const nativeShare = {
  link: (channel: number, { text, picture, link, title }: Content) =>
    succeeds((answer) => UMShareModule.share(text, picture, link, title, channel, answer)),

  /** A WeChat card that opens a page of the mini-program. */
  card: ({ text, picture, link, title }: Content, path: string) =>
    succeeds((answer) =>
      UMShareModule.shareWX(
        text,
        picture,
        link,
        title,
        ShareChannel.wechat,
        globals.SHARE_WX_USERNAME,
        path,
        answer,
      ),
    ),

  picture: (channel: number, picture: string) =>
    succeeds((answer) =>
      IS_IOS
        ? UMShareModule.shareImg(picture, channel, answer)
        : UMShareModule.share('', picture, '', '', channel, answer),
    ),

  xiaohongshu: ({ text, picture, title }: Omit<Content, 'link'>) =>
    succeeds((answer) => RedBookShareModule.shareRedBook(text, picture, '', '', title, answer)),
};
