import type {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {
    buildOptimisticChatReport,
    buildOptimisticSelfDMReport,
    findOpenDebt,
    findSelfDMReportID,
    getChatByParticipants,
    getReportOrDraftReport,
    isDM,
    isMoneyRequestReport,
    isOpenExpenseReport,
    isPolicyExpenseChat,
    isReportOwner,
    isReportPendingDeletion,
    isThread,
    shouldCreateNewMoneyRequestReport,
} from '@/libs/model/ReportUtils';
import {generateAccountID} from '@/libs/model/UserUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getMember} from '@/libs/records/getMember';
import {getPersonalDetail, getPersonalDetailByLogin} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {getReport, getReportsOfChat} from '@/libs/records/reports';
import {addSMSDomainIfPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import type {Maybe, Policy, Report, TransactionParticipant, ValueOf} from '@/types';
import type {Destination} from './types';

export type DestinationOptions = {
    /** The chat or report that the flow was started from. It counts only when it is the participant's. */
    report?: Maybe<Report>;
    /** A person by account or login, or a workspace chat. */
    participant?: Maybe<TransactionParticipant>;
    policy?: Maybe<Policy>;
    /** The report that the expense before it in a batch went to. */
    existingIOUReportID?: string;
    optimisticChatReportID?: string;
    isScan?: boolean;
    action?: ValueOf<typeof CONST.IOU.ACTION>;
};

/** Somebody who is known only by their login gets a made-up account until the server has answered. */
export function findPerson(participant: Maybe<TransactionParticipant>): Destination['person'] {
    const login = addSMSDomainIfPhoneNumber(participant?.login ?? '').toLowerCase();
    const known = getPersonalDetailByLogin(login) ?? getPersonalDetail(participant?.accountID);
    const accountID = known?.accountID ?? (participant?.accountID || (login ? generateAccountID(login) : undefined));
    return accountID && accountID !== getCurrentUserAccountID() ? {accountID, login: known?.login ?? login} : undefined;
}

/** The chat of a report, or the chat itself. As it is stored now: what a screen hands over may not know of the expense before this one. */
export function findChatOf(report: Maybe<Report>): Report | undefined {
    return isMoneyRequestReport(report) ? getReportOrDraftReport(report?.chatReportID) : getReportOrDraftReport(report?.reportID, undefined, report);
}

/** A chat that the server has refused is made again under its ID, so that its error goes when that works. */
export function isUnknownToServer({reportID}: Report): boolean {
    const stored = getReport(reportID);
    return !stored || !!stored.errorFields?.createChat;
}

function findChat({report, participant, policy: givenPolicy, optimisticChatReportID}: DestinationOptions): Destination | undefined {
    const origin = findChatOf(report);
    const named = participant?.isPolicyExpenseChat ? getReportOrDraftReport(participant.reportID) : undefined;
    const person = findPerson(participant);
    const workspaceChat = named ?? (person && !participant?.isPolicyExpenseChat ? undefined : origin);
    if (workspaceChat && isPolicyExpenseChat(workspaceChat)) {
        const {policyID} = workspaceChat;
        const policy = givenPolicy?.id === policyID ? givenPolicy : (getPolicy(policyID) ?? getMember(KORUNDKEYS.COLLECTION.POLICY_DRAFTS, policyID));
        return {chat: workspaceChat, isNewChat: false, policy: policy ?? undefined};
    }
    if (!person) {
        return undefined;
    }
    const participantList = [person.accountID, getCurrentUserAccountID()];
    const isTheirs = !!origin && isDM(origin) && !isThread(origin) && Object.keys(origin.participants ?? {}).length === 2;
    const existing = isTheirs && origin.participants?.[person.accountID] ? origin : getChatByParticipants(participantList);
    const chat = existing ?? buildOptimisticChatReport({participantList, optimisticReportID: getFreeReportID(optimisticChatReportID)});
    return {chat, isNewChat: isUnknownToServer(chat), person};
}

export function getFreeReportID(reportID: string | undefined): string | undefined {
    return getReport(reportID) ? undefined : reportID;
}

/** The chat names the report that was begun last. An earlier one may still be open when that one has been paid. */
function findNewestDraft(chat: Report): Report | undefined {
    const drafts = getReportsOfChat(chat.reportID).filter((report) => isOpenExpenseReport(report) && isReportOwner(report) && !isReportPendingDeletion(report));
    return [...drafts].sort((one, other) => (other.created ?? '').localeCompare(one.created ?? ''))[0];
}

/** The chat and the report that take an expense for a person or a workspace. Nothing when the participant is neither. */
export function findDestination(options: DestinationOptions): Destination | undefined {
    const destination = findChat(options);
    if (!destination) {
        return undefined;
    }
    const {chat} = destination;
    const {report, existingIOUReportID, isScan = false, action} = options;
    const chosenID = existingIOUReportID ?? (isMoneyRequestReport(report) ? report?.reportID : undefined);
    const chosen = getReport(chosenID)?.chatReportID === chat.reportID ? getReport(chosenID) : undefined;
    // A scan gets a report of its own only where nobody has chosen one for it.
    const canTake = (candidate: Report | undefined) =>
        !isReportPendingDeletion(candidate) && !shouldCreateNewMoneyRequestReport(candidate, chat, isScan && !chosen, action);
    const latest = chosen ?? getReport(chat.iouReportID ?? undefined);
    if (canTake(latest)) {
        return {...destination, report: latest};
    }
    const earlier = chosen ? undefined : (findOpenDebt(getReportsOfChat(chat.reportID)) ?? findNewestDraft(chat));
    return earlier && canTake(earlier) ? {...destination, report: earlier} : destination;
}

/** The chat with oneself, where expenses without a report are kept. */
export function findPersonalSpace(): Destination {
    const chat = getReport(findSelfDMReportID()) ?? buildOptimisticSelfDMReport(getDBTime());
    return {chat, isNewChat: isUnknownToServer(chat)};
}
