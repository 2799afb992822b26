import {startServer} from '../../../server/testing';
import {App, expect, test} from '../app';

// Only a build that is not for development measures itself and tells the server. What it does then, no other journey sees.

let tracingService: string;

test.beforeAll(async () => {
    test.setTimeout(600_000);
    // The scripts are modules of the new kind, which the tool loads in this way only.
    const {buildTracedApp, TRACING_SERVICE} = await import('../../../scripts/lib/project.mjs');
    tracingService = TRACING_SERVICE;
    // `npm test` has built it already.
    const {code, output} = await buildTracedApp();
    expect(code, output).toBe(0);
});

/** Long enough for a loop to show, and shorter than the time between two signs of life. */
const QUIET_MS = 3000;

test('a release build falls quiet: on the sign-in page, after signing in, and after a change', async ({page}) => {
    const server = await startServer({app: 'dist/traced', isDev: true});
    const app = new App(page, server);
    const commands: string[] = [];
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    page.on('request', (request) => commands.push(...(/\/api\/(\w+)/.exec(request.url())?.slice(1) ?? [])));
    await page.route(`${tracingService}/**`, (route) => route.fulfill({status: 200, json: {}, headers: {'access-control-allow-origin': '*'}}));
    await page.route('https://releases.ledgerra.com/**', (route) => route.fulfill({json: {tag_name: '0.0.1'}}));
    const expectQuiet = () =>
        expect(async () => {
            const before = commands.length;
            await page.waitForTimeout(QUIET_MS);
            expect(commands.slice(before)).toEqual([]);
        }).toPass({timeout: 10 * QUIET_MS});

    try {
        await app.open();
        await expect(page.getByLabel('Email or phone number')).toBeVisible();
        await expectQuiet();

        await app.signIn('maya@example.com');
        const changing = page.waitForResponse((response) => response.url().includes('/api/TogglePinnedChat'));
        await page.getByRole('button', {name: 'Pin', exact: true}).click();
        expect(await (await changing).json()).toMatchObject({jsonCode: 200});
        await expectQuiet();

        // It does measure, once for each thing that is measured.
        const timings = commands.filter((command) => command === 'SendPerformanceTiming');
        expect(timings.length).toBeGreaterThan(0);
        expect(timings.length).toBeLessThan(10);
        expect(errors).toEqual([]);
    } finally {
        await server.close();
    }
});
