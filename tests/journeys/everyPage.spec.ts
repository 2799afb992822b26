import {ROUTES} from '@/ROUTES';
import {expect, test} from './app';

/** These sign somebody in or out. */
const SIGN_IN_PATHS = /^(v|u|transition|sign-in-)/;
const WORDS: Readonly<Record<string, string>> = {iouType: 'create', action: 'create'};

const paths = new Set(
    Object.values(ROUTES)
        .map((route) => (typeof route === 'string' ? route : route.route))
        .map((pattern) => pattern.replace(/:(\w+)(\([^/]*\))?\??/g, (_, name: string) => WORDS[name] ?? '12'))
        .filter((path) => !SIGN_IN_PATHS.test(path)),
);

test('every address of the app opens a page that does not fail', async ({app}) => {
    test.setTimeout(240_000);
    const {page} = app;
    await app.signIn('maya@example.com');
    const failures: string[] = [];
    for (const path of paths) {
        // As the browser's own buttons do, without loading the app anew
        await page.evaluate((address) => {
            history.pushState(null, '', address);
            dispatchEvent(new PopStateEvent('popstate', {state: null}));
        }, `/${path}`);
        const hasPage = await page
            .waitForFunction((address) => location.pathname.startsWith(address.slice(0, 3)) && document.querySelector('[data-testid$=Page], [data-testid$=Screen]'), `/${path}`)
            .then(
                () => true,
                () => false,
            );
        if (!hasPage || (await page.getByTestId('ErrorPage').count()) > 0) {
            failures.push(path);
        }
    }
    expect(failures).toEqual([]);
});
