import type {Locator, Page} from '@playwright/test';
import {LARGE_ACCOUNT_LOGIN} from '../../server/demo/largeAccount';
import {startServer} from '../../server/testing';
import {timeUntilDrawn} from '../chat/inPage';
import {getAppFolder} from '../getAppFolder';
import {openContext, signIn} from '../signedInBrowser';
import {countRounds, formatMs, median, printTable} from '../table';

const ROUNDS = countRounds(5);
/** The slide of one page must not fall into the next measurement. */
const PAUSE_MS = 500;
const GOALS = {
    'create menu': 100,
    'amount step': 100,
    'participants step': 100,
    'a typed letter among 5,000 people': 50,
    confirmation: 100,
    'merchant step': 100,
    'from confirming to the card': 150,
};

type Round = Record<keyof typeof GOALS, number>;

const byID = (testID: string) => `[data-testid="${testID}"]`;
const PEOPLE = `${byID('IOURequestStepParticipants')} [role="option"]`;

async function time(page: Page, drawn: Parameters<typeof timeUntilDrawn>[0], act: () => Promise<void>): Promise<number> {
    const measuring = page.evaluate(timeUntilDrawn, drawn);
    // The page answers in order, so by now it listens.
    await page.evaluate(() => {});
    await act();
    const {ms} = await measuring;
    await page.waitForTimeout(PAUSE_MS);
    return ms;
}

/** One expense, for somebody whose chat has not been open yet. */
async function timeRound(page: Page, round: number): Promise<Round> {
    const button = (name: RegExp | string) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
    const press = async (control: Locator, selector: string, text: string) => {
        await control.hover();
        await page.mouse.down();
        return time(page, {event: 'pointerup', selector, text}, () => page.mouse.up());
    };
    const [dollars, colleague] = [`${20 + round}`, `Colleague 432${round}`];

    const menu = await press(page.getByTestId('floating-action-button'), '[role="menuitem"]', 'Create expense');
    const amount = await press(page.getByRole('menuitem', {name: 'Create expense'}).first(), byID('next-button'), 'Next');
    await page.getByRole('textbox', {name: 'Amount'}).fill(dollars);
    const participants = await press(button('Next'), PEOPLE, 'Colleague');
    // Among these, the one who is looked for is far down before the letter and in sight after it.
    await page.getByTestId('IOURequestStepParticipants').getByRole('textbox').fill('Colleague 43');
    await page.waitForTimeout(PAUSE_MS);
    const letter = await time(page, {event: 'keydown', selector: PEOPLE, text: colleague}, () => page.keyboard.press('2'));
    const confirmation = await press(page.locator(PEOPLE).filter({hasText: colleague}), byID('IOURequestStepConfirmation'), `$${dollars}.00`);
    const merchant = await press(button(/^Merchant/), byID('IOURequestStepMerchant'), 'Save');
    await page.getByRole('textbox', {name: 'Merchant'}).fill('Bakery');
    await button('Save').click();
    await page.getByTestId('IOURequestStepMerchant').waitFor({state: 'detached'});
    const card = await press(button(/^Create \$/), byID('TransactionPreview'), `$${dollars}.00`);
    return {
        'create menu': menu,
        'amount step': amount,
        'participants step': participants,
        'a typed letter among 5,000 people': letter,
        confirmation,
        'merchant step': merchant,
        'from confirming to the card': card,
    };
}

async function main(): Promise<void> {
    const server = await startServer({app: await getAppFolder(), isDev: true, state: 'large'});
    const context = await openContext();
    try {
        const page = await context.newPage();
        await signIn(page, server, LARGE_ACCOUNT_LOGIN);
        await page.route('**/api/RequestMoney*', () => {});
        const first = await timeRound(page, 0);
        const rounds: Round[] = [];
        for (let round = 1; round <= ROUNDS; round++) {
            rounds.push(await timeRound(page, round));
        }
        printTable({
            title: 'A manual expense in the large account, in Chromium',
            columns: ['first time', 'median after it', 'goal'],
            rows: (Object.keys(GOALS) as Array<keyof Round>).map((name) => ({
                name,
                values: [first[name], median(rounds.map((round) => round[name])), GOALS[name]].map(formatMs),
            })),
            notes: ['Each is from the press until the first frame that has it. The server never answers about the expenses.'],
        });
    } finally {
        await context.close();
        await server.close();
    }
}

void main();
