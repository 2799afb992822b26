import type {Locator, Page} from '@playwright/test';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {ERRANDS_ROOM_ID} from '../../../server/demo/tasks';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';
import {makeReport} from '../expenseReports';

const MAYA = 'maya@example.com';

const bar = (page: Page) => page.getByTestId('SearchFiltersBar').filter({visible: true}).last();
const list = (page: Page) => page.getByTestId('SearchAdvancedFiltersPage');
const filterPage = (page: Page) => page.getByTestId(/^Search(Filters\w+|\w+FilterBase)Page$/);
const button = (within: Locator, name: string | RegExp) => within.getByRole('button', {name, exact: true});
const option = (within: Locator, name: string | RegExp) => within.getByRole('option', {name, exact: true}).first();
const row = (within: Locator, name: string) => button(within, new RegExp(`^${name}( |$)`));

/** The query in the address, without what every search has. */
const readQuery = (page: Page) =>
    (new URL(page.url()).searchParams.get('q') ?? '').replace(/(type:expense|status:all|sortBy:date|sortOrder:desc)( |$)/g, '').trim();

type Edit = (editor: Locator) => Promise<void>;

/** Pages save, and the popups of the bar apply. */
const CONFIRM = /^(Save|Apply)$/;

const save: Edit = (editor) => button(editor, CONFIRM).click();
const tick =
    (...names: (string | RegExp)[]): Edit =>
    async (editor) => {
        for (const name of names) {
            await option(editor, name).click();
        }
        await save(editor);
    };
const write =
    (text: string): Edit =>
    async (editor) => {
        await editor.getByRole('textbox').fill(text);
        await save(editor);
    };
const find =
    (text: string, name: RegExp): Edit =>
    async (editor) => {
        await editor.locator('input').fill(text);
        await tick(name)(editor);
    };
const inRow =
    (name: string, edit: Edit, closeWith: string | RegExp = CONFIRM): Edit =>
    async (editor) => {
        await row(editor, name).click();
        await edit(editor);
        await expect(row(editor, name)).toBeFocused();
        await button(editor, closeWith).click();
    };
/** A day of this month. Whichever day today is, the demo's earlier months lie before it. */
const pickDay: Edit = async (editor) => {
    await editor.getByText('15', {exact: true}).click();
    await save(editor);
};

async function setFilter(page: Page, name: string, edit: Edit) {
    await row(list(page), name).click();
    await edit(filterPage(page));
    await expect(filterPage(page)).toHaveCount(0);
}

const DAY = String.raw`\d{4}-\d\d-15`;

type Search = [query: string | RegExp, filters: Record<string, Edit>];

/** Each search starts from the plain one, and sets these filters by their pages. A journey takes ten pages or so, to stay far from its limit. */
const SEARCHES: Record<string, Search[]> = {
    'kinds, people and texts': [
        ['type:expense-report status:approved,paid', {Type: tick('Expense report'), Status: tick('Approved', 'Paid')}],
        ['groupBy:card groupCurrency:EUR', {'Group by': tick('Card'), 'Group currency': find('eur', /^EUR/)}],
        [/^from:\d+ to:\d+$/, {From: find('noor', /^Noor Haddad/), To: find('carvalho', /^Inês/)}],
        [
            `policyID:${FESTIVAL_ID} merchant:"Knot & Pulley" description:Shackles rope`,
            {Workspace: tick('Tidewater Festival'), Merchant: write(' Knot & Pulley '), Description: write('Shackles'), Keyword: write('rope')},
        ],
    ],
    'coding and amounts': [
        [
            'category:"Production: Lighting" tag:"Dock Hall" taxRate:id_SALES billable:yes',
            {Category: find('light', /Lighting/), Tag: find('dock', /Dock Hall/), 'Tax rate': tick('Sales tax'), Billable: tick('Yes')},
        ],
        [
            'amount>10050 total<99999900 purchaseAmount>100 currency:USD purchaseCurrency:EUR',
            {
                Amount: inRow('Greater than', write('100,5'), 'Done'),
                Total: inRow('Less than', write('999,999.00'), 'Done'),
                'Purchase amount': inRow('Greater than', write('1'), 'Done'),
                Currency: find('usd', /^USD/),
                'Purchase currency': find('eur', /^EUR/),
            },
        ],
    ],
    'cards, attendees and days': [
        [
            'expenseType:card feed:7001_visaFile posted:last-statement reimbursable:no',
            {'Expense type': tick('Card'), Card: tick(/^All Visa/), Posted: tick('Last statement'), Reimbursable: tick('No')},
        ],
        ['cardID:70011', {Card: tick(/4417/)}],
        ['attendee:103', {Attendees: tick(/^Priya/)}],
        ['has:category date:last-month exported:never', {Has: tick('Category'), Date: tick('Last month'), Exported: tick('Never')}],
    ],
    'steps of reports': [
        [
            new RegExp(`^submitted<${DAY} approved<${DAY} paid<${DAY} withdrawn<${DAY}$`),
            {Submitted: inRow('Before', pickDay), Approved: inRow('Before', pickDay), Paid: inRow('Before', pickDay), Withdrawn: inRow('Before', pickDay)},
        ],
        ['withdrawalType:reimbursement withdrawalID:880006,880008', {'Withdrawal type': tick('Reimbursement'), 'Withdrawal ID': write('880006, 880008,')}],
        [/^payer:(\d+) exporter:\1$/, {Payer: find('carvalho', /^Inês/), Exporter: find('carvalho', /^Inês/)}],
        ['action:approve,pay', {Action: tick('Approve', 'Pay')}],
    ],
    'titles, chats and tasks': [
        ['title:Studio reportField-client:"Harbour Tea"', {Title: write('Studio'), 'Report fields': inRow('Client', write('Harbour Tea'))}],
        [`type:chat in:${ERRANDS_ROOM_ID} is:read,pinned`, {Type: tick('Chat'), In: find('errands', /^#errands/), Is: tick('Read', 'Pinned')}],
        ['type:task assignee:103', {Type: tick('Task'), Assignee: tick(/^Priya/)}],
    ],
};

async function runSearches(app: App, searches: Search[]) {
    const {page} = app;
    await page.emulateMedia({reducedMotion: 'reduce'});
    await app.signIn(MAYA, 'search?q=type:expense');
    for (const [query, filters] of searches) {
        await button(bar(page), /^Filters/).click();
        for (const [name, edit] of Object.entries(filters)) {
            await setFilter(page, name, edit);
        }
        await button(list(page), 'View results').click();
        await expect.poll(() => readQuery(page)).toEqual(typeof query === 'string' ? query : expect.stringMatching(query));
        await expect(page.getByTestId('SearchResultCount').last(), `results of ${query}`).toHaveText(/^(More than )?[1-9]\d* results?$/);
        await page.goBack();
        await expect.poll(() => readQuery(page)).toBe('');
    }
}

test.describe('every filter page leads to its query, which finds something', () => {
    for (const [subject, searches] of Object.entries(SEARCHES)) {
        test(subject, ({app}) => runSearches(app, searches));
    }

    test('the ID of a report', async ({app}) => {
        const {reportID} = await makeReport(app.server, [{merchant: 'Zephyr', amount: 1000}]);
        await runSearches(app, [[`reportID:${reportID}`, {'Report ID': write(reportID)}]]);
    });
});

describeSizes('the filters of a search', () => {
    test('are set in the bar and on their pages, last over a reload, and are saved', async ({app}) => {
        // Axe runs five times.
        test.slow();
        const {page} = app;
        const popup = page.getByRole('dialog').last();
        await app.signIn(MAYA, `search?q=${encodeURIComponent('type:expense -merchant:Kiosk')}`);

        await button(bar(page), 'Status').click();
        await expectAccessible(page, '[role="dialog"]');
        await tick('Outstanding', 'Paid')(popup);
        await expect.poll(() => readQuery(page)).toBe('status:outstanding,paid -merchant:Kiosk');
        await expect(button(bar(page), 'Status: Outstanding, Paid')).toBeFocused();
        await button(bar(page), 'Date').click();
        await expectAccessible(page, '[role="dialog"]');
        await inRow('Before', pickDay)(popup);
        await expect(button(bar(page), /^Date: Before \w+ 15, \d{4}$/)).toBeVisible();
        await button(bar(page), 'From').click();
        await option(popup, /^Priya/).click();
        await expectAccessible(page, '[role="dialog"]');
        await button(popup, 'Apply').click();
        await button(bar(page), 'From: Priya Raman').click();
        await button(popup, 'Reset').click();
        await expect(button(bar(page), 'From')).toBeVisible();

        await button(bar(page), 'Filters').click();
        await expect(row(list(page), 'Merchant')).toContainText('Not Kiosk');
        await expectAccessible(page, '[data-testid="SearchAdvancedFiltersPage"]');
        // By the keyboard alone
        await row(list(page), 'Expense type').press('Enter');
        await option(filterPage(page), 'Cash').press('ArrowDown');
        await expect(option(filterPage(page), 'Card')).toBeFocused();
        await page.keyboard.press('Space');
        await expectAccessible(page, '[data-testid="SearchFiltersExpenseTypePage"]');
        await page.keyboard.press('Tab');
        await page.keyboard.press('Tab');
        await page.keyboard.press('Enter');
        await expect(row(list(page), 'Expense type')).toContainText('Card');
        await setFilter(page, 'Amount', inRow('Greater than', write('12.5'), 'Done'));
        await button(list(page), 'View results').click();
        const query = new RegExp(`^status:outstanding,paid -merchant:Kiosk date<${DAY} expenseType:card amount>1250$`);
        await expect.poll(() => readQuery(page)).toMatch(query);

        await page.reload();
        await button(bar(page), 'Filters (2)').click();
        await expect(row(list(page), 'Amount')).toContainText('Greater than 12.50');
        const saving = page.waitForResponse(/\/api\/SaveSearch/);
        await button(list(page), 'Save search').click();
        expect((await (await saving).json()).jsonCode).toBe(200);
        await expect(page.getByText(/^Saved as "Expense, .*Amount: Greater than 12\.50"$/)).toBeVisible();
        await expect(list(page)).toHaveCount(0);
        expect(readQuery(page)).toMatch(query);

        await button(bar(page), 'Filters (2)').click();
        await expect(button(list(page), 'Save search')).toHaveCount(0);
        await list(page).getByText('Reset filters').click();
        await button(list(page), 'View results').click();
        await expect.poll(() => readQuery(page)).toBe('');
        await page.goBack();
        await expect.poll(() => readQuery(page)).toMatch(query);
    });
});
