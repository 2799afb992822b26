// An account of any size in the app's own store, for measurements without a browser.
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {createMemoryStorage} from '@/korund/storage/memory';
import {IntlStore} from '@/languages';
import {initDerivedValues} from '@/libs/KorundDerived';
import {OUTLINES} from '@/libs/records/reportActionsOutline';
import {startUnreadIndicator} from '@/libs/services/UnreadIndicatorUpdater';
import type {PersonalDetailsList, ReportAction} from '@/types';
import {median} from './table';

const {REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;

export const CHANGES = 200;
const MESSAGES_PER_CHAT = 5;
const OWN_ID = 1_000_000;

/** The store with the app's own rules over it: the tab's dot and the unread count. */
export async function startStore(): Promise<void> {
    Korund.init({keys: KORUNDKEYS, storage: createMemoryStorage(), evictableKeys: [REPORT_ACTIONS], outlines: OUTLINES});
    await IntlStore.load('en');
    initDerivedValues();
    startUnreadIndicator({getCurrentReportID: () => undefined, addNavigationListener: () => {}});
}

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

let lastMessageID = 0;

function aMessage(actorAccountID: number): ReportAction {
    const reportActionID = String(++lastMessageID);
    const text = `Message ${reportActionID}`;
    const created = getDBTime(Date.UTC(2025, 0, 1) + lastMessageID);
    return {reportActionID, actionName: CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT, actorAccountID, created, message: [{type: 'COMMENT', html: text, text}]};
}

export async function fill(chats: number, peopleCount: number): Promise<void> {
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
export async function timeChanges(change: (count: number) => Promise<void>): Promise<number> {
    const times: number[] = [];
    for (let count = 0; count < CHANGES; count++) {
        const start = performance.now();
        await change(count);
        await new Promise((resolve) => setImmediate(resolve));
        times.push(performance.now() - start);
    }
    return median(times);
}

export function receiveMessage(count: number): Promise<void> {
    const id = count + 1;
    const message = aMessage(id);
    return Korund.update([
        mergeUpdate(memberKey(REPORT_ACTIONS, id), {[message.reportActionID]: message}),
        mergeUpdate(memberKey(REPORT, id), {lastMessageText: `Message ${count}`, lastVisibleActionCreated: message.created}),
    ]);
}
