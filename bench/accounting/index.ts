import {WORKSPACE_ID} from '../../server/demo/studio';
import {startServer, TestClient} from '../../server/testing';
import {measureTyping, meterWork} from '../lists';
import {openContext} from '../signedInBrowser';
import {formatMs, median, printTable} from '../table';

const VENDORS = 20_000;
const OPENINGS = 7;
const STREETS = ['Amberley', 'Birch', 'Corner', 'Dock', 'Elm', 'Foundry', 'Granary', 'Harbour'];
const TRADES = ['Taxi', 'Printing', 'Coffee', 'Hardware', 'Catering'];

const vendors = Array.from({length: VENDORS}, (_none, index) => {
    const [street = '', trade = ''] = [STREETS[index % STREETS.length], TRADES[index % TRADES.length]];
    return {id: `V${index}`, name: `${street} ${trade} ${index}`, glCode: `${40_000 + index}`};
});

/** Opens the vendors of an accounting system in the built app, from the row on the page before. */
async function main(): Promise<void> {
    const server = await startServer({app: process.env.APP_FOLDER ?? 'dist/web', isDev: true});
    const context = await openContext();
    try {
        const maya = new TestClient(server.url);
        await maya.signIn('maya@example.com');
        const policy = server.services.store.getPolicy(WORKSPACE_ID);
        const config = {nonReimbursableExpensesExportDestination: 'bill', nonReimbursableBillDefaultVendor: 'V12000'};
        // What was read is a workspace.
        server.services.store.set(`policy_${WORKSPACE_ID}` as never, {...policy, connections: {quickbooksOnline: {config, data: {vendors}}}} as never);
        const account = server.services.accounts.findByLogin('maya@example.com');
        await maya.send('BeginSignIn', {email: 'maya@example.com'});
        const page = context.pages()[0] ?? (await context.newPage());
        await page.goto(`${server.url}v/${account?.accountID}/${await maya.readCode('maya@example.com')}`);
        await page.getByTestId('NavigationTabBar').first().waitFor();
        await page.goto(`${server.url}workspaces/${WORKSPACE_ID}/accounting/quickbooks-online/export/company-card-expense-account`);
        const row = page.getByRole('button', {name: /^Default vendor/});
        await row.waitFor();
        await page.waitForTimeout(5000);
        const readWork = await meterWork(page);

        const openings: number[] = [];
        const work: number[] = [];
        for (let round = 0; round <= OPENINGS; round += 1) {
            const before = await readWork();
            openings.push(
                await row.evaluate(async (opener: HTMLElement) => {
                    const start = performance.now();
                    opener.click();
                    while (!document.querySelector('[role=option]')) {
                        await new Promise((resolve) => requestAnimationFrame(resolve));
                    }
                    await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve, 0)));
                    return performance.now() - start;
                }),
            );
            work.push((await readWork()) - before);
            if (round < OPENINGS) {
                await page.waitForTimeout(800);
                await page.goBack();
                await page.getByRole('option').first().waitFor({state: 'detached'});
                await page.waitForTimeout(800);
            }
        }
        await page.waitForTimeout(800);
        const before = await readWork();
        const keys = await measureTyping(page);
        const workOfKeys = ((await readWork()) - before) / keys.length;
        printTable({
            title: `${VENDORS} vendors of an accounting system, in Chromium`,
            columns: ['opening', 'its work', 'a typed letter', 'its work'],
            // The first opening loads code, which the app does ahead.
            rows: [{name: 'the default vendor', values: [median(openings.slice(1)), median(work.slice(1)), median(keys), workOfKeys].map(formatMs)}],
            notes: ['Goals: 150 ms to open, 50 ms for a letter. On a busy machine only the work of the processor counts.'],
        });
    } finally {
        await context.close();
        await server.close();
    }
}

void main();
