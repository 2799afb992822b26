/*
 * Turns a report action into a line of plain text, and finds the label of the latest export that
 * went through. The action's name picks the source of the text: the describers, the bare message
 * text, the wording for queued reimbursements, or the stored text with its mentions.
 */
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {getOriginalMessageOfType, getReportActionMessageText} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isExportIntegrationAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {findNewestAction} from '@/libs/model/ReportActionsUtils/facts/order';
import type {Maybe, PersonalDetailsList, ReportAction} from '@/types';
import {type GivenReports, getReportOrDraftReport} from '../relations/lookups';
import {describeReportAction} from './actionTexts';
import {getTextWithMentions} from './commentText';
import {getReimbursementQueuedActionMessage} from './paymentMessages';

const {TYPE} = CONST.REPORT.ACTIONS;

/**
 * Which fields matter depends on the action: `reportID` and `reports` serve only the cases that
 * look up the report, `childReportID` only the default, and `personalDetails` only queued
 * reimbursements.
 */
type Preview = {
    reportAction: Maybe<ReportAction>;
    reportID?: string;
    childReportID?: string;
    reports?: GivenReports;
    personalDetails?: Maybe<PersonalDetailsList>;
};

/** The stored message as text, except for the events whose stored message says too little. It may be empty; `describeReportAction` never is. */
export function getReportActionMessage({reportAction, reportID, childReportID, reports, personalDetails}: Preview): string {
    switch (reportAction?.actionName) {
        case TYPE.HOLD:
        case TYPE.UNHOLD:
        case TYPE.EXPORTED_TO_INTEGRATION:
        case TYPE.REJECTEDTRANSACTION_THREAD:
        case TYPE.REJECTED_TRANSACTION_MARKASRESOLVED:
        case TYPE.RECEIPT_SCAN_FAILED:
        case TYPE.REIMBURSEMENT_DEQUEUED:
        case TYPE.REIMBURSEMENT_CANCELED:
            return describeReportAction(reportAction, {report: getReportOrDraftReport(reportID, reports)}).text;
        case TYPE.APPROVED:
        case TYPE.SUBMITTED:
        case TYPE.REIMBURSED:
            return getReportActionMessageText(reportAction);
        case TYPE.REIMBURSEMENT_QUEUED:
            return getReimbursementQueuedActionMessage({
                reportAction,
                reportOrID: getReportOrDraftReport(reportID, reports),
                shouldUseShortDisplayName: false,
                personalDetails,
            });
        // A missing action ends up here too, as its name is undefined.
        default:
            return getTextWithMentions(reportAction, childReportID);
    }
}

/** The accounting system to which a report was exported last. */
export function getIntegrationNameFromExportMessage(actions: Maybe<readonly ReportAction[]>): string | undefined {
    // Missing actions give an empty string, but a value that is no array gives undefined, so `??`
    // replaces only the latter.
    if (!actions) {
        return '';
    }
    // Exports with errors are passed over: if the newest one failed, the label comes from an
    // earlier one without errors. Absent errors count as none.
    const isExport = (action: ReportAction) => isExportIntegrationAction(action) && isEmptyObject(action.errors ?? {});
    return Array.isArray(actions) ? getOriginalMessageOfType(findNewestAction(actions, isExport), TYPE.EXPORTED_TO_INTEGRATION)?.label : undefined;
}
