import { keepFile } from '../content/files.ts';
import { UPLOAD_TOKEN } from '../content/objectStore.ts';
import { type Family, Refusal } from '../family.ts';
import { contentUrl } from '../hosts.ts';

export const uploads: Family = {
  /** For the object store. */
  'uploads/token': () => ({ token: UPLOAD_TOKEN }),

  'v1/uploads/file': ({ fields: { file } }) =>
    file instanceof File ? { url: contentUrl(keepFile(file)) } : new Refusal('请选择文件'),
};
