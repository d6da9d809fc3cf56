/*
 * Loads a programme's details and its courses through one query client, so that a screen's hooks
 * and the plain fetchers use the same entries. Each kind of data has a key and a query built by
 * envelopeQuery, and both ways of reading start from that query. Course data is normalised before
 * it is stored, so readers find lists where the server sent none.
 */
import { useQuery } from '@tanstack/react-query';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { envelopeQuery, RETRIES } from '#/api/envelopeQuery';
import type { ApiResponse } from '#/api/types';
import { queryClient } from '#/core/cache/queryClient';
import { errorText } from '#/core/text/errorText';
import { listOf } from '#/core/values/listOf';
import type { CourseGroup, MajorCourseData, MajorInfo } from './records';

/**
 * An entry answers without a request for 30 minutes and stays in memory for 24 hours after its
 * last use.
 */
const POLICY = { staleTime: 30 * 60_000, gcTime: 24 * 3_600_000, retry: RETRIES };

/**
 * The id becomes a text because 123 and '123' would otherwise be two entries.
 */
const majorDetailQueryKey = (id: Id) => ['major', String(id), 'detail'];
const majorCourseQueryKey = (id: Id) => ['major', String(id), 'courses'];

/** A chip without a name is none. */
const namedOf = (groups?: CourseGroup[] | null) => listOf(groups).filter(({ label }) => label);

/**
 * The spread comes first, so the fields below replace a null or a wrong type that it brings along.
 */
export const normalizeMajorCourseData = (
  data?: Partial<MajorCourseData> | null,
): MajorCourseData => ({
  ...data,
  course_description: data?.course_description ?? '',
  course_list: listOf(data?.course_list),
  course_statistics: namedOf(data?.course_statistics),
  directions: namedOf(data?.directions),
});

const detailQuery = (id: Id) =>
  envelopeQuery({
    ...POLICY,
    queryKey: majorDetailQueryKey(id),
    refusal: '获取专业信息失败',
    load: () => api.getMajrBaseV2<MajorInfo>(id),
  });

const courseQuery = (id: Id) =>
  envelopeQuery({
    ...POLICY,
    queryKey: majorCourseQueryKey(id),
    refusal: '获取课程列表失败',
    // Normalising inside the load turns a null answer into empty lists, so it doesn't count as a
    // failure, as null details do.
    async load() {
      const answer = await api.getMajorCourseList<Partial<MajorCourseData>>(id);
      return { ...answer, data: normalizeMajorCourseData(answer.data) };
    },
  });

/**
 * fetchQuery returns a fresh entry or loads it, and rejects once the retries are used up. The
 * catch makes that an ordinary answer with code 1 and null data, so callers check the data instead
 * of catching.
 */
const createMajorFetcher =
  <Data>(query: (id: Id) => ReturnType<typeof envelopeQuery<Data>>) =>
  (id: Id): Promise<ApiResponse<Data>> =>
    queryClient
      .fetchQuery(query(id))
      .catch((error) => ({ code: 1, message: errorText(error), data: null }));

/** A programme's page and its course list share these entries. The fetchers never throw. */
export const majorCache = {
  detail: createMajorFetcher(detailQuery),
  courseList: createMajorFetcher(courseQuery),
};

/**
 * Kept outside the hook so that its identity is stable and React Query needn't run it on every
 * render.
 */
const coursesOf = ({ data }: ApiResponse<MajorCourseData>) => normalizeMajorCourseData(data);

/**
 * An empty id sends no request. The client is passed explicitly, which ties the hook to the
 * entries of the fetchers.
 */
export const useMajorDetailQuery = (id: Id) =>
  useQuery({ ...detailQuery(id), enabled: id !== '', select: ({ data }) => data }, queryClient);

export const useMajorCourseListQuery = (id: Id) =>
  useQuery({ ...courseQuery(id), enabled: id !== '', select: coursesOf }, queryClient);
