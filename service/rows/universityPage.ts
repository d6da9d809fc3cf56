import { ADVISERS } from '../data/advisers.ts';
import { ARTICLES } from '../data/articles.ts';
import { isMetropolis } from '../data/cities.ts';
import { PHOTO_KINDS, type Photo, photosOf } from '../data/photos.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { BRANDS, boardOf, rankOf } from '../data/ranks.ts';
import type { University } from '../data/universities.ts';
import { contentUrl, PORTS } from '../hosts.ts';
import { inWan, tuitionAt } from './feeText.ts';

/** Its page has nothing but the facts. */
const BARE = 60;
/** Its consultant is whoever is on duty. */
const ON_DUTY = 59;

export const FILM = contentUrl('clips/landscape.mp4');

export const mediaItem = ({ id, kind, caption, url, isFilm }: Photo) => ({
  id,
  type: kind,
  source: isFilm ? 2 : 1,
  tag_name: caption,
  ...(isFilm
    ? { file_url: FILM, video_url: FILM, file_cover: url, file_length: '00:12' }
    : { file_url: url, file_full_url: url }),
});

export const mediaTypes = (photos: Photo[]) =>
  PHOTO_KINDS.flatMap((type_text, index) => {
    const first = photos.find(({ kind }) => kind === index + 1);
    return first ? [{ type: first.kind, source: first.isFilm ? 2 : 1, type_text }] : [];
  });

function boothOf({ id, region }: University) {
  const adviser = ADVISERS.find(({ regions }) => regions.includes(region.name));
  if (!adviser || id === BARE) return [];
  const { name, position, level, avatar, talks } = adviser;
  return [
    {
      id: id === ON_DUTY ? 16_800 : adviser.id,
      name,
      position,
      level,
      ava: avatar,
      talk_number: talks,
      booth_record_id: 5_000 + id,
      exclusive_id: 0,
    },
  ];
}

export function feesOf(university: University) {
  const { id, region } = university;
  const living = region.living * region.yuan;
  const feeOf = (yuan: number) => ({ fee: id === BARE ? '' : `${inWan(yuan)}`, coin: '万元/年' });
  return {
    tuition_fee_text: feeOf(tuitionAt(university)),
    room_fee_text: feeOf(living * 0.55),
    living_fee_text: feeOf(living * 0.45),
  };
}

const bannersOf = ({ id, region }: University) =>
  [
    { title: `${region.name}硕士申请规划 免费领取`, url: `areahomepage?id=${region.id}` },
    { title: '校友讲座 听学长学姐怎么说', url: `articlelist?school_id=${id}&infotype=1` },
  ].map(({ title, url }, index) => ({
    id: 3_001 + index,
    img: contentUrl(`ribbon/1125x225/${title}.png`),
    url: `pathar://${url}`,
    position: 40 + index,
  }));

/** All that a university's page tells of it. */
export function universityPage(university: University) {
  const { id, name, ename, abbr, city, region, qs, groups, highlight } = university;
  const photos = photosOf(university);
  const stills = photos.filter(({ isFilm }) => !isFilm);
  const atTop = photos.filter((photo) => photo.id % 10 < 2);
  const taught = PROGRAMMES.filter((one) => one.university === university);
  const directions = taught.map(({ direction }) => direction.name);
  const portrait = ARTICLES.find(
    ({ programme, category, video }) =>
      programme?.university === university && category.name === '院校解析' && !video,
  );
  return {
    id,
    univ_name: name,
    univ_ename: ename,
    univ_abbname: abbr,
    imageurl: university.logo,
    country_id: region.id,
    country_name: region.name,
    flag: region.flag,
    is_njstar: 0,
    univ_info: `<p>${name}（${ename}）坐落于${city}，最新QS世界大学排名第${qs}位。${highlight}。</p><p>学校开设${directions.join('、')}等方向的授课型硕士项目，课程重视小组项目和案例讨论，每年有来自一百多个国家和地区的学生在这里学习，并设有专门服务国际学生的就业中心。</p>`,
    univ_url: `http://localhost:${PORTS.outside}/university/${abbr}`,
    address: `${region.name === city ? '' : region.name}${city}大学路${id}号`,
    univ_tagurl: [
      ...groups.map((tag) => ({ tag, id: portrait?.id ?? 0 })),
      ...(qs <= 100 ? [{ tag: '世界百强大学', id: 0 }] : []),
    ],
    shotcut: BRANDS.map((brand) => {
      const board = boardOf(brand);
      return {
        value: board ? rankOf(university, board) : 0,
        year: board?.year,
        ranklibid: board?.id,
      };
    }),
    ...feesOf(university),
    choose_reason:
      id === BARE
        ? ''
        : `<p>${name}的<strong>${directions.slice(0, 2).join('和')}</strong>方向在雇主中口碑很好${isMetropolis(city) ? `，${city}的实习机会也多` : ''}。录取看重本科成绩与相关经历，建议把它和一两所更稳妥的学校搭配申请。</p>`,
    booth_adviser: boothOf(university),
    attaches: { types: mediaTypes(atTop), list: atTop.map(mediaItem) },
    advertise: id === 1 ? bannersOf(university) : [],
    share_imgs: stills.slice(0, 4).map(({ url }) => ({ file_url: url })),
    share_cover_url: stills[0]?.url ?? '',
    attach_share: stills[0]?.url ?? '',
  };
}
