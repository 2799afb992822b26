import type {Locator, Page} from '@playwright/test';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {LONG_CHAT_ID, LONG_CHAT_NAME} from '../../../server/demo/longChat';
import {TestClient} from '../../../server/testing';
import {type App, describeSizes, expect, test} from '../app';
import {openMenu, say} from '../chatSteps';

const MAYA = 'maya@example.com';
const PRIYA = 'priya@example.com';
const CHAT = `r/${LONG_CHAT_ID}`;
const NEWS = 30;
const UNREAD_LINE = 'New messages start here';

const getList = (page: Page) => page.getByTestId('report-actions-list').filter({visible: true});
const getRow = (page: Page, number: number) =>
    getList(page)
        .getByRole('article')
        .filter({has: page.getByText(new RegExp(`^\\W?${number}\\. `))});

const getTop = async (row: Locator) => (await row.boundingBox())?.y ?? Number.NaN;

let lastID = 7_300_000_000;

/** Lets Priya write while Maya is elsewhere. */
async function write({server}: App, first = 10_001, count = NEWS): Promise<void> {
    const priya = new TestClient(server.url);
    await priya.signIn(PRIYA);
    for (let number = first; number < first + count; number++) {
        await priya.send('AddComment', {reportID: LONG_CHAT_ID, reportActionID: `${++lastID}`, reportComment: `${number}. News`});
    }
}

/** Waits until Maya's device has it all. */
async function writeNews(app: App, first = 10_001, count = NEWS): Promise<void> {
    await write(app, first, count);
    await expect.poll(() => app.page.evaluate((key) => window.Korund?.get(key)?.lastMessageText, REPORT_KEY)).toBe(`${first + count - 1}. News`);
}

const REPORT_KEY = memberKey(KORUNDKEYS.COLLECTION.REPORT, LONG_CHAT_ID);

async function scrollBack(page: Page, number: number): Promise<void> {
    await getList(page).hover();
    await expect
        .poll(async () => {
            const [, top = ''] = /(\d+)\. /.exec((await getList(page).getByRole('article').first().textContent()) ?? '') ?? [];
            return Number(top.slice(-5)) <= number || page.mouse.wheel(0, -1500);
        })
        .toBe(true);
    // Until it has come to rest, and knows what is being read.
    await page.waitForTimeout(500);
}

async function findRowInSight(page: Page): Promise<Locator> {
    for (const row of await getList(page).getByRole('article').all()) {
        const top = await getTop(row);
        if (top > 250 && top < 500) {
            const [, number] = /(\d{4,5})\. /.exec((await row.textContent()) ?? '') ?? [];
            return getRow(page, Number(number?.slice(-5)));
        }
    }
    throw new Error('No row stands in the middle of the list.');
}

const WAYS: Readonly<Record<string, (page: Page) => Promise<unknown>>> = {
    'another chat': (page) => page.getByTestId('OptionRowLHN').filter({hasText: 'Studio lunch'}).click(),
    'a thread that has just been begun': async (page) => {
        const text =
            (await (
                await findRowInSight(page)
            )
                .getByText(/\d+\. /)
                .first()
                .textContent()) ?? '';
        await openMenu(page, text);
        await page.getByRole('menuitem', {name: 'Reply in thread'}).click();
        await expect(page.getByTestId('HeaderView').last()).toContainText(`From ${LONG_CHAT_NAME}`);
        await say(page, 'First answer');
    },
};

describeSizes('back in a chat to which people have written meanwhile', (size) => {
    test.beforeEach(async ({app}) => {
        await app.order({do: 'addLongChat', logins: [MAYA, PRIYA]});
        await app.signIn(MAYA, CHAT);
        await expect(getRow(app.page, 10_000)).toBeInViewport({ratio: 1});
    });

    for (const [way, goAway] of Object.entries(WAYS).slice(size === 'phone' ? 1 : 0)) {
        test(`from ${way}, the reader finds what they were reading where it was`, async ({app}) => {
            const {page} = app;
            await scrollBack(page, 9700);
            const row = await findRowInSight(page);
            const top = await getTop(row);
            await goAway(page);
            await writeNews(app);
            await page.goBack();
            await expect(row).toBeInViewport();
            await expect.poll(() => getTop(row)).toBe(top);
            await expect(page.getByRole('button', {name: 'New messages'})).toBeInViewport();
        });

        test(`from ${way}, whoever had read everything finds the unread line, and follows again from the end`, async ({app}) => {
            const {page} = app;
            await goAway(page);
            await writeNews(app);
            await page.goBack();
            await expect(getRow(page, 10_001).getByLabel(UNREAD_LINE)).toBeInViewport();
            await expect(getRow(page, 10_000)).toBeInViewport();
            await expect(getRow(page, 10_030)).not.toBeInViewport();

            // The thread has slid away.
            await expect(getList(page)).toHaveCount(1);
            await getList(page).hover();
            await page.mouse.wheel(0, 5000);
            await expect(getRow(page, 10_030)).toBeInViewport({ratio: 1});
            await writeNews(app, 10_031, 1);
            await expect(getRow(page, 10_031)).toBeInViewport({ratio: 1});
        });
    }

    test('by starting the app there, whoever had read everything finds the unread line', async ({app}) => {
        const {page} = app;
        await page.goto('about:blank');
        await write(app);
        await app.open(CHAT);
        await expect(getRow(page, 10_001).getByLabel(UNREAD_LINE)).toBeInViewport();
        await expect(getRow(page, 10_000)).toBeInViewport();
        await expect(getRow(page, 10_030)).not.toBeInViewport();
    });
});

test('a chat that is opened again shows the first unread message, also when more came than a page holds, and keeps its line while more comes', async ({
    app,
}) => {
    const {page} = app;
    await page.setViewportSize({width: 390, height: 844});
    await app.order({do: 'addLongChat', logins: [MAYA, PRIYA]});
    await app.signIn(MAYA, CHAT);
    await expect(getRow(page, 10_000)).toBeInViewport({ratio: 1});
    await writeNews(app, 10_001, 25);
    await expect(getRow(page, 10_025)).toBeInViewport({ratio: 1});
    await page.getByRole('button', {name: 'Back'}).first().click();
    await writeNews(app, 10_026);

    const hasAnswered = page.waitForResponse(/OpenReport/);
    await page.getByTestId('OptionRowLHN').filter({hasText: LONG_CHAT_NAME}).click();
    await hasAnswered;
    const line = getRow(page, 10_026).getByLabel(UNREAD_LINE);
    await expect(line).toBeInViewport();
    const top = await getTop(line);
    await writeNews(app, 10_056, 5);
    await expect(line).toBeInViewport();
    expect(Math.abs((await getTop(line)) - top)).toBeLessThanOrEqual(2);
    await expect(page.getByLabel(UNREAD_LINE)).toHaveCount(1);
});

test('a chat under two others comes back to its place', async ({app}) => {
    const {page} = app;
    await page.setViewportSize({width: 1280, height: 800});
    await app.order({do: 'addLongChat', logins: [MAYA, PRIYA]});
    await app.signIn(MAYA, CHAT);
    await expect(getRow(page, 10_000)).toBeInViewport({ratio: 1});
    await scrollBack(page, 9900);
    const row = await findRowInSight(page);
    const top = await getTop(row);
    for (const name of ['Studio lunch', 'Tomas Okafor']) {
        await page.getByTestId('OptionRowLHN').filter({hasText: name}).first().click();
        await expect(page.getByTestId('HeaderView').filter({visible: true})).toContainText(name);
    }
    await writeNews(app, 10_001, 3);
    await page.goBack();
    await expect(page.getByTestId('HeaderView').filter({visible: true})).toContainText('Studio lunch');
    await page.goBack();
    await expect(row).toBeInViewport();
    await expect.poll(async () => Math.abs((await getTop(row)) - top)).toBeLessThanOrEqual(2);
});
