import type { Id } from '#/api/catalogue/Id';

/** The home university, major and average that the server keeps for a student. */
export type UserSchoolProfile = {
  buniv_id?: Id | null;
  buniv_name?: string | null;
  bmajor_id?: Id | null;
  bmajor_name?: string | null;
  bmajor_class_id?: Id | null;
  cust_gpa?: number | string | null;
};
