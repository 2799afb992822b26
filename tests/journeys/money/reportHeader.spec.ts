/*
 * Takes the header of an expense report through its life in a browser: submitting, approving,
 * paying, holding, exporting, taking back and deleting. `prepare` first brings a report to the
 * wanted stage by sending commands to the server, so that the browser starts where the test
 * begins. `findHeader` then presses what the header, its menus and its dialogs offer. Results are
 * checked on the page and also in the server's store, which the tests read directly. Those reads
 * are mostly polled, as the page can show a change before the server has recorded it.
 */
import {readFileSync} from 'node:fs';
import {CONST} from '@/CONST';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {createID} from '../../../server/records/builders';
import {type RunningServer, TestClient} from '../../../server/testing';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';
import {makeReport, OWNER_LOGIN} from '../expenseReports';

const {STATUS_NUM} = CONST.REPORT;

/**
 * Each person gets a client of their own. The returned `send` fails the test at once when an
 * answer isn't 200, naming the command and the person, so a refused step of the preparation
 * doesn't surface later as a puzzling page.
 */
async function connect(server: RunningServer, name: string) {
    const client = new TestClient(server.url);
    await client.signIn(`${name}@example.com`);
    const send: TestClient['send'] = async (command, parameters) => {
        const answer = await client.send(command, parameters);
        expect(answer, `${command} of ${name}`).toMatchObject({jsonCode: 200});
        return answer;
    };
    return {accountID: client.accountID ?? 0, send};
}

/** Priya asks the festival, or else Maya, for these amounts. The festival's reports go to Tomas, and then to Maya. */
async function prepare(server: RunningServer, amounts: number[], until: 'debt' | 'open' | 'submitted' | 'forwarded' | 'approved') {
    const {store, accounts} = server.services;
    const priya = await connect(server, 'priya');
    const mayaID = accounts.findByLogin('maya@example.com')?.accountID ?? 0;
    // A debt needs the plain chat between Priya and Maya: no `chatType`, and no parent, which
    // rules out threads. Everything else goes through Priya's expense chat in the festival.
    const chat = store
        .listReportsOf(priya.accountID)
        .map((id) => store.getReport(id))
        .find((one) =>
            until === 'debt'
                ? one?.type === CONST.REPORT.TYPE.CHAT && !one.chatType && !one.parentReportID && !!one.participants?.[mayaID]
                : one?.policyID === FESTIVAL_ID && one.chatType === CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT,
        );
    // The IDs are made here and not taken from answers. One report ID is shared by all the
    // requests, and `transactionIDs` keeps the order of `amounts`, so a test can pick an expense
    // by its index.
    const reportID = createID();
    const transactionIDs = amounts.map(() => createID());
    for (const [index, amount] of amounts.entries()) {
        // Amounts are in cents: 6500 shows up as $65.00. Each request is awaited before the next
        // one, so the report exists in the order of the shops.
        await priya.send('RequestMoney', {
            amount,
            currency: 'USD',
            merchant: `Shop ${index + 1}`,
            created: '2024-03-01',
            category: until === 'debt' ? undefined : 'Production',
            chatReportID: chat?.reportID,
            iouReportID: reportID,
            transactionID: transactionIDs[index],
            reportActionID: createID(),
        });
    }
    // 'debt' and 'open' aren't in the list and give -1, so the slice below is empty and nobody
    // acts. 'submitted' gives 0 and stops after Priya, 'forwarded' gives 1 and adds Tomas,
    // 'approved' gives 2 and adds Maya.
    const reached = ['submitted', 'forwarded', 'approved'].indexOf(until);
    for (const name of ['priya', 'tomas', 'maya'].slice(0, reached + 1)) {
        const person = name === 'priya' ? priya : await connect(server, name);
        await person.send(name === 'priya' ? 'SubmitReport' : 'ApproveMoneyRequest', {
            reportID,
            reportActionID: createID(),
            approvedReportActionID: createID(),
        });
    }
    // Both readers look into the store anew at each call, so they can be handed to `expect.poll`
    // as they are.
    const read = () => store.getReport(reportID);
    // An IOU action without a payment type yields an empty list, which `flatMap` drops. What
    // remains is one entry for each payment ever recorded, cancelled ones included.
    const listPayments = () =>
        store.actions
            .listNamed(reportID, CONST.REPORT.ACTIONS.TYPE.IOU)
            .flatMap(({originalMessage: sent}) => (sent && 'paymentType' in sent && sent.paymentType) || []);
    return {reportID, path: `r/${reportID}`, transactionIDs, read, listPayments};
}

/**
 * Locators are resolved when they are used, so this may be called before anybody has signed in,
 * and its result still works after another report is opened.
 */
function findHeader({page}: App) {
    const header = page.getByTestId('MoneyReportHeader');
    // Several names are a path through nested menus, clicked one after the other. The search
    // covers the whole page, not just the header.
    const choose = async (...names: Array<string | RegExp>) => {
        for (const name of names) {
            await page.getByRole('menuitem', {name, exact: true}).click();
        }
    };
    return {
        header,
        choose,
        button: (name: string | RegExp) => header.getByRole('button', {name, exact: true}),
        // Looks inside the dialog alone, because the menu entry that opened it can carry the same
        // name, as 'Cancel payment' and 'Delete' do.
        answer: (name: string) => page.getByRole('alertdialog').getByRole('button', {name, exact: true}).click(),
        async more(...names: string[]) {
            await header.getByTestId('ReportMoreMenu').click();
            await choose(...names);
        },
    };
}

/** What somebody reads on its first page. */
async function readPDF(content: Uint8Array): Promise<string> {
    const {getDocument} = await import('pdfjs-dist/legacy/build/pdf.mjs');
    // pdf.js refuses a Node `Buffer`, which is what `readFileSync` returns, so the bytes are
    // copied into a plain `Uint8Array`.
    const page = await (await getDocument({data: new Uint8Array(content), verbosity: 0}).promise).getPage(1);
    const {items} = await page.getTextContent();
    // Items without `str` are marks and not text. Runs of white space become one space, so that
    // expectations needn't know how the text was laid out.
    return items
        .map((item) => ('str' in item ? item.str : ''))
        .join(' ')
        .replace(/\s+/g, ' ');
}

describeSizes("a report's header", (size) => {
    test('approving pays nothing, also when pressed twice; payments and approvals can be taken back', async ({app, server}) => {
        const report = await prepare(server, [6500], 'forwarded');
        await app.signIn('maya@example.com', report.path);
        const {header, button, choose, answer, more} = findHeader(app);
        await expect(header).toContainText('Waiting for you to approve');
        await expectAccessible(app.page, '[data-testid=MoneyReportHeader]');

        // The second press comes while the pay button takes the place of 'Approve'. It must not
        // land there, neither from the keyboard nor from a double click.
        if (size === 'wide') {
            await button('Approve').focus();
            await app.page.keyboard.press('Enter');
            await app.page.keyboard.press('Enter');
        } else {
            await button('Approve').dblclick();
        }
        await expect(header.getByTestId('SettlementButton')).toHaveText('Pay $65.00Bank account • 4821');
        await expect.poll(() => report.read()?.statusNum).toBe(STATUS_NUM.APPROVED);
        // Asked once the approval has reached the store, when a payment by the second press would
        // be the remaining danger.
        expect(report.listPayments()).toEqual([]);
        if (size === 'wide') {
            // The focused button has gone. Focus waits on the group around it, and one Tab leads
            // on to paying, so a keyboard user neither loses the place nor pays by accident.
            await expect(header.getByTestId('ReportHeaderButtons')).toBeFocused();
            await expect(button(/^Pay \$65.00/)).toBeEnabled();
            await app.page.keyboard.press('Tab');
            await expect(button(/^Pay \$65.00/)).toBeFocused();
        }

        await button('Other ways to pay').click();
        await choose('Mark $65.00 as paid');
        await expect.poll(report.listPayments).toEqual(['elsewhere']);
        await more('Cancel payment');
        await answer('Cancel payment');
        // What had to be picked from the menu before is now offered on the button itself, after
        // having been used once.
        await expect(button('Mark $65.00 as paid')).toBeVisible();

        await more('Unapprove');
        await button('Approve').click();
        await button('Other ways to pay').click();
        await choose(/^Pay \$65.00 as a business/);
        // The cancelled payment stays in the history, so the second one joins it. Sorting makes
        // the check independent of their order.
        await expect.poll(() => report.listPayments().sort()).toEqual(['elsewhere', 'vbba']);
        await expect(button('Export to Xero')).toBeVisible();
        // The export is offered but hasn't happened: paying alone puts nothing into the books.
        expect(server.services.store.actions.listNamed(report.reportID, CONST.REPORT.ACTIONS.TYPE.EXPORTED_TO_INTEGRATION)).toEqual([]);
    });

    test('a debt is paid from the wallet, or moves into the workspace whose account will pay it', async ({app, server}) => {
        const {page} = app;
        const {button, choose} = findHeader(app);
        const debt = await prepare(server, [1800], 'debt');
        await app.signIn('maya@example.com', debt.path);
        await button(/^Pay \$18.00.*Wallet/).click();
        await expect.poll(debt.listPayments).toEqual(['ledgerra']);

        const moved = await prepare(server, [2700], 'debt');
        await app.open(moved.path);
        await button('Other ways to pay').click();
        await choose('Pay $27.00 via Tidewater Festival');
        // Once moved, the debt is paid from its card in a chat. Copies of the card that aren't
        // visible are left out, or the click could find more than one.
        const card = page.getByTestId('MoneyRequestReportPreview').filter({hasText: '$27.00', visible: true});
        await card.getByRole('button', {name: /^Pay \$27.00.*4821/}).click();
        await expect.poll(moved.listPayments).toEqual(['vbba']);
        // Read under the ID the debt had from the start, so the same report has moved and no new
        // one took its place.
        expect(moved.read()?.policyID).toBe(FESTIVAL_ID);
    });

    test('its owner takes it back, and an admin opens a finished one again', async ({app, server, openAnotherBrowser}) => {
        const report = await prepare(server, [4000, 2500], 'open');
        // Nothing is prepared for the admin's half: it takes a closed expense report that the
        // workspace already has.
        const done = server.services.store.listReportsOfPolicy(WORKSPACE_ID).find(({type, statusNum}) => type === 'expense' && statusNum === STATUS_NUM.CLOSED);
        // Owner and admin have to be signed in side by side, which one browser session can't do.
        const admin = await openAnotherBrowser();
        await Promise.all([app.signIn('priya@example.com', report.path), admin.signIn('maya@example.com', `r/${done?.reportID}`)]);
        const {header, button, more} = findHeader(app);
        await button('Submit').click();
        await expect(header).toContainText('Waiting for Tomas Okafor to approve');
        await more('Retract');
        await expect(button('Submit')).toBeEnabled();
        await expect.poll(() => report.read()?.statusNum).toBe(STATUS_NUM.OPEN);

        await findHeader(admin).more('Reopen');
        await expect(findHeader(admin).header).toContainText(/Draft.*Waiting for Noor Haddad to submit/);
    });

    test('its owner downloads it as a table and as a PDF, and deletes it', async ({app, server}) => {
        // Quotes and umlauts test the escaping and the encoding, the negative amount tests the
        // sign, and the slash in the report's name tests the file name.
        const spent = [
            {merchant: 'Müller "Süd"', amount: 4000},
            {merchant: 'Refund', amount: -1500, created: '2024-03-02'},
        ];
        const {reportID} = await makeReport(server, spent, {reportName: 'Lisbon 1/2'});
        await app.signIn(OWNER_LOGIN, `r/${reportID}`);
        const {page} = app;
        const {header, answer, more} = findHeader(app);
        const download = async (start: () => Promise<void>) => {
            // Listening begins before the click. The other way round, a quick download could be
            // missed.
            const [file] = await Promise.all([page.waitForEvent('download'), start()]);
            return {name: file.suggestedFilename(), content: readFileSync(await file.path())};
        };

        await expect(header).toBeVisible();
        // The app signs in again by itself.
        await app.order({do: 'expireTokens', login: OWNER_LOGIN});
        const table = await download(() => more('Export', 'Basic export'));
        expect(table.name).toBe('Ledgerra.csv');
        // Quotes inside a CSV field are doubled. The `s` flag lets `.*` run across the line break
        // between the two rows.
        expect(table.content.toString()).toMatch(/"Müller ""Süd""",40\.00,"USD".*"Refund",-15\.00,"USD"/s);
        await more('Download as PDF');
        const document = await download(() => page.getByRole('button', {name: 'Download', exact: true}).click());
        // The slash can't stand in a file name and becomes an underscore, while the title inside
        // the PDF keeps it.
        expect(document.name).toBe('Lisbon 1_2.pdf');
        // 4000 - 1500 = 2500 cents, hence $25.00. The anchors also demand that the name comes
        // first and the total last on the page.
        expect(await readPDF(document.content)).toMatch(/^Lisbon 1\/2 .*Müller "Süd" .*\$40\.00 .*Refund .*-\$15\.00 .*Total \$25\.00$/);

        await more('Delete');
        await answer('Delete');
        await expect(header).toBeHidden();
        await expect.poll(() => server.services.store.getReport(reportID)).toBeUndefined();
    });
});

test('with an expense on hold, approving and paying ask with both amounts', async ({app, server}) => {
    const report = await prepare(server, [4000, 2500, 1000], 'forwarded');
    const maya = await connect(server, 'maya');
    // Maya places the hold through her own client, outside the browser, with new IDs for each
    // call.
    const hold = (transactionID?: string) =>
        maya.send('HoldMoneyRequest', {
            transactionID,
            comment: 'Why?',
            reportActionID: createID(),
            commentReportActionID: createID(),
            transactionThreadReportID: createID(),
        });
    await hold(report.transactionIDs[2]);
    await app.signIn('maya@example.com', report.path);
    const {header, button, answer} = findHeader(app);

    await button('Approve').click();
    // '$' matches any name that contains it, so buttons without an amount are left out. The held
    // $10.00 makes the difference between 65 and 75.
    await expect(app.page.getByRole('alertdialog').getByRole('button', {name: '$'})).toHaveText(['Approve only $65.00', 'Approve $75.00']);
    await answer('Approve only $65.00');
    // The total falls from 7500 to 6500 because the held expense is no longer part of this report.
    // An expense report stores its total as a negative number; the debt further down has a
    // positive one.
    await expect.poll(report.read).toMatchObject({statusNum: STATUS_NUM.APPROVED, total: -6500});

    const debt = await prepare(server, [4000, 2500], 'debt');
    await hold(debt.transactionIDs[1]);
    await app.open(debt.path);
    // The button leaves out the $25.00 on hold. The dialog then offers the whole debt as well, and
    // that is what gets paid here.
    await expect(header.getByTestId('SettlementButton')).toContainText('Pay $40.00');
    await header.getByTestId('SettlementButton').click();
    await expect(app.page.getByRole('alertdialog').getByRole('button', {name: '$'})).toHaveText(['Pay only $40.00', 'Pay $65.00']);
    await answer('Pay $65.00');
    await expect.poll(debt.read).toMatchObject({statusNum: STATUS_NUM.REIMBURSED, total: 6500});
});

test.describe('on a phone', () => {
    // There a dialog leaves by a step back, which must not take the next page along.
    test.use({viewport: {width: 390, height: 844}});

    test('an empty report offers ways to add an expense, on its card and in itself', async ({app, server}) => {
        const {reportID, chatReportID} = await makeReport(server, []);
        const {page} = app;
        await app.signIn('priya@example.com');
        for (const id of [chatReportID, reportID]) {
            await app.open(`r/${id}`);
            await page.getByRole('button', {name: 'Add expense', exact: true}).click();
            await findHeader(app).choose('Create expense');
            // The menu must be gone while the page it opened stays: the amount field filled next
            // would be missing otherwise.
            await expect(page.getByRole('menu')).toBeHidden();
            await page.getByRole('textbox', {name: 'Amount'}).fill('4');
            await page.getByRole('button', {name: 'Next', exact: true}).click();
            // Nobody picked a report on the way, yet the confirmation already names the one it
            // started from.
            await expect(page.getByTestId('IOURequestStepConfirmation')).toContainText('Lisbon');
        }
    });

    test('an approver holds an expense, releases it and rejects it, each time with a reason', async ({app, server}) => {
        const report = await prepare(server, [4000], 'submitted');
        const readExpense = () => server.services.store.getTransaction(report.transactionIDs[0] ?? '');
        await app.signIn('tomas@example.com', report.path);
        const {page} = app;
        const {header, more} = findHeader(app);

        await more('Hold');
        await page.getByRole('button', {name: 'Got it'}).click();
        // Pressed without a reason first, to see that the form objects before anything is sent on.
        await page.getByRole('button', {name: 'Hold expense'}).click();
        await expect(page.getByText('This field is required')).toBeVisible();
        await page.getByRole('textbox', {name: 'Reason'}).fill('Which stage?');
        await page.getByRole('button', {name: 'Hold expense'}).click();
        await expect(header).toContainText('This expense was put on hold');
        await expect.poll(() => readExpense()?.comment?.hold).toBeTruthy();

        await more('Remove hold');
        await more('Reject');
        await page.getByRole('textbox', {name: 'Reason'}).fill('Not ours');
        await page.getByRole('button', {name: 'Reject expense'}).click();
        // Turns false as soon as the report is no longer submitted or the expense is no longer in
        // it. Either counts as a rejection that has reached the server.
        await expect.poll(() => report.read()?.statusNum === STATUS_NUM.SUBMITTED && readExpense()?.reportID === report.reportID).toBe(false);
    });
});

test('a report goes into the books once, unless somebody insists', async ({app, server}) => {
    const report = await prepare(server, [6500], 'approved');
    // Counts the export actions in the report's history, which is how a second export can be told
    // from the first.
    const countExports = () => server.services.store.actions.listNamed(report.reportID, CONST.REPORT.ACTIONS.TYPE.EXPORTED_TO_INTEGRATION).length;
    await app.signIn('maya@example.com', report.path);
    const {page} = app;
    const {answer, more} = findHeader(app);

    await more('Export', 'Export to Xero');
    await expect.poll(countExports).toBe(1);
    await more('Unapprove');
    // Taking back the approval of an exported report asks first. The answer is 'Cancel', and the
    // last check of this test relies on the report still being approved.
    await expect(page.getByRole('alertdialog')).toContainText('already exported to Xero');
    await answer('Cancel');

    await more('View details');
    await page.getByTestId('ReportDetailsPage').getByText('Export', {exact: true}).click();
    await page.getByText('Mark as manually entered').click();
    // Marking it by hand counts as an export too, so the same question comes up, and insisting
    // brings the count to 2.
    await answer('Yes, export again');
    await expect.poll(countExports).toBe(2);
    expect(report.read()?.statusNum).toBe(STATUS_NUM.APPROVED);
});
