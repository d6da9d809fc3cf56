import { PROGRAMMES } from '../data/programmes.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import { type Family, type Fields, forUser, Refusal } from '../family.ts';
import { type Target, type Update, updatesOf } from '../feeds/updates.ts';
import {
  followedProgrammes,
  followedSchools,
  isFollowed,
  PROGRAMME,
  SCHOOL,
  setFollowed,
} from '../follows.ts';
import { durationText } from '../rows/durationText.ts';
import { feeText } from '../rows/feeText.ts';
import { perUser, type User } from '../users.ts';

const UPDATES = 30;
const SUMMARY = 4;

const seenBy = perUser(() => ({ feed: false }));

const followedTargets = (user: User): Target[] =>
  followedSchools(user).flatMap((university) => [
    { university },
    ...followedProgrammes(user, university.id).map((programme) => ({ university, programme })),
  ]);

/** What students look at most, a university and a programme in turn. */
const POPULAR: Target[] = [...UNIVERSITIES]
  .sort((one, other) => other.views - one.views)
  .slice(0, 15)
  .flatMap((university) => {
    const programme = PROGRAMMES.find((one) => one.university === university);
    return programme ? [{ university }, { university, programme }] : [{ university }];
  });

/** What is older than the app's last update: that one may have been dropped since. */
function feedPage(updates: Update[], { last_create_time, per_page }: Fields) {
  const list = updates
    .filter(({ create_time }) => !last_create_time || create_time < String(last_create_time))
    .slice(0, Number(per_page || 10));
  return {
    list,
    last_feeds_id: list.at(-1)?.id ?? 0,
    last_create_time: list.at(-1)?.create_time ?? '',
    college_cursor: list.filter(({ feeds_type }) => feeds_type === SCHOOL).length,
    major_cursor: list.filter(({ feeds_type }) => feeds_type === PROGRAMME).length,
    has_college: 1,
    has_major: 1,
  };
}

/** Each with the number of students who follow its subject. */
const recommended = (user?: User) =>
  updatesOf(POPULAR, UPDATES).map((update) => {
    const { feeds_type, major_id, college_id } = update;
    const isOn = isFollowed(user, feeds_type, feeds_type === SCHOOL ? college_id : major_id);
    return { ...update, count: 260 + ((update.id * 37) % 4_000), is_focus: isOn };
  });

export const follows: Family = {
  'focus/frontend/Index/getFollowStatus': ({ user, fields: { type, focus_item_id } }) => ({
    is_follow: Number(isFollowed(user, Number(type), Number(focus_item_id))),
  }),

  'focus/frontend/Index/follow': forUser(({ user, fields: { type, focus_item_id, status } }) => {
    setFollowed(user, Number(type), Number(focus_item_id), Number(status) === 1);
    return null;
  }),

  'app/focus/frontend/Index/batchFollow': forUser(({ user, fields: { items, status } }) => {
    if (!Array.isArray(items)) return new Refusal('请选择要加入的项目');
    for (const { type, id } of items) {
      setFollowed(user, Number(type), Number(id), Number(status) === 1);
    }
    return { success_num: items.length, fail_num: 0 };
  }),

  'app/focus/frontend/Index/followCountMajorByUninv': forUser(({ user, fields }) => ({
    count: followedProgrammes(user, Number(fields.id)).length,
  })),

  'app/focus/frontend/Index/chooseFollowList': forUser(({ user }) =>
    followedSchools(user).map(({ id, name, logo, qs, region }) => ({
      id,
      name,
      logo,
      qs,
      flag: region.flag,
      country_name: region.name,
      count_majors: PROGRAMMES.filter(({ university }) => university.id === id).length,
      majors: followedProgrammes(user, id).map((programme) => ({
        id: programme.id,
        major_name: programme.cname,
        edu_years: durationText(programme.months),
        edu_fee: feeText(programme),
      })),
    })),
  ),

  'focus/frontend/home/followedMajorCollege': ({ user }) => {
    const targets = user ? followedTargets(user) : [];
    const list = targets.slice(0, SUMMARY).map(({ university, programme }, index) => ({
      cid: programme?.id ?? university.id,
      type: programme ? PROGRAMME : SCHOOL,
      name: programme?.cname ?? university.name,
      logo: university.logo,
      red: Number(index === 0),
    }));
    return { list, has_more: Number(targets.length > SUMMARY) };
  },

  'focus/frontend/home/followedFeeds': forUser(({ user, fields }) =>
    feedPage(updatesOf(followedTargets(user), UPDATES), fields),
  ),
  'focus/frontend/home/recommendFeeds': ({ user, fields }) => feedPage(recommended(user), fields),

  'focus/frontend/home/homeSetting': forUser(({ user }) => ({
    red_point: Number(!seenBy(user).feed),
  })),
  'focus/frontend/home/homeView': forUser(({ user }) => {
    seenBy(user).feed = true;
    return null;
  }),
};
