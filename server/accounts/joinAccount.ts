import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Report} from '@/types';
import type {SignedOutCall} from '../commands/command';
import {isAskedToSign} from '../records/banks/bankSetUps';
import {buildChat, buildComment} from '../records/builders';
import {isArchived} from '../records/chats/closedChats';
import {provideSelfChat} from '../records/chats/selfChat';
import {isPublicDomain} from '../records/people/colleagues';
import {getRequestToConfirm} from '../records/people/confirming';
import {provideOwnWorkspace} from '../records/people/ownWorkspace';
import type {Records} from '../records/Records';
import {getWords} from '../words';
import type {Account} from './Accounts';

const {CHAT, INVOICE, IOU, WORKSPACE} = CONST.ONBOARDING_INVITE_TYPES;
const {CHAT_SPLIT, SUBMIT} = CONST.ONBOARDING_CHOICES;

/** How others have named somebody who had no account yet. Nothing for a person who comes of their own accord. */
function findInvitation({store}: Records, accountID: number) {
    // Looking somebody up makes an empty chat with them. Who was removed again keeps a closed one.
    const isInvited = ({chatType, lastActorAccountID, reportID}: Report) => !!(chatType || lastActorAccountID) && !isArchived(store, reportID);
    const reports = store.listReportsFor(accountID).filter(isInvited);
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

    const {greeting} = getWords(records.store, accountID);
    // Those of private addresses have no colleagues who would look for them.
    const hasToConfirm = !account.isValidated && !isPublicDomain(account.login);
    const words = hasToConfirm ? `${greeting}<br />${getRequestToConfirm(records.store, accountID)}` : greeting;
    const assistantChat = buildChat(call.now, [accountID, CONST.ACCOUNT_ID.DOVETTA], {isDovettaChat: true});
    records.createReport(assistantChat, [buildComment(call.now, CONST.ACCOUNT_ID.DOVETTA, words)]);
    records.setOwn(KORUNDKEYS.DOVETTA_REPORT_ID, assistantChat.reportID);
    records.mergeOwn(KORUNDKEYS.NVP_ONBOARDING, {hasCompletedGuidedSetupFlow: !!invitation, chatReportID: assistantChat.reportID});
    if (invitation) {
        records.setOwn(KORUNDKEYS.NVP_INTRO_SELECTED, invitation);
    }
    return joined;
}
