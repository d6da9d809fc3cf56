/**
 * Gives the exam page and its share card one title.
 */
export const EXAM_TITLE = '雅思口语模考';
export const EXAM_SHARE = { title: EXAM_TITLE, path: '/subpages/yasi/speakReady' };
