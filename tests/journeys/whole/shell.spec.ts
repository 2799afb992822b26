/*
 * Browser tests of the app as a whole when something around it goes wrong: storage that fails,
 * scripts that come late, a page that breaks, data or a version that the server refuses. They
 * follow one pattern: set up the trouble, do what a person would do, then check what is on the
 * screen. Troubles in the page go in through an init script or a route, those of the server
 * through `app.order`. Either has to be in place before the request or page load that it is meant
 * for, so the order of the first lines in a test matters.
 */
import {describeSizes, expect, test} from '../app';
import {waitUntilSaved} from '../disk';

const MAYA = 'maya@example.com';

/** Run in the page before the app. */
const STORAGE_TROUBLES = {
    'allows no database': () => {
        // Throws at once instead of handing out a request that fails later, so code that only
        // listens for an error event on the request would not notice it.
        IDBFactory.prototype.open = () => {
            throw new DOMException('The user has forbidden it', 'SecurityError');
        };
    },
    'has no room left': () => {
        // Needs `function`, since `this` must be the transaction. Writes are undone at the moment
        // they are to be committed. Reads are left alone: they end by themselves once no request
        // is open.
        IDBTransaction.prototype.commit = function abort() {
            if (this.mode === 'readwrite') {
                this.abort();
            }
        };
    },
};

// The key completes the title of the test and the value is the function that causes the trouble,
// so a new entry in the table is a new test.
for (const [trouble, cause] of Object.entries(STORAGE_TROUBLES)) {
    test(`in a browser that ${trouble} one can sign in, change something and sign out`, async ({app}) => {
        const {page} = app;
        // Has to come before the first navigation, because an init script only affects documents
        // loaded after it. The function is sent as text, so it can't use anything from outside its
        // own body.
        await page.addInitScript(cause);
        await app.signInByLink(MAYA);
        await page.getByRole('tab', {name: 'Account'}).click();
        await page.getByText('Preferences', {exact: true}).first().click();
        await page.getByRole('button', {name: /Theme/}).click();
        await page.getByTestId('ThemePage').getByText('Dark', {exact: true}).click();
        // The choice has to show although the browser stored nothing of it.
        await expect(page.getByRole('button', {name: /Theme/})).toContainText('Dark');
        await page.getByText('Sign out').first().click();
        // Signing out must lead to a sign-in page that still works, so a second sign-in is begun
        // and followed up to the message about the inbox.
        await page.getByRole('textbox').fill(MAYA);
        await page.getByRole('button', {name: 'Continue'}).click();
        await expect(page.getByText('Check your inbox')).toBeVisible();
    });
}

/** Run in the page before the app: notes which of the things with these test IDs each frame shows, from the first without the start picture on. */
function watchFrames(testIDs: string[]) {
    // Keeps each different picture once, in the order of first appearance. A frame that shows none
    // of the things adds an empty string, so a blank moment after the start picture is noted too.
    const seen = new Set<string>();
    const look = () => {
        // Without the check for `root`, a document that is not parsed that far would count as one
        // whose start picture has gone.
        if (document.getElementById('root') && !document.getElementById('boot-splash')) {
            // Things shown together make one entry: a tab bar beside a side panel gives
            // "NavigationTabBar and SidePanel", which differs from the tab bar alone.
            seen.add(testIDs.filter((testID) => document.querySelector(`[data-testid="${testID}"]`)).join(' and '));
            // An attribute of the document can be awaited from the test; `dataset.frames` is the
            // `data-frames` that it reads.
            document.documentElement.dataset.frames = JSON.stringify([...seen]);
        }
        requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
}

test('the start picture gives way to the first page and to nothing else, however late its code comes', async ({app}) => {
    const {page} = app;
    await page.addInitScript(watchFrames, ['SignInPageWrapper', 'NavigationTabBar', 'SidePanel']);
    // Holding back each script for 600 ms stretches the gaps between them, so that a wrong page in
    // between lasts long enough to be drawn.
    await page.route('**/*.js', async (route) => {
        await new Promise((resolve) => setTimeout(resolve, 600));
        await route.continue();
    });
    await app.open();
    await expect(page.getByLabel('Email or phone number')).toBeVisible();
    // Compares the whole list, so one more picture, even a blank one, fails here.
    await expect(page.locator('html')).toHaveAttribute('data-frames', '["SignInPageWrapper"]');

    // Waits for the handlers that still sleep; otherwise they would go on with a request whose
    // route has been taken away.
    await page.unrouteAll({behavior: 'wait'});
    await app.signIn(MAYA);
    // The init script runs again in the new document and begins with an empty set. Somebody who is
    // signed in must not see the sign-in page even for one frame.
    await page.reload();
    await expect(page.locator('html')).toHaveAttribute('data-frames', '["NavigationTabBar"]');
});

test('the first script has no character that would make a browser keep it at twice its size', async ({app}) => {
    await app.open();
    const addresses = await app.page.evaluate(() => [...document.querySelectorAll<HTMLScriptElement>('script[defer]')].map(({src}) => src));
    const scripts = await Promise.all(addresses.map(async (address) => (await app.page.request.get(address)).text()));
    // With no script found, the check below would pass without having looked at anything.
    expect(scripts.length).toBeGreaterThan(0);
    // Browsers can keep a string in one byte per character as long as no character lies above
    // U+00FF, so "é" is fine and a curly quote is not. The up to 40 characters after a match show
    // in the failure where it stands. `match` gives null, not an empty list, when nothing is
    // found.
    expect(scripts.join('').match(/[\u0100-\uffff].{0,40}/g)).toBeNull();
});

test('a page that fails leaves the rest of the app usable, and comes back on request', async ({app}) => {
    const {page} = app;
    await app.signIn(MAYA, 'settings/security');
    await expect(page.getByText('Security options')).toBeVisible();
    // The expression is put together as text, so `delegates` is source code: '{length: 1}' becomes
    // an object and 'null' becomes null.
    const setDelegates = (delegates: string) => page.evaluate(`Korund.merge('account', {delegatedAccess: {delegates: ${delegates}}})`);

    // It claims to have one entry but has neither that entry nor the methods of an array, which
    // breaks the page that draws it.
    await setDelegates('{length: 1}');
    await expect(page.getByTestId('GenericErrorPage')).toBeVisible();
    // The data is mended before the button is pressed, as the page is drawn again from the same
    // record.
    await setDelegates('null');
    await page.getByRole('button', {name: 'Refresh'}).click();
    await expect(page.getByText('Security options')).toBeVisible();

    await setDelegates('{length: 1}');
    await expect(page.getByTestId('GenericErrorPage')).toBeVisible();
    // This time the data stays broken: leaving for another page must work without a repair.
    await page.getByRole('button', {name: 'Preferences'}).click();
    await expect(page.getByText('App preferences')).toBeVisible();
});

test('when the server refuses the data, one is told and can ask again', async ({app}) => {
    const {page} = app;
    // `times: 1` refuses the first request only, so the one that the button sends gets through.
    await app.order({do: 'refuse', command: 'OpenApp', times: 1});
    await app.signIn(MAYA);
    // Listens before the click, so that a quick answer isn't missed, and passes over answers whose
    // `jsonCode` isn't 200.
    const isLoaded = page.waitForResponse(async (response) => response.url().includes('/api/OpenApp') && (await response.json()).jsonCode === 200);
    await page.getByRole('button', {name: 'Refresh and try again'}).click();
    await isLoaded;
    await expect(page.getByText("We couldn't load your data")).toHaveCount(0);
});

test('a version that the server no longer knows shows only the way to a newer one', async ({app}) => {
    await app.signIn(MAYA);
    // Ordered after signing in, which needs a server that still answers. The refusal carries the
    // record `updateRequired`, and the reload makes the app ask again.
    await app.order({do: 'refuse', korundData: [{korundMethod: 'set', key: 'updateRequired', value: true}]});
    await app.page.reload();
    await expect(app.page.getByRole('button', {name: 'Update app'})).toBeVisible();
    await expect(app.page.getByTestId('NavigationTabBar')).toHaveCount(0);
});

test('the link of the classic app makes the workspace that it describes, once', async ({app, server}) => {
    await app.signIn(MAYA);
    // Decoded, the link asks for `workspace/new` with the name "Garden Ltd".
    await app.open(`transition?email=${encodeURIComponent(MAYA)}&exitTo=workspace%2Fnew&policyName=Garden%20Ltd`);
    await expect(app.page).toHaveURL(/\/workspaces\/[0-9A-F]{16}/);
    const policyID = /workspaces\/(\w+)/.exec(app.page.url())?.[1] ?? '';
    // The address can change before the server has heard of the workspace, so the name is polled.
    await expect.poll(() => server.services.store.getPolicy(policyID)?.name).toBe('Garden Ltd');
    await app.page.reload();
    // Following the link a second time would make another ID, and the address would no longer hold
    // this one.
    await expect(app.page).toHaveURL(new RegExp(policyID));
});

describeSizes('help', (size) => {
    test('the help panel and the list of shortcuts open and close', async ({app}) => {
        const {page} = app;
        await app.signIn(MAYA);
        await page.getByTestId('SidePanelButton').filter({visible: true}).click();
        await expect(page.getByTestId('SidePanel')).toBeVisible();
        await page.keyboard.press('Escape');
        await expect(page.getByTestId('SidePanel')).toHaveCount(0);

        if (size === 'phone') {
            // There it covers the page, also after a restart, and going back closes it.
            await page.getByTestId('SidePanelButton').filter({visible: true}).click();
            // A reload before this is on disk would lose the open panel and make the next check
            // fail.
            await waitUntilSaved(page, '"openNarrowScreen":true');
            await page.reload();
            await expect(page.getByTestId('SidePanel')).toBeVisible();
            await expect(page.getByTestId('NavigationTabBar')).toBeVisible();
            // Going back must close the panel only: the tab bar beneath it has to be there still.
            await page.goBack();
            await expect(page.getByTestId('SidePanel')).toHaveCount(0);
            await expect(page.getByTestId('NavigationTabBar')).toBeVisible();
        }

        const {pathname} = new URL(page.url());
        await page.getByTestId('SidePanelButton').filter({visible: true}).click();
        await page.getByRole('button', {name: 'Chat with Dovetta'}).click();
        await expect(page.getByTestId('SidePanel')).toHaveCount(0);
        await expect(page.getByTestId('ReportHeaderTitle').filter({visible: true})).toContainText('Dovetta');
        await page.goBack();
        // Compares only the path with the one noted before the chat was opened, so a different
        // query doesn't matter.
        await expect(page).toHaveURL(({pathname: now}) => now === pathname);
        await expect(page.getByTestId('SidePanel')).toHaveCount(0);

        await page.keyboard.press('Control+j');
        await expect(page.getByText('Open search dialog')).toBeVisible();
        await page.keyboard.press('Escape');
        await expect(page.getByText('Open search dialog')).toHaveCount(0);
    });
});
