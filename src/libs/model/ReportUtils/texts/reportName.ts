import {Str} from '@/common/Str';
import type {Collection} from '@/korund';
import {getOriginalMessage} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isReportPreviewAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {getReport} from '@/libs/records/reports';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, PersonalDetailsList, Policy, Report, ReportAction, ReportAttributes, Transaction} from '@/types';
import {isChatThread, isExpenseReport, isInvoiceReport} from '../facts/kinds';
import {getThreadParentAction} from '../relations/lookups';
import type {NameSources} from './nameOfKind';
import {getNameOfKind} from './nameOfKind';
import {getInvoiceReportName} from './namesByKind';
import {computeChatThreadReportName, computeReportNameBasedOnReportAction} from './threadName';

// Threads are named after messages, and messages name reports. So no text of a message may import this file: it takes `getReportNameByKind`.

type KnownNames = Record<string, Pick<ReportAttributes, 'reportName'>>;

/** The name under which a report is shown. One among `reportAttributes` spares the work; else the first rule that gives one decides. */
export function nameReport(report: Maybe<Report>, {reportAttributes, ...sources}: NameSources & {reportAttributes?: KnownNames}): string {
    if (!report?.reportID) {
        return '';
    }
    const known = reportAttributes?.[report.reportID]?.reportName;
    if (known) {
        return isExpenseReport(report) ? Str.htmlDecode(known) : known;
    }
    const parentAction = isChatThread(report) ? (sources.parentReportAction ?? getThreadParentAction(report)) : undefined;
    return (
        computeReportNameBasedOnReportAction(parentAction, report, sources) ||
        computeChatThreadReportName(parentAction, report, sources) ||
        getNameOfKind(report, sources)
    );
}

/** `nameReport` says the same by name. */
export function getReportName(
    report: Maybe<Report>,
    policy?: Maybe<Policy>,
    parentReportAction?: Maybe<ReportAction>,
    personalDetails?: Maybe<PersonalDetailsList>,
    invoiceReceiverPolicy?: Maybe<Policy>,
    reportAttributes?: KnownNames,
    transactions?: readonly Transaction[],
    isReportArchived?: boolean,
    reports?: Collection<Report>,
    policies?: readonly Policy[],
): string {
    const sources = {policy, parentReportAction, personalDetails, invoiceReceiverPolicy, reportAttributes, transactions, isReportArchived, reports, policies};
    return nameReport(report, sources);
}

/** Names the report above a message that search has found. */
export function getChatListItemReportName(action: ReportAction & {reportName?: string}, report: Maybe<Report>): string {
    if (report && isInvoiceReport(report)) {
        // Search results name an invoice's room only as its parent.
        return getInvoiceReportName({...report, chatReportID: report.parentReportID});
    }
    return action.reportName || getReportName(getReport(report?.reportID) ?? report);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getMoneyReportPreviewName(
    action: ReportAction,
    report: Maybe<Report>,
    isInvoice = false,
    reportAttributes?: Record<string, ReportAttributes>,
): string | undefined {
    if (isInvoice && isReportPreviewAction(action)) {
        const original = getOriginalMessage(action);
        return original && translateLocal('iou.invoiceReportName', original);
    }
    return nameReport(report, {reportAttributes}) || action.childReportName;
}

type SearchReportNameOptions = Omit<NameSources, 'parentReportAction' | 'shouldKeepEntities'> & {
    report: Maybe<Report>;
    parentReportActionParam?: Maybe<ReportAction>;
};

export function getSearchReportName({report, parentReportActionParam, ...sources}: SearchReportNameOptions): string {
    return (isChatThread(report) && sources.policy?.name) || nameReport(report, {...sources, parentReportAction: parentReportActionParam});
}
