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

/** The name under which a report is shown. The first rule that gives one decides. */
export function nameReport(report: Maybe<Report>, sources: NameSources): string {
    if (!report?.reportID) {
        return '';
    }
    const parentAction = isChatThread(report) ? (sources.parentReportAction ?? getThreadParentAction(report)) : undefined;
    return (
        computeReportNameBasedOnReportAction(parentAction, report, sources) ||
        computeChatThreadReportName(parentAction, report, sources) ||
        getNameOfKind(report, sources)
    );
}

/** Whatever isn't given is looked up. A name among the attributes spares the work. */
export function getReportName(
    report: Maybe<Report>,
    policy?: Maybe<Policy>,
    parentReportAction?: Maybe<ReportAction>,
    personalDetails?: Maybe<PersonalDetailsList>,
    invoiceReceiverPolicy?: Maybe<Policy>,
    reportAttributes?: Record<string, Pick<ReportAttributes, 'reportName'>>,
    transactions?: readonly Transaction[],
    isReportArchived?: boolean,
    reports?: Collection<Report>,
    policies?: readonly Policy[],
): string {
    const known = report && reportAttributes?.[report.reportID]?.reportName;
    if (known) {
        return isExpenseReport(report) ? Str.htmlDecode(known) : known;
    }
    return nameReport(report, {policy, parentReportAction, personalDetails, invoiceReceiverPolicy, transactions, isReportArchived, reports, policies});
}

/** Names the report above a message that search has found. */
export function getChatListItemReportName(action: ReportAction & {reportName?: string}, report: Maybe<Report>): string {
    if (report && isInvoiceReport(report)) {
        // Search results name an invoice's room only as its parent.
        return getInvoiceReportName({...report, chatReportID: report.parentReportID});
    }
    return action.reportName || getReportName(getReport(report?.reportID) ?? report);
}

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
    return getReportName(report, undefined, undefined, undefined, undefined, reportAttributes) || action.childReportName;
}

type SearchReportNameOptions = Omit<NameSources, 'parentReportAction' | 'shouldKeepEntities'> & {
    report: Maybe<Report>;
    parentReportActionParam?: Maybe<ReportAction>;
};

export function getSearchReportName({report, parentReportActionParam, ...sources}: SearchReportNameOptions): string {
    return (isChatThread(report) && sources.policy?.name) || nameReport(report, {...sources, parentReportAction: parentReportActionParam});
}
