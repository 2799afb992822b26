import type {Page} from '@playwright/test';
import {LARGE_ACCOUNT_LOGIN} from '../../server/demo/largeAccount';
import {LONG_CHAT_ID} from '../../server/demo/longChat';
import {control, type RunningServer, startServer, TestClient} from '../../server/testing';
import {DOUBLE_PRESS_MS} from '../../src/libs/ui/strayPresses/rule';
import {getAppFolder} from '../getAppFolder';
import {measureHeapMB, openContext, signIn} from '../signedInBrowser';
import {countRounds, formatMs, median, printTable} from '../table';
import {countBlankFrames, markRowInSight, timeUntilDrawn, watchMarkedRow, watchRedrawnRows} from './inPage';

const NEW_LOGIN = 'new@example.com';
const ROUNDS = countRounds(15);
const WARM_UP_ROUNDS = 3;
/** As in the large account. */
const MESSAGES_IN_A_CHAT = 20;
const [FEW_CHATS, MANY_CHATS] = [10, 200];
/** Messages that come while the reader is elsewhere. */
const NEWS = 30;
const WHEEL = {pixelsPerSecond: 5000, stepMs: 16, duration: 4000};

const LIST = '[data-testid="report-actions-list"]';
const ROW = `${LIST} [role="article"]`;

type Chat = {reportID: string; name: string; partner: TestClient; lastText: string};
type Account = {page: Page; chats: Chat[]};
type Time = Awaited<ReturnType<typeof timeUntilDrawn>>;

let lastID = 8_000_000_000;
const makeID = () => `${++lastID}`;

async function say(chat: Omit<Chat, 'lastText'>): Promise<string> {
    const reportActionID = makeID();
    const reportComment = `This is message ${reportActionID}.`;
    await chat.partner.send('AddComment', {reportID: chat.reportID, reportActionID, reportComment});
    return reportComment;
}

/** Both accounts get the same three chats, which stand on top of their inboxes. */
async function prepare(server: RunningServer, login: string, firstColleague: number): Promise<Account> {
    const context = await openContext();
    await context.addInitScript(watchRedrawnRows);
    const page = await context.newPage();
    await signIn(page, server, login);
    const chats: Chat[] = [];
    for (const number of [firstColleague, firstColleague + 1, firstColleague + 2]) {
        const partner = new TestClient(server.url);
        await partner.signIn(`colleague${number}@example.com`);
        const chat = {reportID: makeID(), name: `Group ${number}`, partner, lastText: ''};
        await partner.send('OpenReport', {
            reportID: chat.reportID,
            createdReportActionID: makeID(),
            emailList: login,
            chatType: 'group',
            reportName: chat.name,
        });
        for (let count = 0; count < MESSAGES_IN_A_CHAT; count++) {
            chat.lastText = await say(chat);
        }
        await page.getByTestId('OptionRowLHN').filter({hasText: chat.name}).click();
        await page.locator(ROW).last().waitFor();
        await page.waitForTimeout(500);
        chats.push(chat);
    }
    // From here on they come from the disk.
    await page.reload();
    await page.waitForTimeout(5000);
    return {page, chats};
}

async function time(page: Page, drawn: Parameters<typeof timeUntilDrawn>[0], act: () => Promise<void>): Promise<Time> {
    const result = page.evaluate(timeUntilDrawn, drawn);
    await page.waitForTimeout(70);
    await act();
    const measured = await result;
    await page.waitForTimeout(600);
    return measured;
}

async function timeRound({page, chats}: Account, round: number): Promise<Record<'open' | 'key' | 'send', Time>> {
    const chat = chats[(round + WARM_UP_ROUNDS) % chats.length];
    if (!chat) {
        throw new Error('The account has no chat to open.');
    }
    await page.getByTestId('OptionRowLHN').filter({hasText: chat.name}).hover();
    await page.waitForTimeout(120);
    await page.mouse.down();
    const open = await time(page, {event: 'pointerup', selector: ROW, text: chat.lastText}, () => page.mouse.up());

    chat.lastText = `Answer ${makeID()}x`;
    await page.getByRole('textbox', {name: 'Message'}).click();
    await page.keyboard.type(chat.lastText.slice(0, -1));
    const key = await time(page, {event: 'keydown', selector: 'textarea', text: chat.lastText}, () => page.keyboard.press('x'));
    const send = await time(page, {event: 'keydown', selector: ROW, text: chat.lastText}, () => page.keyboard.press('Enter'));
    return {open, key, send};
}

async function countRedrawnRows({page, chats}: Account): Promise<number> {
    const counts: number[] = [];
    for (const chat of chats) {
        await page.getByTestId('OptionRowLHN').filter({hasText: chat.name}).click();
        await page.waitForTimeout(1500);
        await page.evaluate(() => Object.assign(window, {redrawnRows: new Set()}) && undefined);
        await page.locator(ROW, {hasText: await say(chat)}).waitFor();
        await page.waitForTimeout(1000);
        counts.push(await page.evaluate(() => window.redrawnRows?.size ?? Number.NaN));
        await page.evaluate(() => delete window.redrawnRows);
    }
    return Math.max(...counts);
}

/** As the browser's buttons and links in the page do it, so that chats far down in the inbox can be reached. */
async function goTo(page: Page, reportID: string): Promise<void> {
    await page.evaluate((path) => {
        history.pushState(null, '', path);
        dispatchEvent(new PopStateEvent('popstate'));
    }, `/r/${reportID}`);
}

async function measureScrolling({page}: Account) {
    await goTo(page, LONG_CHAT_ID);
    await page.locator(ROW, {hasText: '10000. '}).hover();
    await page.mouse.wheel(0, -500);
    await page.waitForTimeout(1000);
    const frames = page.evaluate(countBlankFrames, {selector: LIST, duration: WHEEL.duration});
    for (let last = Date.now(), end = last + WHEEL.duration; last < end; ) {
        await new Promise((resolve) => setTimeout(resolve, WHEEL.stepMs));
        const elapsed = Date.now() - last;
        last += elapsed;
        // A wheel doesn't wait for the page.
        page.mouse.wheel(0, (-WHEEL.pixelsPerSecond * elapsed) / 1000).catch(() => {});
    }
    return frames;
}

/** Reads far back in the long chat, goes to another, and comes back after messages. Tells the time until the row is where it was, and how far it ever stood from there. */
async function measureComingBack({page, chats: [other]}: Account, writer: TestClient): Promise<{ms: number; drift: number}> {
    await goTo(page, LONG_CHAT_ID);
    await page.locator(LIST).hover();
    for (let turn = 0; turn < 12; turn++) {
        await page.mouse.wheel(0, -1500);
        await page.waitForTimeout(300);
    }
    await page.waitForTimeout(1000);
    const top = await page.evaluate(markRowInSight, LIST);
    await page
        .getByTestId('OptionRowLHN')
        .filter({hasText: other?.name ?? ''})
        .click();
    await page.waitForTimeout(1000);
    for (let count = 0; count < NEWS; count++) {
        await say({reportID: LONG_CHAT_ID, name: '', partner: writer});
    }
    await page.waitForTimeout(2000);
    const watch = page.evaluate(watchMarkedRow, top);
    await page.evaluate(() => history.back());
    return watch;
}

/** Goes down the inbox, row by row. */
async function measureHeaps({page}: Account): Promise<number[]> {
    await page.reload();
    const heaps: number[] = [];
    for (let number = 1; number <= MANY_CHATS; number++) {
        const name = new RegExp(`Colleague ${number}(?!\\d)`);
        const row = page.getByTestId('OptionRowLHN').filter({hasText: name}).first();
        await row.evaluate((element) => element.scrollIntoView({block: 'center'}));
        // Any sooner, the app takes it for the second half of a double press.
        await page.waitForTimeout(DOUBLE_PRESS_MS);
        await row.click();
        await page.getByRole('heading', {name}).waitFor();
        await page.getByRole('article').last().waitFor();
        if (number === FEW_CHATS || number === MANY_CHATS) {
            await page.waitForTimeout(4000);
            heaps.push(await measureHeapMB(page));
        }
    }
    return heaps;
}

async function main(): Promise<void> {
    const server = await startServer({app: await getAppFolder(), state: 'large', isDev: true});
    await control(server.url, {do: 'addLongChat', logins: [LARGE_ACCOUNT_LOGIN, 'colleague4999@example.com']});
    const accounts = await Promise.all([prepare(server, NEW_LOGIN, 4001), prepare(server, LARGE_ACCOUNT_LOGIN, 4011)]);

    const rounds = accounts.map((): Array<Awaited<ReturnType<typeof timeRound>>> => []);
    for (let round = -WARM_UP_ROUNDS; round < ROUNDS; round++) {
        for (const [index, account] of accounts.entries()) {
            const times = await timeRound(account, round);
            rounds[index]?.push(...(round < 0 ? [] : [times]));
        }
    }
    const describe = (step: 'open' | 'key' | 'send') =>
        rounds.map((all) => `${formatMs(median(all.map((one) => one[step].ms)))}, frame ${1 + median(all.map((one) => one[step].missedFrames))}`);

    const [small, large] = accounts;
    const redrawn = [await countRedrawnRows(small), await countRedrawnRows(large)];
    const {blank, all, distance} = await measureScrolling(large);
    const writer = new TestClient(server.url);
    await writer.signIn('colleague4999@example.com');
    const comingBack = await measureComingBack(large, writer);
    const heaps = await measureHeaps(large);
    printTable({
        title: `Chatting in Chromium (medians of ${ROUNDS} rounds, until painted)`,
        columns: ['new account', '5,000 chats', 'goal'],
        rows: [
            {name: 'from a press to a stored chat', values: [...describe('open'), '100 ms, within a quarter']},
            {name: 'a key in the composer', values: [...describe('key'), 'frame 1']},
            {name: 'a sent message', values: [...describe('send'), 'frame 1']},
            {name: 'rows that an incoming message redraws', values: [...redrawn.map(String), '2']},
            {name: `blank frames at ${WHEEL.pixelsPerSecond} px/s, over ${distance} messages`, values: ['', `${blank} of ${all}`, '0']},
            {
                name: `back in a chat after ${NEWS} messages, and how far its rows moved`,
                values: ['', `${formatMs(comingBack.ms)}, ${comingBack.drift} px`, '100 ms, 0 px'],
            },
            {name: `heap after ${FEW_CHATS} and ${MANY_CHATS} chats`, values: ['', heaps.map((heap) => `${heap.toFixed(1)} MB`).join(', '), 'at most twice']},
        ],
    });
    await Promise.all(accounts.map(({page}) => page.context().close()));
    await server.close();
}

main().then(
    () => process.exit(),
    (error: unknown) => {
        console.error(error);
        // The server and the browser would keep a failed measurement alive.
        process.exit(1);
    },
);
