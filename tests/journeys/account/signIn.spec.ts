/*
 * Plays the ways into the app in the browser: mailed code, mailed link, second factor, recovery
 * code, Google, single sign-on and hand-over links, and the ways out of it again. Most tests open
 * the app, enter a login and then type the code from the newest mail, so a code has to be
 * requested before it is read. The visible tab bar is the sign that somebody is in. Orders to the
 * server move its clock, expire tokens or end sessions while a page is open, and a TestClient acts
 * as another device.
 */
import type {Page} from '@playwright/test';
import {getTwoFactorCode} from '../../../server/accounts/twoFactor';
import {findValue, TestClient} from '../../../server/testing';
import {type App, describeSizes, expect, test} from '../app';

const MAYA = 'maya@example.com';
const LEO = 'leo@example.com';
/**
 * Leo's account ID, needed where a link or a row in the database names the account and not the
 * login.
 */
const LEO_ID = 104;

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

/** First step of the sign-in page. */
async function enterLogin({page}: App, login: string): Promise<void> {
    await page.getByLabel('Email or phone number').fill(login);
    await button(page, 'Continue').click();
}

async function openAccount({page}: App): Promise<void> {
    await page.getByTestId('NavigationTabBar').getByText('Account', {exact: true}).click();
}

/** The code in the newest mail. */
function readCode({server}: App, login: string): Promise<string> {
    return new TestClient(server.url).readCode(login);
}

/**
 * Ends when the tab bar is visible, so callers can go on inside the app at once. It expects the
 * sign-in page to be open already.
 */
async function signInByHand(app: App, login: string): Promise<void> {
    await enterLogin(app, login);
    await app.page.getByLabel('Magic code').focus();
    await app.page.keyboard.type(await readCode(app, login));
    await expect(app.page.getByTestId('NavigationTabBar')).toBeVisible();
}

describeSizes('signing in', () => {
    test('somebody new gets an account', async ({app}) => {
        await app.open();
        await enterLogin(app, 'noor@example.com');
        await button(app.page, 'Join').click();
        await expect(app.page.getByRole('heading', {name: "What's your name?"})).toBeVisible();
        expect(app.server.services.accounts.findByLogin('noor@example.com')).toMatchObject({isJoined: 1});
    });

    test('a wrong code is refused, and the right one can be typed at once', async ({app}) => {
        const {page} = app;
        await app.open();
        await enterLogin(app, MAYA);
        const input = page.getByLabel('Magic code');
        await input.focus();
        const code = await readCode(app, MAYA);
        // Makes sure that the typed code is wrong: should the real one happen to be 111111, then
        // 222222 is typed.
        await page.keyboard.type(code === '111111' ? '222222' : '111111');
        await expect(page.getByText('Incorrect or invalid magic code.')).toBeVisible();
        await expect(input).toBeFocused();
        // Typed without focusing or clearing the field, so the page itself must have emptied it
        // and kept the focus after the refusal.
        await page.keyboard.type(code);
        await expect(page.getByTestId('NavigationTabBar')).toBeVisible();
    });

    test('the link of the mail signs in', async ({app}) => {
        await app.signInByLink(MAYA);
        // The address of the link holds the code, and it must be gone once the person is in.
        await expect(app.page).not.toHaveURL(/\/v\//);
    });
});

test('two-factor authentication asks for a second code, or for a recovery code', async ({app, openAnotherBrowser}) => {
    const {services} = app.server;
    const owner = new TestClient(app.server.url);
    await owner.signIn(MAYA);
    const setUp = findValue(await owner.send('EnableTwoFactorAuth'), 'account');
    const secret = String(setUp.twoFactorAuthSecretKey);
    // The recovery codes come as one string, parted by a comma and a space; from "a, b, c" this
    // takes a.
    const [recoveryCode = ''] = String(setUp.recoveryCodes).split(', ');
    // The set-up counts only once a code has proved the secret. That also uses up the code of this
    // half minute, which is why a later one is typed below.
    await owner.send('TwoFactorAuth_Validate', {twoFactorAuthCode: getTwoFactorCode(secret, services.clock.now())});

    await app.open();
    await enterLogin(app, MAYA);
    await app.page.getByLabel('Magic code').focus();
    await app.page.keyboard.type(await readCode(app, MAYA));
    await app.page.getByLabel('Two-factor code').focus();
    // The code of this half minute was used when it was set up.
    await app.page.keyboard.type(getTwoFactorCode(secret, services.clock.now() + 30_000));
    await expect(app.page.getByTestId('NavigationTabBar')).toBeVisible();

    const otherDevice = await openAnotherBrowser();
    const account = services.accounts.findByLogin(MAYA);
    // The first mailed code has been used by now, so another sign-in is begun to get a fresh mail
    // for the link.
    await owner.send('BeginSignIn', {email: MAYA});
    await otherDevice.open(`v/${account?.accountID}/${await readCode(app, MAYA)}`);
    await button(otherDevice.page, 'Use a recovery code').click();
    await otherDevice.page.getByLabel('Recovery code').fill(recoveryCode);
    await button(otherDevice.page, 'Verify').click();
    await expect(otherDevice.page.getByTestId('NavigationTabBar')).toBeVisible();
});

test('a magic code that has expired before the second one can be replaced at once', async ({app}) => {
    const {page, server} = app;
    const owner = new TestClient(server.url);
    await owner.signIn(MAYA);
    const secret = String(findValue(await owner.send('EnableTwoFactorAuth'), 'account').twoFactorAuthSecretKey);
    // A function and not a value, because the clock is moved during the test and the code changes
    // with it.
    const readSecondCode = () => getTwoFactorCode(secret, server.services.clock.now());
    await owner.send('TwoFactorAuth_Validate', {twoFactorAuthCode: readSecondCode()});

    await app.open();
    await enterLogin(app, MAYA);
    await page.getByLabel('Magic code').focus();
    await page.keyboard.type(await readCode(app, MAYA));
    await page.getByLabel('Two-factor code').focus();
    // Eleven minutes, 660,000 ms, pass between the two codes. The magic code was accepted for the
    // first step but is too old when both are checked together.
    await app.order({do: 'moveClock', milliseconds: 11 * 60_000});
    // Computed after the move, so the second code is right and the refusal can only be about the
    // magic code.
    await page.keyboard.type(readSecondCode());
    await expect(page.getByText('This magic code has expired.')).toBeVisible();
    // Half a minute later it would be there in any case.
    await button(page, "Didn't receive a magic code?").click({timeout: 20_000});
    await expect(page.getByText('New magic code sent!')).toBeVisible();
    await page.getByLabel('Magic code').focus();
    // Read after the page has said that a new code was sent, or the expired one could still be the
    // newest.
    await page.keyboard.type(await readCode(app, MAYA));
    await page.getByLabel('Two-factor code').focus();
    // Within the same half minute this is the code that was typed before, so the refused attempt
    // must not have used it up.
    await page.keyboard.type(readSecondCode());
    await expect(page.getByTestId('NavigationTabBar')).toBeVisible();
});

test('whoever types an address that they have never confirmed is led on to the one that opens their account', async ({app}) => {
    const {page, server} = app;
    // The false marks the address as not confirmed: it belongs to Leo's account but doesn't open
    // it.
    server.services.accounts.addOtherLogin(LEO_ID, 'leo@gmail.com', false);
    await app.open();
    await enterLogin(app, 'leo@gmail.com');
    await button(page, 'Sign in').click();
    await expect(page.getByText(`We sent a magic code to ${LEO}.`)).toBeVisible();
    // The mail went to Leo's confirmed address, so it is read there. The page has to focus the
    // field by itself, as nothing here does.
    await page.keyboard.type(await readCode(app, LEO));
    await expect(page.getByTestId('NavigationTabBar')).toBeVisible();
});

test.describe('an expired token', () => {
    test('is renewed without a word, and what was being typed stays', async ({app}) => {
        const {page} = app;
        await app.open();
        await signInByHand(app, MAYA);
        await openAccount(app);
        await page.getByText('Security', {exact: true}).first().click();
        await page.getByText('Merge accounts', {exact: true}).click();
        const field = page.getByLabel('Email or phone number');
        await field.fill(LEO);
        await page.getByRole('checkbox').click();

        // Comes after the form is filled in and before it is sent, so the request behind Next is
        // the one that meets the expired token.
        await app.order({do: 'expireTokens'});
        await button(page, 'Next').click();
        await expect(page.getByText(`Enter the magic code that we sent to ${LEO}.`)).toBeVisible();
        await page.goBack();
        // The field would be empty if renewing the token had reloaded the page or started it
        // afresh.
        await expect(field).toHaveValue(LEO);
    });

    test('leads back to the sign-in page, with the reason, when the device was signed out', async ({app}) => {
        const {page} = app;
        await app.open();
        await signInByHand(app, MAYA);
        // Ends the sessions on the server alone. The open page learns of it with its next request,
        // which the following order brings about.
        await app.order({do: 'signOut', login: MAYA});
        // Whatever the app asks for next tells it.
        await app.order({do: 'askForReconnect', login: MAYA});
        await expect(page.getByText('Your session has ended. Please sign in again to continue.')).toBeVisible();
        await signInByHand(app, MAYA);
    });
});

test('whoever is in stays in, also when they load another page at once and its address holds the word of a hand-over link', async ({app}) => {
    await app.signInByLink(MAYA);
    // Opened right after signing in by link. The query holds the word "transition", which is the
    // path of a hand-over link, and must not be taken for one.
    await app.open('search?q=transition');
    await expect(app.page.getByTestId('NavigationTabBar')).toBeVisible();
    await expect(app.page).toHaveURL(/search/);
});

test('a link leads on to a page, but never to the sign-in of somebody else', async ({app}) => {
    const {accounts, sessions} = app.server.services;
    const [maya, leo] = [accounts.findByLogin(MAYA), accounts.findByLogin(LEO)];
    // A hand-over token for Leo, hidden in the exitTo of Maya's link. If the app followed it, she
    // would end up in his account.
    const foreignToken = sessions.createHandOverToken(leo?.accountID ?? 0);
    await new TestClient(app.server.url).send('BeginSignIn', {email: MAYA});
    // Encoded, so that the question mark and the equals sign inside stay part of exitTo instead of
    // splitting the outer query.
    const exitTo = encodeURIComponent(`transition?shortLivedAuthToken=${foreignToken}`);
    await app.open(`v/${maya?.accountID}/${await readCode(app, MAYA)}?exitTo=${exitTo}`);
    await openAccount(app);
    await expect(app.page.getByText(MAYA).first()).toBeVisible();
    // The token can still be taken, which shows that the app hasn't spent it along the way.
    expect(sessions.takeHandOverToken(foreignToken)).toBeDefined();
});

test.describe('a link that hands somebody over to a browser where another person is in', () => {
    // Makes a new token on each call, so no test depends on one that another has used.
    const buildLink = ({server}: App, query: string) => `transition?${query}&shortLivedAuthToken=${server.services.sessions.createHandOverToken(LEO_ID)}`;
    const accountPage = ({page}: App) => page.getByTestId('InitialSettingsPage');

    test.beforeEach(({app}) => app.signIn(MAYA));

    test('signs that person out first', async ({app}) => {
        await app.open(buildLink(app, `email=${LEO}&exitTo=settings`));
        await expect(accountPage(app)).toContainText(LEO);
        // Compares the whole table: one row for Leo and none for Maya, so her device was removed
        // and not just hidden in the app.
        expect(app.server.services.database.all('SELECT accountID FROM devices')).toEqual([{accountID: LEO_ID}]);
    });

    test('changes nothing when it claims to be for that person', async ({app}) => {
        await app.open(buildLink(app, `email=${MAYA}&exitTo=settings`));
        await expect(accountPage(app)).toContainText(MAYA);
        // The token in the link was Leo's although the address was Maya's, so the server must not
        // have a device for him.
        expect(app.server.services.database.all('SELECT accountID FROM devices WHERE accountID = ?', LEO_ID)).toEqual([]);
    });

    test('holds that person aside while a support agent works, within limits', async ({app}) => {
        const {page} = app;
        // Requests to the outside site are dropped, so the test doesn't depend on the network.
        await page.context().route(/ledgerra\.com/, (route) => route.abort());
        await app.open(buildLink(app, `email=${LEO}&authTokenType=support`));
        await openAccount(app);
        await expect(accountPage(app)).toContainText(LEO);
        await page.getByText('Security', {exact: true}).first().click();
        await button(page, 'Two-factor authentication').click();
        // The support session may look at the page, but the command that would start the set-up is
        // refused and named in the notice.
        await expect(page.getByText('command: EnableTwoFactorAuth')).toBeVisible();
        await button(page, 'Got it').click();
        await button(page, 'Back').last().click();
        await page.getByText('Restore stashed login').click();
        // Leo must be gone before Maya's account is looked at, or the page could still be on its
        // way from one to the other.
        await expect(page.getByText(LEO)).toHaveCount(0);
        await openAccount(app);
        await expect(accountPage(app)).toContainText(MAYA);
    });
});

test('the link opens in a second tab, and both are in', async ({app}) => {
    await app.open();
    await enterLogin(app, LEO);
    // The focused field shows that the first tab has come to the code step, so there is a mail to
    // read.
    await expect(app.page.getByLabel('Magic code')).toBeFocused();
    const tab = await app.page.context().newPage();
    await tab.goto(`${app.server.url}v/${LEO_ID}/${await readCode(app, LEO)}`);
    await expect(tab.getByTestId('NavigationTabBar')).toBeVisible();
    // Nothing was typed in the first tab: it has to notice by itself that the second one, which
    // shares its storage, has signed in.
    await expect(app.page.getByTestId('NavigationTabBar')).toBeVisible();
});

test('when no more codes are sent the page says so, and the last one works', async ({app}) => {
    // Ten requests use up what is allowed, so the one made by the page is the eleventh and sends
    // nothing. The code of the last mail must still work.
    for (let times = 0; times < 10; times += 1) {
        await new TestClient(app.server.url).send('BeginSignIn', {email: MAYA});
    }
    await app.open();
    await enterLogin(app, MAYA);
    await expect(app.page.getByText('Too many codes were requested.')).toBeVisible();
    await app.page.keyboard.type(await readCode(app, MAYA));
    await expect(app.page.getByTestId('NavigationTabBar')).toBeVisible();
});

test('Google lets people in through a window of its own', async ({app}) => {
    await app.open();
    // Waiting for the window starts before the click that opens it, and the promise is awaited
    // only afterwards; awaiting it here would block the click.
    const popup = app.page.waitForEvent('popup');
    await app.page.getByRole('button', {name: /Google/}).click();
    await (await popup).getByText('Leo Marchetti').click();
    await openAccount(app);
    await expect(app.page.getByText(LEO).first()).toBeVisible();
});

test('after a sign-out the next person finds nothing of the last one', async ({app}) => {
    const {page} = app;
    await app.open();
    await signInByHand(app, MAYA);
    await openAccount(app);
    await expect(page.getByText(MAYA).first()).toBeVisible();
    await page.getByText('Sign out', {exact: true}).click();

    await expect(page.getByLabel('Email or phone number')).toHaveValue('');
    await signInByHand(app, LEO);
    await openAccount(app);
    await expect(page.getByText(LEO).first()).toBeVisible();
    // Checked after Leo's address is visible, when the account page has been filled and leftovers
    // of Maya would show.
    await expect(page.getByText(MAYA)).toHaveCount(0);
});

test('people of a company sign in on its own page, also when it did not open at first, or was left', async ({app}) => {
    const {page} = app;
    // Looked up anew at each use, so the same locator serves both times the button is pressed.
    const tryAgain = button(page, 'Use single sign-on');
    await app.order({do: 'person', login: LEO, singleSignOn: 'required'});
    // Only the first request is answered with an error; later ones go through to the server. It
    // has to be set before the login is entered.
    await page.route('**/authentication/saml/login', (route) => route.fulfill({status: 500}), {times: 1});
    await app.open();
    await enterLogin(app, LEO);
    await expect(page.getByText('An error occurred while logging in. Please try again')).toBeVisible();

    await tryAgain.click();
    const companyPage = page.frameLocator('iframe').getByRole('button').first();
    await expect(companyPage).toBeVisible();
    // Leaves the company's page without signing in. The button must then open it a second time,
    // and this time the sign-in is completed there.
    await page.goBack();
    await tryAgain.click();
    await companyPage.click();
    await expect(page.getByTestId('NavigationTabBar')).toBeVisible();
});
