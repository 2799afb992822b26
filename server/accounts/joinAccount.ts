import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {SignedOutCall} from '../commands/command';
import {buildChat, buildComment, buildSelfChat} from '../records/builders';
import type {Account} from './Accounts';

const GREETING = "Hi! I'm <b>Dovetta</b>, your assistant. Ask me anything about your expenses.<br />This is a local server, so my answers are made up.";

/** What everybody has from the first sign-in on: a chat with themselves and one with the assistant. */
export function joinAccount(call: Pick<SignedOutCall, 'accounts' | 'now' | 'recordsOf'>, account: Account): Account {
    const {accountID} = account;
    const joined = call.accounts.update(accountID, {isJoined: 1});
    const records = call.recordsOf(accountID);
    records.createReport(buildSelfChat(call.now, accountID), []);

    const assistantChat = buildChat(call.now, [accountID, CONST.ACCOUNT_ID.DOVETTA], {isDovettaChat: true});
    records.createReport(assistantChat, [buildComment(call.now, CONST.ACCOUNT_ID.DOVETTA, GREETING)]);
    records.setOwn(KORUNDKEYS.DOVETTA_REPORT_ID, assistantChat.reportID);
    records.setOwn(KORUNDKEYS.NVP_ONBOARDING, {hasCompletedGuidedSetupFlow: false, chatReportID: assistantChat.reportID});
    return joined;
}
