import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {SignedOutCall} from '../commands/command';
import {isAskedToSign} from '../records/banks/bankSetUps';
import {buildChat, buildComment} from '../records/builders';
import {provideSelfChat} from '../records/chats/selfChat';
import {provideOwnWorkspace} from '../records/people/ownWorkspace';
import type {Records} from '../records/Records';
import {getWords} from '../words';
import type {Account} from './Accounts';

const {CHAT, INVOICE, IOU, WORKSPACE} = CONST.ONBOARDING_INVITE_TYPES;
const {CHAT_SPLIT, SUBMIT} = CONST.ONBOARDING_CHOICES;

/** How others have named somebody who had no account yet. Nothing for a person who comes of their own accord. */
function findInvitation({store}: Records, accountID: number) {
    const reports = store.listReportsFor(accountID);
    if (store.listPoliciesOf(accountID).length > 0) {
        return {inviteType: WORKSPACE, choice: SUBMIT};
    }
    const isOf = (type: string) => reports.some((report) => report.type === type);
    if (isOf(CONST.REPORT.TYPE.INVOICE)) {
        return {inviteType: INVOICE, choice: CHAT_SPLIT};
    }
    const isSigner = isAskedToSign(store, store.accounts.get(accountID).login);
    return reports.length > 0 || isSigner ? {inviteType: isOf(CONST.REPORT.TYPE.IOU) ? IOU : CHAT, choice: CHAT_SPLIT} : undefined;
}

/**
 * What everybody has from the first sign-in on: a chat with themselves, one with the assistant, and a currency for their own expenses.
 * Who was invited isn't asked what they came for.
 */
export function joinAccount(call: Pick<SignedOutCall, 'accounts' | 'now' | 'recordsOf'>, account: Account): Account {
    const {accountID} = account;
    const joined = call.accounts.update(accountID, {isJoined: 1});
    const records = call.recordsOf(accountID);
    const invitation = findInvitation(records, accountID);
    provideSelfChat(records, accountID, call.now);
    provideOwnWorkspace(records, accountID);

    const assistantChat = buildChat(call.now, [accountID, CONST.ACCOUNT_ID.DOVETTA], {isDovettaChat: true});
    records.createReport(assistantChat, [buildComment(call.now, CONST.ACCOUNT_ID.DOVETTA, getWords(records.store, accountID).greeting)]);
    records.setOwn(KORUNDKEYS.DOVETTA_REPORT_ID, assistantChat.reportID);
    records.mergeOwn(KORUNDKEYS.NVP_ONBOARDING, {hasCompletedGuidedSetupFlow: !!invitation, chatReportID: assistantChat.reportID});
    if (invitation) {
        records.setOwn(KORUNDKEYS.NVP_INTRO_SELECTED, invitation);
    }
    return joined;
}
