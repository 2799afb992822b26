import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Computation, Korund, memberKey, mergeUpdate} from '@/korund';
import {createMemoryStorage} from '@/korund/storage/memory';
import {IntlStore} from '@/languages';
import {initDerivedValues} from '@/libs/KorundDerived';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {OUTLINES} from '@/libs/records/reportActionsOutline';
import {getReportAttributes} from '@/libs/records/reportAttributes';
import {startUnreadIndicator} from '@/libs/services/UnreadIndicatorUpdater';
import type {PersonalDetailsList, ReportAction} from '@/types';
import {median, printTable} from '../table';

const {REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;

const SIZES = [500, 20_000];
const PEOPLE = 500;
const MESSAGES_PER_CHAT = 5;
const ROWS = 30;
const CHANGES = 200;
const ROUNDS = 3;
const OWN_ID = 1_000_000;

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

let lastMessageID = 0;

function aMessage(actorAccountID: number): ReportAction {
    const reportActionID = String(++lastMessageID);
    const text = `Message ${reportActionID}`;
    const created = getDBTime(Date.UTC(2025, 0, 1) + lastMessageID);
    return {reportActionID, actionName: CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT, actorAccountID, created, message: [{type: 'COMMENT', html: text, text}]};
}

async function fill(chats: number, peopleCount: number): Promise<void> {
    await Korund.clear();
    const people: PersonalDetailsList = {};
    const records: Record<string, unknown> = {[KORUNDKEYS.SESSION]: {accountID: OWN_ID, email: 'me@example.com'}, [KORUNDKEYS.PERSONAL_DETAILS_LIST]: people};
    const member = {notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS};
    for (let id = 1; id <= chats; id++) {
        const accountID = ((id - 1) % peopleCount) + 1;
        people[accountID] = {accountID, login: `person${accountID}@example.com`, displayName: `Person ${accountID}`};
        const messages = Array.from({length: MESSAGES_PER_CHAT}, () => aMessage(accountID));
        const time = messages.at(-1)?.created;
        records[memberKey(REPORT_ACTIONS, id)] = Object.fromEntries(messages.map((message) => [message.reportActionID, message]));
        records[memberKey(REPORT, id)] = {
            reportID: String(id),
            type: CONST.REPORT.TYPE.CHAT,
            reportName: 'Chat Report',
            participants: {[OWN_ID]: member, [accountID]: member},
            lastMessageText: 'Hello',
            lastVisibleActionCreated: time,
            lastReadTime: id % 20 === 0 ? '' : time,
        };
    }
    await Korund.multiSet(records);
    // Until every report's state is known and the messages have left memory.
    await pause(3000);
}

/** The time of one change, until it is saved and everything that follows from it has been worked out. */
async function timeChanges(change: (count: number) => Promise<void>): Promise<number> {
    const times: number[] = [];
    for (let count = 0; count < CHANGES; count++) {
        const start = performance.now();
        await change(count);
        await new Promise((resolve) => setImmediate(resolve));
        times.push(performance.now() - start);
    }
    return median(times);
}

function receiveMessage(count: number): Promise<void> {
    const id = count + 1;
    const message = aMessage(id);
    return Korund.update([
        mergeUpdate(memberKey(REPORT_ACTIONS, id), {[message.reportActionID]: message}),
        mergeUpdate(memberKey(REPORT, id), {lastMessageText: `Message ${count}`, lastVisibleActionCreated: message.created}),
    ]);
}

const rename = (count: number) => Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[(count % ROWS) + 1]: {displayName: `Renamed ${count}`}});

/** The app's own rules over its store: the tab's dot, the unread count, some rows, and a lookup by login. */
async function main(): Promise<void> {
    Korund.init({keys: KORUNDKEYS, storage: createMemoryStorage(), evictableKeys: [REPORT_ACTIONS], outlines: OUTLINES});
    await IntlStore.load('en');
    initDerivedValues();
    startUnreadIndicator({getCurrentReportID: () => undefined, addNavigationListener: () => {}});
    for (let row = 1; row <= ROWS; row++) {
        new Computation(() => [getReportAttributes(String(row)), getPersonalDetailByLogin(`person${row}@example.com`)]).watch(() => {});
    }

    const results = new Map<string, number[][]>();
    const note = (line: string, column: number, time: number) => {
        const columns = results.get(line) ?? SIZES.map((): number[] => []);
        columns[column]?.push(time);
        results.set(line, columns);
    };
    for (let round = 0; round < ROUNDS; round++) {
        for (const [column, chats] of SIZES.entries()) {
            await fill(chats, PEOPLE);
            note('one incoming message', column, await timeChanges(receiveMessage));
            note(`one of ${PEOPLE} people renamed`, column, await timeChanges(rename));
        }
    }
    for (const [column, chats] of SIZES.entries()) {
        await fill(chats, chats);
        note('one renamed, as many people as chats', column, await timeChanges(rename));
    }
    await Korund.close();

    printTable({
        title: `One change in a small and in a large account (medians of ${CHANGES} changes)`,
        columns: [...SIZES.map((chats) => `${chats} chats`), 'times'],
        rows: [...results].map(([name, columns]) => {
            const [small = Number.NaN, large = Number.NaN] = columns.map(median);
            return {name, values: [`${small.toFixed(3)} ms`, `${large.toFixed(3)} ms`, (large / small).toFixed(1)]};
        }),
        notes: ['Goal: at most twice.', 'All people are one record, which is copied and saved whole: the last line grows with them, not with the chats.'],
    });
}

void main();
