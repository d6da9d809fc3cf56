import type { Article } from '../data/articles.ts';
import { beijingTime } from './beijingTime.ts';

/** "00:04:09" */
const length = (seconds: number) => new Date(seconds * 1_000).toISOString().slice(11, 19);

const PICTURES_IN_ROW = 3;

/** An article in a feed. One that stands for an admission case opens that, and nobody counts its readers. */
export function articleRow(article: Article) {
  const { id, caseId, title, abstract, cover, video, author } = article;
  const hasMany = !video && !caseId && id % 5 === 0;
  const covers = Array.from({ length: PICTURES_IN_ROW }, (_, index) =>
    cover.replace(/\.png$/, `${index || ''}.png`),
  );
  return {
    id,
    ...(caseId && { id_news: caseId }),
    title,
    time: beijingTime(article.publishedAt),
    reading: article.reading,
    type: caseId ? 3 : 1,
    article_kind: video ? 2 : 1,
    cover_type: hasMany ? 2 : 1,
    abstract,
    cover,
    covers: hasMany ? covers : [cover],
    hot_cover: cover,
    video_format: video ? (video.isPortrait ? 2 : 1) : 0,
    video_length: video ? length(video.seconds) : '',
    level_limit: article.isReserved ? 2 : 0,
    name: author ? `${author.name}老师` : '',
    name_cate: article.category.name,
  };
}
