export const LABELS = ['学校背景：', '申请难度：', '专业情况：', '就业情况：'];

type Line = { before: string; label?: string; after?: string };

/** The lines of a reason without their markup, each cut at the label of its section. */
export const reasonLines = (content: string): Line[] =>
  content.split(/\r?\n/).map((raw) => {
    const line = raw
      .replace(/^###\s*/, '')
      .replace(/^##\s*/, '')
      .replaceAll('**', '')
      .trim();
    const label = LABELS.find((one) => line.includes(one));
    if (!label) return { before: line };
    const [before = '', after] = line.split(label);
    return { before, label, after };
  });
