/*
 * Tests on a phone-sized screen what happens when an answer never arrives or is a refusal, for
 * cards, identity checks and the wallet. Routes in the browser hold answers back, while the server
 * may already have done the work; `app.order` makes the server itself refuse. Each test then
 * leaves, reloads or asks again, and expects to get on from there. A route has to be removed
 * before the second attempt, or that would hang as well.
 */
import type {Locator, Page} from '@playwright/test';
import type {Command} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {FESTIVAL_FUND_ID} from '../../../server/demo/year';
import {readCardNumbers} from '../../../server/records/cards/ledgerraCards';
import {type RunningServer, TestClient} from '../../../server/testing';
import {expect, test} from '../app';
import {press} from '../bankSteps';
import {Hurried} from '../Hurried';

// Somebody on a phone has nothing beside the page: when that waits, they have to be able to leave it, to close the app and to begin anew.

test.use({viewport: {width: 390, height: 844}, hasTouch: true, isMobile: true});

const [MAYA, TOMAS] = ['maya@example.com', 'tomas@example.com'];

/** Lets the server do what a command says, and keeps its answer. The returned function resolves when it has been done. */
async function loseAnswer(page: Page, command: string): Promise<() => Promise<void>> {
    let isDone = false;
    // The request really reaches the server, but the route is never fulfilled, so the page goes on
    // waiting. The flag is set only after the server has answered.
    await page.route(`**/api/${command}?**`, async (route) => {
        await route.fetch();
        isDone = true;
    });
    return () => expect.poll(() => isDone).toBe(true);
}

/** Tomas has a plastic card, which has come by mail. */
async function mailCard(server: RunningServer) {
    const {accounts, secrets, store} = server.services;
    const [maya, tomas] = [new TestClient(server.url), new TestClient(server.url)];
    await Promise.all([maya.signIn(MAYA), tomas.signIn(TOMAS)]);
    // Each command needs a code of its own: a new one is asked for, read on the server's side and
    // sent along. Anything but 200 stops the preparation here.
    const send = async (client: TestClient, login: string, command: Command, sent: object) => {
        await client.send('ResendValidateCode');
        expect((await client.send(command, {...sent, validateCode: await client.readCode(login)})).jsonCode).toBe(200);
    };
    const card = {assigneeEmail: TOMAS, limit: 5000, limitType: 'monthly', cardTitle: 'Rigging', domainAccountID: FESTIVAL_FUND_ID, feedCountry: 'US'};
    // The order matters: the card must exist before its holder can give the address that it is
    // sent to.
    await send(maya, MAYA, 'CreateLedgerraCard', card);
    await send(tomas, TOMAS, 'SetPersonalDetailsAndShipLedgerraCards', {
        legalFirstName: 'Tomas',
        legalLastName: 'Okafor',
        phoneNumber: '+15035550142',
        dob: '1990-01-02',
        addressCity: 'Portland',
        addressStreet: '1 Quay',
        addressStreet2: '',
        addressZip: '04101',
        addressCountry: 'US',
        addressState: 'ME',
    });
    const cards = Object.values(store.getOwn(accounts.findByLogin(TOMAS)?.accountID ?? 0, KORUNDKEYS.CARD_LIST) ?? {});
    // Takes the last card that is not activated, in case the account has others.
    const mailed = cards.findLast(({state}) => state === CONST.LEDGERRA_CARD.STATE.NOT_ACTIVATED);
    // The number and the PIN come from the server's records, so the test can type the one and look
    // for the other.
    return {cardID: mailed?.cardID, ...readCardNumbers(secrets, mailed ?? {cardID: 0})};
}

test('a card whose activation was interrupted tells its PIN all the same', async ({app, server}) => {
    const {page} = app;
    const {cardID, pan, pin} = await mailCard(server);
    await app.signIn(TOMAS, `settings/wallet/card/${cardID}/activate`);
    const typeDigits = async () => {
        await page.getByLabel('Last 4 digits of your card').first().focus();
        // The field takes the end of the number, so only the last four digits are typed.
        await page.keyboard.type(pan.slice(-4));
    };
    const activate = async () => {
        await typeDigits();
        await press(page, 'Activate');
    };
    const isActivated = await loseAnswer(page, 'ActivatePhysicalLedgerraCard');
    await activate();
    // Reloading before the server is done would test a card that was never activated.
    await isActivated();
    // Without this the second answer would be lost too.
    await page.unrouteAll();
    await page.reload();
    await activate();
    // The card is already active on the server, and the second attempt must still lead to its PIN.
    await expect(page.getByText(pin)).toBeVisible();

    // Nobody has said yet that they have seen it, and pressing twice doesn't say so either.
    await page.reload();
    const hurried = await Hurried.watch(page, 'phone', 250);
    await typeDigits();
    await hurried.press(page.getByRole('button', {name: 'Activate', exact: true}));
    await expect(page.getByText(pin)).toBeVisible();
    // Only this says that the PIN has been seen; after it the PIN must be gone.
    await press(page, 'Got it');
    await expect(page.getByText(pin)).toHaveCount(0);
});

test('an identity check can begin again after a reload', async ({app, server}) => {
    const {page} = app;
    const {accounts, store} = server.services;
    // Written straight into the account, so that the page opens at the identity check without the
    // steps before it.
    const wallet = {tierName: CONST.WALLET.TIER_NAME.SILVER, currentStep: CONST.WALLET.STEP.ONFIDO};
    store.setOwn(accounts.findByLogin(MAYA)?.accountID ?? 0, KORUNDKEYS.USER_WALLET, wallet);
    await app.signIn(MAYA, 'settings/wallet/enable-payments');
    const isAsked = await loseAnswer(page, 'OpenOnfidoFlow');
    await press(page, 'Accept and begin');
    await isAsked();
    await page.unrouteAll();
    await page.reload();
    await press(page, 'Accept and begin');
    // The form of the check sits in a frame, and its button shows that a second start went
    // through.
    await expect(page.frameLocator('iframe').getByRole('button', {name: 'Send'})).toBeVisible();
});

test('a page that waits can be left', async ({app}) => {
    const {page} = app;
    await app.signIn(TOMAS, 'settings/wallet');
    // A handler that does nothing leaves the request open for good, so the page stays at its
    // progress bar.
    await page.route('**/api/OpenEnablePaymentsPage?**', () => {});
    // Both controls are tried, and the second round also shows that a page left while waiting can
    // be opened again.
    for (const way of ['Back', 'Go back']) {
        await press(page, 'Enable wallet');
        await expect(page.getByTestId('EnablePaymentsPage').getByRole('progressbar')).toBeVisible();
        await press(page, way);
        await expect(page.getByTestId('EnablePaymentsPage')).toBeHidden();
    }
});

/**
 * For each refused command: the end of the address whose page sends it, and what appears there
 * once it succeeds.
 */
const REFUSED: [command: Command, path: string, findNext: (page: Page) => Locator][] = [
    ['OpenEnablePaymentsPage', 'enable-payments', (page) => page.getByRole('button', {name: 'Sign in to your bank'})],
    ['OpenPlaidBankLogin', 'add-us-bank-account', (page) => page.frameLocator('iframe').getByRole('button', {name: 'Sign in'}).first()],
];
for (const [command, path, findNext] of REFUSED) {
    test(`a page says that ${command} was refused, and asks again`, async ({app}) => {
        // Ordered before signing in, because that leads straight to the page. Only one refusal is
        // ordered, so "Try again" is answered.
        await app.order({do: 'refuse', command, times: 1});
        await app.signIn(TOMAS, `settings/wallet/${path}`);
        await press(app.page, 'Try again');
        await expect(findNext(app.page)).toBeVisible();
    });
}
