import type { UserInfo } from '#/account/types';
import type { Id } from '#/api/catalogue/Id';
import { beijingDay } from '#/cards/articles/beijingDay';
import { contentUrl } from '#/core/addresses/contentUrl';
import type { Author, WholeArticle } from './records';

export const hasLeadVideo = ({ video, is_new, article_kind }: WholeArticle) =>
  Boolean(video) && (is_new !== 1 || article_kind === 2);

/** What a reader doesn't get of an article that is reserved to signed clients. */
export function gateOf(article: WholeArticle, user?: UserInfo | null): 'video' | 'body' | null {
  if (article.level_limit !== 2 || (user?.token && user.sign_date)) return null;
  const isVideo = article.is_new === 1 ? article.article_kind === 2 : article.video;
  return isVideo ? 'video' : 'body';
}

/** @param adviserId of the consultant from whose pages the reader comes, and who stands at the foot */
export function authorRowOf(author?: Author | null, adviserId?: Id) {
  if (author?.type === 3) return 'school';
  return !adviserId && author?.adviser_status === 1 && author.userid ? 'consultant' : 'line';
}

export const hasAuthorCard = (author?: Author | null, adviserId?: Id) =>
  !adviserId && Boolean(author?.id) && author?.adviser_status === 1;

export const avatarOf = ({ id, avatar }: Author) =>
  id === 0 ? contentUrl('orv-app/share-logo.png') : avatar;

export const rankOf = ({ level, position }: Author) => `${level ?? ''}${position ?? ''}`;

export const dateOf = ({ create_at }: WholeArticle) =>
  beijingDay(create_at ?? '').replace(/^(\d+)-(\d+)-(\d+)$/, '$1年$2月$3日');

export const fileNameOf = (address: string) =>
  address.split(address.includes('name-') ? 'name-' : '/').at(-1);

/** The pictures of a body that can be enlarged, as the renderer will name them. */
export const picturesIn = (content: string): string[] =>
  (content.match(/<img [^>]*>/g) ?? [])
    .filter((tag) => !tag.includes('data-role="div"'))
    .flatMap((tag) => /\ssrc=(["'])(.*?)\1/.exec(tag)?.[2]?.replaceAll('&amp;', '&') || []);
