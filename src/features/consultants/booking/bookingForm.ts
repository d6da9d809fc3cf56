/*
 * Turns what the server knows of a student into the booking form's starting values, narrows the
 * server's areas to the ones on offer, and names the first field still missing. Chosen areas
 * travel as one comma-joined string, so ids are compared as strings there and as numbers against
 * the regions.
 */
import type { Id } from '#/api/catalogue/Id';
import { Region } from '#/api/regions';

export type StudyArea = { id: Id; name: string };

export type BaseClueInfo = {
  name?: string | null;
  avatar?: string | null;
  phone?: string | null;
  study?: string | null;
  areas?: string | null;
  study_list?: string[] | null;
  area_list?: StudyArea[] | null;
};

/** `areas` are ids joined by ",". */
export type BookingForm = { phone: string; study: string; areas: string };

const OFFERED_AREAS = [
  Region.Britain,
  Region.UnitedStates,
  Region.HongKong,
  Region.Macau,
  Region.Singapore,
  Region.Australia,
];

/**
 * The result follows OFFERED_AREAS, not the server's order. A region missing from the list gives
 * [], which flatMap drops, so a null list ends as an empty array.
 */
export const offeredAreas = (all: BaseClueInfo['area_list']) =>
  OFFERED_AREAS.flatMap((id) => all?.find((area) => Number(area.id) === id) ?? []);

/** In the list's order. */
export const chosenAreas = (list: readonly StudyArea[], ids: string) =>
  list.filter(({ id }) => ids.split(',').includes(String(id)));

/** What the server knows of the student, under what the student has entered. */
export const formOf = (
  known: BaseClueInfo | null | undefined,
  entered: Partial<BookingForm>,
): BookingForm => ({
  phone: String(known?.phone ?? ''),
  study: known?.study ?? '',
  areas: String(known?.areas ?? ''),
  ...entered,
});

/**
 * Stops at the first gap, so an empty form is told about the phone alone; undefined means that it
 * can be sent.
 */
export function problemOf({ phone, study, areas }: BookingForm) {
  if (!phone) return '请填写手机号';
  if (!study) return '请选择您的学历信息';
  return areas ? undefined : '请填选择留学意向地区';
}
