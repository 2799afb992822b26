import {readFileSync} from 'node:fs';
import type {Page} from '@playwright/test';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils/facts/queryJSON';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {createID} from '../../../server/records/builders';
import {type RunningServer, TestClient} from '../../../server/testing';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';

const {STATUS_NUM} = CONST.REPORT;
const {ELSEWHERE, LEDGERRA, VBBA} = CONST.IOU.PAYMENT_TYPE;
const [MAYA, PRIYA] = ['maya@example.com', 'priya@example.com'];

const toPath = (query: string) => `search?q=${encodeURIComponent(query)}`;
const REPORTS = toPath('type:expense-report kiosk');
const EXPENSES = toPath('type:expense kiosk');

/** Sends as another device of this person would. */
async function actAs(server: RunningServer, login: string) {
    const client = new TestClient(server.url);
    await client.signIn(login);
    return async (...request: Parameters<TestClient['send']>) => expect(await client.send(...request), request[0]).toMatchObject({jsonCode: 200});
}

const listPaymentsOf = ({services}: RunningServer, reportID: string) =>
    services.store.actions
        .listNamed(reportID, CONST.REPORT.ACTIONS.TYPE.IOU)
        .flatMap(({originalMessage: sent}) => (sent && 'paymentType' in sent && sent.paymentType) || []);

/** A report of Priya's with one expense for each amount. Once handed in it waits for Maya, in the festival after Tomas has approved. */
async function prepare(server: RunningServer, policyID: string, name: string, amounts: number[], isHandedIn = true) {
    const {store} = server.services;
    const priya = await actAs(server, PRIYA);
    const reportID = createID();
    await priya('CreateAppReport', {reportName: name, policyID, reportID, reportActionID: createID(), reportPreviewReportActionID: createID()});
    const ids = amounts.map(() => createID());
    for (const [index, amount] of amounts.entries()) {
        await priya('RequestMoney', {
            amount,
            currency: 'USD',
            merchant: `Kiosk ${name} ${index + 1}`,
            created: '2024-03-01',
            category: policyID === FESTIVAL_ID ? 'Production' : 'Travel',
            chatReportID: store.getReport(reportID)?.chatReportID,
            iouReportID: reportID,
            transactionID: ids[index],
            reportActionID: createID(),
        });
    }
    if (isHandedIn) {
        await priya('SubmitReport', {reportID, reportActionID: createID()});
    }
    if (isHandedIn && policyID === FESTIVAL_ID) {
        await (await actAs(server, 'tomas@example.com'))('ApproveMoneyRequest', {reportID, approvedReportActionID: createID()});
    }
    return {reportID, status: () => store.getReport(reportID)?.statusNum, expenses: () => ids.map((id) => store.getTransaction(id))};
}

function findBulkMenu(page: Page, size = 'wide') {
    const rows = page.getByTestId(/^Search(Expense|Report)Row$/);
    const row = (text: string) => rows.filter({hasText: text});
    const menu = page.getByTestId('SearchBulkActionsButton');
    const press = (name: string) => page.getByRole('button', {name, exact: true}).last().click();
    return {
        rows,
        row,
        menu,
        press,
        async tick(...texts: string[]) {
            for (const text of texts) {
                if (size === 'phone' && !(await menu.isVisible())) {
                    await row(text).hover({position: {x: 8, y: 8}});
                    await page.mouse.down();
                    const offer = page.getByRole('dialog', {name: 'Select'});
                    await expect(offer).toBeVisible();
                    await page.mouse.up();
                    await offer.getByText('Select').click();
                    await expect(offer).toBeHidden();
                    await expect(menu).toBeVisible();
                } else {
                    await row(text).getByTestId('TransactionCheckbox').click();
                }
            }
        },
        async choose(...names: Array<string | RegExp>) {
            await menu.click();
            for (const name of names) {
                await page.getByRole('menuitem', {name, exact: true}).click();
            }
        },
        async expectEntries(...texts: string[]) {
            await menu.click();
            await expect(page.getByRole('menuitem')).toHaveText(texts);
            await page.keyboard.press('Escape');
            await expect(page.getByRole('menuitem')).toHaveCount(0);
        },
        async giveReason(title: string) {
            await press('Got it');
            await page.getByRole('textbox', {name: 'Reason'}).fill('Which trip was this?');
            await press(title);
        },
    };
}

describeSizes('many rows at once', (size) => {
    test('the owner moves, deletes and submits', async ({app, page, server}) => {
        const studio = await prepare(server, WORKSPACE_ID, 'Lisbon', [1100, 1200, 1300], false);
        const festival = await prepare(server, FESTIVAL_ID, 'Porto', [2100, 2200], false);
        await app.signIn(PRIYA, EXPENSES);
        const {rows, row, menu, tick, choose, press, expectEntries} = findBulkMenu(page, size);

        await tick('Lisbon 1', 'Porto 1');
        await expect(menu).toHaveText('2 selected');
        await expectEntries('Export', 'Hold', 'Move expenses', 'Merge', 'Delete');
        await app.order({do: 'refuse', command: 'DeleteMoneyRequestOnSearch', times: 2});
        await choose('Delete');
        await expect(page.getByRole('alertdialog')).toContainText('these 2 expenses');
        await press('Delete');
        await expect(page.getByText('Unexpected error deleting this expense')).toHaveCount(2);
        await tick('Lisbon 1', 'Porto 1');
        await choose('Delete');
        await press('Delete');
        await expect(rows).toHaveCount(3);
        await expect(menu).toBeHidden();

        await tick('Lisbon 2');
        await choose('Move expense');
        await page.getByRole('option', {name: /^Porto/}).click();
        await expect.poll(() => studio.expenses().map((expense) => expense?.reportID)).toEqual([undefined, festival.reportID, studio.reportID]);
        await expect(menu).toBeHidden();

        await app.open(REPORTS);
        await tick('Lisbon');
        await app.goOffline();
        await app.order({do: 'refuse', command: 'DeleteMoneyRequestOnSearch', times: 1});
        await choose('Delete');
        await press('Delete');
        await expect.poll(() => row('Lisbon').evaluate((one) => Number(getComputedStyle(one.parentElement ?? one).opacity))).toBeLessThan(1);
        await app.goOnline();
        await expect(page.getByText('Unexpected error deleting this expense')).toBeVisible();
        await press('Dismiss');
        await expect(page.getByText('Unexpected error deleting this expense')).toBeHidden();

        await tick('Lisbon', 'Porto');
        await expect(menu).toHaveText('2 selected');
        await choose('Submit');
        await expect(row('Outstanding')).toHaveCount(2);
        await expect.poll(() => [studio.status(), festival.status()]).toEqual([STATUS_NUM.SUBMITTED, STATUS_NUM.SUBMITTED]);
    });

    test('the approver holds, releases, rejects and approves; a refusal shows on the rows, and offline the selection stays', async ({app, page, server}) => {
        const studio = await prepare(server, WORKSPACE_ID, 'Lisbon', [1100, 1200]);
        const festival = await prepare(server, FESTIVAL_ID, 'Porto', [2100]);
        await app.signIn(MAYA, EXPENSES);
        const {row, menu, tick, choose, press, expectEntries, giveReason} = findBulkMenu(page, size);

        await tick('Lisbon 1', 'Porto 1');
        await choose('Hold');
        await giveReason('Hold expenses');
        await expect(row('on hold')).toHaveCount(2);

        await app.open(REPORTS);
        await tick('Porto');
        await menu.click();
        await expect(page.getByRole('menuitem', {name: 'Approve'})).toHaveCount(0);
        await page.getByRole('menuitem', {name: 'Remove hold'}).click();
        await expect.poll(() => festival.expenses()[0]?.comment?.hold).toBeFalsy();

        await app.open(EXPENSES);
        await tick('Lisbon 1', 'Lisbon 2');
        await expectEntries('Export', 'Reject', 'Move expenses', 'Merge');
        await tick('Lisbon 2');
        await choose('Reject');
        await page.getByRole('textbox', {name: 'Reason'}).fill('Not ours');
        await press('Reject expense');
        await expect.poll(() => studio.expenses().map((expense) => expense?.reportID === studio.reportID)).toEqual([false, true]);

        await app.open(REPORTS);
        await expect(row('Draft')).toBeVisible();
        await tick('Lisbon', 'Porto');
        await app.goOffline();
        await expect(page.getByTestId('SearchPage').getByText('You appear to be offline')).toBeVisible();
        await choose('Approve');
        await expect(page.getByRole('alertdialog')).toContainText('This needs a connection');
        await press('Got it');
        await expect(menu).toHaveText('2 selected');
        await app.goOnline();
        await expect(page.getByTestId('SearchPage').getByText('You appear to be offline')).toBeHidden();

        await app.order({do: 'refuse', command: 'ApproveMoneyRequestOnSearch', times: 1});
        await choose('Approve');
        const errors = page.getByTestId('SearchResultList').getByRole('button', {name: 'Dismiss'});
        await expect(errors).toHaveCount(2);
        await errors.last().click();
        await expect(errors).toHaveCount(1);
        await errors.click();
        await tick('Lisbon', 'Porto');
        await choose('Approve');
        await expect(row('Approved')).toHaveCount(2);
        expect([studio.status(), festival.status()]).toEqual([STATUS_NUM.APPROVED, STATUS_NUM.APPROVED]);
    });

    test('a step that the person may not take, or not here, says so and keeps the selection', async ({app, page, server}) => {
        const {status} = await prepare(server, WORKSPACE_ID, 'Lisbon', [1100]);
        await app.signIn(MAYA, REPORTS);
        const {menu, tick, choose, press} = findBulkMenu(page, size);
        const actFor = (delegate: string | null) =>
            page.evaluate(
                ([key, login, role]) => window.Korund?.merge(key, {delegatedAccess: {delegate: login, delegates: login ? [{email: login, role}] : []}}),
                [KORUNDKEYS.ACCOUNT, delegate, CONST.DELEGATE_ROLE.SUBMITTER] as const,
            );
        const notice = page.getByRole('alertdialog').or(page.getByRole('dialog')).last();

        await tick('Lisbon');
        await actFor(PRIYA);
        for (const step of ['Approve', 'Hold', 'Reject']) {
            await choose(step);
            await expect(notice).toContainText("you don't have permission");
            await press('Got it');
            await expect(notice).toBeHidden();
        }

        await actFor(null);
        await page.evaluate(([key, approvalMode]) => window.Korund?.merge(key, {approvalMode}), [
            memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID),
            CONST.POLICY.APPROVAL_MODE.DYNAMIC_EXTERNAL,
        ] as const);
        await choose('Approve');
        await expect(notice).toContainText('Custom approval workflow');
        await page.keyboard.press('Escape');
        await expect(notice).toBeHidden();
        await expect(menu).toHaveText('1 selected');
        expect(status()).toBe(STATUS_NUM.SUBMITTED);
    });

    test('a saved search is renamed and deleted', async ({app, page, server}) => {
        const queryJSON = readSearchQuery('type:expense merchant:"A&B #1"');
        await (await actAs(server, MAYA))('SaveSearch', {jsonQuery: JSON.stringify(queryJSON), newName: '100% mine'});
        const readSaved = () => server.services.store.getOwn(server.services.accounts.findByLogin(MAYA)?.accountID ?? 0, KORUNDKEYS.SAVED_SEARCHES) ?? {};
        await app.signIn(MAYA, EXPENSES);
        const {press} = findBulkMenu(page);
        const chooseFor = async (name: string, entry: string) => {
            if (size === 'phone') {
                await press('Searches');
            }
            await press(`More for ${name}`);
            await page.getByRole('menuitem', {name: entry}).click();
        };

        await chooseFor('100% mine', 'Rename');
        const field = page.getByRole('textbox', {name: 'Search name'});
        await expect(field).toHaveValue('100% mine');
        await field.fill('  Snacks ');
        await expectAccessible(page, '[data-testid=SavedSearchRenamePage]');
        await press('Save');
        await expect(field).toBeHidden();
        await expect(page).toHaveURL(/name=Snacks/);
        await expect.poll(readSaved).toEqual({[queryJSON.hash]: {name: 'Snacks', query: queryJSON.inputQuery}});

        await chooseFor('Snacks', 'Delete');
        await page.getByRole('alertdialog').getByRole('button', {name: 'Delete'}).click();
        await expect.poll(readSaved).toEqual({});
    });
});

test('whoever approves several reports reads that one of them waits for a decision about what is on hold', async ({app, page, server}) => {
    const reports = [];
    for (const name of ['Lisbon', 'Porto', 'Faro']) {
        reports.push(await prepare(server, WORKSPACE_ID, name, [1100, 1200]));
    }
    const transactionIDList = reports.at(-1)?.expenses()[0]?.transactionID;
    await (await actAs(server, MAYA))('HoldMoneyRequestOnSearch', {hash: 1, transactionIDList, comment: 'Which trip was this?'});
    await app.signIn(MAYA, REPORTS);
    const {row, tick, choose, press} = findBulkMenu(page);

    await tick('Lisbon', 'Porto', 'Faro');
    await choose('Approve');
    await expect(page.getByRole('alertdialog')).toContainText('Some expenses are on hold.');
    await press('Got it');
    await expect(row('Approved')).toHaveCount(2);
    await expect(row('Faro')).toContainText('Outstanding');
});

test('the first payment in a workspace asks how, and later ones say and take the way of each', async ({app, page, server}) => {
    const reports = [];
    const maya = await actAs(server, MAYA);
    for (const [index, name] of ['Porto', 'Faro', 'Braga', 'Lisbon', 'Sintra', 'Evora'].entries()) {
        const report = await prepare(server, index < 3 ? FESTIVAL_ID : WORKSPACE_ID, name, [1000 * (index + 1)]);
        await maya('ApproveMoneyRequest', {reportID: report.reportID, approvedReportActionID: createID()});
        reports.push(report);
    }
    await app.signIn(MAYA, REPORTS);
    const {row, tick, choose, press} = findBulkMenu(page);

    await tick('Porto', 'Lisbon');
    await choose('Pay');
    await expect(page.getByText('Pay these one workspace at a time')).toBeVisible();
    await press('Got it');
    await tick('Lisbon', 'Faro');
    await choose('Pay $30.00', /^Pay \$30.00 as a business/);
    await expect(row('Paid')).toHaveCount(2);
    await tick('Lisbon');
    await choose('Pay $40.00', 'Mark $40.00 as paid');
    await expect(row('Paid')).toHaveCount(3);
    await tick('Evora');
    await choose('Mark $60.00 as paid');
    await expect(row('Paid')).toHaveCount(4);
    await tick('Braga', 'Sintra');
    await choose(/^Pay \$80.00.*(Business bank account, Mark as paid|Mark as paid, Business bank account)/);
    await expect(row('Paid')).toHaveCount(6);
    expect(reports.flatMap(({reportID}) => listPaymentsOf(server, reportID))).toEqual([VBBA, VBBA, VBBA, ELSEWHERE, ELSEWHERE, ELSEWHERE]);
});

test('a debt is paid from the wallet', async ({app, page, server}) => {
    const iouReportID = createID();
    const ids = {chatReportID: createID(), iouReportID, transactionID: createID(), reportActionID: createID()};
    await (await actAs(server, 'leo@example.com'))('RequestMoney', {
        ...ids,
        amount: 1200,
        currency: 'USD',
        merchant: 'Kiosk',
        created: '2024-03-01',
        debtorEmail: PRIYA,
    });
    await app.signIn(PRIYA, REPORTS);
    const {row, tick, choose} = findBulkMenu(page);

    await tick('$12.00');
    await choose('Pay $12.00', 'Pay with wallet');
    await expect(row('$12.00')).toHaveAccessibleName(/Paid/);
    expect(listPaymentsOf(server, iouReportID)).toEqual([LEDGERRA]);
});

test('admins split and merge expenses that their devices know only from the results', async ({app, page, openAnotherBrowser}) => {
    const splitFirst = async (admin: App, entry: string) => {
        await admin.open(toPath('type:expense status:drafts glyph'));
        const {rows, choose} = findBulkMenu(admin.page);
        await rows.first().getByTestId('TransactionCheckbox').click();
        await choose(entry);
        await expect(admin.page.getByTestId('SplitExpensePage').getByRole('textbox')).toHaveCount(2);
    };
    const {rows, tick, choose, press} = findBulkMenu(page);
    await app.signIn(MAYA, toPath('type:expense status:drafts metro'));
    await tick('Metro Transit');
    await choose('Merge');
    await expect(page.getByRole('option', {name: /Glyph Foundry/})).toBeVisible();

    await splitFirst(app, 'Split');
    await Promise.all([page.waitForResponse(/SplitTransaction/), press('Save')]);
    await expect(rows).toHaveCount(2);
    const tomas = await openAnotherBrowser();
    await tomas.signIn('tomas@example.com');
    await splitFirst(tomas, 'Edit splits');
});

test('the ticked rows are downloaded, and all that match come from the assistant', async ({app, page, server}) => {
    await prepare(server, WORKSPACE_ID, 'Lisbon', [1100, 1200]);
    await app.signIn(MAYA, EXPENSES);
    const {menu, tick, choose, press, expectEntries} = findBulkMenu(page);

    await tick('Lisbon 2');
    await menu.click();
    await expect(page.getByRole('menu')).toBeVisible();
    await expectAccessible(page, '[role=menu]');
    await page.keyboard.press('Escape');
    const [download] = await Promise.all([page.waitForEvent('download'), choose('Export', 'Basic export')]);
    expect(readFileSync(await download.path(), 'utf8').match(/Kiosk[\w ]+/g)).toEqual(['Kiosk Lisbon 2']);
    await expect(menu).toBeHidden();

    await app.open(toPath('type:expense'));
    await page.getByRole('checkbox', {name: /^Select all/}).click();
    await press('Select all matching items');
    await expect(menu).toHaveText('All matching items selected');
    // More than the 50 that are loaded
    await expect(page.getByTestId('SearchPageFooter')).toHaveText(/^Expenses: [1-9]\d\dTotal spend: \$/);
    await expectEntries('Export');
    const request = page.waitForRequest(/QueueExportSearchWithTemplate/);
    await choose('Export', 'Basic export');
    await press('Send me the file');
    await expect(page.getByText('Dovetta will send you the file')).toBeVisible();
    expect(await (await (await request).response())?.json()).toMatchObject({jsonCode: 200});
    expect((await request).postData()).not.toMatch(/IDList"\s+\d/);
});

test('columns are chosen and ordered by pointer and keys, and live in the address', async ({app, page}) => {
    await app.signIn(MAYA, toPath('type:expense columns:date,merchant,category'));
    const {press} = findBulkMenu(page);
    const column = (name: string) => page.getByRole('option', {name: new RegExp(`^${name}(,|$)`)});
    const chosen = page.getByRole('option', {selected: true});

    await press('Columns');
    await expect(chosen).toHaveText(['Date', 'Merchant', 'Category', /^Amount/]);
    for (const name of ['Amount', 'Merchant', 'Workspace']) {
        await column(name).click();
    }
    await expect(chosen).toHaveText(['Date', 'Category', /^Amount/, 'Workspace']);
    await page.getByTestId('ColumnHandle-category').hover();
    await page.mouse.down();
    await page.getByTestId('ColumnHandle-date').hover({force: true});
    await page.mouse.up();
    await expect(chosen).toHaveText(['Category', 'Date', /^Amount/, 'Workspace']);
    await page.keyboard.press('Shift');
    await column('Category').focus();
    for (const key of ['ArrowDown', 'ArrowDown', 'Alt+ArrowDown', 'Alt+ArrowDown']) {
        await page.keyboard.press(key);
    }
    await expect(chosen).toHaveText(['Category', 'Date', 'Workspace', /^Amount/]);
    await expectAccessible(page, '[data-testid=SearchColumnsPage]');
    await press('Save');
    await expect(page.getByTestId('SearchColumnsPage')).toBeHidden();
    await page.reload();
    await expect(page.getByTestId('SearchPage')).toContainText(/Category\s*Date\s*Workspace\s*Amount/);

    await press('Columns');
    await expect(page.getByTestId('SearchColumnsPage').getByText('Withdrawal ID', {exact: true})).toBeAttached();
    await page.getByText('Reset to the usual columns').click();
    await press('Save');
    await expect(page).toHaveURL(/search\?q=(?!.*columns)/);

    // Cards have none
    await page.setViewportSize({width: 900, height: 800});
    await expect(page.getByText('Select all')).toBeVisible();
    await expect(page.getByRole('button', {name: 'Columns'})).toBeHidden();
});
