/*
 * Runs the chores of an expense report in the browser: resolving duplicates, merging, adding
 * unreported expenses, changing workspace or approver, and what is shown when the server refuses.
 * A test first builds its reports on the running server or finds one there, then signs in on the
 * report's address and works through the pages with the tools from findParts. The outcome is read
 * twice, on the page and in the server's store, and the store is mostly polled because the page
 * can be ahead of it. Orders to refuse a command are placed just before the step that sends it,
 * and are used up by it.
 */
import type {Locator} from '@playwright/test';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {createID} from '../../../server/records/builders';
import type {RunningServer} from '../../../server/testing';
import {findViolations} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';
import {makeReport, OWNER_LOGIN} from '../expenseReports';
import {pressKeyOn, reach} from '../keyboard';

/**
 * Amounts are in cents, so 2400 is shown as $24.00.
 */
const TAXI = {merchant: 'Harbour Taxi', amount: 2400};
/**
 * The twins agree in amount and differ in merchant and category, which is why the review has
 * exactly these two things to ask. The first names no category and gets "Travel".
 */
const TWINS = [TAXI, {...TAXI, merchant: 'Harbour Taxi Ltd', category: 'Materials'}];

/** A panel is as wide as a phone, so its pages are checked for screen readers on one size. */
function findParts({page}: App, size?: 'phone' | 'wide') {
    // Several report pages can be in the document at once, and the last one is the one in front.
    const header = page.getByTestId('MoneyReportHeader').last();
    const press = (scope: Locator, name: string) => scope.getByRole('button', {name, exact: true}).click();
    return {
        header,
        press,
        // Walks through a menu and its submenus: the names are pressed in order, so "Add expense"
        // has to come before the entry that it opens.
        async more(...names: string[]) {
            await header.getByTestId('ReportMoreMenu').click();
            for (const name of names) {
                await page.getByRole('menuitem', {name, exact: true}).click();
            }
        },
        /** The page, once it shows this text. Nothing on it troubles a screen reader. */
        async see(testID: string, text: string) {
            const shown = page.getByTestId(testID);
            await expect(shown).toContainText(text);
            // Leaving the size out means the check is made; only "wide" skips it. The text is
            // awaited first, so that a half drawn page is not examined.
            if (size !== 'wide') {
                // A soft check marks the test as failed but lets it go on, so one run reports the
                // troubles of all the pages it visits.
                expect.soft(await findViolations(page, [`[data-testid=${testID}]`]), testID).toEqual([]);
            }
            return shown;
        },
    };
}

/**
 * Reads the server's store and not the page, so it shows what was really saved. An identifier
 * whose expense is gone from the store is left out.
 */
function listExpenses({services: {store}}: RunningServer, reportID: string) {
    return store
        .listTransactionsOfReport(reportID)
        .flatMap((transactionID) => store.getTransaction(transactionID) ?? [])
        .map(({amount, category, comment, merchant, modifiedAmount, modifiedMerchant}) => ({
            merchant: modifiedMerchant || merchant,
            amount: 0 - Number(modifiedAmount || amount),
            category,
            isHeld: !!comment?.hold,
        }))
        .sort((first, second) => Number(first.isHeld) - Number(second.isHeld));
}

/** Keeps one of the twins with the merchant of the second and the category of the first. */
async function keepOne(app: App, outcome: string, size?: 'phone' | 'wide') {
    // Needs the report with the twins to be open. The merchant and the category are taken from
    // different twins on purpose: a result copied whole from either one would not match KEPT. The
    // outcome is the text that tells what becomes of the other twin, which depends on who resolves
    // it.
    const {header, press, see} = findParts(app, size);
    await press(header, 'Review duplicates');
    const review = await see('TransactionDuplicateReview', 'Keep this one');
    await review.getByRole('button', {name: 'Keep this one'}).first().click();
    await (await see('ReviewDuplicates-merchant', 'Which merchant')).getByRole('option', {name: 'Harbour Taxi Ltd'}).click();
    await app.page.getByTestId('ReviewDuplicates-category').getByRole('option', {name: 'Travel'}).click();
    const confirmation = await see('TransactionDuplicateConfirmationPage', outcome);
    await expect(confirmation).toContainText(/\$24\.00.*Harbour Taxi Ltd.*Travel/);
    await press(confirmation, 'Confirm');
    // Callers look at the report next, so the panel has to be gone first.
    await expect(confirmation).toBeHidden();
}

/**
 * What listExpenses gives for the expense that keepOne leaves. The merge test reuses it with
 * another merchant and amount.
 */
const KEPT = {merchant: 'Harbour Taxi Ltd', amount: 2400, category: 'Travel', isHeld: false};

describeSizes("a report's chores", (size) => {
    test('a member keeps one of two duplicates, and the other is deleted', async ({app, server}) => {
        const {reportID} = await makeReport(server, TWINS);
        await app.signIn(OWNER_LOGIN, `r/${reportID}`);
        await keepOne(app, 'will be deleted', size);
        await expect(findParts(app).header.getByRole('button', {name: 'Submit'})).toBeVisible();
        const history = app.page.getByTestId('report-actions-list');
        await expect(history).toContainText('resolved the duplicate');
        // The member's own deed must not be announced to them as a new message.
        await expect(history.getByRole('separator', {name: 'New messages start here'})).toHaveCount(0);
        await expect.poll(() => listExpenses(server, reportID)).toEqual([KEPT]);
    });

    test('two expenses are merged with the chosen values, on the chosen report', async ({app, server}) => {
        const {reportID} = await makeReport(server, [{merchant: 'Rail pass', amount: 9900}]);
        const other = await makeReport(server, [{merchant: 'Pico Print', amount: 1500, comment: 'Posters'}], {reportName: 'Porto'});
        await app.signIn(OWNER_LOGIN, `r/${reportID}`);
        const {header, more, press, see} = findParts(app, size);
        await more('Merge');
        const list = app.page.getByTestId('MergeTransactionsListPage');
        // Pressed with nothing chosen, to see the page refuse. Other pages in these tests get the
        // same treatment before the real choice.
        await press(list, 'Continue');
        await see('MergeTransactionsListPage', 'Please choose an expense.');

        // What the first choice has given must not stay behind.
        await list.getByRole('option', {name: /Paper & Co/}).click();
        await press(list, 'Continue');
        const details = app.page.getByTestId('DetailsReviewPage');
        await details.getByRole('radio', {name: 'Rail pass'}).click();
        await press(details, 'Back');
        await list.getByRole('option', {name: /Pico Print/}).click();
        await press(list, 'Continue');
        await details.getByRole('radio', {name: '$15.00'}).click();
        await details.getByRole('radio', {name: 'Porto'}).click();
        await press(details, 'Continue');
        // The amount and the report have been chosen anew, but the merchant has not. The refusal
        // proves that "Rail pass", picked for the first pair, was forgotten on the way back.
        await see('DetailsReviewPage', 'Please choose one.');
        await details.getByRole('radio', {name: 'Rail pass'}).click();
        await press(details, 'Continue');

        const confirmation = await see('MergeConfirmationPage', 'Posters');
        // Some character other than a minus has to stand before the dollar sign, so a stored
        // negative that reached the page as it is would fail.
        await expect(confirmation.getByTestId('ExpenseRow-amount')).toContainText(/[^-]\$15\.00/);
        await press(confirmation, 'Merge expenses');
        await expect(header).toContainText('Porto');
        await expect.poll(() => listExpenses(server, other.reportID)).toEqual([{...KEPT, merchant: 'Rail pass', amount: 1500}]);
        // No polling is needed, as the check above has already seen the merge arrive. The report
        // that was left has to be empty now.
        expect(listExpenses(server, reportID)).toEqual([]);
    });

    test('a report is created, takes an unreported expense while offline, and moves to another workspace', async ({app, server}) => {
        const {store} = server.services;
        const {owner} = await makeReport(server, [TAXI]);
        // Sent with no report named, so the expense belongs to the owner but waits outside any
        // report.
        await owner.send('TrackExpense', {
            ...TAXI,
            merchant: 'Kiosk',
            currency: 'USD',
            created: '2024-03-02',
            transactionID: createID(),
            reportActionID: createID(),
        });
        await app.signIn(OWNER_LOGIN, 'new-report-workspace-selection');
        const {header, more, press, see} = findParts(app, size);
        await (await see('NewReportWorkspaceSelectionPage', 'Choose a workspace')).getByRole('option', {name: 'Larkspur Studio'}).click();
        await expect(header).toBeVisible();
        // The identifier is made while the page is used, so it is taken from the address, and only
        // after the header shows that the new report is open.
        const reportID = /\/r\/(\d+)/.exec(app.page.url())?.[1] ?? '';

        await more('Add expense', 'Add unreported expense');
        const unreported = app.page.getByTestId('UnreportedExpensesSelectionPage');
        await press(unreported, 'Add to report');
        await see('UnreportedExpensesSelectionPage', 'Select at least one expense');
        await app.goOffline();
        // The list was loaded before the connection went, so the choice can still be made, and the
        // report has to show the expense without an answer from the server.
        await unreported.getByRole('option', {name: /Kiosk/}).click();
        await press(unreported, 'Add to report');
        await expect(app.page.getByTestId('MoneyRequestView')).toContainText('Kiosk');
        await more('Add expense', 'Add unreported expense');
        // Offline the page can speak only for this device. Once the connection is back, the same
        // open page has to change to the firmer statement below.
        await see('UnreportedExpensesSelectionPage', 'No unreported expenses on this device');
        await app.goOnline();
        await expect(unreported).toContainText('None of your expenses is waiting');
        await press(unreported, 'Back');
        await expect(unreported).toBeHidden();

        await more('Change workspace');
        await (await see('ReportChangeWorkspacePage', 'Larkspur Studio')).getByRole('option', {name: 'Tidewater Festival'}).click();
        await app.page.getByRole('button', {name: 'Got it'}).click();
        await expect(header).toContainText('Tidewater Festival');
        // Both deeds have reached the server: the new workspace, and the kiosk's 2400 added while
        // offline, stored as a negative total. The taxi is in a report of its own and doesn't
        // count here.
        await expect.poll(() => store.getReport(reportID)).toMatchObject({policyID: FESTIVAL_ID, total: -2400});
    });

    test('an admin bypasses the approver, and then adds another', async ({app, server}) => {
        const {accounts, store} = server.services;
        const {owner, reportID} = await makeReport(server, [TAXI]);
        // The move comes before the submission, since the report has to be in the festival's
        // workspace when its approver is decided.
        await owner.send('ChangeReportPolicy', {
            reportID,
            policyID: FESTIVAL_ID,
            reportPreviewReportActionID: createID(),
            changePolicyReportActionID: createID(),
        });
        await owner.send('SubmitReport', {reportID, reportActionID: createID()});
        // Reads the store afresh on each call, so the same function serves a plain check and a
        // polled one.
        const readApprover = () => accounts.get(store.getReport(reportID)?.managerID ?? 0).login;
        // Makes sure the report starts with somebody other than Maya. Otherwise the bypass below
        // could pass without changing anything.
        expect(readApprover()).toBe('tomas@example.com');
        await app.signIn('maya@example.com', `r/${reportID}`);
        const {header, more, press, see} = findParts(app, size);
        await more('Change approver');
        const change = app.page.getByTestId('ReportChangeApproverPage');
        await press(change, 'Change approver');
        await see('ReportChangeApproverPage', 'Please choose an option.');
        await change.getByRole('option', {name: /Bypass approvers/}).click();
        await press(change, 'Change approver');
        await expect(header).toContainText('Waiting for you to approve');
        await expect.poll(readApprover).toBe('maya@example.com');

        await more('Change approver');
        await change.getByRole('option', {name: /Add approver/}).click();
        await press(change, 'Change approver');
        await app.page.getByRole('option', {name: /tomas@/}).click();
        const add = await see('ReportAddApproverPage', 'Choose the additional approver');
        // Maya has just become the approver, so she must not be offered as an additional one.
        await expect(add).not.toContainText('maya@');
        await press(add, 'Save');
        await expect(header).toContainText('Waiting for Tomas');
        await expect.poll(readApprover).toBe('tomas@example.com');
    });
});

test('what fails on the way of an unreported expense or of a report says so where the user is', async ({app, server}) => {
    const {owner, reportID, chatReportID} = await makeReport(server, []);
    // Without a chat of its own, as one that came from elsewhere.
    await owner.send('TrackExpense', {...TAXI, transactionID: createID(), reportActionID: createID(), currency: 'USD', created: '2024-03-02'});
    await app.signIn(OWNER_LOGIN, `r/${reportID}`);
    const {header, more, press, see} = findParts(app);
    const screen = app.page.getByTestId('ReportScreen').last();
    const addTaxi = async () => {
        await more('Add expense', 'Add unreported expense');
        const list = app.page.getByTestId('UnreportedExpensesSelectionPage');
        await list.getByRole('option', {name: /Harbour Taxi/}).click();
        await press(list, 'Add to report');
    };
    // Only the next such command is refused, so the same steps taken again will succeed.
    await app.order({do: 'refuse', command: 'ChangeTransactionsReport', times: 1});
    await addTaxi();
    const refusal = screen.getByText('Unexpected error moving this expense');
    await expect(refusal).toBeVisible();
    // The refused try must leave no trace in the list of chats, such as a row for a thread that
    // the server never made.
    await expect(app.page.getByTestId('OptionRowLHN').filter({hasText: 'Thread'})).toHaveCount(0);
    await addTaxi();
    await expect(app.page.getByTestId('MoneyRequestView')).toContainText('Harbour Taxi');
    // The message belongs to the failed try and has to go once a later one has worked.
    await expect(refusal).toHaveCount(0);

    await app.order({do: 'refuse', command: 'OpenUnreportedExpensesPage', times: 1});
    await more('Add expense', 'Add unreported expense');
    const list = await see('UnreportedExpensesSelectionPage', "Your expenses couldn't be loaded");
    await list.getByText('Try again', {exact: true}).click();
    await expect(list).toContainText('None of your expenses is waiting');
    await press(list, 'Back');

    // The move is tried twice. Refused online, it has to put the old workspace back and hold the
    // good news back; offline there is no answer yet, so the dialog and the new workspace show at
    // once.
    await app.order({do: 'refuse', command: 'ChangeReportPolicy', times: 1});
    const move = async () => {
        await more('Change workspace');
        await app.page.getByTestId('ReportChangeWorkspacePage').getByRole('option', {name: 'Tidewater Festival'}).click();
    };
    await move();
    await expect(screen).toContainText("This report couldn't be moved");
    await expect(app.page.getByText('You moved this report!')).toHaveCount(0);
    await expect(header).toContainText('Larkspur Studio');
    await app.goOffline();
    await move();
    await app.page.getByRole('button', {name: 'Got it'}).click();
    await expect(header).toContainText('Tidewater Festival');
    await app.goOnline();
    // Nobody types an address while a dialog is still on its way out of the history.
    await expect.poll(() => app.page.evaluate(() => !!history.state?.openModals)).toBe(false);

    await app.open('new-report-workspace-selection');
    // Ordered after the page has opened and before the choice that sends the command.
    await app.order({do: 'refuse', command: 'CreateAppReport', times: 1});
    await app.page.getByRole('option', {name: 'Larkspur Studio'}).click();
    await expect(screen).toContainText("This report couldn't be created");
    await press(screen, 'Dismiss');
    // The report doesn't exist, so dismissing its error has to lead somewhere that does: the chat
    // that the first report belongs to.
    await expect(app.page).toHaveURL(new RegExp(`/r/${chatReportID}`));
    await expect(app.page.getByText("This report couldn't be created")).toHaveCount(0);
});

test('duplicates are resolved and a report is moved by keyboard alone', async ({app, server}) => {
    const {reportID} = await makeReport(server, TWINS);
    await app.signIn(OWNER_LOGIN, `r/${reportID}`);
    const {header} = findParts(app);
    const {keyboard} = app.page;
    const button = (testID: string, name: string) => app.page.getByTestId(testID).getByRole('button', {name}).first();
    await pressKeyOn(header.getByRole('button', {name: 'Review duplicates'}));
    await pressKeyOn(button('TransactionDuplicateReview', 'Keep this one'));
    // The order matters, because the category is asked for only after the merchant.
    for (const field of ['merchant', 'category']) {
        await pressKeyOn(app.page.getByTestId(`ReviewDuplicates-${field}`).getByRole('option').first());
    }
    await pressKeyOn(button('TransactionDuplicateConfirmationPage', 'Confirm'));
    await expect(app.page.getByTestId('MoneyRequestView')).toBeVisible();
    // Just the number is checked, as the first option is taken each time and the values themselves
    // are tested elsewhere.
    await expect.poll(() => listExpenses(server, reportID)).toHaveLength(1);

    await pressKeyOn(header.getByTestId('ReportMoreMenu'));
    await reach(app.page.getByRole('menuitem', {name: 'Change workspace'}), 'ArrowDown');
    await keyboard.press('Enter');
    await reach(app.page.getByTestId('ReportChangeWorkspacePage').getByRole('option').first());
    // One step down from the first option has to land on "Tidewater Festival", so this relies on
    // the order of the workspaces in the list.
    await keyboard.press('ArrowDown');
    await keyboard.press('Enter');
    await pressKeyOn(app.page.getByRole('button', {name: 'Got it'}));
    await expect(header).toContainText('Tidewater Festival');
});

test('an approver keeps one of two duplicates, and the other is held; two others are both kept', async ({app, server}) => {
    // Both reports are submitted already. That is the difference from the member's test: the other
    // twin is put on hold here, not deleted.
    const {reportID} = await makeReport(server, TWINS, {isSubmitted: true});
    const ferry = {merchant: 'Ferry', amount: 700};
    // The same expense twice, with nothing to choose between, for the way that keeps both.
    const other = await makeReport(server, [ferry, ferry], {isSubmitted: true, reportName: 'Porto'});
    await app.signIn('maya@example.com', `r/${reportID}`);
    await keepOne(app, 'put on hold');
    await expect.poll(() => listExpenses(server, reportID)).toMatchObject([KEPT, {isHeld: true}]);

    await app.open(`r/${other.reportID}`);
    const {header, press, see} = findParts(app);
    await press(header, 'Review duplicates');
    const review = await see('TransactionDuplicateReview', 'Ferry');
    // Kept for the end, when the same address has to lead nowhere because the duplicates are
    // settled.
    const reviewURL = app.page.url();
    // Looks at one of the pair and comes back. The review has to be there still, with its question
    // unanswered.
    await review.getByRole('button', {name: /Ferry/}).first().click();
    await expect(app.page.getByTestId('MoneyRequestHeader')).toBeVisible();
    await app.page.goBack();
    await press(review, 'Keep all');
    await press(header, 'Approve');
    // Both expenses count, 2 x 700 = 1400, so neither was deleted or held before the approval.
    await expect.poll(() => server.services.store.getReport(other.reportID)).toMatchObject({total: -1400, approved: expect.any(String)});
    await app.page.goto(reviewURL);
    await expect(review).toContainText("We can't find this page");
});

test("the demo's pair, each with a receipt, is merged from the report's table", async ({app, server}) => {
    const {accounts, store} = server.services;
    // The pair comes with the demo's data, so its report is found through an expense's merchant
    // instead of being made. With no match the address would lack an identifier and the steps
    // below would fail.
    const reportID =
        store
            .listTransactionsOfOwner(accounts.findByLogin('tomas@example.com')?.accountID ?? 0)
            .map((transactionID) => store.getTransaction(transactionID))
            .find((one) => one?.merchant === 'Northlight Frames')?.reportID ?? '';
    await app.signIn('tomas@example.com', `r/${reportID}`);
    const {header, press, see} = findParts(app);
    await expect(header).toContainText('Review duplicates');
    for (const index of [0, 1]) {
        await app.page.getByTestId('TransactionCheckbox').nth(index).click();
    }
    await app.page.getByTestId('SelectionMenu').click();
    await app.page.getByRole('menuitem', {name: 'Merge'}).click();
    const receipts = app.page.getByTestId('ReceiptReviewPage');
    // The receipts are asked about on a page of their own, before the other details, as both
    // expenses have one.
    await press(receipts, 'Continue');
    await see('ReceiptReviewPage', 'Please choose a receipt.');
    await receipts.getByRole('radio', {name: /Ltd/}).click();
    await press(receipts, 'Continue');
    // The receipt was taken from the one with "Ltd", the merchant is the other's: the choices
    // don't depend on each other. The exact match keeps a longer name from being found as well.
    await app.page.getByRole('radio', {name: 'Northlight Frames', exact: true}).click();
    await app.page.getByRole('radio', {name: 'Materials'}).click();
    await press(app.page.getByTestId('DetailsReviewPage'), 'Continue');
    await press(await see('MergeConfirmationPage', 'Frames for the hallway'), 'Merge expenses');
    await expect(header.getByRole('button', {name: 'Submit'})).toBeVisible();
    await expect.poll(() => listExpenses(server, reportID)).toMatchObject([{merchant: 'Northlight Frames', amount: 8840, category: 'Materials'}]);
});

test("a trip takes the other's way, a card's booking keeps its amount, and a refused merge says why and can be tried again", async ({app, server}) => {
    const {store} = server.services;
    const {owner, reportID} = await makeReport(server, [], {policyID: FESTIVAL_ID});
    // Two stops on the same latitude, 0.4 degrees apart, as pairs of key and place that are turned
    // into one object below.
    const stops = [0, 0.4].map((east, index) => [`waypoint${index}`, {lat: 38.7, lng: east - 9.1, address: `Dock ${index}`, name: `Dock ${index}`}]);
    const chatReportID = store.getReport(reportID)?.chatReportID;
    // One trip is described by its stops and the other by a bare distance. Both are sent with an
    // amount of 0, and the price is worked out from the way: 12 miles at $0.70 make the $8.40
    // expected below.
    for (const way of [{waypoints: JSON.stringify(Object.fromEntries(stops))}, {distance: 12, comment: 'By car'}]) {
        const ids = {chatReportID, iouReportID: reportID, transactionID: createID(), reportActionID: createID(), transactionThreadReportID: createID()};
        await owner.send('CreateDistanceRequest', {...ids, ...way, amount: 0, currency: 'USD', created: '2024-03-01', category: 'Travel'});
    }
    const spent = [
        {merchant: 'HARBOUR HTL', amount: 12345, category: ''},
        {merchant: 'Harbour Hotel', amount: 12300, comment: 'Two nights'},
    ];
    const hotel = await makeReport(server, spent);
    const booking = store
        .listTransactionsOfReport(hotel.reportID)
        .flatMap((transactionID) => store.getTransaction(transactionID) ?? [])
        .find(({category}) => !category);
    if (booking) {
        const card = {bank: 'vcf', cardID: 7, cardName: 'Visa', cardNumber: 'XXXXXXXXXXXX4821', managedCard: true, reimbursable: false};
        // Written straight into the store, which turns the plain expense into one from a card
        // while its other values stay.
        store.set(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, booking.transactionID), {...booking, ...card});
    }

    const {press, see} = findParts(app);
    // Takes the first two rows of the open report's table, so that report has to hold just the
    // pair. The merchant is the one thing picked; for trips it is the text with the distance and
    // the rate.
    const merge = async (merchant: string, outcome: RegExp) => {
        for (const index of [0, 1]) {
            await app.page.getByTestId('TransactionCheckbox').nth(index).click();
        }
        await app.page.getByTestId('SelectionMenu').click();
        await app.page.getByRole('menuitem', {name: 'Merge'}).click();
        await app.page.getByRole('radio', {name: merchant, exact: true}).click();
        await press(app.page.getByTestId('DetailsReviewPage'), 'Continue');
        const confirmation = app.page.getByTestId('MergeConfirmationPage');
        await expect(confirmation).toContainText(outcome);
        await press(confirmation, 'Merge expenses');
    };
    await app.signIn(OWNER_LOGIN, `r/${reportID}`);
    await app.order({do: 'refuse', command: 'MergeTransaction', times: 1});
    const way = ['12 mi @ $0.70 / mi', /\$8\.40.*12 miles/] as const;
    await merge(...way);
    // Both expenses have to come back after the refusal, each with the message. The next merge
    // ticks the same boxes again, so they must also have been cleared.
    await expect(app.page.getByTestId('ReportExpenseRow').getByText('Unexpected error merging these expenses')).toHaveCount(2);
    await merge(...way);
    await see('MoneyRequestView', '12 miles');
    await expect(app.page.getByText('Unexpected error')).toHaveCount(0);
    // One trip is left with the price of the chosen way, 840 cents. The price of the way by stops
    // must not survive in the total.
    await expect.poll(() => store.getReport(reportID)).toMatchObject({total: -840, transactionCount: 1});

    await app.open(`r/${hotel.reportID}`);
    // No amount is asked about. The card's $123.45 stays, although the merchant and the comment
    // come from the expense entered as $123.00.
    await merge('Harbour Hotel', /Card\$123\.45.*Two nights/);
    await expect.poll(() => listExpenses(server, hotel.reportID)).toEqual([{merchant: 'Harbour Hotel', amount: 12345, category: 'Travel', isHeld: false}]);
});

test('the create menu makes a report, links start an expense, and what is not there says so', async ({app, server}) => {
    const {reportID} = await makeReport(server, [TAXI], {isSubmitted: true});
    await app.signIn(OWNER_LOGIN);
    await app.page.getByRole('button', {name: 'Create', exact: true}).click();
    await app.page.getByRole('menuitem', {name: 'Create report'}).click();
    await expect(findParts(app).header).toContainText('Draft');
    await app.open('new-report-workspace-selection');
    // A report without expenses has just been made, so the same choice asks for confirmation this
    // time instead of creating another at once.
    await app.page.getByRole('option', {name: 'Larkspur Studio'}).click();
    await expect(app.page.getByRole('alertdialog')).toContainText('Larkspur Studio');
    await findParts(app).press(app.page.getByRole('alertdialog'), 'Create report');
    await expect(app.page).toHaveURL(/\/r\/\d+/);

    for (const type of ['submit', 'track']) {
        await app.open(`${type}-expense`);
        await expect(app.page).toHaveURL(new RegExp(`/create/${type}/start/`));
        await app.page.getByRole('button', {name: 'Back'}).last().click();
        // Going back must leave both the form and the link that led to it, or the user would be
        // sent into the form again.
        await expect(app.page).not.toHaveURL(/\/create\/|-expense/);
    }
    const pagesOfReport = ['duplicates/review', 'duplicates/review/merchant', 'add-unreported-expense', 'change-workspace', 'change-approver/add'];
    // Besides identifiers that match nothing, the list has a real report whose approver the owner
    // may not change. That page gives the same answer as one that doesn't exist.
    for (const path of ['merge/404', 'merge/404/confirmation', `r/${reportID}/change-approver`, ...pagesOfReport.map((page) => `r/404/${page}`)]) {
        await app.open(path);
        await expect(app.page.getByText("We can't find this page").last()).toBeVisible();
    }
});
