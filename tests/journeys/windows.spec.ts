/*
 * Drives the app in a real browser and checks its store from inside the page. Both tests change
 * one person's display name through the store that the page exposes on `window`, then read it back
 * in another window, after a reload, or both. Sign-in comes first, and the wait for the navigation
 * bar precedes any read after a load.
 */
import {randomBytes} from 'node:crypto';
import type {Page} from '@playwright/test';
import type {Korund} from '../../src/korund';
import {expect, test} from './app';

const NAME_KEY = 'personalDetailsList';

/** What the store of a window says now about somebody. */
function readName(page: Page, accountID: string): Promise<string | undefined> {
    // This function runs in the page and can't see this module's constants, so key and ID go in as
    // arguments.
    return page.evaluate(
        ([key, id]) =>
            new Promise<string | undefined>((resolve) => {
                const {Korund: store} = window as unknown as {Korund: typeof Korund};
                const connection = store.connect({
                    key: key as never,
                    callback: (list: Record<string, {displayName?: string}> | undefined) => {
                        // One answer is enough. `connection` is assigned only once `connect` has
                        // returned, so the callback must not run before that.
                        store.disconnect(connection);
                        resolve(list?.[id]?.displayName);
                    },
                });
            }),
        [NAME_KEY, accountID] as const,
    );
}

function rename(page: Page, displayName: string): Promise<void> {
    return page.evaluate(
        ([key, name]) => {
            const {Korund: store} = window as unknown as {Korund: typeof Korund};
            // Returning the promise makes `evaluate` wait for the merge and pass on its rejection,
            // which the quota test needs.
            return store.merge(key as never, {4711: {accountID: 4711, displayName: name}} as never);
        },
        [NAME_KEY, displayName] as const,
    );
}

test('two windows of one browser stay in step, and a new one is signed in', async ({app, server}) => {
    await app.signIn('maya@example.com');
    const second = await app.page.context().newPage();
    await second.goto(server.url);
    await expect(second.getByTestId('NavigationTabBar')).toBeVisible();

    await rename(app.page, 'Ann');
    await expect.poll(() => readName(second, '4711')).toBe('Ann');
    await rename(second, 'Anna');
    await expect.poll(() => readName(app.page, '4711')).toBe('Anna');

    await app.page.reload();
    await expect(app.page.getByTestId('NavigationTabBar')).toBeVisible();
    expect(await readName(app.page, '4711')).toBe('Anna');
});

test('a full disk refuses the write, and the app goes on and catches up', async ({app, server}) => {
    const browser = await app.page.context().newCDPSession(app.page);
    const {origin} = new URL(server.url);
    await browser.send('Storage.overrideQuotaForOrigin', {origin, quotaSize: 10_000_000});
    await app.signIn('maya@example.com');
    // Random, since the browser's database packs what repeats itself.
    const longName = randomBytes(12_000_000).toString('base64');
    // 12,000,000 random bytes become 16,000,000 base64 characters, and even packed back they
    // exceed the 10,000,000 allowed.
    await expect(rename(app.page, longName)).rejects.toThrow(/quota/i);
    // The refused name is still what the running page's store answers.
    expect(await readName(app.page, '4711')).toBe(longName);
    await app.open('settings');
    await expect(app.page.getByTestId('NavigationTabBar')).toBeVisible();

    await rename(app.page, 'Ann');
    await app.page.reload();
    await expect(app.page.getByTestId('NavigationTabBar')).toBeVisible();
    expect(await readName(app.page, '4711')).toBe('Ann');
});
