import { globalStore } from '#/core/state/globalStore';

type Operation = (...args: unknown[]) => unknown;

/** What every object has, "constructor" among it, is no operation of a store. */
function operationOf(store: object, name: string): Operation | undefined {
  const operation: unknown = name in Object.prototype ? undefined : Reflect.get(store, name);
  return typeof operation === 'function' ? (operation as Operation) : undefined;
}

/**
 * Calls "store/{store}/{operation}" with the payload, whose list is a list of arguments. Answers nothing
 * when there is no such operation.
 */
export async function handleDva(
  type: string,
  payload: unknown,
): Promise<{ data: unknown } | undefined> {
  const [, storeName = '', name = ''] = type.split('/');
  if (!Object.hasOwn(globalStore, storeName)) return undefined;
  const store = Reflect.get(globalStore, storeName);
  const operation = operationOf(store, name);
  if (!operation) return undefined;
  const data = await operation.apply(store, Array.isArray(payload) ? payload : [payload]);
  return { data };
}
