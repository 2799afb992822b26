/*
 * Fills in the formula for a report's title on the device. The values come from the report, its
 * workspace and the current user, are collected in a map, and are then put in place of the
 * placeholders in one pass. A second pass removes report placeholders that got no value.
 */
import {format} from 'date-fns';
import {CONST} from '@/CONST';
import {parseStoredTime} from '@/common/dbTime';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Policy, Report} from '@/types';
import {getBase62ReportID} from '../facts/base62';
import {getHumanReadableStatus} from '../facts/states';

/** What the placeholders stand for, by their text in lower case. */
function getPlaceholderValues(report: Report, policy: Maybe<Policy>): Map<string, string> {
    const time = report.lastVisibleActionCreated ? parseStoredTime(report.lastVisibleActionCreated) : undefined;
    // `format` throws on an invalid date, so a missing or unreadable time becomes an empty text.
    const formatTime = (pattern: string) => (time && !Number.isNaN(time.getTime()) ? format(time, pattern) : '');
    const day = formatTime(CONST.DATE.FNS_FORMAT_STRING);
    const email = getCurrentUserEmail();
    // The keys must be in lower case, because the placeholder is lowered before the lookup. Totals
    // lose their sign: -1250 and 1250 read the same.
    return new Map([
        ['{report:type}', 'Expense Report'],
        ['{report:startdate}', day],
        ['{report:enddate}', day],
        ['{report:id}', getBase62ReportID(report.reportID)],
        ['{report:total}', report.total === undefined || Number.isNaN(report.total) ? '' : convertToDisplayString(Math.abs(report.total), report.currency)],
        ['{report:currency}', report.currency ?? ''],
        ['{report:policyname}', policy?.name ?? ''],
        ['{report:workspacename}', policy?.name ?? ''],
        ['{report:created}', formatTime(CONST.DATE.FNS_DATE_TIME_FORMAT_STRING)],
        ['{report:created:yyyy-mm-dd}', day],
        ['{report:status}', report.statusNum === undefined ? '' : getHumanReadableStatus(report.statusNum)],
        ['{user:email}', email],
        ['{user:email|frontpart}', email.split('@')[0] ?? ''],
    ]);
}

/** A first title for a report that has no expenses in the store yet. What it can't fill in is left out. */
export function populateOptimisticReportFormula(formula: string, report: Report, policy: Maybe<Policy>, isNewReport = false): string {
    // A new report that hangs from no action gets a fixed title, and its formula isn't read.
    if (isNewReport && !report.parentReportActionID) {
        return translateLocal('iou.newReport');
    }
    const values = getPlaceholderValues(report, policy);
    // "{Report:Type} {report:foo}" first becomes "Expense Report {report:foo}", then "Expense
    // Report ". Unknown placeholders that don't start with `{report:` stay as they are.
    const title = formula.replace(/\{[^{}]*\}/g, (placeholder) => values.get(placeholder.toLowerCase()) ?? placeholder).replace(/\{report:.+\}/g, '');
    // A title of nothing but spaces is no use, so the formula itself is shown.
    return title.trim() ? title : formula;
}
