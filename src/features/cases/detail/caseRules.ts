import { isConsultedOnDuty } from '#/ui/detail/isConsultedOnDuty';
import type { CaseDetail } from './CaseDetail';

/** What stands after a GPA that isn't out of a hundred: its scale, and its worth in percent. */
export function gpaScale({ gpa_full_score, gpa_percent_score }: CaseDetail) {
  const full = Number(gpa_full_score);
  if (!(full > 0 && full < 100)) return null;
  const percent = Number(gpa_percent_score);
  return {
    text: ` / ${gpa_full_score}${percent > 0 ? ' 相当于百分制成绩' : ''}`,
    percent: percent > 0 ? percent : null,
  };
}

/** Whoever served the student is introduced only while they are also the case's consultant. */
export function servingTeacher({ service_teacher, check_advisers }: CaseDetail) {
  const [teacher, attached] = [service_teacher?.[0], check_advisers?.[0]];
  return teacher && attached && String(teacher.id) === String(attached.id) ? teacher : null;
}

/** Only a case that is known to have no consultant of its own leads to whoever is on duty. */
export const hasTwoButtonFoot = ({ check_advisers, booth_adviser }: CaseDetail) =>
  check_advisers?.length === 0 && isConsultedOnDuty(booth_adviser?.[0]);
