import type {Locator, Page, Request} from '@playwright/test';
import {CONST} from '@/CONST';
import {expectAccessible} from '../accessibility';
import {describeSizes, expect, test} from '../app';
import {makeReport} from '../expenseReports';
import {countRedrawn, watchRedrawnExpenses} from '../redrawnExpenses';

const MAYA = 'maya@example.com';
const PHONE = {width: 390, height: 844};
const PAGE_AND_SIDEBAR = ['[data-testid=SearchPage]', 'nav'];

const addressOf = (query: string) => `search?q=${encodeURIComponent(query)}`;
const searchPage = (page: Page) => page.getByTestId('SearchPage');
const expenses = (page: Page) => searchPage(page).getByTestId('SearchExpenseRow');
const reports = (page: Page) => searchPage(page).getByTestId('SearchReportRow');
const footer = (page: Page) => page.getByTestId('SearchPageFooter');
const zephyrs = (count: number) => Array.from({length: count}, (_, index) => ({merchant: `Zephyr ${index + 1}.`, amount: 1000 + index * 100}));

async function type(page: Page, text: string) {
    await searchPage(page).getByRole('combobox').fill(text);
    await page.keyboard.press('Enter');
}

async function startSelecting(row: Locator) {
    const page = row.page();
    const {x = 0, y = 0} = (await row.boundingBox()) ?? {};
    const session = await page.context().newCDPSession(page);
    await session.send('Input.dispatchTouchEvent', {type: 'touchStart', touchPoints: [{x: x + 120, y: y + 70}]});
    const offer = page.getByRole('dialog', {name: 'Select'});
    await expect(offer).toBeVisible();
    await session.send('Input.dispatchTouchEvent', {type: 'touchCancel', touchPoints: []});
    await offer.getByText('Select').click();
    await expect(offer).toBeHidden();
}

describeSizes('the search page', (size) => {
    test('finds by a completed query, opens a result, groups and sorts, and keeps all that through reload, back and offline', async ({app}) => {
        const {page} = app;
        await makeReport(app.server, zephyrs(3));
        await app.signIn(MAYA, addressOf('type:expense'));
        await expect(expenses(page).first().getByRole('button')).toBeInViewport({ratio: 1});

        await searchPage(page).getByRole('combobox').fill('zephyr from:pri');
        await page.getByRole('option', {name: /^Priya Raman/}).click();
        await page.keyboard.press('Enter');
        await expect(expenses(page)).toHaveCount(3);
        await expect(searchPage(page).getByRole('combobox')).toHaveValue('type:expense zephyr from:"Priya Raman" ');
        await expect(page.getByTestId('SearchResultCount')).toHaveText('3 results');
        await expectAccessible(page, ...PAGE_AND_SIDEBAR);

        await expenses(page).getByText('Zephyr 2.').click();
        await expect(page.getByTestId('MoneyRequestView')).toContainText('$11.00');
        await page.goBack();
        await expect(page.getByTestId('MoneyRequestView')).toBeHidden();

        const sorted = [/Zephyr 1/, /Zephyr 2/, /Zephyr 3/];
        await (size === 'wide' ? page.getByRole('button', {name: 'Sort by Amount'}).press('Enter') : type(page, 'zephyr sort-by:amount sort-order:asc'));
        await expect(page).toHaveURL(/amount/);
        await expect(expenses(page)).toHaveText(sorted);
        if (size === 'wide') {
            await expect(page.getByRole('button', {name: 'Amount, sorted in ascending order'})).toBeFocused();
        }
        await page.reload();
        await expect(expenses(page)).toHaveText(sorted);

        await type(page, 'zephyr group-by:from');
        const group = searchPage(page).getByTestId('SearchGroupRow');
        await expect(group).toHaveAccessibleName('Priya Raman, 3 expenses, $33.00');
        await group.getByRole('button', {name: 'Expand'}).click();
        await expect(expenses(page)).toHaveCount(3);
        await expectAccessible(page, ...PAGE_AND_SIDEBAR);

        await app.goOffline();
        await page.goBack();
        await expect(group).toBeHidden();
        await expect(expenses(page)).toHaveText(sorted);
        await type(page, 'nowhere-to-be-found');
        await expect(page.getByText('This feature requires an active internet connection')).toBeVisible();
        await app.goOnline();
        await expect(page.getByText('Nothing to show')).toBeVisible();
    });

    test('takes a step in its row, or says there why not', async ({app}) => {
        const {page} = app;
        /** The button says how much, and from where, before anything is paid. */
        const pay = async (row: Locator) => {
            await row.getByRole('button', {name: /^Pay/}).first().click();
            await page.getByRole('menuitem', {name: /as paid/}).click();
        };
        await makeReport(app.server, zephyrs(2), {isSubmitted: true, reportName: 'Zephyr north'});
        const southReport = await makeReport(app.server, [{merchant: 'Zephyr inn', amount: 9900}], {isSubmitted: true, reportName: 'Zephyr south'});
        await app.signIn(MAYA, addressOf('type:expense-report zephyr'));
        const north = reports(page).filter({hasText: 'Zephyr north'});
        const south = reports(page).filter({hasText: 'Zephyr south'});

        await app.order({do: 'refuse', command: 'ApproveMoneyRequestOnSearch', times: 1});
        await south.getByRole('button', {name: 'Approve'}).click();
        await expect(searchPage(page).getByText("your request couldn't be completed")).toBeVisible();

        const answer = Promise.withResolvers<void>();
        await page.route('**/api/ApproveMoneyRequestOnSearch*', (route) => answer.promise.then(() => route.continue()));
        await north.getByRole('button', {name: 'Approve'}).click();
        await expect(north.getByRole('button')).toHaveAttribute('aria-busy', 'true');
        await expect(searchPage(page).locator('button[aria-busy="true"]')).toHaveCount(1);
        answer.resolve();
        await expect(north).toContainText('Approved');
        await expect(searchPage(page).getByText("your request couldn't be completed")).toBeVisible();
        await expectAccessible(page, ...PAGE_AND_SIDEBAR);

        await pay(north);
        await expect(north).toHaveAccessibleName(/Paid/);

        await searchPage(page).getByRole('button', {name: 'Dismiss'}).click();
        await app.goOffline();
        await south.getByRole('button', {name: 'Approve'}).click();
        await expect(south).toContainText('Approved');
        await pay(south);
        await expect(south).toHaveAccessibleName(/Paid/);
        await app.goOnline();
        await expect.poll(() => app.server.services.store.getReport(southReport.reportID)?.statusNum).toBe(CONST.REPORT.STATUS_NUM.REIMBURSED);

        await reports(page)
            .first()
            .getByText(/^Zephyr/)
            .click();
        await page.getByRole('button', {name: 'Next report'}).click();
        await expect(page.getByRole('button', {name: 'Previous report'})).toBeEnabled();
    });

    test('keeps the ticks through paging and updates, and adds none', async ({app}) => {
        const {page} = app;
        await page.addInitScript(watchRedrawnExpenses);
        const {add} = await makeReport(app.server, zephyrs(70), {isSubmitted: true});
        await app.signIn(MAYA, addressOf('zephyr sort-by:amount sort-order:asc'));
        const row = (number: number) => expenses(page).filter({hasText: `Zephyr ${number}.`});
        const tick = (number: number) => row(number).getByTestId('TransactionCheckbox').click();
        const scrollTo = (number: number, by: number) =>
            expect(async () => {
                await page.getByTestId('SearchResultList').evaluate((list, top) => list.scrollBy({top}), by);
                await expect(row(number)).toBeInViewport({timeout: 200});
            }).toPass({intervals: [0]});

        await expect(page.getByTestId('SearchResultCount')).toHaveText('More than 50 results');
        await (size === 'wide' ? tick(1) : startSelecting(row(1)));
        await expect(footer(page)).toHaveText('Expenses: 1Total spend: $10.00');
        // A row is also drawn when the pointer or the focus leaves it.
        await row(2).hover();
        await row(2).focus();
        const countTick = (sum: string) =>
            countRedrawn(page, async () => {
                await tick(2);
                await expect(footer(page)).toHaveText(sum);
            });
        // Until it has drawn the rows beyond the screen, a new list is drawn again of its own accord.
        await expect
            .poll(async () => [await countTick('Expenses: 2Total spend: $21.00'), await countTick('Expenses: 1Total spend: $10.00')])
            .toEqual(Array(2).fill({rows: ['Zephyr 2.'], isListRedrawn: false}));
        await tick(2);

        await scrollTo(70, 5000);
        await tick(70);
        await add({merchant: 'Zephyr 71.', amount: 9000});
        await scrollTo(71, 5000);
        await expect(row(70)).toHaveAccessibleName(/Selected/);
        await expect(footer(page)).toHaveText('Expenses: 3Total spend: $100.00');
        await scrollTo(1, -20_000);
        await expect(row(1)).toHaveAccessibleName(/Selected/);
    });
});

test('a page that was refused comes with the next search, and without another sign from the list', async ({app, page}) => {
    const {add} = await makeReport(app.server, zephyrs(70), {isSubmitted: true});
    await app.signIn(MAYA, addressOf('zephyr sort-by:amount sort-order:asc'));
    await expect(page.getByTestId('SearchResultCount')).toHaveText('More than 50 results');
    const scrollTo = (target: Locator) =>
        expect(async () => {
            await page.getByTestId('SearchResultList').evaluate((list) => list.scrollBy({top: 2000}));
            await expect(target).toBeInViewport({timeout: 200});
        }).toPass({intervals: [0], timeout: 15_000});

    const isLaterPage = (request: Request) => !!request.postData()?.includes('"offset":50');
    await page.route('**/api/Search*', (route) => (isLaterPage(route.request()) ? route.fulfill({json: {jsonCode: 400}}) : route.continue()));
    await scrollTo(searchPage(page).getByRole('button', {name: 'Try again'}));
    await page.unroute('**/api/Search*');
    await add({merchant: 'Zephyr 71.', amount: 9000});
    await scrollTo(expenses(page).filter({hasText: 'Zephyr 71.'}));
});

test.describe('on a phone', () => {
    test.use({viewport: PHONE, hasTouch: true});

    test('the menu that has made way for the rows is back when there are none', async ({app, page}) => {
        const {owner, reportID} = await makeReport(app.server, zephyrs(20));
        await app.signIn('priya@example.com', addressOf('zephyr status:drafts'));
        const menu = searchPage(page).getByRole('button', {name: 'Searches'});
        await expect(async () => {
            await page.getByTestId('SearchResultList').evaluate((list) => list.scrollBy({top: 300}));
            await expect(menu).not.toBeInViewport({timeout: 200});
        }).toPass();
        await owner.send('DeleteAppReport', {reportID});
        await expect(page.getByText('Nothing to show')).toBeVisible();
        await expect(menu).toBeInViewport();
        await expect(page.getByTestId('SearchResultCount')).toHaveText('0 results');
    });
});

test('a receipt and a file that only the results hold open in the viewer, and a search that failed is tried again', async ({app, page}) => {
    const viewer = page.getByTestId(/^attachment-modal-/);
    await app.signIn(MAYA, addressOf('has:receipt merchant:"Café Amélie"'));
    await expenses(page).getByText('Café Amélie').click();
    await page.getByRole('button', {name: 'View attachment', exact: true}).click();
    await expect(viewer.getByRole('img')).toHaveAttribute('aria-busy', 'false');

    await app.order({do: 'refuse', command: 'Search', times: 1});
    await app.open(addressOf('type:chat has:attachment'));
    await page.getByTestId('SearchErrorView').getByRole('link', {name: 'Try again'}).click();
    await searchPage(page).getByText('Quote.pdf').click();
    await expect(viewer.locator('[data-page="1"] canvas')).toBeVisible();
});

test('a search is read on where it was when its window becomes narrow, and wide again', async ({app}) => {
    const {page} = app;
    await makeReport(app.server, zephyrs(30));
    await app.signIn(MAYA, addressOf('type:expense zephyr sort-by:amount sort-order:asc'));
    const row = (number: number) => expenses(page).filter({hasText: `Zephyr ${number}.`});
    await row(15).evaluate((node) => node.scrollIntoView());
    for (const size of [PHONE, {width: 900, height: 800}, {width: 1280, height: 800}]) {
        await page.setViewportSize(size);
        await expect(row(16)).toBeInViewport();
    }
});

test('a few results that were still being scrolled when the window became wide stand there again when it is narrow', async ({app}) => {
    const {page} = app;
    await makeReport(app.server, zephyrs(8));
    await page.setViewportSize(PHONE);
    await app.signIn(MAYA, addressOf('type:expense zephyr sort-by:amount sort-order:asc'));
    const last = expenses(page).filter({hasText: 'Zephyr 8.'});
    await expect(expenses(page).first()).toBeVisible();
    const scrolling = page.getByTestId('SearchResultList').evaluate(async (list) => {
        for (let step = 0; list.isConnected; step += 1) {
            list.scrollBy(0, step % 2 ? -1 : list.scrollHeight);
            await new Promise(requestAnimationFrame);
        }
        // The toolkit tells of the end of a scroll so much later.
        await new Promise((resolve) => setTimeout(resolve, 100));
    });
    await expect(last).toBeInViewport();
    await page.setViewportSize({width: 1280, height: 800});
    await scrolling;
    await page.setViewportSize(PHONE);
    await expect(last).toBeInViewport();
});
