/*
 * Follows company cards through the pages of admin and holder, with the demo server playing the
 * card issuer. The first journey takes a virtual card from issue to replacement, the second a card
 * from shipping details to activation and a questioned purchase. Steps that need a code share one
 * pattern: read the newest code, press the button that asks for another, then wait for a different
 * one and type it. Orders to the server bring about refusals and charges, and its store tells
 * which card the pages should show.
 */
import type {Page} from '@playwright/test';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {FESTIVAL_FUND_ID} from '../../../server/demo/year';
import {readCardNumbers} from '../../../server/records/cards/ledgerraCards';
import {type RunningServer, TestClient} from '../../../server/testing';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';

const MAYA = 'maya@example.com';
const PRIYA = 'priya@example.com';
const TOMAS = 'tomas@example.com';
const CARDS = `workspaces/${FESTIVAL_ID}/ledgerra-card`;

/**
 * Counts only what is visible, since a page left behind may still hold elements with the same test
 * id.
 */
const find = (page: Page, testID: string) => page.getByTestId(testID).filter({visible: true});
const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last().click();
/**
 * There is no last() here as there is for buttons, so exactly one visible option may match.
 */
const choose = (page: Page, name: string | RegExp) => page.getByRole('option', {name}).filter({visible: true}).click();

/** Types the code that the page has asked for, and gives it. @param earlier the one before, which may still be the newest */
async function typeCode({page, server}: App, login: string, earlier: string): Promise<string> {
    const readCode = () => new TestClient(server.url).readCode(login);
    await find(page, 'validateCode').first().waitFor();
    // Without this wait the old code could be read and typed. It works only if the caller read the
    // earlier code before the press that asks for a new one.
    await expect.poll(readCode).not.toBe(earlier);
    const code = await readCode();
    await retypeCode(page, code);
    // The caller needs the code again, either to retype it after a refusal or as the earlier one
    // for the next request.
    return code;
}

/**
 * Types by keyboard from the first visible field on, so the page decides where each character
 * goes. No button is pressed afterwards: the page has to send the complete code by itself.
 */
async function retypeCode(page: Page, code: string): Promise<void> {
    await find(page, 'validateCode').first().focus();
    await page.keyboard.type(code);
}

/**
 * Fills the fields in the order given, by their exact labels, and goes on. Without answers it only
 * presses Next, for steps that were filled in another way.
 */
const next = async (page: Page, answers: Record<string, string> = {}) => {
    for (const [name, text] of Object.entries(answers)) {
        await page.getByLabel(name, {exact: true}).filter({visible: true}).fill(text);
    }
    await press(page, 'Next');
};

/**
 * The search may leave several options, so the name is matched in full: "United States" must not
 * also take a longer name that begins the same.
 */
async function pick(page: Page, list: RegExp, name: string): Promise<void> {
    await press(page, list);
    await page.getByRole('textbox', {name: 'Search'}).last().fill(name);
    await page.getByRole('option', {name, exact: true}).click();
}

/**
 * Gives the holder's open cards of this bank with the highest number first, so cards 3 and 8 come
 * as 8, 3 and the first entry is the latest issued. The filter makes a new array, which keeps the
 * sort away from the store's own data.
 */
function listCards({services: {accounts, store}}: RunningServer, login: string) {
    const cards = store.getOwn(accounts.findByLogin(login)?.accountID ?? 0, KORUNDKEYS.CARD_LIST) ?? {};
    return Object.values(cards)
        .filter(({bank, state}) => bank === CONST.LEDGERRA_CARD.BANK && state === CONST.LEDGERRA_CARD.STATE.OPEN)
        .sort((one, other) => other.cardID - one.cardID);
}

describeSizes('Ledgerra Card', () => {
    test('a virtual card is issued, revealed with a code, used, reported as stolen and replaced', async ({app, server, openAnotherBrowser}) => {
        test.slow();
        const maya = app.page;
        const readCode = (login: string) => new TestClient(server.url).readCode(login);
        await app.signIn(MAYA, CARDS);
        await press(maya, 'Issue card');
        await choose(maya, /^Priya Raman/);
        await press(maya, 'Next');
        await press(maya, 'Next');
        await maya.getByRole('textbox', {name: 'Limit'}).fill('400');
        await press(maya, 'Next');
        // The answers outlive the page.
        await maya.reload();
        // The proposed name is built from the person chosen three steps earlier, so it shows that
        // this choice survived the reload too.
        await expect(maya.getByRole('textbox', {name: 'Card name'})).toHaveValue("Priya's card");
        await press(maya, 'Next');
        await expectAccessible(maya);
        // The refusal is placed before the confirmation and holds for one command, so the first
        // try fails and the second goes through.
        await app.order({do: 'refuse', command: 'CreateAdminIssuedVirtualCard', times: 1});
        // Read before Confirm, which asks for a new code. Read later, it might already be the new
        // one, and the wait for a different code would never end.
        const signInCode = await readCode(MAYA);
        await press(maya, 'Confirm');
        const code = await typeCode(app, MAYA, signInCode);
        await expect(find(maya, 'ValidateCodeActionContent').getByText(/something went wrong/i)).toBeVisible();
        // The same code is typed again: a refused command must not have used it up.
        await retypeCode(maya, code);
        await expect(maya.getByRole('button', {name: /^Priya Raman, Priya's card.*\$400/})).toBeVisible();
        const [card] = listCards(server, PRIYA);
        const cardID = card?.cardID ?? 0;

        const priya = await openAnotherBrowser();
        await priya.signIn(PRIYA, `settings/wallet/card/${cardID}`);
        const firstCode = await readCode(PRIYA);
        await press(priya.page, 'Reveal details');
        const revealCode = await typeCode(priya, PRIYA, firstCode);
        // The last four digits come from the store, so the page must show the number of this very
        // card and not just one of the right shape.
        await expect(priya.page.getByText(new RegExp(`^4000 \\d{4} \\d{4} ${card?.lastFourPAN}$`))).toBeVisible();
        await expectAccessible(priya.page);

        // Amounts are in cents: 15,000 is $150, which leaves $250 of the limit of $400.
        await app.order({do: 'happenOutside', system: 'cardIssuer', event: 'charge', sent: {cardID, amount: 15_000, merchant: 'Prop House'}});
        await expect(priya.page.getByText('$250.00').first()).toBeVisible();
        // One cent more than the $250 left, which tests the limit at its edge. The const assertion
        // keeps the literal types that an object built ahead of the call would otherwise lose.
        const beyond = {do: 'happenOutside', system: 'cardIssuer', event: 'charge', sent: {cardID, amount: 25_001, merchant: 'Prop House'}} as const;
        await expect(app.order(beyond)).rejects.toThrow('declined');

        await press(priya.page, 'Report virtual card fraud');
        await press(priya.page, 'Stop card and get a new one');
        // A report that fails is no report.
        await app.order({do: 'refuse', command: 'ReportVirtualLedgerraCardFraud', times: 1});
        // The code from revealing the details is the earlier one here. The refusal is already in
        // place, because the command goes out as soon as the new code is complete.
        const reportCode = await typeCode(priya, PRIYA, revealCode);
        await expect(find(priya.page, 'ValidateCodeActionContent').getByText(/something went wrong/i)).toBeVisible();
        // After the failed report the old card must still be open, and no newer one may have been
        // issued.
        expect(listCards(server, PRIYA)[0]?.cardID).toBe(cardID);
        await retypeCode(priya.page, reportCode);
        await expect(priya.page.getByText('Your new card is ready')).toBeVisible();
        await press(priya.page, 'Show new card');
        const [replacement] = listCards(server, PRIYA);
        // Card numbers rise, so a higher one first in the list means that a new card was issued.
        expect(replacement?.cardID).toBeGreaterThan(cardID);
        await expect(priya.page.getByRole('button', {name: 'Reveal details'})).toBeVisible();
        await expect(priya.page).toHaveURL(new RegExp(`card/${replacement?.cardID}`));
    });

    test('what a card asks of its holder is done out of the chat, and is asked no longer after that', async ({app, server}) => {
        test.slow();
        const {page} = app;
        const {accounts, secrets, store} = server.services;
        const maya = new TestClient(server.url);
        await maya.signIn(MAYA);
        // Asks for a code ahead of the command, which carries it along as the page would.
        await maya.send('ResendValidateCode');
        const card = {assigneeEmail: TOMAS, limit: 5000, limitType: 'monthly', cardTitle: 'Rigging', domainAccountID: FESTIVAL_FUND_ID, feedCountry: 'US'};
        expect((await maya.send('CreateLedgerraCard', {...card, validateCode: await maya.readCode(MAYA)})).jsonCode).toBe(200);

        await app.signIn(TOMAS);
        await press(page, /issued @tomas a Ledgerra Card/);
        await press(page, 'Add shipping details');
        await next(page, {'Legal first name': 'Tomas', 'Legal last name': 'Okafor'});
        // Forcing the click skips Playwright's checks whether the field can be clicked. The date
        // itself is picked in the calendar, not typed.
        await page.getByRole('textbox', {name: 'Date of birth', exact: true}).click({force: true});
        // An exact name is needed, or 10 to 19, 21 and 31 would match as well.
        await page.getByTestId('date-picker-calendar').getByRole('button', {name: '1', exact: true}).click();
        await next(page);
        await pick(page, /^Country/, 'United States');
        await pick(page, /^State/, 'Maine');
        await next(page, {'Street address': '1 Quay', City: 'Portland', 'Zip code': '04101'});
        await next(page, {'Phone number': '(503) 555-0142'});
        // Read before Confirm for the same reason as in the first journey.
        const earlier = await new TestClient(server.url).readCode(TOMAS);
        await press(page, 'Confirm');
        await typeCode(app, TOMAS, earlier);
        await press(page, 'Got it');

        // He has been given a card before, which is on its way now too.
        const asking = page.getByRole('button', {name: 'Activate card'}).filter({visible: true});
        await expect(asking).toHaveCount(2);
        await asking.last().click();
        await expect(page).toHaveURL(/activate/);
        // Two cards wait for activation, so the address tells which one was opened. Whole parts of
        // the path are compared, so card 1 isn't found in an address with card 12.
        const issued = Object.values(store.getOwn(accounts.findByLogin(TOMAS)?.accountID ?? 0, KORUNDKEYS.CARD_LIST) ?? {}).find(({cardID}) =>
            page.url().split('/').includes(String(cardID)),
        );
        const {pan, pin} = readCardNumbers(secrets, issued ?? {cardID: 0});
        await page.getByLabel('Last 4 digits of your card').first().focus();
        await page.keyboard.type(pan.slice(-4));
        await press(page, 'Activate');
        await expect(page.getByText(pin)).toBeVisible();
        await press(page, 'Got it');
        // Activating one card must leave the request for the other in place.
        await expect(asking).toHaveCount(1);

        // The amount stays below the limit of 5000 set above, so it is not the limit that gets in
        // the way.
        const sent = {cardID: issued?.cardID, merchant: 'Gadget World', amount: 4900};
        await app.order({do: 'happenOutside', system: 'cardIssuer', event: 'suspect', sent});
        await app.open(`r/${store.getOwn(accounts.findByLogin(TOMAS)?.accountID ?? 0, KORUNDKEYS.DOVETTA_REPORT_ID)}`);
        await press(page, 'I made this');
        await expect(
            page
                .getByText(/can be used again/)
                .filter({visible: true})
                .last(),
        ).toBeVisible();
        // One answer settles the question, so the other button has to go as well.
        await expect(page.getByRole('button', {name: 'I did not make this'})).toBeHidden();
    });
});
