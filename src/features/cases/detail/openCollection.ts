/*
 * Leads from a collection tag to the collection's screen, and reports the same id with the click.
 */
import { ClickTypes } from '#/api/analytics';
import { addressTo } from '#/navigation/addressTo';
import type { CollectionTag } from './CaseDetail';
import type { SectionProps } from './SectionProps';

export function openCollection({ id, tag_id }: CollectionTag, go: SectionProps['go']) {
  // An empty or zero `id` falls through: `id` 0 with `tag_id` 7 gives 7, and neither gives ''.
  const related_id = id || tag_id || '';
  go(addressTo('casecollection', { id: related_id }), {
    button_id: ClickTypes.CaseCollection,
    related_id,
  });
}
