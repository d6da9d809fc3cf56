/*
 * Renders an HTML string in the screen's width less `PD_14` on either side, with its own styles
 * for paragraphs, links and quotations, and renders nothing if the string is missing or empty.
 */
import { PD_14, WIDTH } from '#/core/device/layout';
import { HtmlView } from '#/ui/text/HtmlView';
import { colors } from '#/ui/theme';

const LINK = '#1daeff';
const TAGS = {
  p: { marginTop: 0, marginBottom: 4 },
  a: { color: LINK, textDecorationLine: 'underline', textDecorationColor: LINK },
  blockquote: { margin: 0, paddingLeft: 10, borderLeftWidth: 3, borderLeftColor: colors.line },
} as const;

/** What the service's editors have written on a programme. */
export const ProgrammeHtml = ({ html }: { html?: string | null }) =>
  html ? (
    <HtmlView html={html} width={WIDTH - 2 * PD_14} tagsStyles={TAGS} underlineColor={LINK} />
  ) : null;
