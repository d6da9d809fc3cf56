/*
 * Builds the Chinese sentences of a results board from its record, as pure functions with fixed
 * line breaks.
 */
import type { Board, OtherBoard } from './board';

/**
 * An empty `topRate` drops its whole clause, line break included. With 30 top offers and a rate of
 * 40%, the end reads “其中30枚offer来自世界Top 100院校，”, then “占比高达40%。” on a new line. The empty entry in
 * the array becomes a blank line.
 */
export const introText = ({ name, students, helped, offers, topOffers, topRate }: Board) =>
  [
    '“让更多学员享受到更好的教育资源”',
    '是Orvane留学坚守的目标，很荣幸，自成立以来，',
    `我们与${name}一直有着不解的连接。`,
    '',
    `截至目前，Orvane留学共计帮助${helped}名${students}成功斩获了${offers}枚offer，`,
    `其中${topOffers}枚offer来自世界Top 100院校${topRate ? `，\n占比高达${topRate}` : ''}。`,
  ].join('\n');

export const ferryText = ({ name, students }: Board) =>
  `从${name}再到世界各地的国际优秀学府，\n我们有幸成为这么多${students}的摆渡人。`;

export const trustText = ({ students }: Board) =>
  [
    '这一份份沉甸甸offer的背后，',
    `是${students}对我们的充分信任，`,
    '是双方之间年复一年的默契配合。',
    '在Orvane留学的平台上， 你可以看到这些学长学姐一波三折收获梦想后的喜悦，',
    '也能感受到他们看到的更广阔的世界。',
  ].join('\n');

export const closingText = ({ name, otherNames }: Board) =>
  [
    `这些年，Orvane留学的脚步从最初的几座城市走向了全国各地，${name}、${otherNames.join('、')}等不少国内高校成了我们知根知底的“熟人”。`,
    '',
    '未来，我们期待更多学校的同学加入Orvane留学的大家庭，也衷心希望所有Orvane留学学员都能在属于自己的申请季收获最甜美的果实，为自己的人生开启新的篇章。',
  ].join('\n');

/**
 * Entries of `otherBoards` are passed on as the server sent them, so the defaults for missing
 * counts and names are applied here.
 */
export const otherBoardText = (board: OtherBoard) =>
  `截至目前，Orvane留学共计帮助${board.custom_count ?? 0}名${board.college_short_name ?? ''}成功斩获了${board.offer_count ?? 0}枚offer，其中${board.offer_top ?? 0}枚offer来自世界Top100院校。`;

/** Two at least. */
export const digitsOf = (count?: number | string | null) => [
  ...String(count ?? 0).padStart(2, '0'),
];

export const withDetail = (main?: string | null, detail?: string | null) =>
  `${main ?? ''}${detail ? `，${detail}` : ''}`;
