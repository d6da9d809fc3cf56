/*
 * Describes the two requests of the internship list to the query cache: the filter's options,
 * loaded whole, and the posts, loaded page by page.
 */
import { api } from '#/api/catalogue';
import { envelopeQuery, pagedEnvelopeQuery } from '#/api/envelopeQuery';
import { readPage, type ServerPage } from '#/ui/lists/readPage';
import { LIST_TIMES, OPTION_TIMES } from '../frame/cacheTimes';
import { type InternshipFilter, listFields } from './internshipFilter';
import type { InternshipListItem, InternshipOptions } from './records';

export const internshipOptionsQuery = envelopeQuery({
  ...OPTION_TIMES,
  queryKey: ['internship', 'options'],
  load: () => api.getInternshipOptions<InternshipOptions>(),
  refusal: '获取实习筛选项失败',
});

/**
 * Each field that changes the answer is in the key. The grade goes in as a string, so 2025 and
 * '2025' share one entry, and null counts as ''. The page stays out, as `load` receives it.
 */
export const internshipListQuery = (filter: InternshipFilter) =>
  pagedEnvelopeQuery({
    ...LIST_TIMES,
    queryKey: [
      'internship',
      'list',
      filter.deliveryType,
      filter.companyType,
      filter.internshipArea,
      String(filter.gradeLevel ?? ''),
      filter.subCate,
      filter.keyword,
    ],
    load: (page) => api.getIntershipList<ServerPage<InternshipListItem>>(listFields(filter, page)),
    read: readPage<InternshipListItem>,
    refusal: '获取实习列表失败',
  });
