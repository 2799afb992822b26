import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {test as base, expect, type Page} from '@playwright/test';
import {type ControlOrder, control, findValue, type RunningServer, startServer, TestClient} from '../../server/testing';
import {waitUntilSaved, writeStoredRecords} from './disk';
import {pressCalmly} from './pressCalmly';

export {expect};

const APP_FOLDER = process.env.APP_FOLDER ?? 'dist/web';
const SCRIPTS = join(APP_FOLDER, '_expo/static/js/web');
const PHONE = {width: 390, height: 844};
const WIDE = {width: 1280, height: 800};

/** For journeys in which something has to be seen sliding. Wide windows have no motion otherwise. */
export const WITH_MOTION = {contextOptions: {reducedMotion: 'no-preference'}} as const;

/** The address of the script that holds a text, as a pattern. Which one it is follows from what pages need together. */
export function findScript(text: string): string {
    const name = readdirSync(SCRIPTS).find((file) => file.endsWith('.js') && readFileSync(join(SCRIPTS, file), 'utf8').includes(text));
    if (!name) {
        throw new Error(`No script holds "${text}".`);
    }
    return `**/${name}`;
}

/** One person's browser, with what journeys do all the time. */
export class App {
    constructor(
        readonly page: Page,
        readonly server: RunningServer,
    ) {}

    /** Opens an address of the app, without a slash at its front. */
    async open(path = ''): Promise<void> {
        await this.page.goto(`${this.server.url}${path}`);
    }

    /**
     * The quick way in: this browser holds somebody's sign-in already, and the app opens with it. So it is loaded once.
     * Signing in has journeys of its own.
     */
    async signIn(login: string, path = ''): Promise<void> {
        const answer = await new TestClient(this.server.url).signIn(login);
        const keys = new Set(answer.korundData?.map(({key}) => key));
        await this.open('metadata.json');
        await writeStoredRecords(this.page, Object.fromEntries([...keys].map((key) => [key, findValue(answer, key)])));
        await this.open(path);
        if (!path) {
            await expect(this.page.getByTestId('NavigationTabBar')).toBeVisible();
        }
    }

    /** Lets somebody new have been here for a while: nobody shows them around. */
    async settle(login: string): Promise<void> {
        const client = new TestClient(this.server.url);
        await client.signIn(login);
        await client.send('SetNameValuePair', {name: 'nvp_onboarding', value: JSON.stringify({hasCompletedGuidedSetupFlow: true, selfTourViewed: true})});
    }

    /** Signs in with the link of a mail. */
    async signInByLink(login: string): Promise<void> {
        const client = new TestClient(this.server.url);
        await client.send('BeginSignIn', {email: login});
        const code = await client.readCode(login);
        const account = this.server.services.accounts.findByLogin(login);
        await this.open(`v/${account?.accountID}/${code}`);
        await expect(this.page.getByTestId('NavigationTabBar')).toBeVisible();
    }

    /** Orders trouble from the server, or another change that no person makes. */
    async order(order: ControlOrder): Promise<void> {
        await control(this.server.url, order);
    }

    async goOffline(): Promise<void> {
        await this.page.context().setOffline(true);
    }

    /** Loads the app anew without a connection, as one whose code lies on the device would. */
    async reloadOffline(): Promise<void> {
        // All chats come with one answer. On a busy machine they are drawn long before they are on the disk.
        await waitUntilSaved(this.page, '"participants":');
        await this.page.route(
            ({pathname}) => !pathname.startsWith('/api/'),
            async (route) => {
                const answer = await fetch(route.request().url(), {headers: {accept: route.request().headers().accept ?? '*/*'}});
                await route.fulfill({
                    status: answer.status,
                    contentType: answer.headers.get('content-type') ?? undefined,
                    body: Buffer.from(await answer.arrayBuffer()),
                });
            },
        );
        await this.page.reload();
    }

    async goOnline(): Promise<void> {
        await this.page.context().setOffline(false);
    }
}

type Fixtures = {
    server: RunningServer;
    app: App;
    /** Opens a second browser, for another person or another device. */
    openAnotherBrowser: () => Promise<App>;
};

/** Each journey finds the server as new, with the demo people in it. A page's error fails the journey. */
export const test = base.extend<Fixtures, {serverOfWorker: RunningServer}>({
    // A new server would pack the app's scripts anew.
    serverOfWorker: [
        // biome-ignore lint/correctness/noEmptyPattern: the tool reads which fixtures are needed out of this pattern
        async ({}, use) => {
            const server = await startServer({app: APP_FOLDER, isDev: true, state: 'empty'});
            await use(server);
            await server.close();
        },
        {scope: 'worker'},
    ],
    server: async ({serverOfWorker}, use) => {
        await control(serverOfWorker.url, {do: 'reset'});
        await use(serverOfWorker);
    },
    app: async ({page, server}, use) => {
        pressCalmly(page);
        const errors: string[] = [];
        page.on('pageerror', (error) => errors.push(error.stack || `${error.name}: ${error.message}`));
        await use(new App(page, server));
        expect(errors).toEqual([]);
    },
    openAnotherBrowser: async ({browser, server}, use) => {
        const contexts: Array<Awaited<ReturnType<typeof browser.newContext>>> = [];
        await use(async () => {
            const context = await browser.newContext();
            contexts.push(context);
            return new App(await context.newPage(), server);
        });
        await Promise.all(contexts.map((context) => context.close()));
    },
});

/** Runs a group of journeys on a phone-sized and on a wide window. */
export function describeSizes(title: string, body: (size: 'phone' | 'wide') => void): void {
    for (const [size, viewport] of [['phone', PHONE] as const, ['wide', WIDE] as const]) {
        test.describe(`${title} (${size})`, () => {
            test.use({viewport, hasTouch: size === 'phone', isMobile: size === 'phone', ...(size === 'phone' && WITH_MOTION)});
            body(size);
        });
    }
}
