/*
 * Drives the security settings in the browser: two-factor authentication, copilots, merging,
 * locking, and what signing out closes off. The helpers lead to a page or fill in a code, and the
 * tests go on from there. Mailed codes are read through a TestClient, and two-factor codes are
 * computed from the secret with the server's clock. A TestClient also plays a second device of the
 * same person, so that something changes while the page is open. Some results are checked in the
 * server's own services, not just on the page.
 */
import type {Page} from '@playwright/test';
import {getTwoFactorCode} from '../../../server/accounts/twoFactor';
import {TestClient} from '../../../server/testing';
import {type App, describeSizes, expect, test} from '../app';

const MAYA = 'maya@example.com';
const LEO = 'leo@example.com';

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

async function openSecurity(app: App, login: string): Promise<void> {
    await app.signIn(login);
    await app.page.getByTestId('NavigationTabBar').getByText('Account', {exact: true}).click();
    await app.page.getByText('Security', {exact: true}).first().click();
}

/**
 * Reads the mail at the moment of the call, so the code must have been sent by then. The login is
 * the one that gets the mail, which need not be the person who is signed in. The keys go to
 * whatever has the focus, hence the focus first.
 */
async function typeMailedCode({page, server}: App, login: string): Promise<void> {
    await page.getByLabel('Magic code').focus();
    await page.keyboard.type(await new TestClient(server.url).readCode(login));
}

/** From the page with the recovery codes to the end. Gives the secret. */
async function setUpTwoFactor({page, server}: App): Promise<string> {
    await button(page, 'Copy').click();
    await button(page, 'Next').click();
    const link = await page.locator('a[href^="otpauth"]').getAttribute('href');
    const secret = new URL(link ?? '').searchParams.get('secret') ?? '';
    await page.getByLabel('Two-factor code').focus();
    // The server's clock counts here, not that of the test process, because orders can move it.
    await page.keyboard.type(getTwoFactorCode(secret, server.services.clock.now()));
    await button(page, 'Got it').click();
    return secret;
}

describeSizes('the security of an account', () => {
    test('is raised with two-factor authentication, and lowered again', async ({app}) => {
        const {page} = app;
        await openSecurity(app, MAYA);
        await page.getByText('Two-factor authentication', {exact: true}).click();
        const secret = await setUpTwoFactor(app);

        await button(page, 'Two-factor authentication').click();
        await button(page, 'Disable two-factor authentication').click();
        await page.getByLabel('Two-factor code').focus();
        // The code of the current half minute may have been used up by the set-up. Looking 30
        // seconds ahead gives the next one: set up at 12:00:10, the code used here belongs to
        // 12:00:30 to 12:01:00, which the server has to accept a little early.
        await page.keyboard.type(getTwoFactorCode(secret, app.server.services.clock.now() + 30_000));
        await button(page, 'Got it').click();
        // Waits until the last step has closed, because the look into the accounts below reads
        // once and doesn't retry.
        await expect(button(page, 'Got it')).toHaveCount(0);
        // No new set-up has begun behind the person's back.
        expect(app.server.services.accounts.findByLogin(MAYA)).toMatchObject({isTwoFactorOn: 0, twoFactorSecret: null});
    });

    test('can be demanded, and then the app opens once it is there', async ({app}) => {
        // Nothing is demanded yet, so this address has to give way to the Inbox.
        await app.signIn(MAYA, 'require-two-factor-auth');
        await expect(app.page.getByRole('heading', {name: 'Inbox'})).toBeVisible();
        // Whoever isn't connected yet isn't told
        await expect(async () => {
            // Sent again on each attempt until the button shows. Repeating it does no harm, as it
            // merges the same value into the account.
            await app.order({do: 'tell', login: MAYA, korundData: [{korundMethod: 'merge', key: 'account', value: {needsTwoFactorAuthSetup: true}}]});
            await expect(button(app.page, 'Set up')).toBeVisible({timeout: 3000});
        }).toPass();
        await button(app.page, 'Set up').click();
        await setUpTwoFactor(app);
        await expect(button(app.page, 'Set up')).toHaveCount(0);
        await expect(app.page.getByRole('heading', {name: 'Inbox'})).toBeVisible();
    });
});

test('a set-up that another device has begun anew gives other recovery codes, which are not copied yet', async ({app}) => {
    const {page, server} = app;
    await app.signIn(MAYA, 'settings/security/two-factor-auth');
    await button(page, 'Copy').click();
    await button(page, 'Next').click();
    const other = new TestClient(server.url);
    await other.signIn(MAYA);
    // Replaces the secret and the recovery codes on the server while the page still holds the
    // earlier ones.
    await other.send('EnableTwoFactorAuth');
    await page.getByLabel('Two-factor code').focus();
    await page.keyboard.type('000000');
    await button(page, 'Go back').click();
    // Starts over at Copy and reads the link anew, so it gets through only if the page has taken
    // over the codes and the secret of the other device.
    await setUpTwoFactor(app);
});

test('each change of what a copilot may do gets a code of its own', async ({app}) => {
    const {page, server} = app;
    // 101 is Maya, who owns the account, and 104 is Leo, who may act in it. The row goes straight
    // into the table, so no code is spent on adding him.
    server.services.database.run("INSERT INTO delegates (ownerID, delegateID, role) VALUES (101, 104, 'all')");
    await openSecurity(app, MAYA);
    for (const role of ['Limited', 'Full']) {
        await page.getByRole('button', {name: 'Leo Marchetti'}).click();
        await page.getByText('Change access level').click();
        // Listening starts before the click, or a quick answer could be missed. Waiting for it
        // makes sure that the new mail is there; in the second round the code of the first could
        // otherwise be read.
        const codeRequest = page.waitForResponse(/ResendValidateCode/);
        await page.getByTestId('UpdateDelegateRolePage').getByText(role, {exact: true}).click();
        await codeRequest;
        await typeMailedCode(app, MAYA);
        await expect(page.getByRole('button', {name: 'Leo Marchetti'})).toContainText(role);
        await expect(page.getByLabel('Magic code')).toHaveCount(0);
    }
});

/** Until Maya is asked for a code. */
async function offerLeoAccess(app: App): Promise<void> {
    await openSecurity(app, MAYA);
    await button(app.page, 'Add copilot').click();
    await app.page.getByText('Leo Marchetti').click();
    await app.page.getByText('Full', {exact: true}).click();
    // The button that confirms bears the same name as the one that began this, so the last one is
    // taken.
    await button(app.page, 'Add copilot').last().click();
}

test('a copilot whose code was wrong stays listed, and is added from there', async ({app}) => {
    const {page} = app;
    await offerLeoAccess(app);
    await page.getByLabel('Magic code').focus();
    await page.keyboard.type('000000');
    await expect(page.getByText('Incorrect or invalid magic code').last()).toBeVisible();
    await button(page, 'Back').last().click();
    await page.getByRole('button', {name: 'Leo Marchetti'}).click();
    // Leo is still listed although the code was refused, and from his entry the request for a code
    // starts again without choosing him or his access anew.
    await button(page, 'Add copilot').last().click();
    await typeMailedCode(app, MAYA);
    await expect(page.getByLabel('Magic code')).toHaveCount(0);
    await expect(page.getByText('Incorrect or invalid magic code')).toHaveCount(0);
});

test('a copilot acts for somebody else, within limits, and goes back', async ({app, openAnotherBrowser}) => {
    // Two people, each with a browser of their own.
    test.slow();
    const {page} = app;
    await offerLeoAccess(app);
    await typeMailedCode(app, MAYA);
    await expect(page.getByRole('button', {name: 'Leo Marchetti'})).toBeVisible();

    // A browser of its own keeps Leo's session apart from Maya's, so both stay signed in.
    const copilot = await openAnotherBrowser();
    await openSecurity(copilot, LEO);
    await copilot.page.getByText('Maya Lindqvist').click();
    await copilot.page.getByTestId('NavigationTabBar').getByText('Account', {exact: true}).click();
    await expect(copilot.page.getByText(MAYA).first()).toBeVisible();
    await copilot.page.getByText('Security', {exact: true}).first().click();
    await copilot.page.getByText('Two-factor authentication', {exact: true}).click();
    // Even with full access a copilot gets a notice here instead of the set-up, and closes it with
    // this button.
    await button(copilot.page, 'Got it').click();

    // Leo's own address is the entry that leads back to his account. The list of accounts he can
    // access then shows that he is himself again.
    await copilot.page.getByText(LEO).last().click();
    await copilot.page.getByTestId('NavigationTabBar').getByText('Account', {exact: true}).click();
    await copilot.page.getByText('Security', {exact: true}).first().click();
    await expect(copilot.page.getByText('You can access these accounts:')).toBeVisible();
});

test('a copilot who is removed is back in their own account at once', async ({app}) => {
    const {page, server} = app;
    const maya = new TestClient(server.url);
    await maya.signIn(MAYA);
    await maya.send('ResendValidateCode');
    // The code is read before the command goes out, and the mail it comes from was requested one
    // line earlier.
    await maya.send('AddDelegate', {delegateEmail: LEO, role: 'all', validateCode: await maya.readCode(MAYA)});
    await openSecurity(app, LEO);
    await page.getByText('Maya Lindqvist').click();
    await page.getByTestId('NavigationTabBar').getByText('Inbox', {exact: true}).click();
    // Seeing Maya's room first gives the count of zero at the end its meaning.
    await expect(page.getByText('#design').first()).toBeVisible();
    // The page is neither reloaded nor touched after this, so the news has to reach it from the
    // server.
    await maya.send('RemoveDelegate', {delegateEmail: LEO});
    await expect(page.getByText('This is your own account again.')).toBeVisible();
    await expect(page.getByText('#design')).toHaveCount(0);
});

test('the address of a file opens nothing after signing out', async ({app}) => {
    const {page, server} = app;
    await app.signIn(LEO);
    // The locator looks for the picture only when its address is read, after the chat has been
    // opened.
    const picture = page.locator('img[src*="/files/"]').first();
    await page.getByText('Priya Raman').first().click();
    const address = (await picture.getAttribute('src')) ?? '';
    // A tab of the same context shares its cookies, so it is let in and shut out together with the
    // first one: 200 before signing out, 401 after.
    const tab = await page.context().newPage();
    const open = async () => (await tab.goto(new URL(address, server.url).href))?.status();
    expect(await open()).toBe(200);
    await page.getByTestId('NavigationTabBar').getByText('Account', {exact: true}).click();
    await page.getByText('Sign out', {exact: true}).first().click();
    // Waits for the sign-out to be through before the address is tried again.
    await expect(page.getByRole('textbox', {name: /email/i})).toBeVisible();
    expect(await open()).toBe(401);
});

test('two accounts become one, also by a phone number as it is dialled at home', async ({app}) => {
    const {page, server} = app;
    const {accounts} = server.services;
    await new TestClient(server.url).send('SignUpUser', {email: '+12025550143'});
    const login = accounts.findByLogin('+12025550143')?.login ?? '';
    await openSecurity(app, MAYA);
    await page.getByText('Merge accounts', {exact: true}).click();
    // The same number as +12025550143, without the country code and with punctuation. The server
    // has to bring both to one form to find the account.
    await page.getByLabel('Email or phone number').fill('(202) 555-0143');
    await page.getByRole('checkbox').click();
    await button(page, 'Next').click();
    // The code goes to the account that is to be merged, not to Maya.
    await typeMailedCode(app, login);
    await button(page, 'Got it').click();
    expect(accounts.findByLogin(login)?.accountID).toBe(accounts.findByLogin(MAYA)?.accountID);
});

test('a locked account may not be changed', async ({app}) => {
    const {page} = app;
    await openSecurity(app, MAYA);
    await page.getByText('Report suspicious activity').click();
    await button(page, 'Lock account').click();
    // The first press opens the confirmation, and this one gives it.
    await button(page, 'Lock account').last().click();
    await expect(page.getByText('Your account is locked')).toBeVisible();
    await button(page, 'Back').last().click();
    await button(page, 'Merge accounts').click();
    await expect(page.getByText("You can't take this action because your account is locked.")).toBeVisible();
});
