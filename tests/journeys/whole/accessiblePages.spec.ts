import {listEveryPath} from '../../setup/everyPath';
import {findViolations} from '../accessibility';
import {expect, test} from '../app';
import {findRecords, showEverything, withRightRecords} from '../everyRecord';

/** Several browsers share the work. Each takes every sixteenth page, in a window of its own kind. */
const SHARES = 16;
const WINDOWS = [
    {name: 'phone, light', width: 390, height: 844, colorScheme: 'light'},
    {name: 'wide, dark', width: 1280, height: 800, colorScheme: 'dark'},
    {name: 'phone, dark', width: 390, height: 844, colorScheme: 'dark'},
    {name: 'wide, light', width: 1280, height: 800, colorScheme: 'light'},
] as const;
/** What lies beneath a page that leaves some of it to be seen. The Tab key doesn't come out of that page. */
const BENEATH = 'aria-hidden-focus';

// Recording hundreds of pages would take longer than opening them.
test.use({trace: 'off'});

for (let share = 0; share < SHARES; share++) {
    const {name, width, height, colorScheme} = WINDOWS[share % WINDOWS.length] ?? WINDOWS[0];
    test.describe(name, () => {
        test.use({viewport: {width, height}, colorScheme});

        test(`every page can be read and used by everybody: share ${share + 1}`, async ({app, server}) => {
            test.slow();
            showEverything(server);
            await app.signIn('maya@example.com');
            const {page} = app;
            const found: string[] = [];
            const records = await findRecords(app);
            const paths = listEveryPath(records).filter((_, index) => index % SHARES === share);
            for (const path of paths.map((one) => withRightRecords(one, records))) {
                await page.evaluate(async (address) => {
                    history.pushState(null, '', `/${address}`);
                    dispatchEvent(new PopStateEvent('popstate', {state: null}));
                    await new Promise((resolve) => setTimeout(resolve, 50));
                }, path);
                await page.locator('[data-testid$=Page], [data-testid$=Screen], iframe').filter({visible: true}).first().waitFor();
                found.push(...(await findViolations(page, [], {without: [BENEATH]})).map((violation) => `${path}\n${violation}`));
            }
            expect(found).toEqual([]);
        });
    });
}
