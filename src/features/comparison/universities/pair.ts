/*
 * Turns a pair of picked schools into keys, id lists and page addresses. A slot without an id
 * counts as empty and is left out of both lists, so a half-filled pair gives one entry and an
 * empty pair gives "".
 */
import { ShareUrlPrefix } from '#/api/clientConfig';
import { addressTo } from '#/navigation/addressTo';
import { DOMESTIC, OVERSEAS, type Pair, type Pick, type UnivPkItem } from './records';

const filled = (pair: Pair) => pair.filter(({ id }) => id !== undefined);

/**
 * The type is part of the key because ids repeat across types: 12_1 and 12_2 are two schools.
 */
export const keyOf = ({ id, type }: Pick) => `${id}_${type}`;

/**
 * Copies just the id and the type, so a whole record can be passed in without its other fields
 * entering the pair.
 */
export const withPick = ([left, right]: Pair, slot: number, { id, type }: Pick): Pair =>
  slot === 0 ? [{ id, type }, right] : [left, { id, type }];

/** As records name a pair. */
export const idsOfPair = (pair: Pair) =>
  filled(pair)
    .map(({ id }) => id)
    .join(',');

/** As the mini-program does. */
export const typedIdsOfPair = (pair: Pair) =>
  filled(pair)
    .map(({ id, type }) => `${id}-${type}`)
    .join(',');

/** Colleges at home have only a web page. */
export function detailAddress({ type, univ, college_id }: UnivPkItem): string | null {
  if (Number(type) === OVERSEAS) return addressTo('univ', { id: univ });
  return Number(type) === DOMESTIC ? `${ShareUrlPrefix()}/college/${college_id}` : null;
}

export function rankingAddress({ type, ranklibid, univ, college_id }: UnivPkItem) {
  const index = Number(type) === OVERSEAS ? univ : college_id;
  return addressTo('rankdetail', { id: ranklibid, index, indexType: type });
}
