/*
 * Tests several windows of one browser that share storage and a queue of writes, of which one
 * window does the sending. Messages are put into the queue through the store in the page, and the
 * results are read from the server's database and from the records of each window. The windows are
 * then closed, stopped or cut off from the network at awkward moments; each write must arrive
 * once, and those of one window in order. Most checks poll, since news from one window takes a
 * while to reach the other.
 */
import {randomBytes} from 'node:crypto';
import type {Page} from '@playwright/test';
import {type RunningServer, TestClient} from '../../../server/testing';
import {KORUNDKEYS} from '../../../src/KORUNDKEYS';
import type {Korund} from '../../../src/korund';
import {type App, expect, test} from '../app';
import {getBox} from '../chatSteps';

const NAME_KEY = 'personalDetailsList';

/** What the store of a window says now about somebody. */
function readName(page: Page, accountID: string): Promise<string | undefined> {
    // The function runs in the page and sees nothing of this module, so the key and the ID are
    // handed over as arguments.
    return page.evaluate(
        ([key, id]) =>
            new Promise<string | undefined>((resolve) => {
                const {Korund: store} = window as unknown as {Korund: typeof Korund};
                const connection = store.connect({
                    key: key as never,
                    // Answers with the first value it gets and disconnects. That needs the
                    // callback to come after `connect` has returned, because `connection` isn't
                    // set before. Without a list or an entry the result is undefined.
                    callback: (list: Record<string, {displayName?: string}> | undefined) => {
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
            // Merges one entry and leaves the rest of the list as it is. The promise is the
            // store's own, so a write that fails rejects here too.
            return store.merge(key as never, {4711: {accountID: 4711, displayName: name}} as never);
        },
        [NAME_KEY, displayName] as const,
    );
}

/** Reads a record in a window, as the console would. */
function readRecord(page: Page, key: string): Promise<unknown> {
    // Gives the value of one moment. Callers that wait for a change have to poll it.
    return page.evaluate(
        (recordKey) =>
            new Promise<unknown>((resolve) => {
                const {Korund: store} = window as unknown as {Korund: typeof Korund};
                const connection = store.connect({
                    key: recordKey as never,
                    callback: (value: unknown) => {
                        store.disconnect(connection);
                        resolve(value);
                    },
                });
            }),
        key,
    );
}

async function expectOffline(isOffline: boolean, ...pages: Page[]): Promise<void> {
    for (const page of pages) {
        // Each window keeps its own idea of the network, so each is asked.
        await expect.poll(() => readRecord(page, 'network')).toMatchObject({isOffline});
    }
}

async function openSecondWindow(app: App): Promise<Page> {
    // A page in the same context shares storage with the first, so nobody has to sign in again.
    // The tab bar shows that the app has started, which the callers rely on.
    const second = await app.page.context().newPage();
    await second.goto(app.server.url);
    await expect(second.getByTestId('NavigationTabBar')).toBeVisible();
    return second;
}

/** Leaves messages in the queue of a window, in the form in which a write waits. */
function queueComments(page: Page, reportID: string, texts: readonly string[]): Promise<void> {
    return page.evaluate(
        async ([report, comments]) => {
            const {Korund: store} = window as unknown as {Korund: typeof Korund};
            for (const reportComment of comments) {
                // The same ID names the message, the write and the end of the key, so writes of
                // the same millisecond get different keys.
                const id = String(Math.floor(Math.random() * 1e15));
                const data = {reportID: report, reportActionID: id, reportComment, apiRequestType: 'write', shouldRetry: true, canCancel: true};
                // The time leads the key: at 1,700,000,000,000 ms it begins with
                // queuedWrite_1700000000000000. Each write is awaited before the next one, so the
                // texts are queued in the given order.
                await store.multiSet({[`queuedWrite_${Date.now() * 1000}-${id}`]: {command: 'AddComment', data, writeID: id}});
            }
        },
        [reportID, texts] as const,
    );
}

/** Leaves a new profile picture in the queue of a window, with the file where files of waiting writes lie. */
function queuePicture(page: Page): Promise<void> {
    return page.evaluate(async () => {
        const {Korund: store} = window as unknown as {Korund: typeof Korund};
        const address = `${location.origin}/kept-files/1`;
        // The file goes in first, as a window may begin to send as soon as the record is there.
        // The record holds only its address.
        await (await caches.open('kept-files')).put(address, new Response(new Blob(['picture'], {type: 'image/png'})));
        const file = {source: address, uri: address, name: 'me.png', type: 'image/png'};
        const data = {file, apiRequestType: 'write', shouldRetry: true, canCancel: true};
        await store.multiSet({[`queuedWrite_${Date.now() * 1000}-picture`]: {command: 'UpdateUserAvatar', data, writeID: '1'}});
    });
}

/** The test's messages on the server, in the order in which they came. */
function readComments(server: RunningServer, reportID: string): string[] {
    const rows = server.services.database.all<{value: string}>('SELECT value FROM actions WHERE reportID = ? ORDER BY rowid', reportID);
    // Picks texts such as "first window 3" out of the stored rows and drops rows without one. It
    // reads a single digit, so the tests must number their messages from 0 to 9.
    return rows.flatMap(({value}) => /(first|second) window \d/.exec(value)?.[0] ?? []);
}

/** Signs in and gives the account with a chat of it. */
async function start(app: App): Promise<{accountID: number; reportID: string}> {
    await app.signIn('maya@example.com');
    const {accounts, store} = app.server.services;
    const accountID = accounts.findByLogin('maya@example.com')?.accountID ?? 0;
    // Takes the first chat in the account's list; with none the ID would be empty.
    return {accountID, reportID: store.listReportsOf(accountID)[0] ?? ''};
}

// The three cases share all steps. What a closed window left in the queue has to be sent by the
// one that remains.
for (const closed of ['neither', 'the first', 'the second'] as const) {
    test(`what two windows write offline arrives once and in order, when ${closed} is closed meanwhile`, async ({app, server}) => {
        const {accountID, reportID} = await start(app);
        const first = app.page;
        const second = await openSecondWindow(app);
        // While its code can still be fetched.
        await second.evaluate(() => {
            window.history.pushState(null, '', '/settings/preferences/theme');
            window.dispatchEvent(new PopStateEvent('popstate'));
        });
        // The page must be there before the network goes, as its button is pressed offline later
        // on.
        await expect(second.getByText('Dark', {exact: true})).toBeVisible();

        await app.goOffline();
        // Both windows must know that they are offline before anything is queued, or a message
        // might be sent at once.
        await expectOffline(true, first, second);
        await queueComments(first, reportID, ['first window 1', 'first window 2']);
        await queueComments(second, reportID, ['second window 1', 'second window 2']);
        // Here the two windows write at the same time, which the two lines above avoid.
        await Promise.all([queueComments(first, reportID, ['first window 3', 'first window 4']), queueComments(second, reportID, ['second window 3'])]);
        await queuePicture(second);
        // A person's own way to write something.
        await second.getByText('Dark', {exact: true}).click();
        // Closing the window before its choice is stored could lose it, so this comes before the
        // closing.
        await expect.poll(() => readRecord(second, 'preferredTheme')).toBe('dark');

        if (closed !== 'neither') {
            await (closed === 'the first' ? first : second).close();
        }
        // Shows that the writes really waited, and that none slipped out before the connection
        // came back.
        expect(readComments(server, reportID)).toEqual([]);
        await app.goOnline();

        const written = ['first window 1', 'first window 2', 'first window 3', 'first window 4', 'second window 1', 'second window 2', 'second window 3'];
        // Which window's messages come first is left open, so the lists are compared sorted. All
        // seven must be there, and a message sent twice would make an eighth.
        await expect.poll(() => readComments(server, reportID).toSorted()).toEqual(written);
        const remaining = closed === 'the first' ? second : first;
        // Once the record is gone nothing is waiting, and the checks below may read the server
        // without polling.
        await expect.poll(() => readRecord(remaining, 'persistedRequests')).toBeUndefined();
        const comments = readComments(server, reportID);
        // Within one window the order does count: places 0 to 3 of `written` are the first
        // window's, the rest the second's.
        expect(comments.filter((text) => text.startsWith('first'))).toEqual(written.slice(0, 4));
        expect(comments.filter((text) => text.startsWith('second'))).toEqual(written.slice(4));
        expect(server.services.store.getOwn(accountID, KORUNDKEYS.PREFERRED_THEME)).toBe('dark');
        // The name of the file shows that the picture went through the queue as well.
        await expect.poll(() => readRecord(remaining, 'personalDetailsList')).toMatchObject({[accountID]: {originalFileName: 'me.png'}});
        // A file that has been sent must not stay behind in the cache.
        expect(await remaining.evaluate(async () => (await (await caches.open('kept-files')).keys()).length)).toBe(0);
    });
}

test('when the window that sends is closed in the middle, the other one goes on', async ({app, server}) => {
    const {reportID} = await start(app);
    const second = await openSecondWindow(app);
    // Slows down each message, so that there is time to close the window while some are still
    // waiting.
    await app.order({do: 'delay', command: 'AddComment', milliseconds: 300});
    const written = [1, 2, 3, 4, 5, 6].map((number) => `second window ${number}`);
    await queueComments(second, reportID, written);
    // Looks every 20 ms. With longer pauses all six might have arrived before the window is
    // closed.
    await expect.poll(() => readComments(server, reportID).length, {intervals: [20]}).toBeGreaterThanOrEqual(2);
    await app.page.close();
    // Makes sure that the closing fell in the middle; otherwise the test would prove nothing.
    expect(readComments(server, reportID).length).toBeLessThan(written.length);
    await expect.poll(() => readComments(server, reportID)).toEqual(written);
    await expect.poll(() => readRecord(second, 'persistedRequests')).toBeUndefined();
    // Looked at again with the queue empty: the message that was on its way at the closing might
    // have been sent a second time.
    expect(readComments(server, reportID)).toEqual(written);

    // It also takes over what the server tells by itself.
    const phone = new TestClient(server.url);
    // This client is outside the browser, so its change can reach the window only by way of the
    // server.
    await phone.signIn('maya@example.com');
    await phone.send('UpdateTheme', {value: 'dark'});
    await expect.poll(() => readRecord(second, 'preferredTheme')).toBe('dark');
});

/**
 * Gives the windows that are opened from now on a process of their own: the browser may put them all into one, where the debugger would stop them
 * together, but never documents with these headers beside others.
 */
async function keepNewWindowsApart({page, server}: App): Promise<void> {
    // Matches the start address only, so it has to be set before the window opens and that window
    // must be opened there. The answer itself is passed on with two more headers.
    await page.context().route(server.url, async (route) => {
        const response = await route.fetch();
        const headers = {...response.headers(), 'cross-origin-opener-policy': 'same-origin', 'cross-origin-embedder-policy': 'require-corp'};
        await route.fulfill({response, headers});
    });
}

/** Stops a window between two things that it does: no message gets through to it. The returned function wakes it up. */
async function putToSleep(page: Page): Promise<() => Promise<unknown>> {
    const tools = await page.context().newCDPSession(page);
    // Listens before anything can stop the window, so that the event isn't missed.
    const paused = new Promise((resolve) => {
        tools.once('Debugger.paused', resolve);
    });
    await tools.send('Debugger.enable');
    // "Debugger.pause" might stop it in the middle of a write, and the browser would let the others wait for a minute.
    tools.send('Runtime.evaluate', {expression: 'debugger'}).catch(() => {});
    // The evaluation is not awaited, since it answers only when the window runs again. The event
    // is what tells that it has stopped.
    await paused;
    return () => tools.send('Debugger.resume');
}

test('when the browser has put the window to sleep that sends, the other one goes on', async ({app, server}) => {
    const {reportID} = await start(app);
    await keepNewWindowsApart(app);
    const second = await openSecondWindow(app);
    // A pending request for the lock means that another window holds it. Only then is it certain
    // that the first one is the sender and the second is waiting behind it.
    const isWaitingToLead = () => second.evaluate(async () => !!(await navigator.locks.query()).pending?.some(({name}) => name === 'ledgerra-leader'));
    await expect.poll(isWaitingToLead).toBe(true);
    const wakeUp = await putToSleep(app.page);
    // The stopped window can run no code to hand over its part, so the second has to notice the
    // silence by itself.
    await queueComments(second, reportID, ['second window 1']);
    await expect.poll(() => readComments(server, reportID)).toEqual(['second window 1']);

    await wakeUp();
    await queueComments(app.page, reportID, ['first window 1']);
    // The woken window must not repeat what the other has sent: the list is compared whole and in
    // order.
    await expect.poll(() => readComments(server, reportID)).toEqual(['second window 1', 'first window 1']);
    await expect.poll(() => readRecord(app.page, 'persistedRequests')).toBeUndefined();
});

test('who acts for somebody else hears what that person is told, and their own again afterwards, in every window', async ({app, server}) => {
    const [LEO, MAYA] = ['leo@example.com', 'maya@example.com'];
    const [leoID = 0, mayaID = 0] = [LEO, MAYA].map((login) => server.services.accounts.findByLogin(login)?.accountID ?? 0);
    // Written directly into the database, which spares the test the steps by which Maya would give
    // Leo this right.
    server.services.database.run("INSERT INTO delegates (ownerID, delegateID, role) VALUES (?, ?, 'all')", mayaID, leoID);
    // Noted before the switch, to show later that acting for Maya has made no new chat of hers.
    const chatsOfMaya = server.services.store.listReportsOf(mayaID);
    await app.signIn(LEO);
    await expect(getBox(app.page)).toBeVisible();
    const second = await openSecondWindow(app);

    const expectToHearOnly = async (login: string, other: string) => {
        // The session must have changed before anything is told, or the message would go to the
        // account that was left.
        await expect.poll(() => readRecord(app.page, 'session')).toMatchObject({email: login});
        // What is told is in no record of the server, so it reaches only an app that has been opened.
        await expect.poll(() => readRecord(app.page, 'korundUpdatesLastUpdateIDAppliedToClient')).toEqual(expect.any(Number));
        // The one who should not be heard is told first. When the second message has arrived, a
        // stray first one would already be in the record beside it.
        for (const one of [other, login]) {
            await app.order({do: 'tell', login: one, korundData: [{korundMethod: 'merge', key: 'report_4711', value: {[one]: true}}]});
        }
        for (const page of [app.page, second]) {
            // Compares the whole record. After the second switch it must hold Leo's entry alone,
            // so what was heard as Maya has to be gone by then.
            await expect.poll(() => readRecord(page, 'report_4711')).toEqual({[login]: true});
        }
    };
    // The switch is made in the second window, while the first is only watched: it has to follow
    // by itself.
    await second.goto(`${server.url}settings/security`);
    await second.getByText('Maya Lindqvist').click();
    await expectToHearOnly(MAYA, LEO);
    // The first window showed a chat of Leo's. It has left that, and has begun none in the name of Maya.
    await expect(app.page.getByText("We can't find this page")).toHaveCount(0);
    expect(server.services.store.listReportsOf(mayaID)).toEqual(chatsOfMaya);

    await second.goto(`${server.url}settings/security`);
    await second.getByText(LEO).last().click();
    await expectToHearOnly(LEO, MAYA);
});

test('a second sign-in page goes on when the first is closed', async ({app}) => {
    await app.open();
    await expect(app.page.getByLabel('Email or phone number')).toBeVisible();
    const second = await app.page.context().newPage();
    await second.goto(app.server.url);
    const notice = second.getByText('You are signing in on another page.');
    // The second page gives way to the first as long as that is open, so the notice has to be seen
    // before the closing.
    await expect(notice).toBeVisible();
    await app.page.close();
    // Nothing is pressed or reloaded here: the page must notice by itself that the other has gone.
    await expect(notice).toBeHidden();
    await expect(second.getByLabel('Email or phone number')).toBeVisible();
});

test('two windows of one browser stay in step, and a new one is signed in', async ({app, server}) => {
    await app.signIn('maya@example.com');
    const second = await app.page.context().newPage();
    await second.goto(server.url);
    await expect(second.getByTestId('NavigationTabBar')).toBeVisible();

    await rename(app.page, 'Ann');
    await expect.poll(() => readName(second, '4711')).toBe('Ann');
    // The other direction is tried too, as a window that only listens would pass the first check.
    await rename(second, 'Anna');
    await expect.poll(() => readName(app.page, '4711')).toBe('Anna');

    await app.page.reload();
    await expect(app.page.getByTestId('NavigationTabBar')).toBeVisible();
    // A single reading is enough: the name was in the store before the reload and must have been
    // kept there.
    expect(await readName(app.page, '4711')).toBe('Anna');
});

test('a full disk refuses the write, and the app goes on and catches up', async ({app, server}) => {
    const browser = await app.page.context().newCDPSession(app.page);
    const {origin} = new URL(server.url);
    // Set before signing in, so that the limit of 10,000,000 bytes holds for all that the app
    // stores.
    await browser.send('Storage.overrideQuotaForOrigin', {origin, quotaSize: 10_000_000});
    await app.signIn('maya@example.com');
    // Random, since the browser's database packs what repeats itself.
    const longName = randomBytes(12_000_000).toString('base64');
    // Base64 turns 12,000,000 bytes into 16,000,000 characters, more than the quota allows.
    await expect(rename(app.page, longName)).rejects.toThrow(/quota/i);
    // The write was refused on disk, yet the window goes on with the new value in memory.
    expect(await readName(app.page, '4711')).toBe(longName);
    await app.open('settings');
    await expect(app.page.getByTestId('NavigationTabBar')).toBeVisible();

    // A short name takes the place of the long one, so there is room again.
    await rename(app.page, 'Ann');
    await app.page.reload();
    await expect(app.page.getByTestId('NavigationTabBar')).toBeVisible();
    // After the reload memory is empty, so this value comes from disk: writing works again after
    // the refusal.
    expect(await readName(app.page, '4711')).toBe('Ann');
});
