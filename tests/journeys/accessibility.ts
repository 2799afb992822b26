import {AxeBuilder} from '@axe-core/playwright';
import {expect, type Page} from '@playwright/test';

const NAME_RULE = 'label-content-name-mismatch';
/** These may hold for a moment only: a button fades in, or a page that has just been covered can be reached until it has slid away. */
const PASSING_RULES = ['color-contrast', 'aria-hidden-focus'];
const PASSED_WITHIN_MS = 30_000;

type Rules = {without?: readonly string[]; only?: string};

/** Colours are read once nothing fades any more. What turns for ever is not waited for, nor what stands still on a page that has been covered. */
function waitForAnimations(page: Page) {
    return page.waitForFunction(() =>
        document.getAnimations().every(({playState, effect}) => {
            const isShown = effect instanceof KeyframeEffect && effect.target?.checkVisibility();
            return playState !== 'running' || !isShown || effect.getTiming().iterations !== 1;
        }),
    );
}

/**
 * A control's name must hold what it shows. Axe reads all its texts as one, with nothing between them ("Priya Ramanpriya@example.com") and with
 * the letter of a workspace's picture, and so blames every row of two lines. What it blames is asked again here, text by text.
 */
function isNamedAsShown(page: Page, selector: string) {
    return page.evaluate((target) => {
        const control = document.querySelector(target);
        const toLetters = (text: string | null) => (text ?? '').toLowerCase().replace(/[^\p{L}\p{N}]/gu, '');
        const listTexts = (node: Node): string[] => {
            if (!(node instanceof Element)) {
                return [toLetters(node.textContent)];
            }
            return node.ariaHidden === 'true' || !node.checkVisibility() ? [] : [...node.childNodes].flatMap(listTexts);
        };
        return !!control && listTexts(control).every((text) => toLetters(control.ariaLabel).includes(text));
    }, selector);
}

/** What axe finds in these parts of the page, or in all of it. */
export async function findViolations(page: Page, selectors: readonly string[] = [], {without = [], only}: Rules = {}): Promise<string[]> {
    await waitForAnimations(page);
    // Otherwise axe opens another page to put its answers together, and describes all that is right: most of its work. What frames hold is made by others.
    const quick = new AxeBuilder({page})
        .setLegacyMode()
        .options({resultTypes: ['violations']})
        .exclude('iframe');
    const axe = selectors.reduce((builder, selector) => builder.include(selector), quick);
    // Whether everything lies in a landmark can only be asked of a whole page.
    const chosen = only ? axe.withRules(only) : axe.disableRules([...without, ...(selectors.length > 0 ? ['region'] : [])]);
    const deadline = Date.now() + PASSED_WITHIN_MS;
    let {violations} = await chosen.analyze();
    while (violations.some(({id}) => PASSING_RULES.includes(id)) && Date.now() < deadline) {
        await waitForAnimations(page);
        ({violations} = await chosen.analyze());
    }
    const found: string[] = [];
    for (const {id, nodes} of violations) {
        for (const {html, target, failureSummary} of nodes) {
            if (id !== NAME_RULE || !(await isNamedAsShown(page, String(target)))) {
                found.push(`${id}: ${html.slice(0, 300)}\n${failureSummary}`);
            }
        }
    }
    return found;
}

/**
 * The Tab key stops at one row of a list, and goes on through what that row holds. What it visits in any other row is a stop too many: with
 * a link in each message, nobody would reach the field beneath them. An editor in a row is found by everybody.
 */
function findNeedlessStops(page: Page): Promise<string[]> {
    return page.evaluate(() =>
        [...document.querySelectorAll<HTMLElement>('[data-chat-row][tabindex="-1"]')]
            .filter((row) => !row.contains(document.activeElement) && !row.querySelector('textarea'))
            .flatMap((row) => [...row.querySelectorAll<HTMLElement>('*')])
            // The browser also stops at what can only be scrolled.
            .filter((element) => {
                const isScroller = !element.hasAttribute('tabindex') && /auto|scroll/.test(getComputedStyle(element).overflowX);
                return (element.tabIndex >= 0 || (isScroller && element.scrollWidth > element.clientWidth)) && element.checkVisibility();
            })
            .map((control) => `a stop of the Tab key in a row without the focus: ${control.outerHTML.slice(0, 300)}`),
    );
}

export async function expectAccessible(page: Page, ...selectors: string[]): Promise<void> {
    expect([...(await findViolations(page, selectors)), ...(await findNeedlessStops(page))]).toEqual([]);
}
