/*
 * Keeps a report's copy of its workspace's title field in step with the policy by building merge
 * updates for the report's name-value record. The functions that build updates return them in a
 * list and send nothing themselves, so the caller decides when they apply. Whether a copy exists
 * tells a report that follows the formula from one that doesn't.
 */
import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundUpdate} from '@/korund';
import {memberKey, mergeUpdate} from '@/korund';
import {isChatReport} from '@/libs/model/ReportUtils/facts/kinds';
import {getTitleReportField} from '@/libs/model/ReportUtils/facts/reportFields';
import {getReportNameValuePairs} from '@/libs/records/reports';
import type {Maybe, Policy, Report, ReportTitleField} from '@/types';
import {canUseCustomReportNames} from '../relations/context';

// A report keeps its own copy of its workspace's title field, until somebody gives it a title by hand.

const pairsKey = (reportID: string) => memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID);

export function getTitleFieldFromRNVP(reportID: string | undefined): ReportTitleField | undefined {
    return getReportNameValuePairs(reportID)?.ledgerra_text_title ?? undefined;
}

/**
 * A chat report gives false even if it holds a copy, and so does a missing report.
 */
export function shouldUpdateTitleField(report: Maybe<Report>): boolean {
    return !!report && !isChatReport(report) && !!getTitleFieldFromRNVP(report.reportID);
}

export function updateTitleFieldToMatchPolicy(reportID: string | undefined, policy: Maybe<Policy>): KorundUpdate[] {
    const titleField = getTitleReportField(policy?.fieldList ?? {});
    // An empty list stands for nothing to do, so callers can spread or flatMap the result
    // unchecked.
    return reportID && titleField && canUseCustomReportNames() ? [mergeUpdate(pairsKey(reportID), {ledgerra_text_title: titleField})] : [];
}

export function removeTitleFieldFromReport(reportID: string | undefined): KorundUpdate[] {
    return reportID && canUseCustomReportNames() ? [mergeUpdate(pairsKey(reportID), {ledgerra_text_title: null})] : [];
}

/** Whether these updates give the report a title by hand. */
export function removesTitleField(updates: readonly KorundUpdate[], reportID: string): boolean {
    const key = pairsKey(reportID);
    // Only an explicit null counts, the value that removeTitleFieldFromReport writes. An update
    // that leaves the key out doesn't match.
    return updates.some((update) => update.key === key && isRecord(update.value) && update.value.ledgerra_text_title === null);
}
