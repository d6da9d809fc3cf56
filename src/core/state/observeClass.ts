import { isObservableObject, isObservableProp, makeObservable } from 'mobx';

/**
 * `makeAutoObservable` for classes that extend each other, where MobX refuses it: each constructor calls this
 * for what its own class declares.
 */
export function observeClass(store: object, { prototype }: { prototype: object }): void {
  const fields = Object.keys(store).filter((name) => !isObservableProp(store, name));
  const operations = Object.getOwnPropertyNames(prototype).filter((name) => name !== 'constructor');
  const annotations = Object.fromEntries([...fields, ...operations].map((name) => [name, true]));
  makeObservable<object, string>(
    store,
    annotations,
    isObservableObject(store) ? undefined : { autoBind: true },
  );
}
