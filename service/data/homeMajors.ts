import { STUDY_CLASSES, type StudyClass } from './directions.ts';

export type HomeMajor = { id: number; name: string; faculty: string; studyClass?: StudyClass };

/** What students study at home, each once. Nobody has sorted the last one into a class. */
export const HOME_MAJORS: HomeMajor[] = [
  ...STUDY_CLASSES.flatMap((studyClass) =>
    studyClass.homeMajors.map((name, index) => ({
      id: studyClass.id * 100 + index + 1,
      name,
      faculty: studyClass.school,
      studyClass,
    })),
  ).filter(({ name }, index, all) => all.findIndex((one) => one.name === name) === index),
  { id: 9_901, name: '运动训练', faculty: '体育学院' },
];
