import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { ClickTypes } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { appStorage } from '#/core/storage/appStorage';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';

/** Signing out clears it. */
const ASKED = 'isShowPreference';

async function isDue(): Promise<boolean> {
  if ((await appStorage.getItem(ASKED)).value) return false;
  const { code, data } = await api.preference.getPreference<{ preference?: unknown }>();
  return code === 0 && Array.isArray(data?.preference) && data.preference.length === 0;
}

/**
 * Leads a student who hasn't said what they want to study to the screen for it, once for each login.
 * @param token of the student; without one nobody is asked
 */
export function usePreferencePrompt(token: string | null | undefined, post: PostRecord) {
  const question = useRef<{ token: string; answer: Promise<boolean> } | null>(null);

  useFocusEffect(
    useCallback(() => {
      if (!token) return;
      if (question.current?.token !== token) question.current = { token, answer: isDue() };
      const asked = question.current;
      let isHere = true;
      void asked.answer.then((due) => {
        if (question.current === asked) question.current = null;
        if (!due || !isHere) return;
        post({ button_id: ClickTypes.Preference });
        void appStorage.setItem(ASKED, true);
        newRouteTo(addressTo('preference', { type: 'list' }), true, true);
      });
      return () => {
        isHere = false;
      };
    }, [token, post]),
  );
}
