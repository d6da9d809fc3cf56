import { IS_IOS } from '#/core/device/platform';
import { UMShareModule, type WechatIdentity } from '#/core/native/modules';

type Identity = Partial<WechatIdentity>;

const AUTHORISED = IS_IOS ? 200 : 0;

/**
 * Whoever owns the WeChat account that a number is tied to can log in as that student. So it never travels
 * as a parameter, which a link could set: only WeChat's own answer gets here.
 */
let authorised: Identity | null = null;

/** Asks WeChat who the student is there. */
export function authoriseWechat(
  onAuthorised: (identity: Identity) => void,
  onFailure: (status: number, result: Identity, message: string) => void,
): void {
  UMShareModule.auth(2, (status, result, message) => {
    authorised = status === AUTHORISED ? result : null;
    if (authorised) onAuthorised(authorised);
    else onFailure(status, result, message);
  });
}

export const authorisedWechat = () => authorised;

export function forgetWechat(): void {
  authorised = null;
}
