import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {getReportNameValuePairs} from '@/libs/records/reports';
import type {Maybe, Report, ReportAction} from '@/types';
import {isPolicyExpenseChat, isTripRoom} from '../facts/kinds';
import {isHarvestCreatedExpenseReport} from '../facts/states';

const {APPROVED, CREATED, FORWARDED, IOU, REPORT_PREVIEW, SUBMITTED, SUBMITTED_AND_CLOSED} = CONST.REPORT.ACTIONS.TYPE;
const {DOVETTA} = CONST.ACCOUNT_ID;

/** An expense that came in by itself, from a card say, is still its owner's. Only the payment is a step of the system. */
function isStepOfSystem({actionName, originalMessage}: ReportAction): boolean {
    const details: Record<string, unknown> = isRecord(originalMessage) ? originalMessage : {};
    return !!details.harvesting || (!!details.automaticAction && (actionName !== IOU || details.type === CONST.IOU.REPORT_ACTION_TYPE.PAY));
}

/** Whose picture and name stand beside an action. What the system does by itself is shown as the support assistant's. */
export function getReportActionActorAccountID(
    reportAction: Maybe<ReportAction>,
    moneyReport: Maybe<Report>,
    showingReport: Maybe<Report>,
    shouldUseOwner = false,
): number | undefined {
    switch (reportAction?.actionName) {
        case REPORT_PREVIEW:
            return shouldUseOwner || isPolicyExpenseChat(showingReport) || isTripRoom(showingReport)
                ? (moneyReport?.ownerAccountID ?? reportAction.childOwnerAccountID)
                : (moneyReport?.managerID ?? reportAction.childManagerAccountID);
        case CREATED: {
            const pairs = getReportNameValuePairs(moneyReport?.reportID);
            return isHarvestCreatedExpenseReport(pairs?.origin, pairs?.originalID) ? DOVETTA : reportAction.actorAccountID;
        }
        case SUBMITTED:
        case SUBMITTED_AND_CLOSED:
            return isStepOfSystem(reportAction) ? DOVETTA : (reportAction.adminAccountID ?? reportAction.actorAccountID);
        case APPROVED:
        case FORWARDED:
        case IOU:
            return isStepOfSystem(reportAction) ? DOVETTA : reportAction.actorAccountID;
        default:
            return reportAction?.actorAccountID;
    }
}
