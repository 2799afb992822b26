import {CONST} from '@/CONST';
import {buildOptimisticChatReport, getChatByParticipants, isDM, isGroupChat, isPolicyExpenseChat} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import type {Report, TransactionParticipant} from '@/types';
import {findChatOf, findPerson, isUnknownToServer} from '../newExpense/destination';
import type {Destination} from '../newExpense/types';

export type Person = NonNullable<Destination['person']>;

/** Where a bill is told of, and who shares it with the user. In a workspace's chat that is the workspace, and no person. */
export type Circle = {chat: Report; isNewChat: boolean; people: Person[]};

/** A person who was chosen from the recent chats names their chat, which is no place for a bill that others share too. */
function holdsAll(chat: Report, accountIDs: readonly number[]): boolean {
    return !(isDM(chat) || isGroupChat(chat)) || accountIDs.every((accountID) => chat.participants?.[accountID]);
}

/** @param accountIDs of the others, without the user */
export function getOrCreateOptimisticSplitChatReport(
    existingSplitChatReportID: string | undefined,
    participants: readonly TransactionParticipant[],
    accountIDs: readonly number[],
    ownAccountID = getCurrentUserAccountID(),
): {existingSplitChatReport: Report | null; splitChatReport: Report} {
    const named = findChatOf(getReport(existingSplitChatReportID || participants[0]?.reportID));
    const participantList = [...accountIDs, ownAccountID];
    const isGroup = accountIDs.length > 1;
    const found = named && holdsAll(named, accountIDs) ? named : getChatByParticipants(participantList, undefined, isGroup);
    if (found) {
        return {existingSplitChatReport: found, splitChatReport: found};
    }
    const group = {reportName: '', chatType: CONST.REPORT.CHAT_TYPE.GROUP, notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS};
    // With the user in it, so that a second bill finds it before the server has answered.
    return {existingSplitChatReport: null, splitChatReport: buildOptimisticChatReport({participantList, ...(isGroup && group)})};
}

export function listPeople(participants: readonly TransactionParticipant[]): Person[] {
    const people = participants.flatMap((participant) => (participant.isPolicyExpenseChat ? [] : (findPerson(participant) ?? [])));
    return [...new Map(people.map((person) => [person.accountID, person])).values()];
}

/** Nothing when there is nobody to share with. A chat that was chosen as a whole stands for its members. */
export function findCircle(participants: readonly TransactionParticipant[], existingSplitChatReportID?: string): Circle | undefined {
    const chosen = listPeople(participants);
    const accountIDs = chosen.map(({accountID}) => accountID);
    const {existingSplitChatReport: existing, splitChatReport: chat} = getOrCreateOptimisticSplitChatReport(
        existingSplitChatReportID,
        participants,
        accountIDs,
    );
    if (isPolicyExpenseChat(chat)) {
        return {chat, isNewChat: false, people: []};
    }
    const people = chosen.length ? chosen : listPeople(Object.keys(existing?.participants ?? {}).map((accountID) => ({accountID: Number(accountID)})));
    return people.length ? {chat, isNewChat: isUnknownToServer(chat), people} : undefined;
}
