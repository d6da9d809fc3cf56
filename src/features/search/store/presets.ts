/*
 * Turns the ids in a link into filters for the find tab, with labels looked up in the option
 * tables. Each helper answers null when no id is known, and spreading null adds nothing, so such a
 * link leaves the filter empty.
 */
import { holds, idsIn } from '#/filters/frame/chosen';
import type { OptionTables } from '#/filters/optionTables';
import type { ListFilterQuery } from '#/filters/types';

/** Filters that a link brings, as ids joined by ",". */
export type Presets = { area_id?: unknown; major_cate_ids?: unknown };

type Tables = Pick<OptionTables, 'options' | 'majorList'>;

function areaPreset(ids: unknown, { options }: Tables) {
  // Filtering the table drops unknown ids and puts the rest in table order: "12,99" becomes "12".
  const areas = options.filter(({ key }) => holds(ids, key));
  const [first] = areas;
  if (!first) return null;
  const label = areas.length > 1 ? `地区/排名(${areas.length})` : first.name;
  return { area_id: areas.map(({ key }) => key).join(','), label };
}

function classPreset(ids: unknown, { majorList }: Tables) {
  const isGiven = ({ id }: { id: number }) => holds(ids, id);
  const groups = majorList.filter(({ children }) => children.some(isGiven));
  const [first] = groups;
  if (!first) return null;
  // Counts the ids as given, known or not: "1,2,99" reads 商科(3). A single id shows its own class
  // name instead.
  const count = idsIn(ids).length;
  const group = (groups.length === 1 && first.name) || '类别';
  const cate_name = count === 1 ? first.children.find(isGiven)?.name : `${group}(${count})`;
  return { major_cate_ids: String(ids), cate_name };
}

/** What the presets add to the queries of the find tab. */
export function presetQueries(
  presets: Presets,
  tables: Tables,
): Partial<Record<string, ListFilterQuery>> {
  const area = areaPreset(presets.area_id, tables);
  const areaAs = (field: string) => area && { area_id: area.area_id, [field]: area.label };
  return {
    univ: { ...areaAs('area_rank_name') },
    major: { ...areaAs('area_rank_name'), ...classPreset(presets.major_cate_ids, tables) },
    case: { ...areaAs('area_name') },
  };
}
