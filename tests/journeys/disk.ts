import {expect, type Page} from '@playwright/test';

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

/** The disk follows memory by some milliseconds. No person reloads within them, but a journey on a busy machine can. */
export async function waitUntilSaved(page: Page, text: string): Promise<void> {
    await expect.poll(async () => (await readStoredData(page)).includes(text), `"${text}" is on the disk`).toBe(true);
}
