import {type BrowserContext, chromium, type Page} from '@playwright/test';
import {type RunningServer, TestClient} from '../server/testing';
import {KORUNDKEYS} from '../src/KORUNDKEYS';

const CHATS_AT_ONCE = 500;
const ALL_MESSAGES = 100_000;

export async function openContext(): Promise<BrowserContext> {
    const {getLaunchOptions} = await import('../scripts/lib/browser.mjs');
    // A profile on disk, as people have it: private windows keep no compiled code.
    const context = await chromium.launchPersistentContext('', {
        ...getLaunchOptions(),
        viewport: {width: 1280, height: 800},
    });
    // The tool that runs this file marks functions with a helper that the page does not have.
    await context.addInitScript('globalThis.__name = (marked) => marked');
    return context;
}

export async function measureHeapMB(page: Page): Promise<number> {
    const session = await page.context().newCDPSession(page);
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize / 1e6;
}

/** The server sends only the newest chats' messages at first. Somebody who has used the app for years has them all. */
async function putMessagesOnDevice(page: Page, server: RunningServer): Promise<void> {
    const reportIDs = await page.evaluate((key) => Object.values(window.Korund?.getAll(key) ?? {}).map(({reportID}) => reportID), KORUNDKEYS.COLLECTION.REPORT);
    for (let start = 0; start < reportIDs.length; start += CHATS_AT_ONCE) {
        const records = reportIDs.slice(start, start + CHATS_AT_ONCE).map((reportID) => {
            const {actions} = server.services.store.actions.readPage(reportID, ALL_MESSAGES);
            return [KORUNDKEYS.COLLECTION.REPORT_ACTIONS + reportID, Object.fromEntries(actions.map((action) => [action.reportActionID, action]))];
        });
        await page.evaluate((text) => window.Korund?.multiSet(JSON.parse(text)), JSON.stringify(Object.fromEntries(records)));
    }
}

/** Signs somebody in over the link of the mail and waits until their data are on the device. */
export async function signIn(page: Page, server: RunningServer, login: string): Promise<void> {
    const client = new TestClient(server.url);
    const isNew = !server.services.accounts.findByLogin(login);
    if (isNew) {
        await client.send('SignUpUser', {email: login, preferredLocale: 'en'});
    }
    await client.signIn(login);
    // Neither the dialog for newcomers nor the question to old hands how they like the app may lie over the inbox.
    if (isNew) {
        await client.send('SetNameValuePair', {name: 'nvp_onboarding', value: JSON.stringify({hasCompletedGuidedSetupFlow: true, selfTourViewed: true})});
    }
    await client.send('RespondToProactiveAppReview', {response: 'skip'});
    await client.send('BeginSignIn', {email: login});
    const account = server.services.accounts.findByLogin(login);
    const hasOpened = page.waitForResponse((response) => response.url().includes('/api/OpenApp'), {timeout: 120_000});
    await page.goto(`${server.url}v/${account?.accountID}/${await client.readCode(login)}`);
    await (await hasOpened).finished();
    await page.getByTestId('NavigationTabBar').first().waitFor();
    // Thousands of records take their time to reach the disk.
    await page.waitForTimeout(10_000);
    await putMessagesOnDevice(page, server);
}
