import { md5 } from 'js-md5';
import type { Fields } from '#/api/types';
import clientConfig from '../clientConfig';

/**
 * One byte for each character, as the server reads Latin text. Of others, such as Chinese ones, the
 * low byte counts; handed over as text they would be signed as UTF-8.
 */
const signBytes = (text: string) =>
  Array.from({ length: text.length }, (_, index) => text.charCodeAt(index) & 0xff);

/** Signs the values alone, in their order. Unset ones count too, though the body leaves them out. */
export const makeSign = (params: Fields) =>
  md5(signBytes(Object.values(params).map(String).join('') + clientConfig.SECRET));
