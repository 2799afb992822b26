/*
 * Checks that a long chat opens at the right message and that nothing which arrives later moves
 * what is being read. The server fills a chat with numbered messages, so a test can name a row by
 * its number and work out where the unread line belongs. Requests are often held back at the
 * network: the test brings the list into position, starts watching a row, lets the answer through
 * and then asks how far the row has moved. Other clients send messages or mark them as unread
 * without a browser.
 */
import type {Locator, Page} from '@playwright/test';
import {getLongChatActionID, LONG_CHAT_ID, LONG_CHAT_NAME} from '../../../server/demo/longChat';
import {TestClient} from '../../../server/testing';
import {type App, describeSizes, expect, test} from '../app';
import {getBox} from '../chatSteps';
import {waitUntilSaved} from '../disk';

const MAYA = 'maya@example.com';
const PRIYA = 'priya@example.com';
const CHAT = `r/${LONG_CHAT_ID}`;
const UNREAD_LINE = 'New messages start here';

const getList = (page: Page) => page.getByTestId('report-actions-list');
/**
 * Finds a row by the number its text begins with, after at most one other character that is not a
 * letter, digit or underscore. The anchor keeps 1 from matching 201, and the dot keeps 20 from
 * matching 200.
 */
const getRow = (page: Page, number: number) =>
    getList(page)
        .getByRole('article')
        .filter({has: page.getByText(new RegExp(`^\\W?${number}\\. `))});

async function signInElsewhere({server}: App, login: string): Promise<TestClient> {
    const client = new TestClient(server.url);
    await client.signIn(login);
    return client;
}

/**
 * Shared by the tests of this file and raised before each use, so no two messages or reports made
 * here get the same ID.
 */
let lastID = 7_200_000_000;
const say = (client: TestClient, reportComment: string) => client.send('AddComment', {reportID: LONG_CHAT_ID, reportActionID: `${++lastID}`, reportComment});

/** Notes in every frame where a row stands, by default that in the middle of the list. The returned function tells how far it has ever been from there. */
async function watchRowInSight(page: Page, givenRow?: Locator): Promise<() => Promise<number>> {
    const watch = await getList(page).evaluateHandle(
        async (list, given) => {
            const nextFrame = () => new Promise(requestAnimationFrame);
            // Waits until scrollTop has stayed the same for ten frames in a row. Each change sets
            // the count back to 0, and the -1 makes the first comparison fail, so a list that
            // rests at 0 is also watched for the full ten.
            for (let calm = 0, top = -1; calm < 10; top = list.scrollTop, await nextFrame()) {
                calm = top === list.scrollTop ? calm + 1 : 0;
            }
            const {top, height} = list.getBoundingClientRect();
            const row =
                given ??
                [...list.querySelectorAll('[role="article"]')].find((one) => {
                    const box = one.getBoundingClientRect();
                    // The lower edge is left out so that one row at most matches. With the middle
                    // at 400, a row from 350 to 400 is passed over and the next, from 400 to 460,
                    // is taken.
                    return box.top <= top + height / 2 && box.bottom > top + height / 2;
                });
            if (!row) {
                throw new Error('No row stands in the middle of the list.');
            }
            const start = row.getBoundingClientRect().top;
            const result = {drift: 0};
            // The last thing before a frame is painted is that size observers are told, the newest of them last.
            const observer = new ResizeObserver(() => {
                // Keeps the largest distance, so a jump that is corrected a frame later still
                // counts.
                result.drift = Math.max(result.drift, Math.abs(row.getBoundingClientRect().top - start));
            });
            // A newly observed element is reported even if its size has not changed. Observing the
            // list afresh in each frame therefore makes the measurement above run in each frame,
            // and as late as possible.
            const look = () => {
                observer.disconnect();
                observer.observe(list);
                requestAnimationFrame(look);
            };
            look();
            // The object stays in the page behind a handle, so the loop can go on raising the
            // drift while the test does other things.
            return result;
        },
        await givenRow?.elementHandle(),
    );
    return () =>
        watch.evaluate(async (result) => {
            // Ten more frames give late measuring and scrolling the time to show up in the drift.
            for (let frame = 0; frame < 10; frame++) {
                await new Promise(requestAnimationFrame);
            }
            return result.drift;
        });
}

async function turnWheel(page: Page, distance: number): Promise<void> {
    // The wheel acts on whatever lies under the pointer, so the pointer has to be over the list
    // first. A negative distance goes towards older messages.
    await getList(page).hover();
    await page.mouse.wheel(0, distance);
}

/** Maya has read all but the last 300 messages, and her device knows it. */
async function leaveUnread(app: App): Promise<void> {
    const maya = await signInElsewhere(app, MAYA);
    // The page begins with the newest message, so the last of 301 is message 9700. With its time
    // as the read time, 9701 to 10,000 are unread and the line belongs above 9701.
    const lastRead = app.server.services.store.actions.readPage(LONG_CHAT_ID, 301).actions.at(-1);
    // She starts in the settings because an open chat would be marked as read.
    await app.signIn(MAYA, 'settings');
    await maya.send('MarkAsUnread', {reportID: LONG_CHAT_ID, lastReadTime: lastRead?.created ?? ''});
    // The chat is opened next from what the device has stored, so the new read time must have been
    // saved by then.
    await waitUntilSaved(app.page, `"lastReadTime":"${lastRead?.created}`);
}

describeSizes('a chat of 10,000 messages', () => {
    test.beforeEach(({app}) => app.order({do: 'addLongChat', logins: [MAYA, PRIYA]}));

    test('opens at the unread line, which stays while the chat is open and is gone at the next visit', async ({app}) => {
        const {page} = app;
        await leaveUnread(app);

        // Listening begins before the chat opens, or a quick answer could be missed.
        const hasRead = page.waitForResponse(/ReadNewestAction/);
        await app.open(CHAT);
        await expect(getRow(page, 9701).getByLabel(UNREAD_LINE)).toBeInViewport();
        await expect(getRow(page, 9700)).toBeInViewport();
        await hasRead;
        // The chat now counts as read on the server, and the line still has to stand.
        await expect(page.getByLabel(UNREAD_LINE)).toBeInViewport();

        await page.getByRole('button', {name: 'Latest messages'}).click();
        await expect(getRow(page, 10_000)).toBeInViewport({ratio: 1});
        await page.reload();
        await expect(getRow(page, 10_000)).toBeInViewport({ratio: 1});
        await expect(page.getByLabel(UNREAD_LINE)).toHaveCount(0);
    });

    test('goes to the unread line also when the server takes so long that its last message shows first', async ({app}) => {
        const {page} = app;
        await leaveUnread(app);

        // Holds back the answer to OpenReport until resolve is called, so that the stored last
        // message is certain to be what shows first.
        const held = Promise.withResolvers<void>();
        await page.route(/OpenReport/, (route) => held.promise.then(() => route.continue()));
        await app.open(CHAT);
        await expect(getRow(page, 10_000)).toBeInViewport();
        held.resolve();
        await expect(getRow(page, 9701).getByLabel(UNREAD_LINE)).toBeInViewport();
        // The view has to leave the end: 299 messages lie between the unread line's row and the
        // last one.
        await expect(getRow(page, 10_000)).not.toBeInViewport();
    });

    test('opens at a linked old message, and pages from there both ways without moving what is being read', async ({app}) => {
        const {page} = app;
        await app.signIn(MAYA, `${CHAT}/${getLongChatActionID(5000)}`);
        await expect(getRow(page, 5000)).toBeInViewport({ratio: 1});

        for (const [command, distance] of [['GetOlderActions', -300] as const, ['GetNewerActions', 300] as const]) {
            const held = Promise.withResolvers<void>();
            // Tells that the request has gone out while its answer is still held, which is the
            // moment to stop scrolling.
            let isAsked = false;
            await page.route(new RegExp(command), async (route) => {
                isAsked = true;
                await held.promise;
                await route.continue();
            });
            // turnWheel gives undefined, which is not true, so the poll turns the wheel again
            // every 50 ms until the request has been made.
            await expect.poll(async () => isAsked || turnWheel(page, distance), {intervals: [50], timeout: 20_000}).toBe(true);
            const getDrift = await watchRowInSight(page);
            const getLength = () => getList(page).evaluate(({scrollHeight}) => scrollHeight);
            const lengthBefore = await getLength();
            held.resolve();
            // The growth proves that the page has been put into the list; without this wait the
            // drift could be read before anything had happened.
            await expect.poll(getLength).toBeGreaterThan(lengthBefore + 500);
            expect(await getDrift(), command).toBeLessThanOrEqual(2);
        }

        await page.getByRole('button', {name: 'Latest messages'}).click();
        await expect(getRow(page, 10_000)).toBeInViewport({ratio: 1});
        // The address no longer names message 5000, so the chat has let go of the link.
        await expect(page).toHaveURL(new RegExp(`${CHAT}$`));
    });

    test('follows at the end, and stays where it is read while a picture and a hundred messages arrive', async ({app}) => {
        const {page} = app;
        const priya = await signInElsewhere(app, PRIYA);
        await app.signIn(MAYA, CHAT);
        await expect(getRow(page, 10_000)).toBeInViewport({ratio: 1});
        await say(priya, '10001. Seen as it comes');
        await expect(getRow(page, 10_001)).toBeInViewport({ratio: 1});
        await expect(page.getByLabel(UNREAD_LINE)).toHaveCount(0);

        await turnWheel(page, -700);
        await expect(getRow(page, 10_001)).not.toBeInViewport();
        const getDrift = await watchRowInSight(page);

        // The topmost row that is drawn turns into a picture, whose size is known only when it has loaded
        const body = '<svg xmlns="http://www.w3.org/2000/svg" width="300" height="400"/>';
        await page.route(/picture\.svg/, (route) => route.fulfill({contentType: 'image/svg+xml', body}));
        // Reads the number from the text of the first drawn row, for example 9950 from a text that
        // contains "9950. ". Four digits suffice because the view has moved up from the end.
        const topmost = Number(/(\d{4})\. /.exec((await getList(page).getByRole('article').first().textContent()) ?? '')?.[1]);
        const picture = {type: 'COMMENT', text: '[Attachment]', html: `<img src="${app.server.url}picture.svg" />`};
        const value = {[getLongChatActionID(topmost)]: {message: [picture]}};
        await app.order({do: 'tell', login: MAYA, korundData: [{korundMethod: 'merge', key: `reportActions_${LONG_CHAT_ID}`, value}]});
        // Once the picture has replaced the text, no row with this number can be found.
        await expect(getRow(page, topmost)).toHaveCount(0);
        expect(await getDrift(), 'a picture').toBeLessThanOrEqual(2);

        await app.goOffline();
        // With the page offline and its channel cut, the hundred messages from 10,002 to 10,101
        // cannot come one by one. They come after the return, when the chat is opened again.
        await app.order({do: 'disconnectChannel', login: MAYA});
        for (let number = 10_002; number <= 10_101; number++) {
            await say(priya, `${number}. While you were away`);
        }
        const hasOpenedAgain = page.waitForResponse(/OpenReport/);
        await app.goOnline();
        await hasOpenedAgain;
        const pill = page.getByRole('button', {name: 'New messages'});
        await expect(pill).toBeInViewport();
        expect(await getDrift(), 'a hundred messages').toBeLessThanOrEqual(2);

        await pill.click();
        await expect(getRow(page, 10_101)).toBeInViewport({ratio: 1});
    });
});

test('the last page neither moves a reader who has waited for it at the foot, nor keeps the list from following afterwards', async ({app}) => {
    const {page} = app;
    await app.order({do: 'addLongChat', logins: [MAYA, PRIYA], messages: 200});
    const held = Promise.withResolvers<void>();
    await page.route(/GetNewerActions/, (route) => held.promise.then(() => route.continue()));
    await app.signIn(MAYA, `${CHAT}/${getLongChatActionID(150)}`);
    await expect(getRow(page, 150)).toBeInViewport();
    // Turns the wheel until the row is drawn, then once more to get to the very foot, since a
    // drawn row may still lie below the visible part.
    const goToFoot = async (number: number) => {
        await expect.poll(async () => (await getRow(page, number).isVisible()) || turnWheel(page, 5000), {intervals: [50]}).toBe(true);
        await turnWheel(page, 5000);
        await expect(getRow(page, number)).toBeInViewport({ratio: 1});
    };
    // The first page around message 150 ends at 175, and the answer with 176 and later is held, so
    // this is the foot for now.
    await goToFoot(175);
    const getDrift = await watchRowInSight(page);
    held.resolve();
    await expect(getRow(page, 176)).toBeVisible();
    expect(await getDrift()).toBeLessThanOrEqual(2);

    await goToFoot(200);
    // The end of the chat is now loaded, so a new message has to pull the view along again.
    await say(await signInElsewhere(app, PRIYA), '201. One more');
    await expect(getRow(page, 201)).toBeInViewport({ratio: 1});
});

test('a reader who waits at the very top keeps their place when a page comes, also the last one', async ({app}) => {
    const {page} = app;
    await app.order({do: 'addLongChat', logins: [MAYA, PRIYA], messages: 110});
    // The route reads this variable at each request, so putting a new promise in it holds the next
    // page as well.
    let held = Promise.withResolvers<void>();
    await page.route(/GetOlderActions/, (route) => held.promise.then(() => route.continue()));
    await app.signIn(MAYA, CHAT);
    await expect(getRow(page, 110)).toBeInViewport();
    // A slow phone measures the new rows long after they have come.
    await (await page.context().newCDPSession(page)).send('Emulation.setCPUThrottlingRate', {rate: 4});
    // Of 110 messages the oldest loaded is 61 at first and 12 after one more page. The second
    // round therefore brings the last page, which begins above 12.
    for (const oldest of [61, 12]) {
        const isAtTop = async () => (await getRow(page, oldest).isVisible()) && (await getList(page).evaluate(({scrollTop}) => scrollTop === 0));
        await expect.poll(async () => (await isAtTop()) || turnWheel(page, -3000), {intervals: [50]}).toBe(true);
        // Used here for its waiting alone: first until the list rests, later for ten frames. The
        // drift itself is not checked, since the comparison of positions below allows a short
        // jump.
        const getDrift = await watchRowInSight(page);
        const getTop = async () => (await getRow(page, oldest).boundingBox())?.y ?? 0;
        const top = await getTop();
        // The next promise is in place before this one is released, so a request that follows at
        // once is held too.
        const release = held.resolve;
        held = Promise.withResolvers<void>();
        release();
        await expect(getRow(page, oldest - 1)).toBeInViewport();
        // Some frames later. On such a phone the row may be elsewhere for one or two of them.
        await getDrift();
        await expect.poll(async () => Math.abs((await getTop()) - top), `above ${oldest}`).toBeLessThanOrEqual(2);
    }
});

for (const delay of ['none', 'until it is drawn']) {
    test(`a chat of which only the last messages are stored keeps its unread line in sight when its page comes (delay: ${delay})`, async ({app}) => {
        const {page} = app;
        // A wide window would open a chat right after the sign-in
        await page.setViewportSize({width: 390, height: 844});
        await app.order({do: 'addLongChat', logins: [MAYA, PRIYA], messages: 200});
        const priya = await signInElsewhere(app, PRIYA);
        // Sent before Maya signs in, so 201 is her one unread message and carries the line.
        await say(priya, '201. News');
        await app.signIn(MAYA);
        const held = Promise.withResolvers<void>();
        await page.route(/OpenReport/, (route) => (delay === 'none' ? route.continue() : held.promise.then(() => route.continue())));
        await page.getByTestId('OptionRowLHN').filter({hasText: LONG_CHAT_NAME}).click();
        await expect(getRow(page, 201).getByLabel(UNREAD_LINE)).toBeInViewport();
        held.resolve();
        // Message 194 can show only after the page has come, so the checks that follow see the
        // list in its filled state.
        await expect(getRow(page, 194)).toBeInViewport();
        await expect(getRow(page, 201)).toBeInViewport({ratio: 1});
        await say(priya, '202. More news');
        await expect(getRow(page, 202)).toBeInViewport({ratio: 1});
    });
}

for (const circumstance of ['', ', once there is a connection']) {
    test(`a chat that is opened for the first time on a device shows the first of its news${circumstance}`, async ({app}) => {
        const {page} = app;
        await page.setViewportSize({width: 390, height: 844});
        await app.order({do: 'addLongChat', logins: [MAYA, PRIYA], messages: 200});
        // The device knows the last message, and the one on which a thread hangs.
        const maya = await signInElsewhere(app, MAYA);
        await maya.send('OpenReport', {reportID: `${++lastID}`, createdReportActionID: `${++lastID}`, parentReportActionID: getLongChatActionID(50)});
        const priya = await signInElsewhere(app, PRIYA);
        // Thirty messages from 201 to 230 are unread, so the line belongs above 201, which is not
        // the message the device already knows.
        for (let number = 201; number <= 230; number++) {
            await say(priya, `${number}. News`);
        }
        await app.signIn(MAYA);
        const chat = page.getByTestId('OptionRowLHN').filter({hasText: LONG_CHAT_NAME});
        await expect(chat).toContainText('230. News');
        await (circumstance && app.goOffline());
        await chat.click();
        if (circumstance) {
            // While offline the chat can show no more than the stored end; the jump to 201 has to
            // wait for the connection.
            await expect(getRow(page, 230)).toBeInViewport();
            await app.goOnline();
        }
        await expect(getRow(page, 201).getByLabel(UNREAD_LINE)).toBeInViewport();
        await expect(getRow(page, 200)).toBeInViewport();
    });
}

test('whoever turns the wheel while a chat opens stays at its unread line', async ({app}) => {
    const {page, server} = app;
    await app.order({do: 'addLongChat', logins: [MAYA, PRIYA], messages: 400});
    await app.signIn(MAYA, CHAT);
    await expect(getRow(page, 400)).toBeInViewport();
    // The last of the 21 newest of 400 messages is 380, so the unread line belongs above 381.
    const lastRead = server.services.store.actions.readPage(LONG_CHAT_ID, 21).actions.at(-1);
    const maya = await signInElsewhere(app, MAYA);
    await maya.send('MarkAsUnread', {reportID: LONG_CHAT_ID, lastReadTime: lastRead?.created ?? ''});
    await waitUntilSaved(page, `"lastReadTime":"${lastRead?.created}`);
    // A wheel tells of itself in every frame.
    await page.addInitScript(() => {
        const turn = () => {
            // Events made by a script do not scroll anything; they reach the page's listeners
            // alone. There may be no element at this point yet, hence the question mark.
            document.elementFromPoint(800, 400)?.dispatchEvent(new WheelEvent('wheel', {deltaY: -1, bubbles: true, cancelable: true}));
            requestAnimationFrame(turn);
        };
        requestAnimationFrame(turn);
    });
    await page.reload();
    await expect(getRow(page, 381).getByLabel(UNREAD_LINE)).toBeInViewport();
});

test('a page that fails says so at its end and can be asked for again; a link to a message that is gone opens the chat', async ({app}) => {
    const {page} = app;
    await app.order({do: 'addLongChat', logins: [MAYA, PRIYA], messages: 70});
    // The first request for older messages fails, and the one made by the button goes through.
    await app.order({do: 'refuse', command: 'GetOlderActions', times: 1});
    await app.signIn(MAYA, `${CHAT}/${getLongChatActionID(999)}`);
    // It goes by itself after a moment, so it is waited for without a pause.
    await page.getByText('The message that this link leads to is no longer here.').waitFor();
    await expect(getRow(page, 70)).toBeInViewport();

    const retry = page.getByRole('button', {name: 'Try again'});
    await expect.poll(async () => (await retry.isVisible()) || turnWheel(page, -1000), {intervals: [50]}).toBe(true);
    await retry.click();
    // Reaching message 1 shows that paging went on after the failure, down to the oldest message.
    await expect.poll(async () => (await getRow(page, 1).isVisible()) || turnWheel(page, -1000), {intervals: [50]}).toBe(true);
    await expect(retry).toHaveCount(0);
});

test('a chat that opens with a few stored messages stays at its end when the whole of it comes', async ({app}) => {
    const {page} = app;
    await page.setViewportSize({width: 390, height: 844});
    await app.signIn(MAYA);
    const held = Promise.withResolvers<void>();
    await page.route(/OpenReport/, (route) => held.promise.then(() => route.continue()));
    await page.getByTestId('OptionRowLHN').filter({hasText: 'a small press'}).click();
    const last = getList(page).getByRole('article', {name: /a small press/});
    const skeleton = getList(page).getByTestId('ReportActionsSkeletonView');
    await expect(last).toBeInViewport();
    // Distance between the foot of the skeleton and the first row: with the skeleton at 100 and
    // 300 high, a row at 405 gives 5. A large value would mean an empty stretch between them.
    const gapAboveRows = async () => {
        const [above, first] = await Promise.all([skeleton.boundingBox(), getList(page).getByRole('article').first().boundingBox()]);
        return Math.abs((first?.y ?? 0) - (above?.y ?? 0) - (above?.height ?? 0));
    };
    await expect.poll(gapAboveRows).toBeLessThan(20);

    // Watches the last message instead of the middle row, because that is what has to stay at the
    // end.
    const getDrift = await watchRowInSight(page, last);
    held.resolve();
    await expect(skeleton).toHaveCount(0);
    await expect(getList(page).getByText('Reveal message')).toBeVisible();
    // The drift is a running maximum, so this first call just adds ten frames, and the second one
    // answers for the whole time.
    await getDrift();
    expect(await getDrift()).toBeLessThanOrEqual(2);
    await expect(last).toBeInViewport({ratio: 0.9});

    // The empty place of the skeleton would push the welcome 240 further down
    await expect(async () => {
        await turnWheel(page, -400);
        const [list, welcome] = await Promise.all([
            getList(page).boundingBox(),
            getList(page)
                .getByRole('heading', {name: /^Welcome/})
                .boundingBox(),
        ]);
        // Both checks belong to one try: the position of the welcome tells something only when the
        // list is at its very top.
        expect(await getList(page).evaluate(({scrollTop}) => scrollTop)).toBe(0);
        expect((welcome?.y ?? 0) - (list?.y ?? 0)).toBeLessThan(300);
    }).toPass();
});

test('a chat has its composer and its place again after its window was low, and after it was narrow', async ({app}) => {
    const {page} = app;
    const wide = {width: 1280, height: 800};
    await app.order({do: 'addLongChat', logins: [MAYA, PRIYA], messages: 200});
    await app.signIn(MAYA, `${CHAT}/${getLongChatActionID(100)}`);
    await expect(getRow(page, 100)).toBeInViewport({ratio: 1});

    await page.setViewportSize({width: 1280, height: 300});
    // The whole page scrolls now.
    await expect(getBox(page)).not.toBeInViewport();
    await page.setViewportSize(wide);
    await expect(getBox(page)).toBeInViewport({ratio: 1});

    await page.setViewportSize({width: 390, height: 844});
    // The Back button shows that the narrow layout has taken over, so the row is not looked for in
    // the wide one.
    await expect(page.getByTestId('HeaderView').getByRole('button', {name: 'Back'})).toBeVisible();
    await expect(getRow(page, 100)).toBeInViewport();
    await page.setViewportSize(wide);
    await expect(getRow(page, 100)).toBeInViewport();
});
