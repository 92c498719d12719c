/** Everything that the app keeps in a browser lies in one database with these stores. */
const STORES = ["objects", "texts", "secrets", "files"] as const;
const NAME = "app";
/** A browser may leave the question for its storage unanswered: then the app goes on without. */
const OPEN_LIMIT = 5000;

let connection: Promise<IDBDatabase> | undefined;
let isFirstVisit = false;

function connect(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open(NAME, 1);
    const timer = setTimeout(() => reject(new Error("The storage does not open")), OPEN_LIMIT);
    request.onupgradeneeded = () => {
      isFirstVisit = true;
      for (const store of STORES) request.result.createObjectStore(store);
    };
    request.onerror = () => {
      clearTimeout(timer);
      // The next use tries again.
      connection = undefined;
      reject(request.error);
    };
    request.onsuccess = () => {
      clearTimeout(timer);
      const database = request.result;
      // A tab with a newer version of the app may want to change the database: never stand in its
      // way. The next use opens it again.
      const letGo = () => {
        database.close();
        connection = undefined;
      };
      database.onversionchange = letGo;
      database.onclose = letGo;
      resolve(database);
      // Late is better than never.
      connection = Promise.resolve(database);
    };
  });
}

function open(): Promise<IDBDatabase> {
  connection ??= connect();
  return connection;
}

/** Whether the database was made in this run: then only what was written since can be in it. */
export async function isNewStorage(): Promise<boolean> {
  await open();
  return isFirstVisit;
}

/** What the request answers. The transaction goes on meanwhile. */
export const answer = <Result>(request: IDBRequest<Result>): Promise<Result> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** Gives what `work` reads, as soon as that is there. */
export async function readStore<Result>(
  name: (typeof STORES)[number],
  work: (store: IDBObjectStore) => Promise<Result>,
): Promise<Result> {
  const database = await open();
  return work(database.transaction(name, "readonly").objectStore(name));
}

/** Changes a store in one transaction, and resolves once that is committed. */
export async function changeStore(
  name: (typeof STORES)[number],
  work: (store: IDBObjectStore) => void,
): Promise<void> {
  const database = await open();
  return new Promise((resolve, reject) => {
    const transaction = database.transaction(name, "readwrite");
    transaction.onabort = () => reject(transaction.error);
    transaction.oncomplete = () => resolve();
    try {
      work(transaction.objectStore(name));
    } catch (error) {
      transaction.abort();
      reject(error);
    }
  });
}

/** Texts by key in one of the stores. */
export function textsIn(name: "texts" | "secrets" | "files") {
  return {
    get: (key: string): Promise<string | undefined> =>
      readStore(name, (store) => answer(store.get(key))),
    set: (key: string, text: string): Promise<void> =>
      changeStore(name, (store) => {
        store.put(text, key);
      }),
    update: (key: string, change: (text: string | undefined) => string): Promise<void> =>
      changeStore(name, (store) => {
        const request = store.get(key);
        request.onsuccess = () => store.put(change(request.result), key);
      }),
    remove: (key: string): Promise<void> =>
      changeStore(name, (store) => {
        store.delete(key);
      }),
  };
}
