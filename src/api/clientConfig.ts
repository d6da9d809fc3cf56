import { config } from '#/core/settings/config';
import { IS_DEBUG } from '#/core/settings/globals';

/** What the server and WeChat know this app by. */
const clientConfig = {
  name: 'patharApp',
  /** Shared with the server. It leaves the app only inside the digest that signs a request. */
  SECRET: config.signSecret,
  WeChatAppId: config.wechatAppId,
  mp: config.miniPrograms,
} as const;

export default clientConfig;

/** The service's web pages. Asked at every use: the API host may have changed since. */
export const WebUrlPrefix = () => (IS_DEBUG() ? config.testWebHost : config.webHost);

/** Points, goods and member rights. */
export const IntegralUrlPrefix = () =>
  IS_DEBUG() ? `${config.testWebHost}/integral` : config.pointsHost;

/** Pages that students share with others. */
export const ShareUrlPrefix = () => (IS_DEBUG() ? config.testShareHost : config.shareHost);
