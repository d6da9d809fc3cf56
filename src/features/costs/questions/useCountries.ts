/*
 * Loads the countries on mount and hands out the rows, the status and `load` for another try.
 */
import { useCallback, useEffect, useState } from 'react';
import { api } from '#/api/catalogue';
import { toast } from '#/core/toast';
import type { LoadingStatus } from '#/ui/page/LoadingView';
import { listIn } from '../listIn';
import type { ExpenseCountry } from '../records';

export function useCountries() {
  const [countries, setCountries] = useState<readonly ExpenseCountry[]>([]);
  const [status, setStatus] = useState<LoadingStatus>('loading');
  // The empty dependency list keeps `load` the same function, so the effect doesn't run again on
  // later renders.
  const load = useCallback(async () => {
    setStatus('loading');
    const { code, data, message } = await api.getExpenseCityList<ExpenseCountry[]>();
    // A failed reload keeps the earlier rows.
    if (code === 0) setCountries(listIn(data));
    else toast.error(message);
    setStatus(code === 0 ? 'success' : 'error');
  }, []);
  useEffect(() => void load(), [load]);
  return { countries, status, load };
}
