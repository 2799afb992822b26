import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Computation, Korund, memberKey} from '@/korund';
import {InboxOrder, inboxEntries, reportStates} from '@/libs/KorundDerived';
import {getFirstReportsInLHN, getOptionData, getReportsToDisplayInLHN, sortReportsToDisplayInLHN} from '@/libs/model/SidebarUtils';
import {getReport} from '@/libs/records/reports';
import {CHANGES, fill, receiveMessage, startStore, timeChanges} from '../account';
import {countRounds, formatMs, median, printTable} from '../table';

const {REPORT} = KORUNDKEYS.COLLECTION;

const CHATS = 5000;
const PINNED = 20;
const PEOPLE = 500;
const SIZES = [500, 20_000];
const ROWS = 30;
const SORTS = 41;
const ROUNDS = countRounds(3);

const {compare: localeCompare} = new Intl.Collator('en');

/** The store gives its records in no particular order. The same one every time. */
function shuffle<Item>(items: readonly Item[]): Item[] {
    return items.map((_item, index) => items[(index * 1999) % items.length]).filter((item) => item !== undefined);
}

async function measureOrder(): Promise<void> {
    await fill(CHATS, PEOPLE);
    await Promise.all(Array.from({length: PINNED}, (_, index) => Korund.merge(memberKey(REPORT, index * 97 + 1), {isPinned: true})));
    const reports = shuffle(Object.values(Korund.getAll(REPORT)));
    const entries = reports.flatMap(({reportID}) => inboxEntries.get(reportID) ?? []);
    if (entries.length !== CHATS) {
        throw new Error(`Only ${entries.length} chats have a row.`);
    }
    const getState = (reportID: string) => reportStates.get(reportID);
    const work: Record<string, () => unknown> = {
        'a plain sort by pin and time': () =>
            [...reports]
                .sort(
                    (left, right) =>
                        Number(!!right.isPinned) - Number(!!left.isPinned) ||
                        ((left.lastVisibleActionCreated ?? '') < (right.lastVisibleActionCreated ?? '') ? 1 : -1),
                )
                .map(({reportID}) => reportID),
        "the inbox's order": () => sortReportsToDisplayInLHN(entries, localeCompare),
        'which chats the first screen has': () => getFirstReportsInLHN(getState),
        'which of all chats have a row': () => getReportsToDisplayInLHN(reports, getState),
    };
    const times = Object.entries(work).map(([name, run]) => ({name, run, taken: [] as number[]}));
    for (let round = 0; round < SORTS; round++) {
        for (const {run, taken} of times) {
            const start = performance.now();
            run();
            taken.push(performance.now() - start);
        }
    }
    const plain = median(times[0]?.taken ?? []);
    printTable({
        title: `The inbox of ${CHATS} chats (medians of ${SORTS} rounds)`,
        columns: ['time', 'times the plain sort'],
        rows: times.map(({name, taken}) => ({name, values: [formatMs(median(taken)), (median(taken) / plain).toFixed(1)]})),
        notes: [
            'Goal: the order in at most three times the plain sort.',
            'The rules run for all chats once, in slices, when the first screen is there already.',
        ],
    });
}

async function measureOneChange(): Promise<void> {
    const order = new InboxOrder(localeCompare);
    order.start();
    for (let row = 1; row <= ROWS; row++) {
        new Computation(() => getOptionData(getReport(String(row)))).watch(() => {});
    }
    const lines = [
        {name: 'store, rules, place and row', follow: () => () => {}},
        {name: 'with a copy of all IDs for the list', follow: () => new Computation(() => order.getReportIDs()).watch(() => {})},
    ].map((line) => ({...line, times: SIZES.map((): number[] => [])}));
    for (let round = 0; round < ROUNDS; round++) {
        for (const [column, chats] of SIZES.entries()) {
            await fill(chats, PEOPLE);
            for (const [index, {follow, times}] of lines.entries()) {
                const stop = follow();
                // The oldest chats get the messages, so each goes the whole way up.
                times[column]?.push(await timeChanges((count) => receiveMessage(index * CHANGES + count)));
                stop();
                if (order.getReportIDs().length !== chats || order.getReportIDs()[0] !== String((index + 1) * CHANGES)) {
                    throw new Error('The chat with the last message is not the first.');
                }
            }
        }
    }
    printTable({
        title: `One message, until its chat is placed anew (medians of ${CHANGES} messages)`,
        columns: [...SIZES.map((chats) => `${chats} chats`), 'times'],
        rows: lines.map(({name, times}) => {
            const [small = Number.NaN, large = Number.NaN] = times.map(median);
            return {name, values: [`${small.toFixed(3)} ms`, `${large.toFixed(3)} ms`, (large / small).toFixed(1)]};
        }),
        notes: ['Goal: the same, which is at most twice.', 'The copy grows with the chats. It is made while the inbox is drawn and a row has moved.'],
    });
}

async function main(): Promise<void> {
    await startStore();
    await measureOrder();
    await measureOneChange();
    await Korund.close();
}

void main();
