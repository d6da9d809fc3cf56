/*
 * Answers the app's calls about following universities and programmes, and about the update feeds
 * built on them. Most answers start from targets, each a university alone or with one of its
 * programmes. rowsOf turns targets into list rows, updatesFor turns them into updates, and
 * feedPage cuts those by time. Two small states are kept per user: dislike fills a set of ids that
 * updatesFor filters by, and homeView sets the flag that homeSetting reads for the red point.
 * Handlers in forUser work with a user, while the others must also cope with a guest.
 */
import { PROGRAMMES } from '../data/programmes.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import { type Family, type Fields, forUser, Refusal } from '../family.ts';
import type { Target } from '../feeds/news.ts';
import { offersBehind, timesOf, type Update, updatesOf } from '../feeds/updates.ts';
import { pageOf } from '../fields/pageOf.ts';
import { durationText } from '../rows/durationText.ts';
import { feeText } from '../rows/feeText.ts';
import { followersOf, followRow } from '../rows/followRow.ts';
import {
  followedProgrammes,
  followedSchools,
  isFollowed,
  PROGRAMME,
  SCHOOL,
  setFollowed,
} from '../students/follows.ts';
import { perUser, type User } from '../students/users.ts';

/**
 * followedMajorCollege shows this many targets and sets has_more by the same number, so five
 * followed targets give four entries and has_more 1.
 */
const SUMMARY = 4;

/**
 * homeView changes this object in place and homeSetting reads it in a later call, so both rely on
 * perUser giving the same object for the same user.
 */
const seenBy = perUser(() => ({ feed: false }));
/**
 * Ids go in as numbers, because updatesFor looks up the numeric id of an update and a Set doesn't
 * match '5' with 5.
 */
const dislikedBy = perUser(() => new Set<number>());

/**
 * Each school comes first, then its followed programmes. Programmes are reached through their
 * school, so one whose school isn't among followedSchools doesn't appear here.
 */
const followedTargets = (user: User): Target[] =>
  followedSchools(user).flatMap((university) => [
    { university },
    ...followedProgrammes(user, university.id).map((programme) => ({ university, programme })),
  ]);

/** What students look at most, a university and a programme in turn. */
const POPULAR: Target[] = [...UNIVERSITIES]
  .sort((one, other) => other.views - one.views)
  .flatMap((university) => {
    // Schools are compared by identity, so programmes must hold the very objects of UNIVERSITIES.
    // The first match in the order of PROGRAMMES is taken, and a university without one
    // contributes a single target.
    const programme = PROGRAMMES.find((one) => one.university === university);
    return programme ? [{ university }, { university, programme }] : [{ university }];
  });

/**
 * Whatever isn't SCHOOL is looked up as a programme, whose university completes the target. An
 * unknown id gives undefined, which detailIndex turns into a refusal.
 */
function targetOf(type: number, id: number): Target | undefined {
  const programme = type === SCHOOL ? undefined : PROGRAMMES.find((one) => one.id === id);
  const university =
    type === SCHOOL ? UNIVERSITIES.find((one) => one.id === id) : programme?.university;
  return university && { university, programme };
}

/** The rows of the kind that the app asks for; 0 is both. */
const rowsOf = (targets: Target[], { type }: Fields, user?: User) =>
  targets
    .map((target) => followRow(target, user))
    .filter((row) => !Number(type) || row.type === Number(type));

function updatesFor(targets: Target[], user?: User): Update[] {
  // Applied twice below: a disliked update disappears together with its same_items, while a
  // disliked id inside same_items shortens that list alone. Guests have no dislikes, so everything
  // passes.
  const isLiked = ({ id }: Update) => !user || !dislikedBy(user).has(id);
  return updatesOf(targets)
    .filter(isLiked)
    .map((update) => ({ ...update, same_items: update.same_items.filter(isLiked) }));
}

/** What is older than the app's last update: that one may have been dropped since. */
function feedPage(updates: Update[], { last_create_time, per_page }: Fields) {
  // Times are compared as text, which needs a format that sorts like the time itself. The
  // comparison is strict, so the update the app saw last isn't sent again. An empty or missing
  // last_create_time starts from the top, and a missing per_page means 10.
  const list = updates
    .filter(({ create_time }) => !last_create_time || create_time < String(last_create_time))
    .slice(0, Number(per_page || 10));
  // The last entry becomes the cursor for the next call, so the updates must arrive newest first.
  // An empty page gives 0 and ''. The two cursor counts cover this page, not the whole feed.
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
  updatesFor(POPULAR.slice(0, 30), user).map((update) => {
    const { feeds_type, major_id, college_id } = update;
    // An update carries both ids, and feeds_type decides which of them is its subject. The count
    // and is_focus must use the same one.
    const id = feeds_type === SCHOOL ? college_id : major_id;
    return {
      ...update,
      count: followersOf(feeds_type, id, user),
      is_focus: isFollowed(user, feeds_type, id),
    };
  });

export const follows: Family = {
  'focus/frontend/Index/getFollowStatus': ({ user, fields: { type, focus_item_id } }) => ({
    is_follow: Number(isFollowed(user, Number(type), Number(focus_item_id))),
  }),

  'focus/frontend/Index/follow': forUser(({ user, fields: { type, focus_item_id, status } }) => {
    // Status 1 follows and everything else unfollows, a missing status included, since that
    // becomes NaN.
    setFollowed(user, Number(type), Number(focus_item_id), Number(status) === 1);
    return null;
  }),

  'app/focus/frontend/Index/batchFollow': forUser(({ user, fields: { items, status } }) => {
    if (!Array.isArray(items)) return new Refusal('请选择要加入的项目');
    // One status holds for the whole batch, so a call can't follow some items and unfollow others.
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

  'focus/frontend/Index/getFollowNumTotal': forUser(({ user }) => {
    const total = followedTargets(user).length;
    const univ_total = followedSchools(user).length;
    // followedTargets holds one entry for a school and one for a programme, so the difference is
    // the programmes: two schools with three programmes between them give 5, 2 and 3.
    return { total, univ_total, major_total: total - univ_total };
  }),

  'focus/frontend/Index/getFollowList': forUser(({ user, fields }) => {
    // The first time stands for the target's newest update, and 0 means that it has none.
    const latest = (target: Target) => timesOf(target)[0] ?? 0;
    const all = followedTargets(user);
    // The filter uses the time itself as the condition, so targets at 0 drop out. It also makes a
    // new array, which keeps the sort from reordering all.
    const recent = all.filter(latest).sort((one, other) => latest(other) - latest(one));
    return pageOf(rowsOf(Number(fields.sort) === 1 ? recent : all, fields, user), fields);
  }),

  'focus/frontend/Common/getFollowRecommendList': ({ user, fields }) => {
    // Filtering happens before paging, so followed rows leave no gaps in a page.
    const rows = rowsOf(POPULAR, fields, user).filter(
      ({ type, id }) => !isFollowed(user, type, id),
    );
    return pageOf(rows, fields).data;
  },

  'focus/frontend/home/followedMajorCollege': ({ user }) => {
    const targets = user ? followedTargets(user) : [];
    // The programme's id and name win where there is one. The logo is taken from the university
    // either way, and the first entry alone gets the red mark.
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
    feedPage(updatesFor(followedTargets(user), user), fields),
  ),
  'focus/frontend/home/recommendFeeds': ({ user, fields }) => feedPage(recommended(user), fields),

  'focus/frontend/home/detailIndex': ({ user, fields }) => {
    const target = targetOf(Number(fields.feeds_type), Number(fields.id));
    if (!target) return new Refusal('学校或专业不存在');
    const { name, logo, newsNum, followNum } = followRow(target, user);
    return {
      name,
      logo,
      bg_pic: target.programme ? '' : target.university.cover,
      feeds_num: newsNum,
      focus_count: followNum,
      ...feedPage(updatesFor([target], user), fields),
    };
  },

  'focus/frontend/home/restNews': ({ fields: { id, start_index } }) =>
    offersBehind(Number(id)).slice(Number(start_index)),

  'focus/frontend/home/dislike': forUser(({ user, fields }) => {
    dislikedBy(user).add(Number(fields.id));
    return null;
  }),

  'focus/frontend/home/homeSetting': forUser(({ user }) => ({
    red_point: Number(!seenBy(user).feed),
  })),
  'focus/frontend/home/homeView': forUser(({ user }) => {
    seenBy(user).feed = true;
    return null;
  }),
};
