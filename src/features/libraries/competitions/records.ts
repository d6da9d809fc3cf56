import type { Id } from '#/api/catalogue/Id';
import type { Loose } from '#/core/values/Loose';
import type { Option } from '../frame/OneOf';

export type RaceClass = Option & { sub?: Option[] | null };

export type RaceOptions = { classes: RaceClass[]; levels: Option[] };

type Summary = {
  name: string;
  logo_compete: string;
  /** 1 about to open, 2 open, 3 closed. */
  join_status: Id;
  start_enroll: string;
  end_enroll: string;
  rank_name: string;
  /** 1: a piece of work is handed in with the registration. */
  is_opus: Id;
  is_recommend: Id;
};

export type RaceListItem = { id_compete: Id } & Loose<Summary & { classes_text: string }>;

export type RaceDetailRecord = Loose<
  Summary & {
    desc: string;
    require_compete: string;
    /** The competition's own web address. */
    way: string;
    material_url: string;
    classes_arr: string[];
    start_compete: string;
    time_result: string;
  }
>;
