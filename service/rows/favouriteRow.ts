/*
 * Makes the row for something a student has collected, whatever its type. favouriteRow() looks the
 * type up in TYPES, whose entry holds a name and a function from an id to a row; from() builds
 * that function for the types with a table of records. When the type or the record is unknown, a
 * title made from the type's name takes the place of the row. Lectures are the exception: they
 * have no table here, so any id gets the same title and picture.
 */
import { ARTICLES } from '../data/articles.ts';
import { CASES } from '../data/cases.ts';
import { COLLEGES } from '../data/colleges.ts';
import { COMPETITIONS } from '../data/competitions.ts';
import { INTERNSHIPS } from '../data/internships.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { REPORTS } from '../data/reports.ts';
import { UNIVERSITIES, type University } from '../data/universities.ts';
import { contentUrl, pageUrl } from '../hosts.ts';
import { beijingTime } from './beijingTime.ts';
import { caseRecord } from './caseRecord.ts';
import { reportSummary } from './reportSummary.ts';

/**
 * The title is required, as it is the one field that the fallback row has too. Other values must
 * be text or numbers, so a missing one is written as '' and not left undefined.
 */
type Row = { title: string } & Record<string, string | number>;

/** Makes a row of the record with an id, if there is one. */
const from =
  <One extends { id: number }>(records: readonly One[], row: (one: One) => Row) =>
  (id: number) =>
    records.filter((one) => one.id === id).map(row)[0];

/**
 * A rank of 0 is shown as empty text. Reports spread this first and then set their own field_num,
 * which therefore replaces the rank.
 */
const place = ({ logo, qs, region }: University) => ({
  logo,
  field_num: qs || '',
  area_name: region.name,
});

/** By the app's number of each type: its name, and what a row says of a record. */
const TYPES: Record<number, [string, (id: number) => Row | undefined]> = {
  1: [
    '学校',
    from(UNIVERSITIES, (one) => ({ title: one.name, agency_name: one.ename, ...place(one) })),
  ],
  2: [
    '专业',
    from(PROGRAMMES, ({ cname, university }) => ({
      title: cname,
      agency_name: university.name,
      ...place(university),
    })),
  ],
  3: [
    '案例',
    from(CASES, (one) => ({
      title: one.title,
      logo: one.programme.university.logo,
      agency_name: one.home.name,
      classify: one.homeMajor,
      description: caseRecord(one).detail_news,
    })),
  ],
  4: [
    '讲座',
    (id) => ({
      title: '留学申请公开课',
      logo: contentUrl('cover/300x300/语言考试 3.png'),
      url: pageUrl(`course/${id}`),
    }),
  ],
  5: [
    '实习',
    from(INTERNSHIPS, ({ title, company, logo, city }) => ({
      title,
      logo,
      agency_name: company,
      area_name: city.name,
    })),
  ],
  7: [
    '资讯',
    from(ARTICLES, ({ title, cover, reading, publishedAt }) => ({
      title,
      logo: cover,
      field_num: reading,
      field_date: beijingTime(publishedAt),
    })),
  ],
  8: [
    '竞赛',
    from(COMPETITIONS, ({ id, name, logo, classes, level, closesAt }) => ({
      title: name,
      logo,
      classify: classes[0]?.name ?? '',
      other_classify: level.name,
      field_date: beijingTime(closesAt),
      url: pageUrl(`competition/${id}`),
    })),
  ],
  10: [
    '录取报告',
    from(REPORTS, (one) => ({
      ...place(one.programme.university),
      title: `${reportSummary(one).title}录取报告`,
      agency_name: one.programme.university.name,
      field_num: one.applied,
    })),
  ],
  11: ['本科院校', from(COLLEGES, ({ name, logo }) => ({ title: name, logo }))],
};

/**
 * Type 6 has no entry, so it is called 其他 and its row is titled 收藏的其他.
 */
export const typeName = (type: number) => TYPES[type]?.[0] ?? '其他';

/** Anything can be collected, also what the service has no record of. */
export const favouriteRow = ({ type, id }: { type: number; id: number }) => ({
  cid: id,
  type,
  type_name: typeName(type),
  ...(TYPES[type]?.[1](id) ?? { title: `收藏的${typeName(type)}` }),
});
