import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {getReport} from '@/libs/records/reports';
import type {Maybe, ReportAction, ReportActionName, ReportActions} from '@/types';
import {getOriginalMessageOfType} from '../facts/accessors';
import {isActionableMentionWhisper, isActionableWhisper, isMoneyRequestAction, isReportPreviewAction, isSupportedAction} from '../facts/kinds';
import {
    isDeletedAction,
    isDeletedParentAction,
    isPendingHide,
    isPendingRemove,
    isRefusedAction,
    isResolvedActionableWhisper,
    isReversedTransaction,
    isVisiblePreviewOrMoneyRequest,
    isWhisperAction,
} from '../facts/states';
import {isWhisperActionTargetedToOthers} from './lookups';

const {TYPE} = CONST.REPORT.ACTIONS;

const DEPRECATED_NAMES: ReadonlySet<ReportActionName> = new Set([
    TYPE.DELETED_ACCOUNT,
    TYPE.REIMBURSEMENT_REQUESTED,
    TYPE.REIMBURSEMENT_SETUP_REQUESTED,
    TYPE.DONATION,
    TYPE.REIMBURSED,
]);

/** Questions whose answer changes something. Who may not write can't answer them. */
const QUESTIONS: ReadonlySet<ReportActionName> = new Set([
    TYPE.ACTIONABLE_REPORT_MENTION_WHISPER,
    TYPE.ACTIONABLE_MENTION_WHISPER,
    TYPE.ACTIONABLE_CARD_FRAUD_ALERT,
    TYPE.ACTIONABLE_JOIN_REQUEST,
]);

/** Old kinds of actions are no longer shown, nor are those that were stored under their place in the report. */
export function isReportActionDeprecated(action: Maybe<ReportAction>, key: string | number): boolean {
    if (!action) {
        return true;
    }
    if (action.sequenceNumber !== undefined && String(action.sequenceNumber) === String(key)) {
        // The log goes to the server, and what people wrote does not belong there.
        Log.info('Front-end filtered out reportAction keyed by sequenceNumber!', false, {
            reportActionID: action.reportActionID,
            sequenceNumber: action.sequenceNumber,
        });
        return true;
    }
    return DEPRECATED_NAMES.has(action.actionName);
}

export function filterOutDeprecatedReportActions(actions: Maybe<ReportActions>): ReportAction[] {
    return Object.entries(actions ?? {}).flatMap(([key, action]) => (isReportActionDeprecated(action, key) ? [] : [action]));
}

/** A move is told by the name of the other report, so one of the two must be known. What has left a submitted report is told by itself. */
function canMoveBeTold(action: ReportAction): boolean {
    const move = getOriginalMessageOfType(action, TYPE.MOVED_TRANSACTION);
    return !!move?.cause || move?.fromReportID === CONST.REPORT.UNREPORTED_REPORT_ID || !!getReport(move?.fromReportID) || !!getReport(move?.toReportID);
}

export function shouldReportActionBeVisible(action: Maybe<ReportAction>, key: string | number, canUserPerformWriteAction = false): boolean {
    if (!action || isReportActionDeprecated(action, key) || !isSupportedAction(action)) {
        return false;
    }
    const {actionName} = action;
    if (actionName === TYPE.UNREPORTED_TRANSACTION) {
        return !!getReport(getOriginalMessageOfType(action, actionName)?.fromReportID);
    }
    if (actionName === TYPE.MOVED_TRANSACTION) {
        return canMoveBeTold(action);
    }
    if (
        actionName === TYPE.CLOSED ||
        isWhisperActionTargetedToOthers(action) ||
        (isPendingRemove(action) && !action.childVisibleActionCount) ||
        (QUESTIONS.has(actionName) && !canUserPerformWriteAction)
    ) {
        return false;
    }
    if (actionName === TYPE.TRIP_PREVIEW || actionName === TYPE.TRAVEL_UPDATE) {
        return true;
    }
    if (isResolvedActionableWhisper(action) || !isVisiblePreviewOrMoneyRequest(action)) {
        return false;
    }
    return !isDeletedAction(action) || !!action.pendingAction || isDeletedParentAction(action) || isReversedTransaction(action);
}

const WHISPERS_THAT_MAY_BE_LAST = [isReportPreviewAction, isMoneyRequestAction, isActionableMentionWhisper];

/** Whether the action may stand as its report's last message in the inbox. */
export function shouldReportActionBeVisibleAsLastAction(action: Maybe<ReportAction>, canUserPerformWriteAction = false): boolean {
    return (
        !!action &&
        Object.keys(action.errors ?? {}).length === 0 &&
        shouldReportActionBeVisible(action, action.reportActionID, canUserPerformWriteAction) &&
        (!isWhisperAction(action) || WHISPERS_THAT_MAY_BE_LAST.some((test) => test(action))) &&
        (!isDeletedAction(action) || isDeletedParentAction(action) || isPendingHide(action))
    );
}

/**
 * The marker of new messages never stands above what is refused or being deleted. Offline, what is being deleted stays on the screen, struck through.
 * Nor above what the assistant asks about one's own message: that leaves a chat read, so it would be new at each visit.
 */
export function shouldHideNewMarker(action: Maybe<ReportAction>): boolean {
    const isBeingDeleted = action?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    return !action || isRefusedAction(action) || isActionableWhisper(action) || (isBeingDeleted && !Korund.getField(KORUNDKEYS.NETWORK, 'isOffline'));
}
