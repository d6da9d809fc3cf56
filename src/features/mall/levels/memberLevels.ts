/** The server decides a student's level; the thresholds only show how far the next one is. `num` counts its rights. */
export const memberLevels = [
  {
    level: 1,
    name: 'V0',
    contribution: 0,
    num: 2,
    accent: '#6F3900',
    ground: ['#FBE6D0', '#E3B488'],
  },
  {
    level: 2,
    name: 'V1',
    contribution: 1,
    num: 3,
    accent: '#676D78',
    ground: ['#F4F6FA', '#C5CCD8'],
  },
  {
    level: 3,
    name: 'V2',
    contribution: 30_000,
    num: 4,
    accent: '#6C5133',
    ground: ['#FFF1C9', '#E6C274'],
  },
  {
    level: 4,
    name: 'V3',
    contribution: 50_000,
    num: 5,
    accent: '#354F74',
    ground: ['#E6F1FF', '#A5C3EC'],
  },
  {
    level: 5,
    name: 'V4',
    contribution: 100_000,
    num: 6,
    accent: '#354F74',
    ground: ['#ECE8FF', '#AFA9F0'],
  },
  {
    level: 6,
    name: 'V5',
    contribution: 500_000,
    num: 7,
    accent: '#52FAFF',
    ground: ['#33407A', '#141A3A'],
  },
] as const;

export type MemberLevel = (typeof memberLevels)[number];

/** What is none of the six counts as the nearest. */
export const levelOf = (level_id?: number | string | null): MemberLevel =>
  memberLevels.findLast(({ level }) => level <= Number(level_id)) ?? memberLevels[0];
