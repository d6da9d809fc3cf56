import { useEffect, useEffectEvent } from 'react';
import type { Id } from '#/api/catalogue/Id';
import { events } from '#/core/state/events';
import type { Loose } from '#/core/values/Loose';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from './newRouteTo';

/** A school that the student has typed in has the empty id. */
export type PickedSchool = Loose<{ id: Id; college_name: string; name: string }>;

export type PickedMajor = Loose<{
  major_id: Id;
  major_name: string;
  major_class_id: Id;
  school_name: string;
  college_name: string;
}>;

export type SchoolMajorPick = { type: 1; item: PickedSchool } | { type: 2; item: PickedMajor };

export type SchoolMajorPickParams = {
  /** 2 for the majors of `college_id`; anything else for schools. */
  type?: Id;
  is_abroad?: Id;
  college_name?: string;
  college_id?: Id;
  cust_major_name?: string;
};

declare module '#/core/state/events' {
  interface AppEvents {
    'PickSchoolMajors:pick': SchoolMajorPick;
  }
}

declare module './screenProps' {
  interface RouteParams {
    searchschoolmajors: SchoolMajorPickParams;
    searchschoolmajorscenter: SchoolMajorPickParams;
  }
}

/** The first has the server check each choice for a report; the second has an index, and takes any. */
type Picker = 'searchschoolmajors' | 'searchschoolmajorscenter';

export const openSchoolPicker = (
  picker: Picker,
  chosen: Pick<SchoolMajorPickParams, 'is_abroad' | 'college_name' | 'college_id'>,
) => newRouteTo(addressTo(picker, { type: 1, ...chosen }));

export const openMajorPicker = (
  picker: Picker,
  chosen: Pick<SchoolMajorPickParams, 'college_id' | 'cust_major_name'>,
) => newRouteTo(addressTo(picker, { type: 2, ...chosen }));

/** Every mounted form hears every pick, whoever opened the picker. */
export function useSchoolMajorPick(onPick: (pick: SchoolMajorPick) => void) {
  const take = useEffectEvent(onPick);
  useEffect(() => events.on('PickSchoolMajors:pick', (pick) => take(pick)), []);
}
