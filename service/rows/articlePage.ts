import type { Adviser } from '../data/advisers.ts';
import type { Article } from '../data/articles.ts';
import { COLLECTIONS } from '../data/collections.ts';
import { WRITTEN } from '../data/writtenArticles.ts';
import { contentUrl } from '../hosts.ts';
import { articleRow } from './articleRow.ts';

const SERVICE = { id: 0, name: 'Orvane留学', avatar: '', type: 1 };

const authorOf = ({ id, name, avatar, level, position, talks, intro }: Adviser) => ({
  id: 200 + id,
  userid: 200 + id,
  adviser_id: id,
  adviser_status: 1,
  type: 2,
  name,
  avatar,
  level,
  position,
  talk_num: talks,
  background: intro,
});

function bodyOf({ paragraphs, cover }: Article) {
  const [first, ...others] = paragraphs.map((text) => `<p>${text}</p>`);
  return [first, `<p><img src="${cover}"></p>`, ...others].join('\n');
}

/** An article on its own page. Those with an odd id were written in the new editor. */
export function articlePage(article: Article) {
  const { id, abstract, video, author } = article;
  const row = articleRow(article);
  return {
    ...row,
    desc: abstract,
    create_at: row.time,
    content: bodyOf(article),
    is_new: id % 2,
    video: video ? contentUrl(`clips/${video.isPortrait ? 'portrait' : 'landscape'}.mp4`) : '',
    author: author ? authorOf(author) : SERVICE,
    collections: COLLECTIONS.filter(({ articles }) => articles.includes(article)).map(
      ({ id, name }) => ({ collection_id: id, name }),
    ),
    head_img: '',
    bottom_img: '',
    file_list: '',
    down_file_num: 0,
    down_file_right: 0,
    media_origin: '',
    media_originurl: '',
    ...WRITTEN[id - 1]?.page,
  };
}
