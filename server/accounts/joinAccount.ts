import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Report, ReportAction} from '@/types';
import type {SignedOutCall} from '../commands/command';
import {buildChat, buildComment, buildCreatedAction, buildSelfChat} from '../records/builders';
import {describeLastMessage, type Records} from '../records/Records';
import type {Account} from './Accounts';

const GREETING = "Hi! I'm <b>Dovetta</b>, your assistant. Ask me anything about your expenses.<br />This is a local server, so I only listen.";

/** What everybody has from the first sign-in on: a chat with themselves and one with the assistant. */
export function joinAccount(call: Pick<SignedOutCall, 'accounts' | 'now' | 'recordsOf'>, account: Account): Account {
    const {accountID} = account;
    const joined = call.accounts.update(accountID, {isJoined: 1});
    const records = call.recordsOf(accountID);
    createReport(records, buildSelfChat(call.now, accountID), []);

    const assistantChat = buildChat(call.now, [accountID, CONST.ACCOUNT_ID.DOVETTA], {isDovettaChat: true});
    createReport(records, assistantChat, [buildComment(call.now, CONST.ACCOUNT_ID.DOVETTA, GREETING)]);
    records.setOwn(KORUNDKEYS.DOVETTA_REPORT_ID, assistantChat.reportID);
    records.setOwn(KORUNDKEYS.NVP_ONBOARDING, {hasCompletedGuidedSetupFlow: false, chatReportID: assistantChat.reportID});
    return joined;
}

/** Saves a report with its first messages, and tells its members. */
export function createReport(records: Records, report: Report, messages: ReportAction[], createdActionID?: string): void {
    const {store} = records;
    const createdAt = report.created ?? '';
    store.setAction(report.reportID, buildCreatedAction(createdAt, report.ownerAccountID ?? 0, createdActionID));
    for (const message of messages) {
        store.setAction(report.reportID, message);
    }
    const last = messages.at(-1);
    records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, report.reportID), {...report, ...(last && describeLastMessage(last))});
}
