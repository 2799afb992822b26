import {availableParallelism, totalmem} from 'node:os';
import {defineConfig} from '@playwright/test';
import {BROWSER_ARGS, findBrowser} from './scripts/lib/browser.mjs';

/** Half of a journey is waiting, so each processor has one to carry on with. Its browser, server and tests need the memory. */
const WORKER_GIGABYTES = 2;
const workersOfFullRun = Math.max(2, Math.min(availableParallelism(), Math.floor(totalmem() / 1e9 / WORKER_GIGABYTES)));

/** Journeys drive the built app in a real browser. Each worker starts a local server of its own (tests/journeys/app.ts). */
export default defineConfig({
    testDir: './tests/journeys',
    globalSetup: './tests/setup/ensureBrowser.ts',
    outputDir: './test-results',
    // Both end only what hangs. Journeys wait for what they need to see and go on at once, however long a busy machine takes.
    timeout: 180_000,
    expect: {timeout: 30_000},
    fullyParallel: true,
    workers: process.env.CI ? workersOfFullRun : 3,
    retries: process.env.CI ? 2 : 0,
    reporter: process.env.CI ? 'line' : 'list',
    use: {
        browserName: 'chromium',
        // A journey is over before the code that is made quicker for later has paid for itself.
        launchOptions: {executablePath: findBrowser(), args: [...BROWSER_ARGS, '--js-flags=--no-opt --no-maglev']},
        viewport: {width: 1280, height: 800},
        // Sliding a wide page costs a sixth of a journey's work. Phone-sized windows, and those who press in a hurry, see all motion (tests/journeys/app.ts).
        contextOptions: {reducedMotion: 'reduce'},
        // Recording makes each step slower.
        trace: 'on-first-retry',
        screenshot: 'only-on-failure',
    },
});
