import type {Locator, Page} from '@playwright/test';
import {TestClient} from '../../../server/testing';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';

const PRIYA = 'priya@example.com';

const button = (page: Locator | Page, name: string | RegExp) => page.getByRole('button', {name});

async function typeCode({page, server}: App, login: string): Promise<void> {
    await page.getByLabel('Magic code').focus();
    await page.keyboard.type(await new TestClient(server.url).readCode(login));
}

describeSizes('one’s own account', () => {
    test('a profile that was filled in offline is right on another device', async ({app, openAnotherBrowser}) => {
        test.slow();
        const {page} = app;
        await app.signIn(PRIYA);
        await page.getByTestId('NavigationTabBar').getByText('Account', {exact: true}).click();
        await page.getByText('Profile', {exact: true}).first().click();
        const profile = page.getByTestId('ProfilePage');
        await expectAccessible(page);
        await app.goOffline();

        await button(profile, /^Display name/).click();
        await page.getByLabel('First name').fill('Priyanka');
        await button(page, 'Save').click();
        await button(profile, /^Pronouns/).click();
        await page.getByText('She / her / hers').click();
        await button(profile, /^Status/).click();
        await page.getByLabel('Message').fill('On a train');
        await button(page, /^Clear after/).click();
        await page.getByText('Today', {exact: true}).click();
        await button(page, 'Save').last().click();
        await expect(button(page, /^Clear after/)).toContainText('11:59');
        await button(page, 'Save').last().click();
        await button(profile, /^Address/).click();
        await page.getByLabel('Street address').fill('1 Rue Lepic');
        await button(page, /^Country/).click();
        await page.getByRole('textbox', {name: 'Search'}).last().fill('France');
        await page.getByRole('option', {name: 'France', exact: true}).click();
        await page.getByLabel('City').fill('Paris');
        await page.getByLabel('Postal code').fill('75018');
        await page.getByLabel('State or region').fill('Île-de-France');
        await button(page, 'Save').last().click();
        await expect(button(profile, /^Address/)).toContainText('75018');
        await app.goOnline();

        const other = await openAnotherBrowser();
        await expect(async () => expect(app.server.services.store.getDetails(103).pronouns).toBeTruthy()).toPass();
        await other.signIn(PRIYA, 'settings/profile');
        const there = other.page.getByTestId('ProfilePage');
        for (const text of ['Priyanka Raman', 'She / her / hers', '💬 On a train', /1 Rue Lepic, 75018 Paris/]) {
            await expect(there.getByText(text).first()).toBeVisible();
        }
    });
});

test('a new email is added, confirmed and made the default one, and the former one is removed', async ({app}) => {
    const {page, server} = app;
    await app.signIn(PRIYA, 'settings/profile/contact-methods');
    await button(page, 'New contact method').click();
    await page.getByLabel('Email/Phone number').fill('priya@home.example');
    await button(page, 'Add').click();
    await typeCode(app, PRIYA);
    await button(page, /^priya@home.example/).click();
    await typeCode(app, 'priya@home.example');
    await button(page, 'Set as default').click();
    await button(page, new RegExp(`^${PRIYA}`)).click();
    await button(page, 'Remove').click();
    await button(page, 'Yes, continue').click();
    await expect(button(page, new RegExp(`^${PRIYA}`))).toHaveCount(0);
    await expect(async () => expect(server.services.accounts.findByLogin(PRIYA)).toBeUndefined()).toPass();
    expect(server.services.accounts.findByLogin('priya@home.example')?.accountID).toBe(103);
});

test('a letter becomes a picture that everybody sees', async ({app}) => {
    const {page, server} = app;
    await app.signIn(PRIYA, 'settings/profile/avatar');
    await page.getByRole('radio', {name: 'Letter P, colour 3'}).click();
    await button(page, 'Save').click();
    await expect(async () => expect(server.services.store.getDetails(103).avatar).toMatch(/\.png$/)).toPass();
});

test('whoever closes their account is out on each device, with a farewell', async ({app, openAnotherBrowser}) => {
    test.slow();
    const {page} = app;
    const phone = await openAnotherBrowser();
    await phone.signIn(PRIYA);
    await app.signIn(PRIYA, 'settings/security/close-account');
    await page.getByLabel('Your email address or phone number').fill('somebody@example.com');
    await button(page, 'Close account').click();
    await expect(page.getByText('Please type your email address')).toBeVisible();
    await page.getByLabel('Your email address or phone number').fill(PRIYA);
    await button(page, 'Close account').click();
    await page.getByTestId('ConfirmModal-confirm').click();
    await expect(page.getByText('Your account is closed.')).toBeVisible();
    await expect(page.getByLabel('Email or phone number')).toBeVisible();

    await phone.page.reload();
    await expect(phone.page.getByLabel('Email or phone number')).toBeVisible();

    // The next person in this browser comes by a link, which types no address.
    await app.signInByLink('maya@example.com');
    await expect(page.getByTestId('BaseSidebarScreen')).toBeVisible();
    await page.waitForTimeout(1000);
    await expect(page.getByText('Your account is closed.')).toHaveCount(0);
    await expect(page.getByTestId('BaseSidebarScreen')).toBeVisible();
});

test.describe('on a phone', () => {
    test.use({viewport: {width: 390, height: 844}, hasTouch: true, isMobile: true});

    test('the number pad takes each digit of the time at which a status ends', async ({app}) => {
        const {page} = app;
        const [hour, minute] = [page.getByTestId('time-picker-hour'), page.getByTestId('time-picker-minute')];
        await app.signIn(PRIYA, 'settings/profile/status/clear-after/time');
        await expect(hour).toBeFocused();
        for (const digit of '0945') {
            await page.getByRole('button', {name: digit, exact: true}).click();
        }
        await expect(hour).toHaveValue('09');
        await expect(minute).toHaveValue('45');
    });
});
