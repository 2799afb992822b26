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

/** Runs in the page: goes from one address to the next as the browser's own buttons do, without loading the app anew. */
async function openAll(addresses: readonly string[]): Promise<string[]> {
    const failures = new Set<string>();
    let current = '';
    // A page may fail a moment after it was opened
    new MutationObserver(() => {
        if (document.querySelector('[data-testid=GenericErrorPage]')) {
            failures.add(current);
        }
    }).observe(document.body, {childList: true, subtree: true});

    for (const address of addresses) {
        current = address;
        history.pushState(null, '', `/${address}`);
        dispatchEvent(new PopStateEvent('popstate', {state: null}));
        await new Promise((resolve) => setTimeout(resolve, 30));
        if (!document.querySelector('[data-testid$=Page], [data-testid$=Screen]')) {
            failures.add(address);
        }
    }
    return [...failures];
}

test('every address of the app opens a page that does not fail', async ({app}) => {
    test.setTimeout(180_000);
    const {page} = app;
    await app.signIn('maya@example.com');
    expect(await page.evaluate(openAll, [...paths])).toEqual([]);
});
