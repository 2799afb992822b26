import {expect, type Page} from '@playwright/test';
import {CONST} from '@/CONST';

/** Everything that the browser keeps for the app, as it lies there. */
export function readStoredData(page: Page): Promise<string> {
    return page.evaluate(async () => {
        const promised = <Value>(request: IDBRequest<Value>) =>
            new Promise<Value>((resolve, reject) => {
                request.onsuccess = () => resolve(request.result);
                request.onerror = () => reject(request.error);
            });
        const parts = [JSON.stringify({...localStorage}), JSON.stringify({...sessionStorage})];
        for (const {name = ''} of await indexedDB.databases()) {
            const database = await promised(indexedDB.open(name));
            for (const storeName of database.objectStoreNames) {
                const values = await promised(database.transaction(storeName).objectStore(storeName).getAll());
                parts.push(values.map((value) => (typeof value === 'string' ? value : JSON.stringify(value))).join('\n'));
            }
            database.close();
        }
        return parts.join('\n');
    });
}

/** Puts records where the app keeps them, before its first start in this browser. The page must be one of the app's own site, but not the app. */
export function writeStoredRecords(page: Page, records: Record<string, unknown>): Promise<void> {
    const texts = Object.entries(records).map(([key, value]) => [key, JSON.stringify(value)] as const);
    return page.evaluate(
        ([name, entries]) =>
            new Promise<void>((resolve, reject) => {
                const opening = indexedDB.open(name, 1);
                opening.onerror = () => reject(opening.error);
                opening.onupgradeneeded = () => opening.result.createObjectStore('records');
                opening.onsuccess = () => {
                    const transaction = opening.result.transaction('records', 'readwrite');
                    for (const [key, text] of entries) {
                        transaction.objectStore('records').put(text, key);
                    }
                    transaction.onabort = () => reject(transaction.error);
                    transaction.oncomplete = () => {
                        opening.result.close();
                        resolve();
                    };
                };
            }),
        [CONST.DEFAULT_DB_NAME, texts] as const,
    );
}

/** The disk follows memory by some milliseconds. No person reloads within them, but a journey on a busy machine can. */
export async function waitUntilSaved(page: Page, text: string): Promise<void> {
    await expect.poll(async () => (await readStoredData(page)).includes(text), `"${text}" is on the disk`).toBe(true);
}
