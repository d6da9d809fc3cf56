/** The university of a student's first degree, as the server suggests it. */
export type HomeSchool = { id: number | string; college_name: string };
