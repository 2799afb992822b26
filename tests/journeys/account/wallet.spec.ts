/*
 * Follows money through the wallet in two directions: a friend fills it and it is emptied into a
 * bank, or a debtor without an account is led through the set-up and then pays. Both journeys
 * start from a debt of $25.00 made by a test client, and both send the person through the same
 * identity steps. The server's clock is moved on after a payment before the balance is looked at.
 * Results are checked against the server's store as well as on the page.
 */
import type {Page} from '@playwright/test';
import {CONST} from '@/CONST';
import {getWalletBalance} from '../../../server/records/banks/transfers';
import {createID} from '../../../server/records/builders';
import {type RunningServer, TestClient} from '../../../server/testing';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';

/**
 * Six days, or 518,400,000 milliseconds, added to the server's clock after a payment.
 */
const BANK_DAYS_MS = 6 * 24 * 60 * 60 * 1000;

/**
 * Takes the last visible match, as pages further down the stack may hold a button of the same
 * name. Playwright heeds exact for texts only, so a pattern can match just the start of a name.
 */
async function press(page: Page, name: RegExp | string) {
    const button = page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
    await button.scrollIntoViewIfNeeded();
    await button.click();
}

/**
 * Fills the fields in the order given, then presses on. Without answers it only presses.
 */
async function next(page: Page, answers: Record<string, string> = {}, button = 'Next') {
    for (const [name, text] of Object.entries(answers)) {
        await page.getByRole('textbox', {name, exact: true}).fill(text);
    }
    await press(page, button);
}

/**
 * The sign-in happens inside the bank's frame, but the accounts are then offered on the app's own
 * page.
 */
async function signInToBank(page: Page, account: RegExp, button: string) {
    await page.frameLocator('iframe').getByRole('button', {name: 'Sign in'}).first().click();
    await page.getByRole('radio', {name: account}).click();
    await press(page, button);
}

/**
 * The order counts once, so it has to come right before the press it is meant for, and the next
 * try goes through.
 */
const causeTrouble = (app: App, trouble: string) => app.order({do: 'troubleOutside', system: 'identityCheck', trouble, times: 1});

/** From the name to the accepted terms, with each step refused once. */
async function proveIdentity(app: App) {
    const {page} = app;
    await next(page, {'Legal first name': 'Tomas', 'Legal last name': 'Reyes'});
    // With force, Playwright skips its checks of whether the field can take a click.
    await page.getByRole('textbox', {name: 'Date of birth', exact: true}).click({force: true});
    // An exact "1" keeps out 10 to 19, 21 and 31.
    await page.getByTestId('date-picker-calendar').getByRole('button', {name: '1', exact: true}).click();
    await next(page);
    await press(page, /^State/);
    await page.getByRole('option', {name: 'Alaska'}).first().click();
    await next(page, {'Street address': '12 Mill Lane', City: 'Juneau', 'Zip code': '99801'});
    await next(page, {'Phone number': '(503) 555-0142'});
    await next(page, {'Last 4 digits of SSN': '1234'});

    // The first Confirm is answered with a demand for all nine digits. Once these are given, a
    // further Confirm runs into the two questions.
    await causeTrouble(app, 'fullSSN');
    await press(page, 'Confirm');
    await next(page, {'All 9 digits of SSN': '123456789'}, 'Confirm');
    await causeTrouble(app, 'questions');
    await press(page, 'Confirm');
    for (const answer of ['Lantern Street', 'Silver']) {
        await page.getByRole('radio', {name: answer}).click();
        await press(page, 'Next');
    }

    const check = page.frameLocator('iframe');
    await press(page, 'Accept and begin');
    // The first pictures fail on purpose. The message has to show before the check is begun again
    // and passed.
    await check.getByRole('button', {name: 'The passport is unreadable'}).click();
    await expect(page.getByText("Your identity couldn't be verified with these pictures.")).toBeVisible();
    await press(page, 'Accept and begin');
    await check.getByRole('button', {name: 'Send'}).click();

    await expect(page.getByText('Take a look at some fees.')).toBeVisible();
    await expectAccessible(page);
    await press(page, 'Next');
    for (const name of [/I have read/, /I agree/]) {
        await page.getByRole('checkbox', {name}).click();
    }
    await press(page, 'Enable wallet');
    await expect(page.getByTestId('WalletPage')).toBeVisible();
}

/** One friend owes another for tickets. */
async function lend(server: RunningServer, from: string, to: string) {
    const lender = new TestClient(server.url);
    await lender.signIn(`${from}@example.com`);
    const [chatReportID, iouReportID] = [createID(), createID()];
    // Amounts are in cents, so 2500 is $25.00. The IDs are made here, so the report can be found
    // later without reading them out of the answer.
    const debt = {amount: 2500, currency: 'USD', merchant: 'Tickets', created: '2026-12-01', debtorEmail: `${to}@example.com`, chatReportID, iouReportID};
    const {jsonCode} = await lender.send('RequestMoney', {
        ...debt,
        transactionID: createID(),
        reportActionID: createID(),
        createdChatReportActionID: createID(),
    });
    expect(jsonCode).toBe(200);
    // The report is looked up at each call of read, so callers see its present state and not that
    // of the loan.
    return {iouReportID, lenderID: lender.accountID, read: () => server.services.store.getReport(iouReportID)};
}

describeSizes('the wallet', () => {
    test('is enabled, filled by a friend and emptied into the bank', async ({app, server}) => {
        // Triples the time limit, as the identity steps are many.
        test.slow();
        const {page} = app;
        const {iouReportID, lenderID, read} = await lend(server, 'tomas', 'maya');
        await app.signIn('tomas@example.com', 'settings/wallet');
        await press(page, 'Enable wallet');
        await press(page, 'Sign in to your bank');
        await signInToBank(page, /^Everyday checking/, 'Next');
        await press(page, 'Confirm');
        await proveIdentity(app);

        const maya = new TestClient(server.url);
        await maya.signIn('maya@example.com');
        // The chat is taken from the stored report, not from the ID proposed when the debt was
        // made.
        const payment = {iouReportID, chatReportID: read()?.chatReportID ?? '', reportActionID: createID(), paymentMethodType: CONST.IOU.PAYMENT_TYPE.LEDGERRA};
        expect((await maya.send('PayMoneyRequest', payment)).jsonCode).toBe(200);
        await app.order({do: 'moveClock', milliseconds: BANK_DAYS_MS});
        const balance = (amount: string) => page.getByTestId('WalletPage').getByText(amount);
        await expect(balance('$25.00')).toBeVisible();
        await expectAccessible(page);

        await press(page, 'Transfer balance');
        await press(page, 'Transfer $25.00');
        await expect(page.getByText('Your money is on its way')).toBeVisible();
        await press(page, 'Done');
        await expect(balance('$0.00')).toBeVisible();
        // The store has to agree with the page: nothing is left of the 2500 cents.
        expect(getWalletBalance(server.services.store, lenderID)).toBe(0);
    });

    test('is what somebody without any account is led to when they pay', async ({app, server}) => {
        test.slow();
        const {page} = app;
        const {iouReportID, lenderID, read} = await lend(server, 'maya', 'tomas');
        await app.signIn('tomas@example.com', `r/${iouReportID}`);
        const pay = () => press(page, /^Pay \$25.00/);
        await pay();
        await page.getByRole('menuitem', {name: 'Personal bank account'}).click();
        await signInToBank(page, /^Rainy days/, 'Save');
        await press(page, 'Continue');
        await proveIdentity(app);
        // Proving who one is doesn't pay yet. The report is opened again and the payment pressed a
        // second time.
        expect(read()?.statusNum).not.toBe(CONST.REPORT.STATUS_NUM.REIMBURSED);

        await app.open(`r/${iouReportID}`);
        await pay();
        // The store isn't part of the page, so no locator waits for it. Polling asks until the
        // payment has arrived.
        await expect.poll(() => read()?.statusNum).toBe(CONST.REPORT.STATUS_NUM.REIMBURSED);
        await app.order({do: 'moveClock', milliseconds: BANK_DAYS_MS});
        expect(getWalletBalance(server.services.store, lenderID)).toBe(2500);
    });
});
