import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { HomeSchool } from '#/account/school/HomeSchool';
import { resolveSchool } from '#/account/school/resolveSchool';
import type { UserSchoolProfile } from '#/account/school/UserSchoolProfile';
import { useSchoolField } from '#/account/school/useSchoolField';
import type { UserInfo } from '#/account/types';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { config } from '#/core/settings/config';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { isSet } from '#/core/values/isSet';
import type { ListMatches } from './gpaAnswer';

/** What a programme asks of one student's home university: that of the profile, until another is named. */
export function useGpaCheck(programmeId: Id, user: UserInfo | null | undefined) {
  const [school, setSchool] = useState<HomeSchool>({ id: '', college_name: '' });
  const [matches, setMatches] = useState<ListMatches | null>(null);
  const field = useSchoolField(school.college_name);
  const isTouched = useRef(false);
  /** Counts checks and keystrokes: each makes the answers that are on their way old. */
  const latest = useRef(0);

  const getList = async (held: HomeSchool, suggestions: readonly HomeSchool[] = []) => {
    const { school: asked, problem } = resolveSchool(held, suggestions);
    if (!asked) return toast.info(problem);
    const turn = ++latest.current;
    const { code, data, message } = await api.searchUnivListAppFull<ListMatches>({
      orv_orb: config.schoolListMarker,
      univ_col_id: '',
      college_id: asked.id,
      score: 100,
      sort: '',
      page: 1,
      page_size: 20,
      status: 1,
      major_id: programmeId,
    });
    if (turn !== latest.current) return;
    if (code !== 0) return toast.text(message);
    setSchool(asked);
    setMatches(data ?? {});
  };

  const searchGpa = useEffectEvent((profile: UserSchoolProfile | null) => {
    if (!profile || !isSet(profile.buniv_id) || isTouched.current) return;
    void getList({ id: profile.buniv_id, college_name: profile.buniv_name ?? '' });
  });
  useEffect(() => {
    if (!user?.token || isTouched.current) return;
    let isWanted = true;
    void api.getUserSchoolInfo<UserSchoolProfile>().then(({ code, data }) => {
      if (isWanted && code === 0) searchGpa(data);
    });
    return () => {
      isWanted = false;
    };
  }, [user]);

  /** From now on the school is the student's, and answers about another one are old. */
  const touch = () => {
    isTouched.current = true;
    latest.current += 1;
  };
  const objection = () => {
    if (!school.college_name) return '请先填写本科学校';
    if (!school.id) return '请选择本科学校';
    return field.schools.length === 0 ? '请先选择本科学校' : '';
  };

  return {
    school,
    field,
    /** Null while the student names a school. */
    matches,
    type(college_name: string) {
      touch();
      setSchool({ ...school, college_name });
    },
    pick(picked: HomeSchool) {
      touch();
      setSchool(picked);
      void getList(picked);
    },
    /** Answers whether the press has led anywhere. */
    search(): boolean {
      if (!user?.token) {
        // The profile's school, if there is one, answers after the login.
        isTouched.current = false;
        stores.onePassStore.login('', undefined, { module_tag: 4 });
        return true;
      }
      const problem = objection();
      if (problem) toast.text(problem);
      else void getList(school, field.schools);
      return !problem;
    },
    chooseAgain() {
      touch();
      setMatches(null);
    },
  };
}
