import { useState } from 'react';
import { api } from '#/api/catalogue';
import { useLookupState } from '#/ui/lists/useLookup';
import type { HomeSchool } from './HomeSchool';

/** What the server suggests for the name in a home-school field. It stays when the field is emptied. */
export function useSchoolSuggestions(name: string) {
  const [answeredText, setAnsweredText] = useState('');
  const { found, status, retry } = useLookupState(
    name,
    async (text) => {
      const { code, data } = await api.getSchools<HomeSchool[]>(text);
      return code === 0 ? (data ?? []) : null;
    },
    { keepsWhenEmpty: true, onAnswer: setAnsweredText },
  );
  return { schools: found, answeredText, status, retry };
}
