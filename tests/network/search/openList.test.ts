/*
 * Holds an open search list against what changes while it is open, whether its reader or somebody
 * else makes the change. The main test plays a random run from a seed: others act on expenses
 * between the pages, and at the end the scrolled list must equal one opened by a fresh sign-in.
 * STEPS offers the possible acts, act picks and runs one, and story records them for the message
 * of a failure. The smaller tests each fix one situation, such as the sort order by language, a
 * long list or a lost connection.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Locale} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {fillManyExpenses} from '../../../server/demo/manyExpenses';
import {Records} from '../../../server/records/Records';
import {Changes} from '../../../server/updates/Changes';
import {look} from '../books/runBooks';
import {loadBookActions, type Step} from '../books/scene';
import {editSteps} from '../books/steps/edit';
import {workflowSteps} from '../books/steps/workflow';
import {Dice} from '../chains/runChains';
import {spend, track} from '../money/expenseActions';
import type {TestDevice} from '../TestDevice';
import {setUpTestWorld} from '../testWorld';
import {loadOpenList} from './openList';
import {handIn, loadSearchActions, openSearch} from './searchActions';

/** `LISTS=100` scrolls through as many lists, and `LISTS_SEED=41 LISTS=1` through one again. */
const LISTS = Number(process.env.LISTS ?? 3);
/**
 * The seeds count up from here, so three lists from seed 1 run with 1, 2 and 3. A failing title
 * names its seed, which is enough to run that one list again.
 */
const FIRST_SEED = Number(process.env.LISTS_SEED ?? 1);

// Without a screen there is no transition and no picture to wait for.
function mockRunSoon(callback: () => void) {
    // Still deferred by a timer rather than called at once, so callers get their cancel function
    // back before the callback runs.
    const timer = setTimeout(callback, 0);
    return () => clearTimeout(timer);
}
// Jest lifts these calls above the imports and lets a factory use an outer name only if it begins
// with "mock", so the function can't be renamed freely.
jest.mock('@/common/runAfterInteractions', () => ({runAfterInteractions: mockRunSoon}));
jest.mock('@/common/runAfterPaint', () => ({runAfterPaint: mockRunSoon}));

const loadActions = () => ({...loadBookActions(), ...loadSearchActions(), ...loadOpenList()});
type Device = TestDevice<ReturnType<typeof loadActions>>;

const world = setUpTestWorld(loadActions);

const QUERIES = ['type:expense', 'type:expense sort-by:merchant sort-order:asc', 'type:expense status:drafts,outstanding', 'type:expense-report'];

/**
 * A name that the given steps lack is dropped without an error, so a step renamed in its own
 * module would quietly vanish from the runs.
 */
const choose = (steps: Record<string, Step>, ...names: string[]) => Object.fromEntries(Object.entries(steps).filter(([name]) => names.includes(name)));

/**
 * A step first looks at the scene and gives a function to run, or nothing if the scene has no use
 * for it. Looking must not change anything, since act looks at every step and runs just one.
 */
const STEPS: Record<string, Step> = {
    claim: (scene) => {
        const {device, dice} = scene;
        // Counting from 10 keeps month and day at two digits without padding. The date is rolled
        // while looking, the merchant only when the step runs.
        const created = `2026-${10 + dice.roll(3)}-${10 + dice.roll(19)}`;
        return () => spend(device, scene.world.findExpenseChat(device, FESTIVAL_ID), {created, merchant: dice.pick(['Airport bus', 'Noodle Bar', 'Zoo'])});
    },
    'date back': ({device, expenses}) => {
        // Without an expense whose date this person may edit, find gives undefined and the step
        // doesn't count as possible. The fixed date is older than those that claim gives, so the
        // row has to travel far in a list sorted by date.
        const expense = expenses.find(({action}) => device.actions.rules.canEditFieldOfMoneyRequest(action, CONST.EDIT_REQUEST_FIELD.DATE));
        return expense && (() => device.actions.updateMoneyRequestDate({transactionID: expense.transactionID, value: '2020-02-29'}));
    },
    ...choose(editSteps, 'edit the amount', 'edit the category', 'edit the merchant', 'delete', 'move'),
    ...choose(workflowSteps, 'submit', 'approve', 'retract', 'delete a report'),
};

/**
 * Lets one of the people do one possible thing and returns a line for the story.
 */
async function act(people: Device[], dice: Dice): Promise<string> {
    const device = dice.pick(people);
    const scene = device && look(world, device, people, dice, FESTIVAL_ID);
    // All steps are asked in the order of STEPS, and some roll the dice while they are asked.
    // Adding or reordering steps therefore changes what an old seed plays.
    const possible = Object.entries(scene ? STEPS : {}).flatMap(([name, step]) => {
        const run = scene && step(scene);
        return run ? {name, run} : [];
    });
    // If nobody or nothing can be picked, an empty act named "nothing" takes its place, so the
    // story still shows the turn.
    const {name, run} = dice.pick(possible) ?? {name: 'nothing', run: () => {}};
    await run();
    return `${device?.accountID} ${name}`;
}

test.each(Array.from({length: LISTS}, (_, index) => FIRST_SEED + index))(
    'a list that is scrolled to its end while three others work is what a new search finds, and so is what is ticked (seed %d)',
    async (seed) => {
        const dice = new Dice(seed);
        const [tomas, elif, maya, priya] = [
            await world.signIn('tomas'),
            await world.signIn('elif@crew'),
            await world.signIn('maya'),
            await world.signIn('priya'),
        ];
        // His device hears of what Maya and Priya do, but not of what Elif does.
        const [areHeard, people] = dice.pick([[true, [maya, priya]] as const, [false, [elif]] as const, [false, [elif, maya, priya]] as const]) ?? [];
        const query = dice.pick(QUERIES) ?? '';
        const story = [query];
        const work = async () => {
            for (let left = 1 + dice.roll(4); left > 0; left--) {
                story.push(await act([...(people ?? [])], dice));
            }
        };
        await work();
        await world.settle();
        const list = await tomas.actions.openList(query);
        while (list.hasMore()) {
            await work();
            // Depending on the roll, the next page is asked for either after the changes have
            // arrived or while they may still be under way.
            await (dice.roll(2) && world.settle());
            await list.scrollOn();
            story.push(`${list.readRows().length} rows`);
        }
        await work();
        await world.settle();
        await list.settle();
        // The rows have to be read before tickAll, because the later comparisons tell apart what
        // the list showed by itself and what it shows after ticking.
        const untouched = list.readRows();
        const ticked = await list.tickAll();

        // The same person signs in once more, and this list is opened only after the work has
        // ended, so it gives the result to compare with.
        const anew = await (await world.signIn('tomas')).actions.openList(query);
        while (anew.hasMore()) {
            await anew.scrollOn();
        }
        // The story stands on both sides, so it never causes a failure itself but is printed with
        // one.
        expect({story, rows: list.readRows()}).toEqual({story, rows: anew.readRows()});
        // For changes the device doesn't hear of, both sides become empty and the comparison
        // passes without saying anything about the rows.
        expect({story, rows: areHeard ? untouched : []}).toEqual({story, rows: areHeard ? anew.readRows() : []});
        expect({story, ticked}).toEqual({story, ticked: await anew.tickAll()});
    },
);

test('later pages go on where the last one has ended, in every language', async () => {
    const tomas = await world.signIn('tomas');
    const orders = Object.values(CONST.LOCALES).map((locale): [Locale, string] => [locale, 'status']);
    // Sorts by status once in each language, then by tag in English alone.
    for (const [locale, column] of [...orders, ['en', 'tag'] as const]) {
        await tomas.app.IntlStore.load(locale);
        // The app's texts, the account's setting on the server and the list's own context must all
        // name the same language, or the two sides could order the rows differently.
        world.server.services.store.setOwn(tomas.accountID, KORUNDKEYS.NVP_PREFERRED_LOCALE, locale);
        const list = await tomas.actions.openList(`type:expense sort-by:${column} sort-order:asc`, locale);
        const readKeys = () => list.readRows().map(({keyForList}) => keyForList);
        const firstPage = readKeys();
        await list.scrollOn();
        // If a row of the second page sorted in among the first ones, the leading keys would shift
        // and no longer match.
        expect({locale, column, rows: readKeys().slice(0, firstPage.length)}).toEqual({locale, column, rows: firstPage});
        list.close();
    }
});

test('whoever has scrolled past hundreds of rows also sees a new expense', async () => {
    const {services} = world.server;
    fillManyExpenses(services, new Records(services.store, new Changes(), 0), 620);
    const keeper = await world.signIn('books');
    const list = await keeper.actions.openList('type:expense');
    // The second condition ends the scrolling early, so the new expense arrives while the list is
    // longer than 500 rows but not necessarily complete. The length is checked again below, in
    // case the list ended sooner.
    while (list.hasMore() && list.readRows().length <= 500) {
        await list.scrollOn();
    }
    const {transactionID} = track(keeper, {created: services.clock.text().slice(0, 10)});
    await world.settle();
    await list.settle();
    expect(list.readRows().length).toBeGreaterThan(500);
    expect(list.readRows().map(({keyForList}) => keyForList)).toContain(transactionID);
});

test('an expense that is gone when its reader exports leaves the open list', async () => {
    const [tomas, elif] = [await world.signIn('tomas'), await world.signIn('elif@crew')];
    const {expenses} = handIn(elif, FESTIVAL_ID, ['Kiosk']);
    await world.settle();
    const list = await tomas.actions.openList('type:expense kiosk');
    expect(list.readRows()).toHaveLength(1);
    // Nobody tells his device of it
    world.server.services.store.set(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, expenses[0]?.transactionID ?? ''), null);
    // The expense was removed straight from the server's store, so only this recheck can make the
    // list find out.
    await list.recheck();
    expect(list.readRows()).toEqual([]);
});

test('without a connection a list that was found before a reload shows what its reader has changed since', async () => {
    const priya = await world.signIn('priya');
    const {expenses} = handIn(priya, FESTIVAL_ID, ['Kiosk'], {isSubmitted: false});
    await openSearch(priya, 'type:expense kiosk');
    await priya.restart();
    // The connection goes before the merchant is changed, so no new search can answer. The row
    // still belongs to the list because the earlier search found it under its old merchant, yet it
    // must show the new one.
    await priya.goOffline();
    priya.actions.updateMoneyRequestMerchant(expenses[0]?.transactionID ?? '', expenses[0]?.threadID ?? '', 'Newsstand');
    const list = await priya.actions.openList('type:expense kiosk');
    expect(list.readRows()).toMatchObject([{formattedMerchant: 'Newsstand'}]);
});

test("a row names the new approver, and can't be deleted once somebody has approved it", async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const {reportID} = handIn(priya, FESTIVAL_ID, ['Kiosk']);
    await world.settle();
    const {expenses} = await openSearch(priya, 'type:expense kiosk');
    expect(expenses()).toMatchObject([{formattedTo: 'Tomas Okafor', canDelete: true}]);
    const report = maya.actions.rules.getReport(reportID);
    maya.actions.assignReportToMe(report);
    await world.settle();
    // The snapshot is read anew by each call of expenses, so the same search shows first the new
    // approver and then, after the approval, that deleting is no longer possible.
    expect(expenses()).toMatchObject([{formattedTo: 'Maya Lindqvist', canDelete: true}]);
    maya.actions.approveMoneyRequest(report);
    await world.settle();
    expect(expenses()).toMatchObject([{canDelete: false}]);
});
