/*
 * Turns each source the tools can show, from recorded traffic to the device store and the query
 * cache, into rows of one shape, so that the panel needs to know nothing of the source. Each
 * loader reads its source anew when called and builds a new array.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import qs from 'qs';
import { queryClient } from '#/core/cache/queryClient';
import { formatDate } from '#/core/time/formatDate';
import { isRecord } from '#/core/values/isRecord';
import { records } from './records';

export type Row = {
  title: string;
  note: string;
  isBad?: boolean;
  /** What a tap shows. */
  detail: unknown;
};

const timeOf = (at: number) => formatDate('HH:mm:ss', new Date(at));

const requests = (): Row[] =>
  records.requests.latest().map(({ at, url, body, durationMs, status, answer }) => {
    const code = isRecord(answer) ? answer.code : undefined;
    // The title drops scheme, host and /index.php/api/, which leaves for example v1/app/config.
    // The fields are parsed so that readable can hide them by name. Status 200 with code 500 still
    // counts as bad.
    return {
      title: url.replace(/^\w+:\/\/[^/]+(\/index\.php\/api)?\//, ''),
      note: `${timeOf(at)} · ${status ?? '失败'} · code ${code ?? '—'} · ${durationMs} ms`,
      isBad: status !== 200 || String(code) !== '0',
      detail: { url, fields: qs.parse(body), answer },
    };
  });

/** Texts as they lie in the device store; most of them are JSON. */
function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

async function storedKeys(): Promise<Row[]> {
  // Sorted backwards because the panel reverses every list; on screen the keys run forwards.
  const keys = [...(await AsyncStorage.getAllKeys())].sort().reverse();
  return Promise.all(
    keys.map(async (key) => {
      // A key may be removed between the two reads; it then shows with a length of 0.
      const text = (await AsyncStorage.getItem(key)) ?? '';
      return { title: key, note: `${text.length} 字符`, detail: parse(text) };
    }),
  );
}

const queries = (): Row[] =>
  queryClient
    .getQueryCache()
    .getAll()
    .map(({ queryHash, state }) => ({
      title: queryHash,
      note: `${timeOf(state.dataUpdatedAt)} · ${state.status} · ${state.fetchStatus}`,
      isBad: state.status === 'error',
      detail: state.error ?? state.data,
    }));

/**
 * The panel clips a title to two lines, so the detail repeats the text in full.
 */
const lines = (): Row[] =>
  records.lines.latest().map(({ at, level, text }) => ({
    title: text,
    note: `${timeOf(at)} · ${level}`,
    isBad: level === 'error',
    detail: text,
  }));

const routes = (): Row[] =>
  records.routes.latest().map(({ at, name, params }) => ({
    title: name,
    note: timeOf(at),
    detail: params,
  }));

/** By the name of their tab, the oldest entry first. */
export const lists = {
  请求: requests,
  存储: storedKeys,
  查询: queries,
  控制台: lines,
  路由: routes,
} satisfies Record<string, () => Row[] | Promise<Row[]>>;

export type ListName = keyof typeof lists;
