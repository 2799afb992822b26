/*
 * Words the messages about things that change place or name: an expense that moves between reports
 * or out of them, a report that moves to another chat or workspace, and a workspace that is
 * renamed. The functions read the payload of the action, look up the reports or workspaces that it
 * names and fill in a translated phrase. Links to reports with a name come from one helper, which
 * the expense messages share.
 */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {getKnownEnvironmentURL} from '@/libs/base/Environment';
import {getPolicyNameByID} from '@/libs/model/PolicyUtils/relations/lookups';
import {getOriginalMessageOfType} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {getPolicyChange} from '@/libs/model/ReportActionsUtils/facts/policyChange';
import {getReportActionText} from '@/libs/model/ReportActionsUtils/relations/plainText';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReportURLForCurrentContext} from '@/libs/records/place';
import {getReport} from '@/libs/records/reports';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Report, ReportAction} from '@/types';
import {getBase62ReportID} from '../facts/base62';
import {isDM, isSelfDM} from '../facts/kinds';
import {findSelfDMReportID} from '../relations/lookups';
import type {ActionContext} from './actionDescribers';
import {getReportNameByKind} from './nameOfKind';

const {TYPE} = CONST.REPORT.ACTIONS;
const {UNREPORTED_REPORT_ID} = CONST.REPORT;

/** A report that the user can't see has no name, and is then not linked. */
function linkReport(reportID: string | undefined) {
    // The name by kind is empty for a missing report and for a thread without a stored name, hence
    // `||` and not `??`.
    const report = getReport(reportID);
    return {reportUrl: getReportURLForCurrentContext(reportID), reportName: getReportNameByKind(report) || report?.reportName};
}

const linkPersonalSpace = () => ({reportUrl: `${getKnownEnvironmentURL()}/r/${findSelfDMReportID() ?? ''}`});

/** Markup: it links the other report. An expense's thread says where it came from, a submitted report which expenses have left it. */
export function getMovedTransactionMessage(action: Maybe<ReportAction>, {report}: Pick<ActionContext, 'report'> = {}): string {
    // Spreading a missing payload gives an empty object, so an action of another type leaves the
    // fields undefined instead of throwing.
    const {fromReportID, toReportID, cause, amount, currency, merchant} = {...getOriginalMessageOfType(action, TYPE.MOVED_TRANSACTION)};
    // Only a payload with a cause gets the wording for a report that an expense has left. The
    // cause is also the last part of the translation key, so a new cause needs its own phrase.
    if (cause) {
        const expense = translateLocal('iou.expenseAmount', {formattedAmount: convertToDisplayString(amount, currency), comment: merchant});
        const {reportUrl, reportName} = linkReport(toReportID);
        const left = translateLocal(`iou.leftReport.${cause}`, {expense});
        // Without a name for the destination, the sentence stops after saying that the expense
        // left.
        if (!reportName) {
            return left;
        }
        // Reports of one day have one name.
        const number = report && reportName === linkReport(report.reportID).reportName ? `, ${getBase62ReportID(toReportID)}` : '';
        // The number is added only if the caller passes its report and both names match. Two
        // reports named "May 5" then read "May 5, " and the ID of the destination in base 62.
        return left + translateLocal('iou.leftReport.nowIn', {reportUrl, reportName: reportName + number});
    }
    if (fromReportID === UNREPORTED_REPORT_ID || isSelfDM(getReport(fromReportID))) {
        // The approver reads this too
        const isOwn = action?.actorAccountID === getCurrentUserAccountID();
        // Only the person who moved the expense gets a link to the personal space, since the link
        // leads to the reader's own.
        return isOwn ? translateLocal('iou.movedUnreportedTransaction', linkPersonalSpace()) : translateLocal('iou.movedOutOfTheirSpace');
    }
    // The origin is named if its record is at hand, otherwise the destination.
    return getReport(fromReportID)
        ? translateLocal('iou.movedTransactionFrom', linkReport(fromReportID))
        : translateLocal('iou.movedTransactionTo', linkReport(toReportID));
}

/** Markup: it links the report that the expense has left. */
export function getUnreportedTransactionMessage(action: Maybe<ReportAction>): string {
    const fromReportID = getOriginalMessageOfType(action, TYPE.UNREPORTED_TRANSACTION)?.fromReportID;
    // An expense that was in no report before has no report to link, so the personal space is
    // linked instead.
    return fromReportID === UNREPORTED_REPORT_ID
        ? translateLocal('iou.unreportedTransaction', linkPersonalSpace())
        : translateLocal('iou.movedTransactionFrom', linkReport(fromReportID));
}

/** Markup: it links the workspace's chat and, in the chat that the report has left, the report. */
export function getMovedActionMessage(action: Maybe<ReportAction>, report: Maybe<Report>): string {
    const move = getOriginalMessageOfType(action, TYPE.MOVED);
    if (!move) {
        return '';
    }
    return translateLocal('iou.movedAction', {
        shouldHideMovedReportUrl: !isDM(report),
        movedReportUrl: getReportURLForCurrentContext(move.movedReportID),
        newParentReportUrl: getReportURLForCurrentContext(move.newParentReportID),
        toPolicyName: getPolicyNameByID(move.toPolicyID),
    });
}

export function getPolicyChangeMessage(action: Maybe<ReportAction>): string {
    // The old workspace may be gone from the store. The name kept in the action then takes its
    // place.
    const {toPolicy, fromPolicy, fromPolicyName} = {...getOriginalMessageOfType(action, TYPE.CHANGE_POLICY)};
    return translateLocal('report.actions.type.changeReportPolicy', getPolicyNameByID(toPolicy), getPolicyNameByID(fromPolicy) || fromPolicyName);
}

/** Encoded for use in markup. */
export function getWorkspaceNameUpdatedMessage(action: Maybe<ReportAction>): string {
    const {oldName, newName} = getPolicyChange(action);
    // A rename needs both names, otherwise the action's own text is used. Encoding goes round both
    // cases, so a name such as "A & B" can't be read as markup.
    return Str.htmlEncode(oldName && newName ? translateLocal('workspaceActions.renamedWorkspaceNameAction', {oldName, newName}) : getReportActionText(action));
}
