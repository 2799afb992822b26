import {listEveryPath} from '../../setup/everyPath';
import {expect, test} from '../app';

/** Several browsers share the work. */
const PATHS_AT_A_TIME = 80;

const paths = listEveryPath();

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
        const isThere = () => !!document.querySelector('[data-testid$=Page], [data-testid$=Screen]');
        // The page that was open before goes first
        await new Promise((resolve) => setTimeout(resolve));
        for (let wait = 0; wait < 1000 && !isThere(); wait += 1) {
            await new Promise((resolve) => setTimeout(resolve, 20));
        }
        if (!isThere()) {
            failures.add(address);
        }
    }
    return [...failures];
}

// The narrow layout draws one page at a time. Recording several hundred of them would take longer than opening them.
test.use({viewport: {width: 390, height: 844}, trace: 'off'});

for (let first = 0; first < paths.length; first += PATHS_AT_A_TIME) {
    const addresses = paths.slice(first, first + PATHS_AT_A_TIME);
    test(`addresses open pages that do not fail: from ${addresses[0]} to ${addresses.at(-1)}`, async ({app}) => {
        await app.signIn('maya@example.com');
        expect(await app.page.evaluate(openAll, addresses)).toEqual([]);
    });
}
