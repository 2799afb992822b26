/*
 * Fills the server with one account that has thousands of two-person chats. fillLargeAccount gets
 * the account from addBusyPerson, then writes straight to the store for each partner: a creation
 * action, the comments, the report with its last message, and the account's own read time.
 * Partners, authors, texts and times all follow from the loop index and one reading of the clock,
 * so nothing is left to chance.
 */
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Account} from '../accounts/Accounts';
import {joinAccount} from '../accounts/joinAccount';
import {buildChat, buildComment, buildCreatedAction} from '../records/builders';
import {describeLastMessage, type Records} from '../records/Records';
import type {Services} from '../Services';
import {finishFirstSteps} from './finishFirstSteps';

export type LargeAccountSize = {chats: number; messages: number};

export const LARGE_ACCOUNT_LOGIN = 'busy@example.com';
const DEFAULT_SIZE: LargeAccountSize = {chats: 5000, messages: 100_000};
const MINUTE_MS = 60_000;

const TEXTS = [
    'Could you look at the draft before lunch?',
    'Done. I have left two comments.',
    'The receipt is attached to the report.',
    'Thanks, that was quick!',
    'Shall we move the call to three?',
    'The new numbers look better than last month.',
    'I am on the train and will answer later.',
    'Approved. Have a good weekend.',
];

/** Somebody who has been here for long, and whom the app asks nothing at the start. */
export function addBusyPerson({accounts, clock, store}: Services, records: Records, login: string, name: {firstName: string; lastName: string}): Account {
    const busy = accounts.ensure(login);
    store.setDetails(busy.accountID, {displayName: `${name.firstName} ${name.lastName}`, ...name});
    // Arguments are evaluated first, so the account is already marked as validated when
    // joinAccount runs. The joining time lies 400 days back, well before the oldest chat of the
    // default size.
    joinAccount(
        {accounts, now: getDBTime(clock.now() - 400 * 24 * 60 * MINUTE_MS), recordsOf: () => records.as(busy.accountID)},
        accounts.update(busy.accountID, {isValidated: 1}),
    );
    finishFirstSteps(records, busy.accountID);
    // They have tried focus mode and gone back, or the app would switch to it by itself.
    records.setOwn(KORUNDKEYS.NVP_TRY_FOCUS_MODE, true, busy.accountID);
    return busy;
}

/** Somebody with thousands of chats, to measure what the app and the server make of it. The same every time but for the IDs. */
export function fillLargeAccount(services: Services, records: Records, {chats, messages}: LargeAccountSize = DEFAULT_SIZE): void {
    const {accounts, clock, store} = services;
    const now = clock.now();
    const busy = addBusyPerson(services, records, LARGE_ACCOUNT_LOGIN, {firstName: 'Busy', lastName: 'Bee'});

    // Rounded up, so that the chats hold at least as many places as there are messages. The
    // defaults give 20 each; 10 messages in 4 chats give 3, 3, 3 and 1.
    const perChat = Math.ceil(messages / chats);
    for (let index = 0; index < chats; index += 1) {
        const partner = accounts.ensure(`colleague${index + 1}@example.com`);
        store.setDetails(partner.accountID, {displayName: `Colleague ${index + 1}`});
        // Chats lie 11 minutes apart with the newest first: chat 0 ends now, chat 10 ends 110
        // minutes ago.
        const end = now - index * 11 * MINUTE_MS;
        // The last chats take what remains. Once the messages have run out the length is zero or
        // negative, which Array.from turns into an empty list.
        const actions = Array.from({length: Math.min(perChat, messages - index * perChat)}, (_, place) => {
            const author = (place + index) % 2 === 0 ? busy : partner;
            return buildComment(getDBTime(end - (perChat - place) * 3 * MINUTE_MS), author.accountID, TEXTS[(place * 3 + index) % TEXTS.length] ?? '');
        });
        // One step of three minutes before the first message, so the chat is older than all it
        // contains. With 20 per chat, it is made 63 minutes before `end` and the first message
        // comes at 60.
        const created = getDBTime(end - (perChat + 1) * 3 * MINUTE_MS);
        const chat = buildChat(created, [busy.accountID, partner.accountID]);
        store.actions.set(chat.reportID, buildCreatedAction(created, CONST.REPORT.OWNER_ACCOUNT_ID_FAKE));
        for (const action of actions) {
            store.actions.set(chat.reportID, action);
        }
        const key = memberKey(KORUNDKEYS.COLLECTION.REPORT, chat.reportID);
        store.set(key, {...chat, ...describeLastMessage(actions.at(-1))});
        // Every twentieth chat has something new.
        store.setOwn(busy.accountID, key, {reportID: chat.reportID, lastReadTime: index % 20 === 0 ? created : getDBTime(now)});
    }
}
