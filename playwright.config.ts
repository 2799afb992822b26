import {defineConfig} from '@playwright/test';

/** Journeys drive the built app in a real browser. Each worker starts a local server of its own (tests/journeys/app.ts). */
export default defineConfig({
    testDir: './tests/journeys',
    outputDir: './test-results',
    timeout: 60_000,
    expect: {timeout: 10_000},
    fullyParallel: true,
    workers: process.env.CI ? 4 : 3,
    retries: process.env.CI ? 1 : 0,
    reporter: process.env.CI ? 'line' : 'list',
    use: {
        browserName: 'chromium',
        launchOptions: {
            executablePath: process.env.BROWSER_PATH ?? '/usr/bin/chromium',
            args: [
                '--disable-background-networking',
                '--disable-component-update',
                '--disable-sync',
                '--no-first-run',
                ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
            ],
        },
        viewport: {width: 1280, height: 800},
        trace: 'retain-on-failure',
        screenshot: 'only-on-failure',
    },
});
