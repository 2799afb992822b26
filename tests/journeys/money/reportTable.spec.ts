/*
 * Works through the table of expenses in a report: order, groups, totals, exports, and what can be
 * done with ticked rows, online and offline. Most tests share `EXPENSES`, from which `makeReport`
 * builds the report, and the expected sums are worked out from it in cents. The ticks live in the
 * page between `tick` and `choose`, and `choose` needs the right count to find its button. A count
 * that starts again at 1 therefore also shows that the previous action has cleared the ticks.
 */
import {readFile} from 'node:fs/promises';
import type {Page} from '@playwright/test';
import {createID} from '../../../server/records/builders';
import {convert} from '../../../server/records/reports/exchangeRates';
import {readPDF} from '../../../server/testing';
import {expectAccessible} from '../accessibility';
import {describeSizes, expect, test} from '../app';
import {makeReport, OWNER_LOGIN, type Spent} from '../expenseReports';
import {countRedrawn, watchRedrawnExpenses} from '../redrawnExpenses';

/**
 * Each entry brings a case of its own: a refund, a foreign currency, an expense that isn't paid
 * back, and one without a category. Without the tram they add up to 40000 - 5000 + 1250 + 300 =
 * 36550; less the 1250 that isn't reimbursable, that is 35300. These two numbers return in the
 * tests below.
 */
const EXPENSES: Spent[] = [
    {merchant: 'Harbour Hotel', amount: 40000, created: '2024-03-03', comment: 'Three nights'},
    {merchant: 'Hotel refund', amount: -5000, created: '2024-03-04'},
    {merchant: 'Tram tickets', amount: 2000, currency: 'EUR', created: '2024-03-02'},
    {merchant: 'Paper Mill', amount: 1250, category: 'Office Supplies', reimbursable: false},
    {merchant: 'Kiosk', amount: 300, category: ''},
];
/**
 * The tram in US cents, by the server's own conversion, so no rate is written down here.
 */
const TRAM = convert(2000, 'EUR', 'USD');
const cents = (amount: number) => (amount / 100).toFixed(2);
/**
 * Meant for amounts from zero up: -5000 would give '$-50.00', while the page writes '-$50.00'.
 */
const dollars = (amount: number) => `$${cents(amount)}`;

const rows = (page: Page) => page.getByTestId('ReportExpenseRow');
/**
 * Part of a name is enough, but it has to fit a single row: 'Hotel' would match both Harbour Hotel
 * and Hotel refund.
 */
const row = (page: Page, merchant: string) => rows(page).filter({hasText: merchant});
/**
 * Works as a switch: a second call takes the tick away again.
 */
const tick = (page: Page, merchant: string) => row(page, merchant).getByTestId('TransactionCheckbox').click();
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name});

async function more(page: Page, ...entries: string[]) {
    await page.getByTestId('ReportMoreMenu').click();
    for (const name of entries) {
        await page.getByRole('menuitem', {name, exact: true}).click();
    }
}

async function download(page: Page, start: () => Promise<void>) {
    // The listener has to be in place before `start` clicks, or the event could pass unheard.
    const [file] = await Promise.all([page.waitForEvent('download'), start()]);
    return readFile(await file.path());
}

async function choose(page: Page, count: number, ...entries: string[]) {
    // The count is part of the button's name, so a wrong number of ticked rows fails here, before
    // anything is chosen.
    await button(page, `${count} selected`).click();
    for (const name of entries) {
        await page.getByRole('menuitem', {name, exact: true}).click();
    }
}

describeSizes('the table of a report', (size) => {
    test('adds up a refund, a foreign currency and what is not paid back, and leads to its expenses and its comments', async ({app, server}) => {
        const {page} = app;
        const {reportID, add} = await makeReport(server, EXPENSES);
        await app.signIn(OWNER_LOGIN, `r/${reportID}`);

        // A list also checks number and order. Rows stand by category, and inside Travel by date:
        // the tram of March 2, the hotel of March 3, the refund of March 4.
        await expect(rows(page)).toHaveText([
            /Paper Mill.*\$12\.50/,
            /Tram tickets.*€20\.00/,
            /Harbour Hotel.*\$400\.00/,
            /Hotel refund.*-\$50\.00/,
            /Kiosk.*Missing category/,
        ]);
        // Travel is 40000 - 5000 = 35000 plus the converted tram. Name and sum stand in separate
        // elements, so their texts join without a space.
        await expect(page.getByTestId('ReportGroupHeader')).toHaveText(['Office Supplies$12.50', `Travel${dollars(35000 + TRAM)}`, 'Uncategorized$3.00']);
        await expect(page.getByTestId('ReportTotal')).toHaveText(`Total${dollars(36550 + TRAM)}Reimbursable${dollars(35300 + TRAM)}Non-reimbursable$12.50`);
        await expectAccessible(page, '[data-testid="ReportScreen"]');

        const sheet = (await download(page, () => more(page, 'Export', 'Basic export'))).toString();
        // The file ignores the groups, so the kiosk comes first here and last on the screen.
        // Amounts keep their own currency: the tram is 20.00 EUR and isn't converted.
        expect(sheet.match(/,-?\d+\.\d\d,"[A-Z]+",/g)).toEqual([',3.00,"USD",', ',12.50,"USD",', ',20.00,"EUR",', ',400.00,"USD",', ',-50.00,"USD",']);
        await more(page, 'Download as PDF');
        const [paper = ''] = readPDF(await download(page, () => button(page, 'Download').click()));
        expect(paper).toContain(`€20.00 = ${dollars(TRAM)}`);
        expect(paper).toContain(`Reimbursable ${dollars(35300 + TRAM)} Total ${dollars(36550 + TRAM)}`);

        if (size === 'wide') {
            await button(page, 'Sort by Amount').click();
            // Sorting happens inside each group, and the groups stay in place: Paper Mill remains
            // first and Kiosk last, while the three of Travel change places.
            await expect(rows(page)).toHaveText([/Paper Mill/, /Hotel refund/, /Tram/, /Harbour/, /Kiosk/]);
            await button(page, 'Amount, sorted in ascending order').click();
            await expect(rows(page)).toHaveText([/Paper Mill/, /Harbour/, /Tram/, /Hotel refund/, /Kiosk/]);
            await rows(page).first().focus();
            // From Paper Mill one row down is Harbour, as the table is still sorted in descending
            // order.
            await page.keyboard.press('ArrowDown');
            await page.keyboard.press('Space');
            await expect(row(page, 'Harbour')).toHaveAttribute('aria-pressed', 'true');
            // Takes the tick away again, so that the context menu is about this row and not about
            // a selection.
            await page.keyboard.press('Space');
            await page.keyboard.press('ContextMenu');
            await page.getByRole('menuitem', {name: 'Split'}).click();
            // Two equal parts of $400.00 are proposed.
            await expect(page.getByTestId('SplitExpensePage').getByRole('textbox', {name: 'Amount of split 1'})).toHaveValue('200.00');
            await page.goBack();
        } else {
            await row(page, 'Kiosk').hover();
            await page.mouse.down();
            // The button is released only after the selection has appeared, so the press lasts as
            // long as it needs to count as a long one.
            await expect(button(page, '1 selected')).toBeVisible();
            await page.mouse.up();
            // While something is selected, a tap ticks the row. At the end of this test, with
            // nothing selected, the same tap opens the expense.
            await row(page, 'Tram').click();
            await expect(button(page, '2 selected')).toBeVisible();
            // Back ends the selection first and stays in the report, where the test goes on.
            await page.getByTestId('MoneyReportHeader').getByRole('button', {name: 'Back'}).click();
        }
        await expect(button(page, /\d selected/)).toBeHidden();

        // Comes from the owner's client and not from this page, and has to scroll into view by
        // itself.
        await add({merchant: 'Airport bus', amount: 700, category: ''});
        await expect(row(page, 'Airport bus')).toBeInViewport();
        await page.getByRole('textbox', {name: 'Message'}).fill('That was all');
        await button(page, 'Send').click();
        await expect(page.getByRole('article').filter({hasText: 'That was all'})).toBeInViewport();

        await row(page, 'Tram').click();
        await expect(page.getByTestId('MoneyRequestView')).toContainText('Tram tickets');
    });

    test('all screens agree about its totals, also once a part of it is approved and paid', async ({app, server}) => {
        const {page} = app;
        const {reportID, chatReportID, owner} = await makeReport(server, EXPENSES, {isSubmitted: true});
        // Puts the tram on hold, found by its currency since it is the one expense in euros.
        await owner.send('HoldMoneyRequest', {
            transactionID: server.services.store.listTransactionsOfReport(reportID).find((id) => server.services.store.getTransaction(id)?.currency === 'EUR'),
            comment: 'Which tram?',
            reportActionID: createID(),
            commentReportActionID: createID(),
            transactionThreadReportID: createID(),
        });
        const whole = dollars(36550 + TRAM);
        // Both amounts leave out the held tram: 36550 for everything else, and 35300 without the
        // Paper Mill, which isn't paid back.
        const [rest, paid] = ['$365.50', '$353.00'];
        const inboxRow = page.getByTestId('OptionRowLHN').filter({has: page.getByText('Lisbon', {exact: true})});
        const cards = page.getByTestId('MoneyRequestReportPreview').filter({hasText: 'Lisbon'});

        await app.signIn('maya@example.com', `search?q=${encodeURIComponent('type:expense-report status:outstanding')}`);
        // Until something is approved, search, chat card and inbox show the whole sum, the held
        // expense included.
        await expect(page.getByTestId('SearchReportRow').filter({hasText: 'Lisbon'})).toContainText(whole);
        await app.open(`r/${chatReportID}`);
        await expect(cards.getByTestId('ReportCardTotal')).toHaveText(whole);
        await app.open();
        await expect(inboxRow).toContainText(`${whole} • Outstanding`);
        await inboxRow.click();
        await button(page, 'Approve').click();
        await expect(page.getByRole('alertdialog').getByRole('button', {name: '$'})).toHaveText([`Approve only ${rest}`, `Approve ${whole}`]);
        await button(page, `Approve only ${rest}`).click();

        await expect(page.getByTestId('ReportTotal')).toHaveText(`Total${rest}Reimbursable${paid}Non-reimbursable$12.50`);
        await expect(page.getByTestId('ReportGroupHeader')).toHaveText(['Office Supplies$12.50', 'Travel$350.00', 'Uncategorized$3.00']);
        // The card in the chat below may offer it too.
        await expect(page.getByTestId('ReportHeaderButtons').getByTestId('SettlementButton')).toHaveText(`Mark ${paid} as paid`);
        await app.open(`r/${chatReportID}`);
        // The held tram now has a report of its own with the same name, so there are two cards
        // where there was one.
        await expect(cards.getByTestId('ReportCardTotal')).toHaveText([rest, dollars(TRAM)]);
        // A click needs exactly one match, so this also shows that just one of the two cards
        // offers to pay.
        await cards.getByTestId('SettlementButton').click();
        await expect(cards.first()).toContainText('paid');
        await app.open();
        await expect(inboxRow.filter({hasText: dollars(TRAM)})).toBeVisible();
        await app.open(`search?q=${encodeURIComponent('type:expense-report')}`);
        await expect(page.getByTestId('SearchReportRow').filter({hasText: 'Lisbon'})).toContainText([dollars(TRAM), rest]);
        if (size === 'wide') {
            await app.open(`search?q=${encodeURIComponent('type:expense date:2024-03')}`);
            await page.getByRole('checkbox').first().click();
            // Across both reports the five expenses still add up to the sum from before the split.
            await expect(page.getByTestId('SearchPageFooter')).toHaveText(`Expenses: 5Total spend: ${whole}`);
        }
    });
});

test('a tick draws no other row, and the owner exports, moves and deletes ticked expenses', async ({app, server}) => {
    const {page} = app;
    const {reportID} = await makeReport(server, EXPENSES);
    // Has to be added before the app loads, as it takes effect with the next page load.
    await page.addInitScript(watchRedrawnExpenses);
    await app.signIn(OWNER_LOGIN);
    // The wait begins before the report is opened and ends before anything is counted, since a
    // late answer could redraw the rows.
    const hasOpened = page.waitForResponse(/OpenReport/);
    await app.open(`r/${reportID}`);
    await hasOpened;
    await expect(rows(page)).toHaveCount(5);

    // The pointer stays on one row: one that it leaves is drawn for that.
    await tick(page, 'Tram');
    await expect(button(page, '1 selected')).toBeVisible();
    // Something else may arrive in the same moment, and draw rows for reasons of its own. It doesn't do so each time.
    await expect(async () => {
        // Each attempt unticks and ticks again, so it ends in the state it began with and `toPass`
        // can repeat it.
        const redrawn = await countRedrawn(page, async () => {
            await tick(page, 'Tram');
            await expect(button(page, '1 selected')).toBeHidden();
            await tick(page, 'Tram');
            await expect(button(page, '1 selected')).toBeVisible();
        });
        expect(redrawn).toEqual({rows: ['Tram tickets'], isListRedrawn: false});
    }).toPass();
    await tick(page, 'Kiosk');

    const csv = (await download(page, () => choose(page, 2, 'Export', 'Basic export'))).toString();
    // Goes through `EXPENSES` and not through the file, so it tells which expenses were exported
    // but not in which order.
    expect(EXPENSES.flatMap(({merchant}) => (csv.includes(merchant) ? merchant : []))).toEqual(['Tram tickets', 'Kiosk']);

    await page.getByRole('checkbox', {name: 'Select all expenses in Office Supplies'}).click();
    await choose(page, 1, 'Delete');
    await page.getByRole('dialog').or(page.getByRole('alertdialog')).getByRole('button', {name: 'Delete', exact: true}).click();
    // 36550 - 1250 = 35300. With the Paper Mill gone everything is reimbursable, and the total
    // stands alone without its two parts.
    await expect(page.getByTestId('ReportTotal')).toHaveText(`Total${dollars(35300 + TRAM)}`);

    // Exact, because the checkboxes of the groups begin with the same words.
    await page.getByRole('checkbox', {name: 'Select all expenses', exact: true}).click();
    await choose(page, 4, 'Move expenses');
    await page.getByText('Remove from report').click();
    await expect.poll(() => server.services.store.listTransactionsOfReport(reportID)).toEqual([]);
    // Removing its expenses doesn't delete the report: it still opens, and says that it is empty.
    await app.open(`e/${reportID}`);
    await expect(page.getByTestId('panel-RightModalExpenseReport').getByRole('heading', {name: 'No expenses yet'})).toBeVisible();
});

test('an approver holds ticked expenses, removes a hold and rejects some', async ({app, server}) => {
    const {page} = app;
    const {reportID} = await makeReport(server, EXPENSES.slice(0, 4), {isSubmitted: true});
    await app.signIn('maya@example.com', `r/${reportID}`);
    // Enter sends the form. Waiting until the page has closed keeps the next tick from hitting a
    // table that is still covered.
    const giveReason = async (pageID: string) => {
        await page.getByTestId(pageID).getByRole('textbox').fill('No receipt');
        await page.keyboard.press('Enter');
        await expect(page.getByTestId(pageID)).toBeHidden();
    };

    await tick(page, 'Harbour');
    await tick(page, 'Tram');
    await choose(page, 2, 'Hold');
    await giveReason('HoldReasonPage');
    await expect(button(page, /On hold/)).toHaveCount(2);
    await tick(page, 'Harbour');
    // A count of 1 shows that holding has cleared the two earlier ticks.
    await choose(page, 1, 'Remove hold');
    await expect(button(page, /On hold/)).toHaveText([/Tram/]);

    await tick(page, 'Paper Mill');
    await tick(page, 'Tram');
    await choose(page, 2, 'Reject');
    await button(page, 'Got it').click();
    await giveReason('RejectReasonPage');
    // Rejected expenses leave the report, the held tram among them. What stays is 400 - 50 =
    // $350.00.
    await expect(rows(page)).toHaveText([/Harbour/, /Hotel refund/]);
    await expect(page.getByTestId('ReportTotal')).toHaveText('Total$350.00');
    // The store keeps the same total with a negative sign.
    await expect.poll(() => server.services.store.getReport(reportID)?.total).toBe(-35000);
});

test('what is done offline with ticked expenses waits, and a refusal stands on its row', async ({app, server}) => {
    const {page} = app;
    const {reportID} = await makeReport(server, EXPENSES.slice(0, 4));
    await app.signIn(OWNER_LOGIN, `r/${reportID}`);
    // The rows have to be loaded before the connection goes, as the reload that follows can't
    // fetch them.
    await expect(rows(page)).toHaveCount(4);
    await app.goOffline();
    await app.reloadOffline();

    await tick(page, 'Harbour');
    await choose(page, 1, 'Export', 'Basic export');
    // An export can't wait for the connection, so it is turned down at once. The tick on Harbour
    // survives this, which is why the next choice counts 2.
    await expect(page.getByRole('alertdialog')).toContainText('offline');
    await button(page, 'Got it').click();
    await tick(page, 'Hotel refund');
    await choose(page, 2, 'Hold');
    await page.getByTestId('HoldReasonPage').getByRole('textbox').fill('No receipt');
    await page.keyboard.press('Enter');
    await expect(page.getByTestId('HoldReasonPage')).toBeHidden();
    await tick(page, 'Tram');
    await tick(page, 'Paper Mill');
    await choose(page, 2, 'Delete');
    await page.getByRole('alertdialog').getByRole('button', {name: 'Delete', exact: true}).click();
    // Expenses waiting to be deleted no longer count, though their rows are still there: 400 - 50
    // = $350.00.
    await expect(page.getByTestId('ReportTotal')).toHaveText('Total$350.00');
    await expect(button(page, /On hold, Waiting to be sent/)).toHaveCount(2);
    await expect(button(page, /Waiting to be deleted/)).toHaveCount(2);

    // Given before the connection returns, as the waiting commands leave right then. Two of each
    // kind wait and one of each is refused, so failure and success can be seen side by side.
    await app.order({do: 'refuse', command: 'HoldMoneyRequest', times: 1});
    await app.order({do: 'refuse', command: 'DeleteMoneyRequest', times: 1});
    await app.goOnline();
    // The refused deletion brings the tram back with its error, while the Paper Mill is gone. The
    // refused hold leaves its error on Harbour, and the refund is held.
    await expect(rows(page)).toHaveText([/Tram.*Unexpected error deleting/, /Harbour.*Unexpected error holding/, /Hotel refund.*put on hold/]);
    // The tram counts again after its refused deletion, the Paper Mill doesn't: 35000 plus the
    // converted tram.
    await expect(page.getByTestId('ReportTotal')).toHaveText(`Total${dollars(35000 + TRAM)}`);
});
