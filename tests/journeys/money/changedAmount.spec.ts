/*
 * Checks that a payment button ignores a press that comes right after its amount has changed, and
 * takes one that comes later. A second client raises the debt on the server while the page is
 * open, and pressWhenChanged presses the spot where the button stood before. Requests that match
 * PAY are gathered from the page's traffic, so a test can assert that nothing was sent at first
 * and one payment after the next press.
 */
import type {Page} from '@playwright/test';
import {createID} from '../../../server/records/builders';
import {type RunningServer, TestClient} from '../../../server/testing';
import {describeSizes, expect, test} from '../app';

/** As soon as anybody presses who was about to do so already. */
const MID_PRESS_MS = 100;
/** Also on a busy machine, which draws late. */
const READING_MS = 1500;
const PAY = /\/api\/PayMoneyRequest/;

/**
 * A refused request fails the test here, with the server's message, before the page is opened on a
 * debt that is not as expected.
 */
async function send(client: TestClient, ...request: Parameters<TestClient['send']>): Promise<void> {
    const {jsonCode, message} = await client.send(...request);
    expect(jsonCode, message).toBe(200);
}

/** Leo has paid for tickets of Priya's, and may still change what they cost. */
async function lend(server: RunningServer, amounts: number[]) {
    const leo = new TestClient(server.url);
    await leo.signIn('leo@example.com');
    const [chatReportID, iouReportID] = [createID(), createID()];
    // The shared chatReportID and iouReportID put the expenses on one report, while each request
    // brings its own transactionID.
    const debt = {currency: 'USD', merchant: 'Tickets', created: '2026-12-01', debtorEmail: 'priya@example.com', chatReportID, iouReportID};
    const transactionIDs = amounts.map(() => createID());
    for (const [index, amount] of amounts.entries()) {
        const ids = {transactionID: transactionIDs[index], reportActionID: createID(), createdChatReportActionID: createID()};
        await send(leo, 'RequestMoney', {...debt, ...ids, amount});
    }
    const raise = (amount: number) =>
        send(leo, 'UpdateMoneyRequestAmountAndCurrency', {transactionID: transactionIDs[0], amount, currency: 'USD', reportActionID: createID()});
    // Needs a second amount: it holds the second expense, while raise changes the first.
    const hold = () =>
        send(leo, 'HoldMoneyRequest', {
            transactionID: transactionIDs[1],
            comment: 'Wait',
            reportActionID: createID(),
            commentReportActionID: createID(),
            transactionThreadReportID: createID(),
        });
    return {path: `r/${iouReportID}`, raise, hold};
}

/**
 * Has to be called before the page can pay, since earlier requests are not seen. The returned
 * array keeps growing; a URL that does not match adds nothing.
 */
function listPayments(page: Page): string[] {
    const paid: string[] = [];
    page.on('request', (request) => paid.push(...(PAY.exec(request.url()) ?? [])));
    return paid;
}

describeSizes('an amount that changes under the finger', (size) => {
    const pressWhenChanged = async (page: Page, before: RegExp, change: () => Promise<void>, after: RegExp) => {
        const control = page.getByRole('button', {name: before}).filter({visible: true}).last();
        await expect(control).toBeVisible();
        // A dialog slides into its place.
        await (await control.elementHandle())?.waitForElementState('stable');
        // The place is measured before the change and pressed by coordinates. A locator would look
        // for the button anew and wait for it to be ready, which a finger already on its way does
        // not do.
        const {x, y, width, height} = (await control.boundingBox()) ?? {x: 0, y: 0, width: 0, height: 0};
        const press = () => (size === 'phone' ? page.touchscreen.tap(x + width / 2, y + height / 2) : page.mouse.click(x + width / 2, y + height / 2));
        await change();
        await expect(page.getByRole('button', {name: after}).filter({visible: true}).last()).toBeVisible();
        await page.waitForTimeout(MID_PRESS_MS);
        await press();
        await page.waitForTimeout(READING_MS);
        // The same press is handed back for a second try, now that the new amount has stood for
        // READING_MS.
        return press;
    };

    test('is paid only once it could be read', async ({app, server}) => {
        const {page} = app;
        const paid = listPayments(page);
        const debt = await lend(server, [500]);
        await app.signIn('priya@example.com', debt.path);
        const press = await pressWhenChanged(page, /^Pay \$5\.00/, () => debt.raise(800_000), /^Pay \$8,000\.00/);
        expect(paid).toEqual([]);
        await press();
        await expect.poll(() => paid).toHaveLength(1);
    });

    test('is also read in the question about what is on hold', async ({app, server}) => {
        const {page} = app;
        const paid = listPayments(page);
        const debt = await lend(server, [500, 1000]);
        await debt.hold();
        await app.signIn('priya@example.com', debt.path);
        await page.getByTestId('SettlementButton').filter({visible: true}).last().click();
        // The second expense, $10.00, is on hold, so the question offers $5.00, and $8,000.00
        // after the raise to 800,000 cents.
        const press = await pressWhenChanged(page, /only \$5\.00/, () => debt.raise(800_000), /only \$8,000\.00/);
        expect(paid).toEqual([]);
        await press();
        await expect.poll(() => paid).toHaveLength(1);
    });
});
