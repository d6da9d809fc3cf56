import { config } from '#/core/settings/config';
import { clock } from '#/core/time/clock';
import { filePart, type LocalFile } from './filePart';

/**
 * The form of an upload: what is sent, the time and the word that the server accepts here in place of
 * a sign, then whatever else that upload needs.
 */
export async function uploadForm(
  content: Record<string, string | LocalFile>,
  more: Record<string, string> = {},
  time = clock.now(),
) {
  const form = new FormData();
  for (const [name, value] of Object.entries(content)) {
    form.append(name, typeof value === 'string' ? value : await filePart(value));
  }
  form.append('timestamp', String(time));
  form.append('sign', config.uploadWord);
  for (const [name, value] of Object.entries(more)) form.append(name, value);
  return form;
}
