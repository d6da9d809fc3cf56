import { useEffect, useState } from 'react';
import { api } from '#/api/catalogue';
import { clock } from '#/core/time/clock';
import type { DocTypeOption } from '../records';

const TRIES = 3;
const PAUSE = 1000;

/** The list works without them, so their failure is not said. */
export function useDocTypes() {
  const [types, setTypes] = useState<readonly DocTypeOption[]>([]);
  useEffect(() => {
    let isWanted = true;
    const load = async (tries: number) => {
      if (!isWanted) return;
      const { code, data } = await api.getDocType<{ doc_type?: DocTypeOption[] | null }>();
      if (code === 0) setTypes(data?.doc_type ?? []);
      else if (tries < TRIES) clock.after(PAUSE, () => void load(tries + 1));
    };
    void load(1);
    return () => {
      isWanted = false;
    };
  }, []);
  return types;
}
