/*
 * Walks through the security settings of an account: two-factor authentication, copilots, merging
 * and locking. Each test signs in through openSecurity and works in the page, and typeMailedCode
 * fetches the code that a step asks for straight from the test server. The copilot test needs its
 * order kept, because the second browser can only act for Maya once the first has given Leo
 * access. The merge is checked in the server's own records, the other outcomes by what the page
 * shows.
 */
import type {Page} from '@playwright/test';
import {getTwoFactorCode} from '../../server/accounts/twoFactor';
import {TestClient} from '../../server/testing';
import {type App, describeSizes, expect, test} from './app';

const MAYA = 'maya@example.com';
const LEO = 'leo@example.com';

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

async function openSecurity(app: App, login: string): Promise<void> {
    await app.signIn(login);
    await app.page.getByTestId('NavigationTabBar').getByText('Account', {exact: true}).click();
    await app.page.getByText('Security', {exact: true}).first().click();
}

/**
 * Call it when the page is already asking for a code, since the labelled field must exist. The
 * code is read for the login that is passed, which need not be the person signed in. Keys go to
 * whatever has the focus, hence the focus first.
 */
async function typeMailedCode({page, server}: App, login: string): Promise<void> {
    await page.getByLabel('Magic code').focus();
    await page.keyboard.type(await new TestClient(server.url).readCode(login));
}

describeSizes('the security of an account', () => {
    test('is raised with two-factor authentication', async ({app}) => {
        const {page} = app;
        await openSecurity(app, MAYA);
        await page.getByText('Two-factor authentication', {exact: true}).click();
        await button(page, 'Copy').click();
        await button(page, 'Next').click();

        const link = await page.locator('a[href^="otpauth"]').getAttribute('href');
        const secret = new URL(link ?? '').searchParams.get('secret') ?? '';
        await page.getByLabel('Two-factor code').focus();
        // The code depends on the time, so it is computed from the server's clock and not from
        // that of the machine running the test.
        await page.keyboard.type(getTwoFactorCode(secret, app.server.services.clock.now()));
        await button(page, 'Got it').click();
        await button(page, 'Two-factor authentication').click();
        await expect(button(page, 'Disable two-factor authentication')).toBeVisible();
    });
});

test('a copilot acts for somebody else, within limits, and goes back', async ({app, openAnotherBrowser}) => {
    // Two people, each with a browser of their own.
    test.slow();
    const {page} = app;
    await openSecurity(app, MAYA);
    await button(page, 'Add copilot').click();
    await page.getByText('Leo Marchetti').click();
    await page.getByText('Full', {exact: true}).click();
    await button(page, 'Add copilot').last().click();
    await typeMailedCode(app, MAYA);
    // Waiting for Leo in the list keeps his browser from signing in before the access has been
    // given.
    await expect(page.getByRole('button', {name: 'Leo Marchetti'})).toBeVisible();

    const copilot = await openAnotherBrowser();
    await openSecurity(copilot, LEO);
    await copilot.page.getByText('Maya Lindqvist').click();
    await copilot.page.getByTestId('NavigationTabBar').getByText('Account', {exact: true}).click();
    // Maya's address on the account page proves that Leo's browser now acts as her.
    await expect(copilot.page.getByText(MAYA).first()).toBeVisible();
    await copilot.page.getByText('Security', {exact: true}).first().click();
    // For Maya herself this entry leads on to Copy and Next. For a copilot it ends at a notice
    // that can only be acknowledged here.
    await copilot.page.getByText('Two-factor authentication', {exact: true}).click();
    await button(copilot.page, 'Got it').click();

    // Choosing his own address takes Leo back to his account, where the list of accounts open to
    // him is shown again.
    await copilot.page.getByText(LEO).last().click();
    await copilot.page.getByTestId('NavigationTabBar').getByText('Account', {exact: true}).click();
    await copilot.page.getByText('Security', {exact: true}).first().click();
    await expect(copilot.page.getByText('You can access these accounts:')).toBeVisible();
});

test('two accounts become one', async ({app}) => {
    const {page} = app;
    await openSecurity(app, MAYA);
    await page.getByText('Merge accounts', {exact: true}).click();
    await page.getByLabel('Email or phone number').fill('tomas@example.com');
    await page.getByRole('checkbox').click();
    await button(page, 'Next').click();
    // The code comes from the mail of the account being merged in, not from Maya's, although she
    // is the one signed in.
    await typeMailedCode(app, 'tomas@example.com');
    await button(page, 'Got it').click();
    const {accounts} = app.server.services;
    expect(accounts.findByLogin('tomas@example.com')?.accountID).toBe(accounts.findByLogin(MAYA)?.accountID);
});

test('a locked account may not be changed', async ({app}) => {
    const {page} = app;
    await openSecurity(app, MAYA);
    await page.getByText('Report suspicious activity').click();
    await button(page, 'Lock account').click();
    // The confirming button has the same name as the one that opened the question, so the last of
    // them is taken.
    await button(page, 'Lock account').last().click();
    await expect(page.getByText('Your account is locked')).toBeVisible();
    await button(page, 'Back').last().click();
    await button(page, 'Merge accounts').click();
    await expect(page.getByText("You can't take this action because your account is locked.")).toBeVisible();
});
