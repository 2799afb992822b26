/*
 * Follows a virtual card through two browsers against one server: an admin issues it, its holder
 * reveals and uses it, reports fraud and gets another. The steps that ask for a code go through
 * typeCode, which needs the code from before the request in order to tell a new one. Two requests
 * are refused once on purpose, so the same code has to work on a second try. What the pages show
 * is held against the cards in the server's store.
 */
import type {Page} from '@playwright/test';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {FESTIVAL_ID} from '../../server/demo/festival';
import {type RunningServer, TestClient} from '../../server/testing';
import {expectAccessible} from './accessibility';
import {type App, describeSizes, expect, test} from './app';

const MAYA = 'maya@example.com';
const PRIYA = 'priya@example.com';
const CARDS = `workspaces/${FESTIVAL_ID}/ledgerra-card`;

const find = (page: Page, testID: string) => page.getByTestId(testID).filter({visible: true});
/**
 * The last visible match is taken, since a click fails when several buttons share the name. exact
 * counts for strings and is ignored for patterns.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last().click();
const choose = (page: Page, name: string | RegExp) => page.getByRole('option', {name}).filter({visible: true}).click();

/** Types the code that the page has asked for, and gives it. @param earlier the one before, which may still be the newest */
async function typeCode({page, server}: App, login: string, earlier: string): Promise<string> {
    const readCode = () => new TestClient(server.url).readCode(login);
    await find(page, 'validateCode').first().waitFor();
    // A new code may take a moment to arrive. Typing at once could give the page the earlier one,
    // so this waits until the newest differs.
    await expect.poll(readCode).not.toBe(earlier);
    const code = await readCode();
    await retypeCode(page, code);
    return code;
}

async function retypeCode(page: Page, code: string): Promise<void> {
    // Keys go to whatever has the focus, so a second try has to start from the first field again.
    await find(page, 'validateCode').first().focus();
    await page.keyboard.type(code);
}

/**
 * Gives the open cards of an account with the highest cardID first, so the first entry is the
 * newest. An account without a card list gives an empty array.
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
        await expect(maya.getByRole('textbox', {name: 'Card name'})).toHaveValue("Priya's card");
        await press(maya, 'Next');
        await expectAccessible(maya);
        // Set before the code is typed, so that the first try meets the refusal. times: 1 lets the
        // second through.
        await app.order({do: 'refuse', command: 'CreateAdminIssuedVirtualCard', times: 1});
        // Read before the press that asks for a new code, because typeCode compares against it.
        const signInCode = await readCode(MAYA);
        await press(maya, 'Confirm');
        const code = await typeCode(app, MAYA, signInCode);
        await expect(find(maya, 'ValidateCodeActionContent').getByText(/something went wrong/i)).toBeVisible();
        await retypeCode(maya, code);
        await expect(maya.getByRole('button', {name: /^Priya Raman, Priya's card.*\$400/})).toBeVisible();
        const [card] = listCards(server, PRIYA);
        const cardID = card?.cardID ?? 0;

        const priya = await openAnotherBrowser();
        await priya.signIn(PRIYA, `settings/wallet/card/${cardID}`);
        const firstCode = await readCode(PRIYA);
        await press(priya.page, 'Reveal details');
        const revealCode = await typeCode(priya, PRIYA, firstCode);
        await expect(priya.page.getByText(new RegExp(`^4000 \\d{4} \\d{4} ${card?.lastFourPAN}$`))).toBeVisible();
        await expectAccessible(priya.page);

        // $150.00 of the $400.00 limit are spent, which leaves $250.00.
        await app.order({do: 'happenOutside', system: 'cardIssuer', event: 'charge', sent: {cardID, amount: 15_000, merchant: 'Prop House'}});
        await expect(priya.page.getByText('$250.00').first()).toBeVisible();
        // 25,001 cents are one cent more than what is left.
        const beyond = {do: 'happenOutside', system: 'cardIssuer', event: 'charge', sent: {cardID, amount: 25_001, merchant: 'Prop House'}} as const;
        await expect(app.order(beyond)).rejects.toThrow('declined');

        await press(priya.page, 'Report virtual card fraud');
        await press(priya.page, 'Stop card and get a new one');
        // A report that fails is no report.
        await app.order({do: 'refuse', command: 'ReportVirtualLedgerraCardFraud', times: 1});
        const reportCode = await typeCode(priya, PRIYA, revealCode);
        await expect(find(priya.page, 'ValidateCodeActionContent').getByText(/something went wrong/i)).toBeVisible();
        // The refused report must leave the old card open, with no newer one beside it.
        expect(listCards(server, PRIYA)[0]?.cardID).toBe(cardID);
        await retypeCode(priya.page, reportCode);
        await expect(priya.page.getByText('Your new card is ready')).toBeVisible();
        await press(priya.page, 'Show new card');
        const [replacement] = listCards(server, PRIYA);
        expect(replacement?.cardID).toBeGreaterThan(cardID);
        await expect(priya.page.getByRole('button', {name: 'Reveal details'})).toBeVisible();
        await expect(priya.page).toHaveURL(new RegExp(`card/${replacement?.cardID}`));
    });
});
