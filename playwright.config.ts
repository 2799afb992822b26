import {defineConfig} from '@playwright/test';

/** Journeys drive the built app in a real browser. Each worker starts a local server of its own (tests/journeys/app.ts). */
export default defineConfig({
    testDir: './tests/journeys',
    outputDir: './test-results',
    // Both end only what hangs. Journeys wait for what they need to see and go on at once, however long a busy machine takes.
    timeout: 180_000,
    expect: {timeout: 30_000},
    fullyParallel: true,
    workers: process.env.CI ? 4 : 3,
    retries: process.env.CI ? 2 : 0,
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
        // Recording makes each step slower.
        trace: 'on-first-retry',
        screenshot: 'only-on-failure',
    },
});
