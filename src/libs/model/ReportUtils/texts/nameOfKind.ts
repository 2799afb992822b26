/*
 * Picks the name of a report by its kind. Threads are sorted out first, then tasks, emptied
 * expense reports and groups, then the kinds with a name of their own, and what is left is named
 * after its participants. `NameSources` travels through these steps, so a caller can name a report
 * from records that aren't stored. The suffix for archived reports is added near the end, to own
 * names and participant names alike.
 */
import {CONST} from '@/CONST';
import type {Collection} from '@/korund';
import {shortenMentions} from '@/libs/model/PersonalDetailsUtils/relations/displayName';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReportNameValuePairs} from '@/libs/records/reports';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {translateLocal} from '@/libs/text/Localize';
import {Parser} from '@/libs/text/Parser';
import type {Maybe, PersonalDetailsList, Policy, Report, ReportAction, Transaction} from '@/types';
import {
    isChatRoom,
    isChatThread,
    isExpenseReport,
    isGroupChat,
    isInvoiceReport,
    isInvoiceRoom,
    isMoneyRequestReport,
    isPolicyExpenseChat,
    isSelfDM,
    isTaskReport,
} from '../facts/kinds';
import {isArchivedNonExpenseReport, isArchivedReport} from '../facts/states';
import {isDovettaChatReport} from '../relations/chatKinds';
import {isClosedExpenseReportWithNoExpenses} from '../relations/expenses';
import {getDisplayNameForParticipant} from './displayNames';
import {formatReportLastMessageText} from './lastMessageText';
import {
    buildReportNameFromParticipantNames,
    getGroupChatName,
    getInvoiceReportName,
    getInvoicesChatName,
    getMoneyRequestReportName,
    getPolicyExpenseChatName,
} from './namesByKind';

/** Records to name a report by, where they aren't the stored ones. What is left out is looked up. */
export type NameSources = {
    policy?: Maybe<Policy>;
    invoiceReceiverPolicy?: Maybe<Policy>;
    parentReportAction?: Maybe<ReportAction>;
    personalDetails?: Maybe<PersonalDetailsList>;
    transactions?: readonly Transaction[];
    isReportArchived?: boolean;
    reports?: Collection<Report>;
    policies?: readonly Policy[];
    /** Leaves the title of an expense report as it is stored, with its HTML entities. */
    shouldKeepEntities?: boolean;
};

/**
 * The result ends in a space after the bracket, which counts when names are compared or joined.
 */
export function generateArchivedReportName(name: string): string {
    return `${name} (${translateLocal('common.archived')}) `;
}

export function addSuffixIfArchived(name: string, report: Report, {isReportArchived}: NameSources): string {
    // A given `false` counts as an answer. Only when the flag is left out are the stored values
    // read.
    const isArchived = isReportArchived ?? isArchivedReport(getReportNameValuePairs(report.reportID));
    return isArchivedNonExpenseReport(report, isArchived) ? generateArchivedReportName(name) : name;
}

/**
 * The first kind that fits decides, so the order matters where a report fits several. An undefined
 * or empty result tells `getNameOfKind` to use the participants.
 */
function getOwnName(report: Report, {policy, invoiceReceiverPolicy, personalDetails, policies, shouldKeepEntities}: NameSources): string | undefined {
    if (isDovettaChatReport(report)) {
        return CONST.DOVETTA_DISPLAY_NAME;
    }
    if (isSelfDM(report)) {
        // The chat is the user's, also where its record names no owner.
        const accountID = report.ownerAccountID || getCurrentUserAccountID();
        return getDisplayNameForParticipant({accountID, shouldAddCurrentUserPostfix: true, personalDetailsData: personalDetails});
    }
    if (isInvoiceRoom(report)) {
        return getInvoicesChatName({report, receiverPolicy: invoiceReceiverPolicy, personalDetails, policies});
    }
    if (isInvoiceReport(report)) {
        return getInvoiceReportName(report, policy, invoiceReceiverPolicy);
    }
    if (isMoneyRequestReport(report)) {
        // A stored title such as "A &amp; B" is returned as it is if entities are kept. Otherwise,
        // or if the title is empty, the call on the right decodes it or builds a name from the
        // money.
        return (shouldKeepEntities && isExpenseReport(report) && report.reportName) || getMoneyRequestReportName({report, policy});
    }
    if (isPolicyExpenseChat(report)) {
        return getPolicyExpenseChatName({report, personalDetailsList: personalDetails});
    }
    return isChatRoom(report) ? report.reportName : undefined;
}

/** The name of a report, leaving aside the message that it may hang from. */
export function getNameOfKind(report: Report, sources: NameSources): string {
    // Tasks, emptied expense reports and groups return before the suffix is added, so their names
    // never show that they are archived.
    if (isTaskReport(report)) {
        // A task's title is stored as HTML. It becomes plain text before the mentions in it are
        // shortened.
        return shortenMentions(Parser.htmlToText(report.reportName ?? '').trim());
    }
    if (isClosedExpenseReportWithNoExpenses(report, sources.transactions)) {
        return translateLocal('parentReportAction.deletedReport');
    }
    if (isGroupChat(report)) {
        // With no participants given, the members come from the report itself, and `true` limits
        // how many are named.
        return getGroupChatName(formatPhoneNumber, undefined, true, report);
    }
    const ownName = getOwnName(report, sources);
    if (ownName) {
        // The suffix goes on first, so the formatting covers the whole name. Names built from
        // participants skip that formatting.
        return formatReportLastMessageText(addSuffixIfArchived(ownName, report, sources));
    }
    return addSuffixIfArchived(buildReportNameFromParticipantNames({report, personalDetails: sources.personalDetails}), report, sources);
}

/** The name of a report inside a message. Threads are named after messages, so here they have their stored name, or none. */
export function getReportNameByKind(report: Maybe<Report>, sources: NameSources = {}): string {
    // A record without an ID counts as no report and gives an empty name, which callers can use to
    // fall back.
    if (!report?.reportID) {
        return '';
    }
    return isChatThread(report) ? (report.reportName ?? '') : getNameOfKind(report, sources);
}
