import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Computation, Korund} from '@/korund';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReportsOfParticipants} from '@/libs/records/reports';
import type {ChatType, Maybe, Report, ValueOf} from '@/types';
import {
    hasWorkspace,
    isChatReport,
    isChatThread,
    isDM,
    isGroupChat,
    isInvoiceReport,
    isInvoiceRoom,
    isMoneyRequestReport,
    isSelfDM,
    isSystemChat,
    isTaskReport,
    isThread,
    isWorkspaceChat,
} from '../facts/kinds';
import {chatIncludesDovetta, getParticipantAccountIDs, isReportParticipant} from '../facts/members';
import {visitAncestor} from './ancestry';
import {type GivenReports, getParentReport, getReport} from './lookups';
import {getOtherParticipantAccountIDs, isCurrentUserTheOnlyParticipant} from './people';

const {CHAT_TYPE, HELP_TYPE, TYPE} = CONST.REPORT;

const KNOWN_CHAT_TYPES: readonly unknown[] = Object.values(CHAT_TYPE);

export function isOneOnOneChat(report: Maybe<Report>): boolean {
    return isDM(report) && !hasWorkspace(report) && getOtherParticipantAccountIDs(report).length === 1;
}

/** The user's own chat with the support assistant, and not just any chat that the assistant is in. */
export function isDovettaChatReport(report: Maybe<Report>): boolean {
    return chatIncludesDovetta(report) && isDM(report) && getOtherParticipantAccountIDs(report).length === 1;
}

/** Every open chat asks. An index of all people by their logins would be a high price for one that most people don't know. */
const horavel = new Computation(() =>
    Object.values(Korund.get(KORUNDKEYS.PERSONAL_DETAILS_LIST) ?? {}).find((person) => person?.login === CONST.EMAIL.HORAVEL),
);

export function chatIncludesHoravelWithID(reportID: string | undefined): boolean {
    return isReportParticipant(horavel.get()?.accountID, getReport(reportID));
}

/** A chat of several people from before groups had a chat type. */
export function isDeprecatedGroupDM(report: Maybe<Report>, isReportArchived = false): boolean {
    return (
        !isReportArchived &&
        !KNOWN_CHAT_TYPES.includes(report?.chatType) &&
        ![isChatThread, isTaskReport, isInvoiceReport, isMoneyRequestReport].some((isKind) => isKind(report)) &&
        getOtherParticipantAccountIDs(report).length > 1
    );
}

/** A group of either form, and not one of its threads. */
export function isRootGroupChat(report: Maybe<Report>, isReportArchived = false): boolean {
    return !isChatThread(report) && (isGroupChat(report) || isDeprecatedGroupDM(report, isReportArchived));
}

export function isSelfDMOrSelfDMThread(report: Maybe<Report>): boolean {
    if (!getCurrentUserAccountID()) {
        return false;
    }
    const visited = new Set<string>();
    let current = report;
    while (current?.parentReportID && !isSelfDM(current)) {
        current = visitAncestor(visited, current.reportID) ? getParentReport(current) : undefined;
    }
    // A room or an expense chat is not the user's own space just because nobody else is in it.
    return isSelfDM(current) || (isDM(current) && isCurrentUserTheOnlyParticipant(getParticipantAccountIDs(current)));
}

export function isWorkspaceThread(report: Maybe<Report>): boolean {
    return isThread(report) && isChatReport(report) && isWorkspaceChat(report?.chatType ?? getParentReport(report)?.chatType);
}

export function isWorkspaceTaskReport(report: Maybe<Report>): boolean {
    return isTaskReport(report) && (hasWorkspace(report) || isWorkspaceChat(getParentReport(report)?.chatType));
}

export function isInvoiceRoomWithID(reportID: string | undefined): boolean {
    return isInvoiceRoom(getReport(reportID));
}

/** Takes the invoice's chat. Invoices of the classic app have no invoice room. */
export const isNuvoInvoice = isInvoiceRoomWithID;

const toKey = (accountIDs: readonly number[]) => [...accountIDs].sort().join();

/** The direct or the group chat of exactly these people, the current user among them. */
export function getChatByParticipants(accountIDs: readonly number[], reports?: GivenReports, shouldIncludeGroupChats = false): Report | undefined {
    const isWanted = (report: Report) => (shouldIncludeGroupChats ? isGroupChat(report) && !isThread(report) : isOneOnOneChat(report) || isSystemChat(report));
    if (!reports) {
        return getReportsOfParticipants(accountIDs).find(isWanted);
    }
    const key = toKey(accountIDs);
    return Object.values<Report>(reports).find((report) => isWanted(report) && toKey(getParticipantAccountIDs(report)) === key);
}

const HELP_TYPES: Readonly<Record<string, ValueOf<typeof HELP_TYPE>>> = {
    [TYPE.EXPENSE]: HELP_TYPE.EXPENSE_REPORT,
    [TYPE.CHAT]: HELP_TYPE.CHAT,
    [TYPE.IOU]: HELP_TYPE.IOU,
    [TYPE.INVOICE]: HELP_TYPE.INVOICE,
    [TYPE.TASK]: HELP_TYPE.TASK,
};

/**
 * Which page of the help panel is about a report.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function getHelpPaneReportType(report: Maybe<Report>): ValueOf<typeof HELP_TYPE> | ChatType | undefined {
    return isDovettaChatReport(report) ? HELP_TYPE.CHAT_DOVETTA : report?.chatType || HELP_TYPES[report?.type ?? ''];
}
