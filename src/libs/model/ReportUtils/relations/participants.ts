import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {getReport, getReportMetadata} from '@/libs/records/reports';
import type {Maybe, Participants, PersonalDetails, PersonalDetailsList, Report, ReportMetadata} from '@/types';
import {isGroupChat, isInvoiceReport, isMoneyRequestReport, isSystemChat, isTaskReport, isThread} from '../facts/kinds';
import {getParticipantAccountIDs} from '../facts/members';
import {isOneOnOneChat} from './chatKinds';
import {isMoneyRequest} from './expenseKinds';

type Exclusions = {shouldExcludeHidden?: boolean; shouldExcludeDeleted?: boolean; shouldExcludeCurrentUser?: boolean};

/** Somebody who was invited by login stands there twice for a while: as the device made them up, and as the server knows them. */
function dropOptimisticDuplicates(accountIDs: number[]): number[] {
    const people = accountIDs.map(getPersonalDetail);
    const confirmedLogins = new Set(people.map((person) => (person?.isOptimisticPersonalDetail ? undefined : person?.login)));
    return accountIDs.filter((_, index) => {
        const person = people[index];
        return !(person?.isOptimisticPersonalDetail && person.login && confirmedLogins.has(person.login));
    });
}

function isBeingRemoved(accountID: number, metadata: Maybe<ReportMetadata>): boolean {
    const latest = metadata?.pendingChatMembers?.filter((member) => Number(member.accountID) === accountID).pop();
    return latest?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
}

export function excludeParticipantsForDisplay(
    accountIDs: number[],
    participants: Participants,
    metadata?: Maybe<ReportMetadata>,
    exclusions?: Exclusions,
): number[] {
    if (!exclusions) {
        return accountIDs;
    }
    const currentUserAccountID = getCurrentUserAccountID();
    return accountIDs.filter(
        (accountID) =>
            !(exclusions.shouldExcludeCurrentUser && accountID === currentUserAccountID) &&
            !(exclusions.shouldExcludeHidden && participants[accountID]?.notificationPreference === CONST.REPORT.NOTIFICATION_PREFERENCE.HIDDEN) &&
            !(exclusions.shouldExcludeDeleted && isBeingRemoved(accountID, metadata)),
    );
}

/** In the order of their IDs. A chat of two shows only the other one. */
export function getParticipantsAccountIDsForDisplay(
    report: Maybe<Report>,
    shouldExcludeHidden = false,
    shouldExcludeDeleted = false,
    shouldForceExcludeCurrentUser = false,
    reportMetadata?: Maybe<ReportMetadata>,
): number[] {
    const metadata = shouldExcludeDeleted ? (reportMetadata ?? getReportMetadata(report?.reportID)) : undefined;
    return excludeParticipantsForDisplay(dropOptimisticDuplicates(getParticipantAccountIDs(report)), report?.participants ?? {}, metadata, {
        shouldExcludeHidden,
        shouldExcludeDeleted,
        shouldExcludeCurrentUser: shouldForceExcludeCurrentUser || isOneOnOneChat(report) || isSystemChat(report),
    });
}

/** The rows of a page of members: only people of whom something is known. */
export function getParticipantsList(
    report: Maybe<Report>,
    personalDetails?: Maybe<PersonalDetailsList>,
    isRoomMembersList = false,
    reportMetadata?: Maybe<ReportMetadata>,
): number[] {
    const showsHidden = !isRoomMembersList && (isGroupChat(report) || isInvoiceReport(report) || isMoneyRequestReport(report) || isMoneyRequest(report));
    const accountIDs = getParticipantsAccountIDsForDisplay(report, !showsHidden, false, false, reportMetadata);
    const sharesLogin = (accountID: number, login: string | undefined) =>
        accountIDs.some((other) => other !== accountID && findPerson(other, personalDetails)?.login === login);

    return accountIDs.filter((accountID) => {
        const person = findPerson(accountID, personalDetails);
        if (person && !(isRoomMembersList && person.isOptimisticPersonalDetail && sharesLogin(accountID, person.login))) {
            return true;
        }
        Log.hmmm(
            isRoomMembersList
                ? `[RoomMembersPage] no personal details found for room member with accountID: ${accountID}`
                : `[ReportParticipantsPage] no personal details found for Group chat member with accountID: ${accountID}`,
        );
        return false;
    });
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getReportPersonalDetailsParticipants(
    report: Maybe<Report>,
    personalDetails?: Maybe<PersonalDetailsList>,
    reportMetadata?: Maybe<ReportMetadata>,
    isRoomMembersList = false,
): {chatParticipants: number[]; personalDetailsParticipants: PersonalDetailsList} {
    const chatParticipants = getParticipantsList(report, personalDetails, isRoomMembersList, reportMetadata);
    return {
        chatParticipants,
        personalDetailsParticipants: Object.fromEntries(chatParticipants.map((accountID) => [accountID, findPerson(accountID, personalDetails) ?? null])),
    };
}

function getAudience(report: Maybe<Report>): number[] {
    if (isTaskReport(report)) {
        return report?.managerID ? [report.managerID] : [];
    }
    const parent = isThread(report) && !isMoneyRequestReport(report) ? getReport(report?.parentReportID) : undefined;
    return getParticipantAccountIDs(isOneOnOneChat(parent) ? parent : report);
}

/** The people who get what is written in a report. */
export function getReportRecipientAccountIDs(report: Maybe<Report>, currentUserAccountID: number): number[] {
    const systemAccountIDs: readonly number[] = CONST.LEDGERRA_ACCOUNT_IDS;
    return getAudience(report).filter((accountID) => accountID !== currentUserAccountID && !systemAccountIDs.includes(accountID));
}

/** A person from the given list, such as that of a search result; without a list, from the store. */
export function findPerson(accountID: Maybe<number>, personalDetails?: Maybe<PersonalDetailsList>): PersonalDetails | undefined {
    return personalDetails && accountID ? (personalDetails[accountID] ?? undefined) : getPersonalDetail(accountID);
}
