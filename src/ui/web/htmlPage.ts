import { appBridge } from './appBridge';

const scriptTag = (code: string) =>
  `<script>${code.replace(/<(?=\/script|!--)/gi, '<\\')}</script>`;

/** HTML text with the app's scripts, which stand before everything but the doctype. */
export function htmlPage(html: string, before = '', after = ''): string {
  const onLoad = after && `addEventListener('load', function () {\n${after}\n});`;
  const scripts = [appBridge, before, onLoad].filter(Boolean).map(scriptTag).join('');
  const [doctype = ''] = /^\s*<!doctype[^>]*>/i.exec(html) ?? [];
  return doctype + scripts + html.slice(doctype.length);
}
